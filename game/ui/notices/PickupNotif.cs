using Corvane;
using Corvane.UI;

/// <summary>Lists at the side of the display what was picked up and works for a while.</summary>
public sealed class PickupNotif : UIPanel
{
    public static readonly ViewPart Part = new(() => Screens.Display(new PickupNotif(), Spot.Right, new(-40, -120), new(420, 300), new Column { Gap = 12, Across = Align.End }),
        ViewPart.OverPlay);

    public void Add(string name, float duration)
    {
        var entry = new PickupModule();
        Object.With(entry.Build());
        entry.Setup(name, duration);
    }
}
