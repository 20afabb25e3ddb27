/*
 * Flies a plane along the hero's forward direction and has it drop a bomb on each of three spots
 * in a row. Strike creates the plane, sets it moving and starts one Bomb routine for each spot.
 * The routines run side by side and share the place of the plane, from which each bomb sets out.
 * Their timing rests on the constants alone, so the plane has to be in the air until the last bomb
 * has left it.
 */
using static Corvane.Engine.Shapes;

/// <summary>A plane comes over the hero's shoulder and bombs three spots in a row, the way that the hero looks.</summary>
public sealed class Bomber : TargetAbility
{
    const float Gap = 25, Height = 12;

    /// <summary>How far before the target the plane appears, how far it flies from there, and for how long.</summary>
    const float RunUp = 100, Flight = 300, Seconds = 2;

    /// <summary>
    /// Seconds counted from Strike: the blasts come at 0.5, 0.6 and 0.7, and the bombs leave the
    /// plane 0.28 earlier, at 0.22, 0.32 and 0.42. FirstBlast has to stay above FallTime, or there
    /// is no time left for the first fall.
    /// </summary>
    const float FirstBlast = 0.5f, BetweenBlasts = 0.1f, FallTime = 0.28f;

    public static readonly Template Template =
        Make("Bomber", () => new Bomber { initialSFX = Sound("ability_aim"), releaseSFX = Sound("plane"), animationData = AbilityMoves.Call });

    static readonly Color fire = Color.Hex("#FF8A2B");
    static readonly Mesh wing = Meshes.Slab(0.06f, (1.6f, 0), (-0.8f, 3.6f), (-1.8f, 3.7f), (-1.5f, 0));
    static readonly Mesh body = Meshes.Slab(0.16f, (-3, 0), (-2.9f, 0.7f), (-0.4f, 0.95f), (1.2f, 1.1f), (2.2f, 0.6f), (3.6f, 0.12f), (2.4f, -0.3f),
        (-2.4f, -0.3f));

    static readonly Model plane = new("Plane")
    {
        Of(body, 1.5f, 1, 1.1f).In(Paint.Lined("#F6F8FF")),
        Of(body, 0.5f, 1.12f, 1.08f).At(0, 0.04f, 0).In(Paint.Orange),
        Sphere(0.56f).At(0, 0.86f, 0.9f).In(Paint.CyanLight),
        Both(
            Of(wing, 0.24f, 1.2f, 1.3f).At(0.5f, 0.2f, -0.2f).Turned(0, 0, -88).In(Paint.Lined("#F6F8FF")),
            Of(wing, 0.28f, 0.4f, 1.32f).At(3.5f, 0.32f, -1.1f).Turned(0, 0, -88).In(Paint.Orange),
            Of(wing, 0.16f, 0.42f, 0.6f).At(0.5f, 0.7f, -2.6f).Turned(0, 0, -22).In(Paint.Orange),
            Cylinder(0.5f, 1.8f, 0.8f, 0.2f, 10).At(1.5f, 0.1f, -1.5f).Turned(-90, 0, 0).In(Paint.Steel),
            Cylinder(0.34f, 0.4f, 0.7f, 0.2f, 8).At(1.5f, 0.1f, -2.5f).Turned(-90, 0, 0).In(Paint.OrangeLight)),
    };

    static readonly Model bomb = new("Bomb")
    {
        Capsule(0.5f, 1.7f).Turned(90, 0, 0).In(Paint.Dark),
        Ring(0.56f, 0.24f).At(0, 0, 0.3f).Turned(90, 0, 0).In(Paint.OrangeLight),
        Box(1.3f, 0.12f, 0.5f).At(0, 0, -0.8f).In(Paint.Orange), Box(0.12f, 1.3f, 0.5f).At(0, 0, -0.8f).In(Paint.Orange),
    };

    static readonly Template jetPlane = new("Bomber Plane", () => new SceneObject("Plane", new Figure(plane)).With(Exhaust(2.2f), Exhaust(-2.2f)));
    static readonly Template falling = new("Bomber Bomb", () => new SceneObject("Bomb", new Figure(bomb),
        new Trail { Width = 1, Seconds = 0.18f, Color = fire.WithAlpha(0.7f), End = fire.WithAlpha(0) }));
    static readonly Template blast = ZoneTemplates.Blast("Bomber Blast", () => Effects.Explosion(6, fire), HitCues.Explosion);

    public Template jetPrefab = jetPlane, bombPrefab = falling, explosionPS = blast;

    protected override int Spots => 3;

    /// <summary>
    /// The middle spot is the aim itself; the others lie 25 before and 25 behind it on the hero's
    /// line of sight.
    /// </summary>
    protected override Vector3 SpotAt(int index) => owner.cc.Place.Forward * Gap * (index - 1);

    protected override void Strike(Vector3 aim, int count)
    {
        Shake(0.8f, 3, 2);
        var forward = owner.cc.Place.Forward;
        // Begins 100 short of the aim. At 300 in 2 seconds it is over the aim after about 0.67
        // seconds and is destroyed 200 beyond it.
        var jet = jetPrefab.Create(aim + new Vector3(0, Height, 0) - forward * RunUp, owner.cc.Place.Rotation);
        jet.Place.LocalScale = new Vector3(1.8f);
        jet.Place.MoveTo(jet.Place.Position + forward * Flight, Seconds).Ease(Ease.Linear).Then(jet.Destroy);
        // The place itself is handed over, not a position, because each bomb needs to know where
        // the plane is once its own wait has ended.
        for (var i = 0; i < Spots; i++) StartRoutine(Bomb(aim + SpotAt(i), jet.Place, FirstBlast + BetweenBlasts * i));
    }

    IEnumerator<Wait> Bomb(Vector3 spot, Place jet, float time)
    {
        yield return Wait.Seconds(time - FallTime);
        // The first bomb leaves when the plane is still about 67 short of the aim, so it flies
        // some 42 forwards and 12 down to its spot.
        var bomb = bombPrefab.Create(jet.Position, Turn.Towards(spot - jet.Position));
        bomb.Place.MoveTo(spot, FallTime).Ease(Ease.Linear).Then(bomb.Destroy);
        // Nothing but the equal time joins this wait to the fall, so both must use FallTime for
        // the blast to meet the bomb on the ground.
        yield return Wait.Seconds(FallTime);
        // Each spot has a roll of its own.
        BlastAway(spot, targetRadius, RollHit());
        explosionPS.Create(spot);
    }

    static SceneObject Exhaust(float x) =>
        new SceneObject("Exhaust", new Trail { Width = 0.9f, Seconds = 0.25f, Color = fire.Times(1.3f), End = Color.White.WithAlpha(0) })
            .At(new(x, 0.1f, -2.8f));

    /// <summary>
    /// Gives each part followed by its mirror image, so only one side of the plane is described and
    /// five parts become ten. Parts on the middle line stay outside, or they would be there twice.
    /// </summary>
    static IEnumerable<Part> Both(params Part[] parts) => parts.SelectMany(part => new[] { part, part.Mirrored() });
}
