/*
 * Supplies the looks and the hit of a frost wave, while WaveAbility, its base, takes the wave
 * template through wavePS. Wall, marker and particles are all built around a radius of 1, so they
 * keep fitting each other when the wave is scaled as a whole. Strike gives a unit the status first
 * and the damage after.
 */
using static Corvane.Engine.Shapes;

/// <summary>A wave of frost that stops whomever it reaches.</summary>
public sealed class Blizzard : WaveAbility
{
    /// <summary>A wall of crystals on the rim, and frost on the ground behind it.</summary>
    static readonly Model wall = new("Frost") { Enumerable.Range(0, 26).Select(Crystal) };

    static readonly Template wave = new("Blizzard Wave", () => new SceneObject("Wave",
        new Figure(wall) { CastsShadow = false },
        new Marker { Radius = 1, Color = Ice.Light },
        new Particles(
            new Emitter { Rate = 260, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = 1, Middle = new(0, 0.06f, 0), Speed = (0.1f, 0.4f), Size = (0.05f, 0.13f),
                Sizes = [0.3f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-120, 120),
                Colors = [Color.White.Times(1.4f), Ice.Light.Times(1.3f)] },
            new Emitter { Rate = 70, Life = (0.5f, 0.9f), From = EmitFrom.Rim, Radius = 0.94f, Speed = 0.1f, Size = (0.12f, 0.3f), Sizes = [0.4f, 1, 0],
                Shape = SpriteShape.Smoke, Turned = (0, 360), Colors = [Color.White.WithAlpha(0.6f), Color.Hex("#DDF7FF").WithAlpha(0.3f)] })));

    public static readonly Template Template = Make("Blizzard", () => new Blizzard { wavePS = wave, initialSFX = Sound("frost_wave") });

    protected override void Strike(Unit unit)
    {
        // Kind and length of the status come from the ability's data. Its own damage is 0, so all
        // the harm comes from the hit below.
        unit.SetStatus(new StatusDamage(data.StatusEffect, data.statusDuration, 0, DamageTarget.ALL));
        unit.TakeDamage(RollHit(data.damageMultiplier));
    }

    static Part Crystal(int index)
    {
        var yaw = index * 360f / 26;
        // The crystals stand in three staggered rows, at 0.96, 0.93 and 0.90 of the radius.
        var rim = Turn.Direction(yaw) * (0.96f - index % 3 * 0.03f);
        // Multiplying before the remainder mixes the heights: the steps go 0, 2, 4, 1, 3, which
        // gives 0.16, 0.23, 0.30, 0.195, 0.265 and then repeats.
        var height = 0.16f + index * 7 % 5 * 0.035f;
        return Cone(0.045f, height, 5).At(rim.X, height / 2, rim.Z).Turned(24, yaw, 0).In(Ice.Crystal);
    }
}
