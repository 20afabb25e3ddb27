/*
 * Shows the text of one artifact rank beside a star that bears the rank's number. The number is
 * fixed at construction, while Setup can change the text and SetActive the emphasis at any time
 * after Build.
 */
using Corvane.UI;

/// <summary>What one rank of an artifact adds.</summary>
public sealed class AbilityRankModule(int rank) : Component
{
    public float inActiveAlpha = 0.35f;

    public readonly Label description = new() { TypeSize = Style.Small, Color = Style.Text, Wraps = true, FitsHeight = true, Across = Align.Start };

    readonly Panel ground = new() { FitsHeight = true, Corner = Style.Corner, Color = Style.Line.WithAlpha(0.4f), TakesTouch = false,
        Flow = new Row { Gap = 16, Padding = new(18, 14) } };

    public SceneObject Build() =>
        new SceneObject("rank", ground, this).With(
            new SceneObject("sign", new ImageBox { Image = Icons.Star, Size = new(40), Color = Style.Legendary })
                .With(new SceneObject("number",
                new Label { Text = $"{rank}", TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Ground, Size = new(40) })),
            new SceneObject("text", description).Wide());

    /// <summary>
    /// An empty text hides the whole row, so a rank without a description takes no line.
    /// </summary>
    public void Setup(string desc)
    {
        description.Text = desc;
        Object.IsActive = desc.Length > 0;
    }

    /// <summary>
    /// This only dims the row to inActiveAlpha; whether it is shown at all is decided in Setup.
    /// </summary>
    public void SetActive(bool isActive) => ground.Opacity = isActive ? 1 : inActiveAlpha;
}
