using Corvane.UI;

/// <summary>
/// Lies over whatever is open while the connection is lost, and lets no touch and no key through. When nothing more happens by itself, it asks the player.
/// </summary>
public sealed class ReconnectView : UIPanel
{
    const float TurnTime = 1.2f;

    /// <summary>Of everything that a view can show.</summary>
    const int InFront = 1000;

    public static readonly ViewPart Part = new(() => new ReconnectView().Build(), viewName.photonReconnectView);

    public SceneObject loadingAnimation = null!;

    readonly Dial wheel = new() { Size = new(72), Value = 0.7f, Width = 10, Color = Style.Accent };

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Get<Element>()!.IsTouchable = true;
        App.Touches.LiftAll();
        TransitionScreen.Instance.OrNone()?.IsBehind = true;
        loadingAnimation.IsActive = true;
        wheel.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat().RealTime();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        TransitionScreen.Instance.OrNone()?.IsBehind = false;
        loadingAnimation.IsActive = false;
        wheel.Place.StopTweens();
    }

    SceneObject Build()
    {
        loadingAnimation = new SceneObject("waiting", new Element { FitsHeight = true, Flow = new Row { Gap = 28, Along = Align.Middle } }).With(
            new SceneObject("wheel", wheel), Parts.Words(nameof(viewName.photonReconnectView), weight: TypeWeight.SemiBold));
        var built = Screens.Box(this, 720, loadingAnimation, new ConnectionErrorPopup { waiting = loadingAnimation }.Build());
        built.Get<Element>()!.Order = InFront;
        return built;
    }
}
