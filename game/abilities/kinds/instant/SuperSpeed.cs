/// <summary>The hero runs half as fast again for a while.</summary>
public sealed class SuperSpeed : Ability
{
    const float Increase = 0.5f;

    public static readonly Template Template = Make("Super Speed", () => new SuperSpeed { releaseSFX = Sound("super_speed"), animationData = null });

    static readonly Color wind = Color.Hex("#35E0FF");

    static readonly Template rush = new("Super Speed Wind", () => new SceneObject("Wind",
        Effects.Rise(SpriteShape.Arrow, wind),
        new Trail { Width = 2.6f, Seconds = 0.35f, Color = wind.WithAlpha(0.5f), End = wind.WithAlpha(0) },
        new Particles(new Emitter { Rate = 26, Life = (0.2f, 0.4f), From = EmitFrom.Ball, Radius = 1.8f, Middle = new(0, 2.6f, 0), Speed = 0.1f,
            Size = (0.3f, 0.6f),
            Sizes = [1, 0], Shape = SpriteShape.Star, Colors = [Color.White.Times(1.3f), wind.Times(1.3f)] })));

    public Template buffPS = rush;

    /// <summary>Seconds, and what items add to them.</summary>
    public int Duration = 10, durationAlterations;

    /// <summary>
    /// Buff and wind get the same number of seconds: if items add 3, both run for 13. The buff
    /// carries its own time, but the wind's trail and emitter are given no end, so the delayed call
    /// has to destroy it.
    /// </summary>
    protected override void Perform(string dataPacket)
    {
        var seconds = Duration + durationAlterations;
        // This local hides the static colour of the same name, and holds the one instance that the
        // delayed call takes away.
        var wind = buffPS.Create(Object);
        owner.AddTimedBuff(new Buff(BuffDurationType.TIME, ModifierStatType.Movement_Speed, seconds, Increase));
        this.PerformActionAfterDelay(wind.Destroy, seconds);
    }
}
