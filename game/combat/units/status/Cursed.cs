/// <summary>Curses: dark signs sink on the unit while a circle turns below it.</summary>
public sealed class Cursed : UnitStatusBase
{
    static readonly Color violet = Color.Hex("#B03CFF");
    static readonly Color dark = Color.Hex("#3A1460");

    /// <summary>
    /// Overrides nothing of the base, so only the key and the look are its own. What a curse adds
    /// to hits is worked out in Damage.ProcessReceive, with a weight of 1.2: a hit of 100 and a
    /// Damage_To_Cursed of 0.5 give 100 + 100 * 0.5 * 1.2 = 160.
    /// </summary>
    public static readonly Template Template = new("Cursed", () => Build(new Cursed { status = UnitStatus.CURSED, time = 4 }, StatusCues.Curse, Signs()));

    /// <summary>
    /// The arrows start at a height of 5.4 and go down at 3 to 5 for at most one second, so they
    /// fade out just above the ground. The ring lives 1.3 seconds and a new one comes each second,
    /// so the circle has no gap.
    /// </summary>
    static Particles Signs() => new(
        new Emitter { Burst = 4, Rate = 9, Life = (0.7f, 1), From = EmitFrom.Rim, Radius = 1.8f, Middle = new(0, 5.4f, 0), Direction = -Vector3.UnitY,
            Speed = (3, 5),
            Size = (0.7f, 1.1f), Sizes = [0.2f, 1, 1, 0], Shape = SpriteShape.Arrow, Turned = 180,
            Colors = [violet.Times(1.5f), violet.Times(1.2f), violet.WithAlpha(0)] },
        new Emitter { Burst = 3, Rate = 8, Life = (0.8f, 1.4f), From = EmitFrom.Disc, Radius = 1.5f, Middle = new(0, 0.4f, 0), Speed = (1, 3),
            Size = (1.4f, 2.4f),
            Sizes = [0.3f, 1, 0.8f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-90, 90),
            Colors = [dark.WithAlpha(0.75f), violet.Times(0.6f).WithAlpha(0.5f)] },
        new Emitter { Rate = 9, Life = (0.6f, 1.1f), From = EmitFrom.Rim, Radius = 2, Middle = new(0, 0.3f, 0), Speed = (3, 6), Size = (0.25f, 0.5f),
            Sizes = [1, 0],
            Shape = SpriteShape.Square, Spin = (-160, 160), Colors = [violet.Times(1.7f)] },
        new Emitter { Burst = 1, Rate = 1, Life = 1.3f, Middle = new(0, 0.14f, 0), Size = 6.4f, Shape = SpriteShape.Ring, IsFlat = true, IsLocal = true,
            Sizes = [1.15f, 0.95f, 0.8f], Colors = [violet.WithAlpha(0), violet.Times(1.3f), violet.WithAlpha(0)] },
        new Emitter { Burst = 1, Rate = 2.5f, Life = 1, Middle = new(0, 0.12f, 0), Size = 8, IsFlat = true, IsLocal = true,
            Colors = [dark.WithAlpha(0), dark.WithAlpha(0.55f), dark.WithAlpha(0)] })
    { PlaysAtOnce = false };
}
