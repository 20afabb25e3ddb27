using Corvane.UI;

/// <summary>Lies over whatever is open while the connection is lost. When nothing more happens by itself, it asks the player.</summary>
public sealed class ReconnectView : UIPanel
{
    const float TurnTime = 1.2f;

    public static readonly ViewPart Part = new(() => new ReconnectView().Build(), viewName.photonReconnectView);

    public SceneObject loadingAnimation = null!;

    readonly Dial wheel = new() { Size = new(72), Value = 0.7f, Width = 10, Color = Style.Accent };

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        loadingAnimation.IsActive = true;
        wheel.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat().RealTime();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        loadingAnimation.IsActive = false;
        wheel.Place.StopTweens();
    }

    SceneObject Build()
    {
        loadingAnimation = new SceneObject("waiting", new Element { FitsHeight = true, Flow = new Row { Gap = 28, Along = Align.Middle } }).With(
            new SceneObject("wheel", wheel), Parts.Words(nameof(viewName.photonReconnectView), weight: TypeWeight.SemiBold));
        return Screens.Box(this, 720, loadingAnimation, new ConnectionErrorPopup { waiting = loadingAnimation }.Build());
    }
}
