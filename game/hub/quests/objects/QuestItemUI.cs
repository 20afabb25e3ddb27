/*
 * Shows a quest item's name above it: Build makes the label and its anchor, and Setup, called
 * afterwards, fills in the text.
 */
using Corvane.UI;

/// <summary>The name over a thing that somebody has lost.</summary>
public sealed class QuestItemUI : Component
{
    const float Height = 6;

    public readonly Label _itemName = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, FitsWidth = true, Size = new(0, 36),
        Outline = Style.Ground.WithAlpha(0.7f), Order = -1, IsTouchable = false };

    internal static SceneObject Build()
    {
        var ui = new QuestItemUI();
        return new SceneObject("name", ui._itemName, new WorldAnchor { Offset = new(0, Height, 0) }, new ReadableSign(), ui);
    }

    public void Setup(QuestItemData item)
    {
        _itemName.Text = item.GetItemName();
        // The label holds a finished translation, so the name has to be looked up again when the
        // language changes.
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(() => _itemName.Text = item.GetItemName()) });
    }
}
