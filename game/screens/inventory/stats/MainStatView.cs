/*
 * Draws one headline stat of the hero as two labels: the value and, below it, the change that an
 * item would bring. Build lays both out on a panel; ShipStatView then writes the value first and
 * either shows or hides the difference. Both labels keep their text between calls, so whoever sets
 * one has to settle the other too.
 */
using Corvane.UI;

/// <summary>A stat of the hero, large, and by how much an item would change it.</summary>
public sealed class MainStatView : Component
{
    public readonly Label _stat = new() { Size = new(0, 56), TypeSize = Style.Heading, Weight = TypeWeight.Bold, Across = Align.Start };
    public readonly Label _statDifference = new() { Size = new(0, 36), TypeSize = Style.Body, Weight = TypeWeight.Bold, Across = Align.Start };

    public required ModifierStatType modifierStatType { get; init; }

    public SceneObject Build()
    {
        var data = DataStore.StatDataLookup[modifierStatType];
        return new SceneObject(modifierStatType.ToString(),
            new Panel { FitsHeight = true, Corner = Style.Corner, Color = Style.Line.WithAlpha(0.45f), TakesTouch = false,
            Flow = new Column { Padding = new(20, 14) } }, this).With(
            Parts.Words(data.displayName, Style.Small, Style.Quiet), new SceneObject("value", _stat), new SceneObject("difference", _statDifference));
    }

    public void DisplayCurrentValue(float value) => _stat.Text = Write(value);

    public void DisplayDifferenceValue(float difference)
    {
        // Write brings the minus sign itself, so only the plus is added by hand: 5 gives +5, -3
        // gives -3.
        _statDifference.Text = difference == 0 ? "" : (difference > 0 ? "+" : "") + Write(difference);
        _statDifference.Color = difference switch { > 0 => ShipStatView.positiveUIColor, < 0 => ShipStatView.negativeUIColor, _ =>
            ShipStatView.neutralUIColor };
    }

    public void HideDifference() => _statDifference.Text = "";

    public void ShowNone()
    {
        _stat.Text = StatLine.Nothing;
        HideDifference();
    }

    public void Hide() => Object.IsActive = false;

    static string Write(float value) => value.ToString("#,0.##");
}
