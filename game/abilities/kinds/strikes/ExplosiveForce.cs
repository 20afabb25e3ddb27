/*
 * Gives FallingAbility the looks, sounds and burst of a huge bomb. The base creates the bomb at
 * the aim, calls Land after 0.1 seconds and bursts it after 1 second, as neither time is changed
 * here. The two numbers in the bomb's Plunge, 0.1 and 0.9, add up to the same second and have to
 * follow if those times change. Only Burst is replaced.
 */
using static Corvane.Engine.Shapes;

/// <summary>A bomb of the size of a house drops, counts to one, and throws everybody away.</summary>
public sealed class ExplosiveForce : FallingAbility
{
    const float Radius = 9;

    static readonly Color fire = Color.Hex("#FF8A2B");

    /// <summary>
    /// The fins use one angle for place and turn, so fin 1 stands at 90 degrees and is turned by
    /// 90, and the four look alike from each side.
    /// </summary>
    static readonly Model house = new("Bomb")
    {
        Capsule(2, 6.4f, 12).At(0, 3, 0).In(Paint.Dark),
        Ring(2.14f, 0.7f, 0.84f, 16).At(0, 4.4f, 0).In(Paint.Orange),
        Ring(2.14f, 0.3f, 0.84f, 16).At(0, 3.4f, 0).In(Paint.OrangeLight),
        Ring(2.14f, 0.7f, 0.84f, 16).At(0, 2.4f, 0).In(Paint.Orange),
        Ring(1.7f, 0.4f, 0.8f).At(0, 7.4f, 0).In(Paint.Steel),
        Enumerable.Range(0, 4).Select(i => Box(0.24f, 2.6f, 1.7f, 0.1f, 0.7f).At(Turn.Direction(i * 90).X * 1.5f, 6.4f, Turn.Direction(i * 90).Z * 1.5f)
            .Turned(0, i * 90, 0).In(Paint.Orange)),
    };

    /// <summary>
    /// Sixteen plates wind upwards from 0.6 to 5.1. Steps of 67 degrees never meet the same angle
    /// twice here: plate 6 is at 402, which is 42. Plates 0, 3, 6 and so on are orange, six in all.
    /// </summary>
    static readonly Model scrap = new("Scrap")
        { Enumerable.Range(0, 16).Select(i => Box(0.9f, 0.24f, 1.3f, 0.2f).At(Turn.Direction(i * 67).X * 1.6f, 0.6f + i * 0.3f, Turn.Direction(i * 67).Z * 1.6f)
        .Turned(80, i * 67, 0).In(i % 3 == 0 ? Paint.Orange : Paint.Dark)) };

    /// <summary>It swells with every beat of its count.</summary>
    static readonly Template bomb = new("Force Bomb", () => new SceneObject("Bomb", new Plunge(new(0, 50, 0), 0.1f, 0.9f),
        new Trail { Width = 4, Seconds = 0.15f, Color = fire.WithAlpha(0.7f), End = fire.WithAlpha(0) },
        new Particles(new Emitter { Rate = 5, Delay = 0.1f, Life = 0.2f, Middle = new(0, 0.16f, 0), Size = Radius * 2, Sizes = [1, 0.5f, 0.1f],
            Shape = SpriteShape.Ring,
            IsFlat = true, Colors = [fire.WithAlpha(0), Color.Hex("#FF4D5E").Times(1.3f)] }))
        .With(new SceneObject("Body", new Figure(house), new Pulse())));

    /// <summary>
    /// The SelfDestruct sits on the root, so its 2.5 seconds also bound the wave and the flying
    /// scrap beneath it.
    /// </summary>
    static readonly Template blast =
        new("Force Blast", () => new SceneObject("Blast", Effects.Explosion(Radius, fire), new SelfDestruct { selfdestruct_in = 2.5f }).With(
        new SceneObject("Wave", ZoneTemplates.Burst(Radius, Color.Hex("#FFD24A"), SpriteShape.Square)),
        new SceneObject("Shell", new Debris(scrap) { Speed = (16, 40), Lift = (16, 44) })));

    static readonly Template cracks = Cracks.Make("Force Cracks", Radius * 0.7f, fire, 1.5f);

    /// <summary>
    /// Setting crackedGroundFX is what makes the base call Land, and with it come the landing's
    /// shake and both of its sounds.
    /// </summary>
    public static readonly Template Template = Make("Explosive Force", () => new ExplosiveForce
    {
        targetRadius = Radius, bombPrefab = bomb, crackedGroundFX = cracks, explosionFX = blast, hitGroundSFX = Sound("something_lands"),
        afterHitSFX = Sound("bomb_counts"), finishSFX = Sound("large_explosion"),
    });

    /// <summary>
    /// Calls BlastAway where the base calls Blast, with the same radius and roll.
    /// </summary>
    protected override void Burst(Vector3 aim) => BlastAway(aim, targetRadius, RollHit());
}
