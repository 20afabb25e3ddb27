/*
 * Assembles a button from a panel, a click binding and the caller's own label, which it restyles.
 * The label itself goes into the row, so a caller who keeps it can change the caption later, as
 * EnemyTestingHelper does with its kind.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>A small button for developers. What it says is not translated.</summary>
static class DeveloperButton
{
    public static SceneObject Build(Label label, Action pressed, Key key = Key.None)
    {
        var button = new Button();
        button.Clicked.Bind(pressed);
        (label.TypeSize, label.Weight, label.FitsWidth, label.Size) = (Style.Tiny, TypeWeight.Bold, true, new(0, 30));
        var made = new SceneObject("button",
            new Panel { Size = new(0, 30), FitsWidth = true, Corner = 8, Color = Style.Ground.WithAlpha(0.85f), Border = Style.Quiet,
            Flow = new Row { Gap = 8, Padding = new(10, 0) } }, button);
        // The key's name is added here, before the caption, and so precedes it in the row.
        if (key != Key.None)
        {
            made.Add(new KeyTouch { Key = key });
            made.With(new SceneObject("key",
                new Label { Text = Parts.NameOf(key), TypeSize = Style.Tiny, Color = Style.Accent, FitsWidth = true, Size = new(0, 30) }));
        }
        return made.With(new SceneObject("text", label));
    }
}
