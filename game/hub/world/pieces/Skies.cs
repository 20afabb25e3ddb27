/*
 * Makes the weather as particle systems, a new one at each call. They are made with PlaysAtOnce
 * off, so whoever adds one has to start it. The emitters spawn on a disc as wide as Width, with
 * its middle 6 or 8 along z from the object.
 */
namespace Corvane;

/// <summary>What is in the air of the outskirts.</summary>
static class Skies
{
    /// <summary>More than the player sees at once.</summary>
    const float Width = 46;

    /// <summary>
    /// Size over a particle's life: from nothing to full and back, so that nothing pops in or out.
    /// Its emitters share this one array, so it must not be changed.
    /// </summary>
    static readonly float[] swell = [0, 1, 1, 0];

    public static Particles Motes() => new(
        new Emitter
        {
            Rate = 14, Life = (4, 7), Middle = new(0, 4, 8), From = EmitFrom.Disc, Radius = Width, Speed = (0.4f, 1.4f), Angle = 80, Size = (0.25f, 0.6f),
            Sizes = swell,
            IsLight = true, Colors = [Color.Hex("#C88AFF").Times(1.3f)]
        },
        new Emitter
        {
            Rate = 3, Life = (1, 2), Middle = new(0, 6, 8), From = EmitFrom.Disc, Radius = Width, Size = (0.8f, 1.5f), Sizes = swell, Shape = SpriteShape.Star,
            Colors = [Color.Hex("#B8F4FF").Times(1.4f)]
        }) { PlaysAtOnce = false };

    /// <summary>
    /// About 0.95 of the speed goes downward, so a flake drops between 16 (5 for 3.4) and 27 (6.4
    /// for 4.4) from its start at 20 and fades near the ground. Height, speed and life have to
    /// change together.
    /// </summary>
    public static Particles Snow() => new(
        new Emitter
        {
            Rate = 34, Life = (3.4f, 4.4f), Middle = new(0, 20, 8), From = EmitFrom.Disc, Radius = Width, Direction = Vector3.Normalize(new(0.3f, -1, 0.1f)),
            Speed = (5, 6.4f),
            Angle = 10, Size = (0.24f, 0.5f), Shape = SpriteShape.Disc, Colors = [Color.White.WithAlpha(0), Color.White, Color.White, Color.White.WithAlpha(0)]
        }) { PlaysAtOnce = false };

    /// <summary>
    /// The smoke keeps its size to the end, so its colours start and end at alpha 0 to hide its
    /// coming and going.
    /// </summary>
    public static Particles Embers() => new(
        new Emitter
        {
            Rate = 16, Life = (2, 4), Middle = new(0, 0.5f, 6), From = EmitFrom.Disc, Radius = Width, Speed = (1.5f, 4), Angle = 28, Size = (0.16f, 0.36f),
            Sizes = swell,
            Shape = SpriteShape.Square, Spin = (-200, 200), Colors = [Color.Hex("#FFC060").Times(1.5f), Color.Hex("#FF6A1E").Times(1.4f), Color.Hex("#B8300C")]
        },
        new Emitter
        {
            Rate = 1.2f, Life = (5, 8), Middle = new(0, 3, 6), From = EmitFrom.Disc, Radius = Width, Speed = (0.6f, 1.4f), Angle = 60, Size = (6, 11),
            Sizes = [0.6f, 1, 1.2f],
            Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-8, 8),
            Colors = [Color.Hex("#5A4046").WithAlpha(0), Color.Hex("#5A4046").WithAlpha(0.16f), Color.Hex("#5A4046").WithAlpha(0)]
        }) { PlaysAtOnce = false };
}
