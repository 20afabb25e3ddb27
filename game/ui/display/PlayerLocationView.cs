/*
 * Keeps the label of a small pill in step with the kind of place that AreaManager reports. The
 * event brings a new place, while ShowPlace sends the current one through the same handler, so the
 * words have one source.
 */
using Corvane.UI;

/// <summary>Says below the hero's health what kind of place it is in.</summary>
public sealed class PlayerLocationView : UIPanel
{
    static readonly ViewPart Part = new(() => new PlayerLocationView().Build(), Corvane.viewName.mainView);

    public readonly Label locationLabel = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Color = Style.Text, FitsWidth = true,
        Size = new(0, 30) };

    SceneObject Build() => Screens.Display(this, Spot.TopLeft, new(158, 106), new(400, 36), new Row { Along = Align.Start },
        new SceneObject("pill", new Panel { Size = new(0, 36), FitsWidth = true, Corner = 18, Color = Style.Panel, Border = Style.Line, TakesTouch = false,
            Flow = new Row { Gap = 8, Padding = new(12, 0, 16, 0) } }, new CoversSigns()).With(
            new SceneObject("sign", new ImageBox { Image = Icons.Marker, Size = new(18), Color = Style.Accent }),
            new SceneObject("place", locationLabel)));

    protected override void OnStart()
    {
        base.OnStart();
        AreaManager.E_OnPlayerLocationChanged += OnPlayerLocationChanged;
        // The label holds finished text, so a change of language has to ask for it anew.
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(ShowPlace) });
        // The event tells of changes only; without this the label would be empty until the next
        // one.
        ShowPlace();
    }

    /// <summary>
    /// The event is static and would otherwise keep calling a destroyed view.
    /// </summary>
    protected override void OnDestroyed() => AreaManager.E_OnPlayerLocationChanged -= OnPlayerLocationChanged;

    void ShowPlace() => OnPlayerLocationChanged(AreaManager.CurrentLocation);

    void OnPlayerLocationChanged(AreaManager.PlayerLocation playerLocation) => locationLabel.Text = AreaManager.LocationTypeToString(playerLocation);
}
