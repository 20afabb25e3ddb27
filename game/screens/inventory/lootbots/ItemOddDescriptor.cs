/*
 * Shows the name of an item kind above its chance; Build sets the colour once, and Setup can
 * refill both texts at any time.
 */
using Corvane.UI;

/// <summary>How likely one kind of item is.</summary>
public sealed class ItemOddDescriptor : Component
{
    public readonly Label itemText = new() { Size = new(0, 28), TypeSize = Style.Tiny, Weight = TypeWeight.SemiBold, Across = Align.Start };
    public readonly Label percentageText = new() { Size = new(0, 38), TypeSize = Style.Body, Weight = TypeWeight.Bold, Across = Align.Start };

    public SceneObject Build(Color color)
    {
        itemText.Color = color;
        return new SceneObject("odds", new Element { FitsHeight = true, Flow = new Column() }, this)
            .With(new SceneObject("item", itemText), new SceneObject("chance", percentageText));
    }

    public void Setup(string itemType, string percentage)
    {
        // The kind replaces KIND within the translated phrase, so each language can place it where
        // it fits.
        itemText.Text = Texts.Fill(CVLocalization.GetTranslation("ItemOfKind"), ("KIND", itemType));
        // Expects the number without a percent sign, which is added here.
        percentageText.Text = percentage + "%";
    }
}
