/*
 * Builds a glowing green ball with a dark outline, whose trail fades from 0.7 opacity to nothing.
 */
using static Corvane.Engine.Shapes;

/// <summary>What is thrown at the hero.</summary>
static class AcidBomb
{
    static readonly Color green = Color.Hex("#A6F03C");
    static readonly Model ball =
        new("Bomb") { Sphere(0.9f, 10).In(new Surface(green) { Glow = green.Times(0.4f), Outline = Color.Hex("#1E4A12"), OutlineWidth = 0.1f }) };

    /// <summary>
    /// Each run of the lambda makes a new figure and trail around the one shared ball.
    /// </summary>
    public static readonly Template Template = new("Acid Bomb", () => new SceneObject("Acid Bomb",
        new Figure(ball), new Trail { Width = 1.3f, Seconds = 0.3f, Color = green.WithAlpha(0.7f), End = green.WithAlpha(0), IsLight = false }));
}
