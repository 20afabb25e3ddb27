/*
 * Draws the name from seven letter shapes on the same square of 24 as the other signs, and holds
 * the emblem as a single Icon. Build lays the letters side by side and stacks three tinted copies
 * of each, then adds a coloured spark in the gap of the A. The shapes are static and shared; a
 * call to Build makes new scene objects around them.
 */
namespace Corvane.UI;

/// <summary>The game's name in letters of its own, and the sign that stands for it alone: two wings that meet.</summary>
public static class Wordmark
{
    /// <summary>The letters' own width; they are drawn on a square.</summary>
    const float Advance = 0.98f;

    static readonly Color light = Color.White, shade = Color.Hex("#B9CBF2");

    static readonly Icon c = new Icon().Shape(6.5f, 2, 22, 2, 19.6f, 7, 9.2f, 7, 7, 9.2f, 7, 14.8f, 9.2f, 17, 19.6f, 17, 22, 22, 6.5f, 22, 2, 17.5f, 2, 6.5f);
    /// <summary>
    /// Corners are slanted, not round, and strokes are 5 wide (2 to 7). The C has the same outer
    /// left side, so change both together.
    /// </summary>
    static readonly Icon o = new Icon().Shape(6.5f, 2, 17.5f, 2, 22, 6.5f, 22, 17.5f, 17.5f, 22, 6.5f, 22, 2, 17.5f, 2, 6.5f)
        .Cut(9.2f, 7, 14.8f, 7, 17, 9.2f, 17, 14.8f, 14.8f, 17, 9.2f, 17, 7, 14.8f, 7, 9.2f);
    static readonly Icon r = new Icon().Shape(2, 2, 17.5f, 2, 22, 6.5f, 22, 11, 18.6f, 14.6f, 22, 22, 16.2f, 22, 13.2f, 15.4f, 7, 15.4f, 7, 22, 2, 22)
        .Cut(7, 7, 15, 7, 16.8f, 8.4f, 16.8f, 9.4f, 15, 10.8f, 7, 10.8f);
    static readonly Icon v = new Icon().Shape(0.8f, 2, 6.6f, 2, 12, 14.6f, 17.4f, 2, 23.2f, 2, 14.8f, 22, 9.2f, 22);
    /// <summary>
    /// The V turned upside down: each y is 24 less the V's, so its notch at 14.6 becomes 9.4 here.
    /// </summary>
    static readonly Icon a = new Icon().Shape(9.2f, 2, 14.8f, 2, 23.2f, 22, 17.4f, 22, 12, 9.4f, 6.6f, 22, 0.8f, 22);
    static readonly Icon n = new Icon().Shape(2, 2, 7.4f, 2, 17, 14.4f, 17, 2, 22, 2, 22, 22, 16.6f, 22, 7, 9.6f, 7, 22, 2, 22);
    static readonly Icon e = new Icon().Shape(2, 2, 22, 2, 19.6f, 7, 2, 7).Shape(2, 9.6f, 18.6f, 9.6f, 16.4f, 14.4f, 2, 14.4f)
        .Shape(2, 17, 19.6f, 17, 22, 22, 2, 22);

    /// <summary>Fills the foot of the A, which has no bar.</summary>
    static readonly Icon spark = new Icon().Shape(12, 14.4f, 15.2f, 22, 8.8f, 22);

    public static readonly Icon Emblem = new Icon()
        .Shape(0.5f, 3, 6.5f, 3, 12, 15, 17.5f, 3, 23.5f, 3, 14, 22.5f, 10, 22.5f)
        .Shape(9, 3, 15, 3, 12, 9.6f);

    public static SceneObject Build(float height)
    {
        // Seven is the number of letters. At height 100 the row is 686 wide and letters start 98
        // apart.
        var row = new SceneObject("Corvane", new Element { Size = new(height * Advance * 7, height) });
        ReadOnlySpan<Icon> letters = [c, o, r, v, a, n, e];
        for (var i = 0; i < letters.Length; i++)
        {
            var at = new Vector2(i * height * Advance, 0);
            // The order matters: the dark copy, shifted by 7 % of the height, then the light one,
            // then the shade that is filled only by half, over the light.
            row.With(Layer(letters[i], Style.Ground.WithAlpha(0.55f), at + new Vector2(0, height * 0.07f)), Layer(letters[i], light, at),
                Layer(letters[i], shade, at, lower: true));
        }
        // 4 is the index of the A in the letters above; it must move along if their order changes.
        return row.With(Layer(spark, Style.Accent, new(4 * height * Advance, 0)));

        SceneObject Layer(Icon icon, Color color, Vector2 at, bool lower = false) => new("letter", new ImageBox
        {
            Spot = Spot.TopLeft, Position = at, Size = new(height), Image = icon, Color = color, Fill = lower ? 0.5f : 1, FillKind = FillKind.Up,
        });
    }
}
