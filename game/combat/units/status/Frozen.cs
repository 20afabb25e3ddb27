/*
 * Holds a unit in a block of ice for as long as a freeze lasts. Unit.Befall creates the status
 * from its template and calls SetState, which fits the ice patch to the duration, lets the base
 * class set up, and then slows an enemy or resets a hero's animation. When the time is up,
 * OnTimeOut leaves a shatter effect at the unit's place and hands over to the base. The ice model
 * is static and shared by all frozen units, while the particles are built anew for each.
 */
using static Corvane.Engine.Shapes;

/// <summary>Freezes: a block of ice holds the unit. An enemy hardly moves; a hero neither walks nor rolls.</summary>
public sealed class Frozen : UnitStatusBase
{
    const float Slow = -0.9f;

    static readonly Color ice = Color.Hex("#7FE3FF");
    /// <summary>
    /// The profile runs from height 0 to 1, so the vertical scale that Shard gives it is the height
    /// of the finished shard.
    /// </summary>
    static readonly Mesh shard = Meshes.Lathe(5, (0, 0), (0.55f, 0.1f), (0.62f, 0.5f), (0.4f, 0.8f), (0, 1));
    static readonly Surface clear = new(Color.Hex("#BFF1FF")) { Glow = ice.Times(0.35f), Rim = Color.White.WithAlpha(0.9f), Outline = Color.Hex("#3FA9D8"),
        OutlineWidth = 0.05f };

    /// <summary>
    /// Must stay below shard and clear: static fields are initialised in the order of the text, and
    /// Shard reads both. The five shards stand 68 to 75 degrees apart, which closes the circle
    /// without looking regular.
    /// </summary>
    static readonly Model block = new("Ice")
    {
        Shard(0, 1.5f, 3, 14), Shard(72, 1.7f, 2.2f, 26), Shard(140, 1.45f, 3.4f, 10), Shard(214, 1.7f, 2.4f, 24), Shard(285, 1.6f, 2.9f, 18),
    };

    /// <summary>
    /// A template of its own, since the splinters and the sound have to outlast the status that
    /// sets them off.
    /// </summary>
    static readonly Template shatter = new("Ice Shatter", () => new SceneObject("Ice Shatter",
        new Particles(
            new Emitter { Burst = 16, Life = (0.4f, 0.8f), From = EmitFrom.Ball, Radius = 1.6f, Middle = new(0, 1.6f, 0), IsOutward = true, Speed = (6, 16),
                Drag = 2,
                Gravity = 34, Size = (0.4f, 1.1f), Sizes = [1, 0.9f, 0], Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-500, 500),
                Colors = [Color.White.Times(1.3f), ice.Times(1.2f)] },
            new Emitter { Burst = 6, Life = (0.4f, 0.7f), From = EmitFrom.Disc, Radius = 1.4f, Middle = new(0, 0.6f, 0), IsOutward = true, Speed = (2, 6),
                Drag = 3,
                Size = (1.6f, 2.8f), Sizes = [0.4f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360),
                Colors = [Color.Hex("#DDF7FF").WithAlpha(0.7f)] }).AndEnd(),
        new SoundSource { Cue = StatusCues.Thaw, SpatialBlend = 1, PlaysAtOnce = true }));

    public static readonly Template Template =
        new("Frozen", () => Build(new Frozen { status = UnitStatus.FROZEN, time = 3 }, StatusCues.Freeze, Mist(), new Figure(block)));

    /// <summary>
    /// The floor of 0.1 keeps the patch's life above zero: a time of 3 stays 3, and 0 becomes 0.1.
    /// </summary>
    public override void SetState(Unit u, float time, float dmgPerSecond)
    {
        // The patch of ice on the ground lasts as long as the slow does.
        visualFX.Get<Particles>()!.Main.Life = MathF.Max(time, 0.1f);
        base.SetState(u, time, dmgPerSecond);
        // The slow gets the duration of the status and runs out by itself, which is why OnTimeOut
        // does not remove it.
        if (u is EnemyUnit) u.ChangeSpeedMultiplier(Slow, time);
        if (u is not HeroUnit hero) return;
        // Unit.Befall enters the status in the unit's dictionary only after SetState returns, so
        // at this first reset the unit does not yet count as frozen.
        hero.character.CharacterAnimation.ResetCharacter();
        // Scheduled on the hero and not on this status, whose own object ends with the freeze.
        hero.PerformActionAfterDelay(hero.character.CharacterAnimation.ResetCharacter, time);
    }

    public override void OnTimeOut()
    {
        // Comes before the base call, while the status still holds its unit.
        shatter.Create(unit.Place.Position);
        base.OnTimeOut();
    }

    /// <summary>
    /// Replaces the base's tick, so a freeze deals no damage by it, whatever damagePerSecond it was
    /// given.
    /// </summary>
    protected override void Tick() { }

    static Part Shard(float yaw, float out_, float height, float lean)
    {
        // Shard(72, 1.7f, 2.2f, 26) stands 1.7 from the middle at 72 degrees and is 2.2 high, with
        // its foot sunk 0.1 into the ground so that no gap shows.
        var way = Turn.Direction(yaw) * out_;
        return Of(shard, 1, height, 1).At(way.X, -0.1f, way.Z).Turned(0, yaw, 0).In(clear);
    }

    /// <summary>
    /// The patch names no Life, because SetState writes Main.Life for each freeze. It has to stay
    /// the emitter that Main returns, or another one would take on the length of the status.
    /// </summary>
    static Particles Mist() => new(
        new Emitter { Burst = 1, Middle = new(0, 0.14f, 0), Size = 7, Sizes = [0.5f, 0.95f, 1, 1, 1, 1], Shape = SpriteShape.Disc, IsFlat = true,
            IsLocal = true,
            Colors = [ice.WithAlpha(0.55f), ice.WithAlpha(0.5f), ice.WithAlpha(0.5f), ice.WithAlpha(0)] },
        new Emitter { Burst = 8, Rate = 9, Life = (0.6f, 1.1f), From = EmitFrom.Ball, Radius = 2, Middle = new(0, 2.2f, 0), Speed = (0.3f, 1.4f),
            Size = (0.6f, 1.5f),
            Sizes = [0.2f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-90, 90), Colors = [Color.White.Times(1.5f), ice.Times(1.3f)] },
        new Emitter { Burst = 4, Rate = 4, Life = (0.9f, 1.6f), From = EmitFrom.Disc, Radius = 1.8f, Middle = new(0, 0.6f, 0), IsOutward = true,
            Speed = (0.4f, 1.6f),
            Size = (1.8f, 3), Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-20, 20),
            Colors = [Color.Hex("#DDF7FF").WithAlpha(0.45f)] })
    { PlaysAtOnce = false };
}
