/// <summary>Poisons: bubbles rise from the unit, and drops fall off it.</summary>
public sealed class Poisoned : UnitStatusBase
{
    static readonly Color green = Color.Hex("#8BE04E");
    static readonly Color pale = Color.Hex("#D2FF9E");

    /// <summary>
    /// Each build makes a new status with its own bubbles, so poisoned units share no particles.
    /// </summary>
    public static readonly Template Template =
        new("Poisoned", () => Build(new Poisoned { status = UnitStatus.POISONED, time = 4 }, StatusCues.Poison, Bubbles()));

    /// <summary>
    /// Burned names BURN in the same way; the other statuses keep the value of the base.
    /// </summary>
    protected override DamageSource Source => DamageSource.POISON;

    /// <summary>
    /// As in Burned, base.OnTimeOut is not called, and the end of the status rests on FadeOut.
    /// </summary>
    public override void OnTimeOut() => FadeOut();

    /// <summary>
    /// The bubbles grow to 1.15 while their colour turns transparent, as if they burst. The last
    /// emitter makes the drops: with a Gravity of 26 one falls about 13 * 0.5 * 0.5 = 3.25 in its
    /// longest life, enough to reach the ground from 2.4.
    /// </summary>
    static Particles Bubbles() => new(
        new Emitter { Burst = 4, Rate = 9, Life = (0.7f, 1.3f), From = EmitFrom.Ball, Radius = 1.5f, Middle = new(0, 2.4f, 0), Speed = (1.5f, 4),
            Size = (0.5f, 1.2f),
            Sizes = [0.2f, 0.9f, 1, 1.15f], Shape = SpriteShape.Ring, Colors = [green.Times(1.2f), pale.Times(1.2f), pale.WithAlpha(0)] },
        new Emitter { Burst = 4, Rate = 10, Life = (0.6f, 1.1f), From = EmitFrom.Ball, Radius = 1.4f, Middle = new(0, 2, 0), Speed = (1, 3),
            Size = (0.3f, 0.75f),
            Sizes = [0.3f, 1, 0.9f, 0], Shape = SpriteShape.Disc, Colors = [pale, green.Times(1.1f)] },
        new Emitter { Burst = 2, Rate = 5, Life = (0.8f, 1.4f), From = EmitFrom.Ball, Radius = 1.2f, Middle = new(0, 1.6f, 0), Speed = (0.5f, 1.5f),
            Size = (1.8f, 3),
            Sizes = [0.3f, 1, 0.9f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-40, 40), Colors = [Color.Hex("#6FBF3A").WithAlpha(0.5f)] },
        new Emitter { Rate = 7, Life = (0.35f, 0.5f), From = EmitFrom.Ball, Radius = 1.3f, Middle = new(0, 2.4f, 0), Gravity = 26, Size = (0.25f, 0.5f),
            Sizes = [1, 0.6f], Shape = SpriteShape.Disc, Colors = [green] })
    { PlaysAtOnce = false };
}
