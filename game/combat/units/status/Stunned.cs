/*
 * Stops a unit for the length of a stun and lets three stars circle over its head. SetState,
 * called by Unit.Befall, pauses an enemy's state machine or resets a hero's animation, and
 * OnTimeOut starts the enemy's machine again. The star mesh and the model are static and shared,
 * while OnCreated sets each status's own visualFX turning.
 */
using static Corvane.Engine.Shapes;

/// <summary>Stuns: stars circle over the unit's head. An enemy stops whatever it was about to do; a hero neither walks nor rolls.</summary>
public sealed class Stunned : UnitStatusBase
{
    const int Points = 5;
    const float HeadHeight = 6;

    static readonly Color yellow = Color.Hex("#FFE14D");
    static readonly Color spark = Color.Hex("#8FF6FF");
    static readonly Mesh star = Meshes.Slab(0.08f, StarOutline());
    static readonly Surface gold = new(yellow) { Glow = yellow.Times(0.55f), Outline = Color.Hex("#8A4B00"), OutlineWidth = 0.06f };

    /// <summary>
    /// Must stay below star and gold, which Star reads while this field is initialised.
    /// </summary>
    static readonly Model stars = new("Stars", 0, HeadHeight, 0) { Star(0), Star(120), Star(240) };

    public static readonly Template Template =
        new("Stunned", () => Build(new Stunned { status = UnitStatus.STUNNED, time = 3 }, StatusCues.Stun, Sparks(), new Figure(stars)));

    public override void SetState(Unit u, float time, float dmgPerSecond)
    {
        base.SetState(u, time, dmgPerSecond);
        (u as EnemyUnit)?.StateMachine?.Pause();
        if (u is not HeroUnit hero) return;
        hero.character.CharacterAnimation.ResetCharacter();
        // The second reset is scheduled on the hero, so it does not hang on this status, which is
        // over by then.
        hero.PerformActionAfterDelay(hero.character.CharacterAnimation.ResetCharacter, time);
    }

    public override void OnTimeOut()
    {
        base.OnTimeOut();
        // Undoes the pause from SetState, but only for the living: an enemy that died while
        // stunned must not start acting again.
        if (unit is EnemyUnit { CurrentHp: > 0 } enemy) enemy.StateMachine?.Play();
    }

    /// <summary>
    /// One full turn takes 1.1 seconds. Linear easing keeps the speed even, so no jolt shows where
    /// the turn repeats.
    /// </summary>
    protected override void OnCreated() => visualFX.Place.TurnBy(new(0, 360, 0), 1.1f).Ease(Ease.Linear).Repeat();

    static Part Star(float yaw)
    {
        var way = Turn.Direction(yaw) * 1.6f;
        return Of(star, 0.34f, 0.74f, 0.74f).At(way.X, 0, way.Z).Turned(0, yaw, 90).In(gold);
    }

    /// <summary>
    /// Returns the corners in turn, outer and inner, with the first one straight up.
    /// </summary>
    static (float, float)[] StarOutline()
    {
        var outline = new (float, float)[Points * 2];
        for (var i = 0; i < outline.Length; i++)
        {
            // Ten corners lie 180 / 5 = 36 degrees apart. Corner 0 is (0, 1); corner 1 is an inner
            // one with radius 0.48, at about (0.28, 0.39).
            var (sin, cos) = MathF.SinCos(MathF.PI * i / Points);
            var radius = i % 2 == 0 ? 1 : 0.48f;
            outline[i] = (sin * radius, cos * radius);
        }
        return outline;
    }

    /// <summary>
    /// The streaks crackle around the body at a height of 2.4, while the small stars use HeadHeight
    /// and so stay level with the circling model.
    /// </summary>
    static Particles Sparks() => new(
        new Emitter { Burst = 8, Rate = 12, Life = (0.1f, 0.22f), From = EmitFrom.Ball, Radius = 1.7f, Middle = new(0, 2.4f, 0), Speed = (10, 22), Angle = 180,
            Size = (0.2f, 0.4f), Streak = 0.07f, Colors = [Color.White.Times(1.6f), spark.Times(1.4f)] },
        new Emitter { Burst = 2, Rate = 5, Life = (0.3f, 0.5f), From = EmitFrom.Rim, Radius = 1.5f, Middle = new(0, HeadHeight, 0), Size = (0.6f, 1),
            Sizes = [0.3f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Colors = [Color.White.Times(1.4f), yellow.Times(1.3f)] })
    { PlaysAtOnce = false };
}
