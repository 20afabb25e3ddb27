/*
 * Puts a turning wheel beside a line of words, in one box that Over builds for each view in which
 * the game waits.
 */
using Corvane;
using Corvane.UI;

/// <summary>Lies over whatever is open while the game waits for others, and says for what.</summary>
public sealed class WaitingPanel : UIPanel
{
    const float TurnTime = 1.2f;

    public static readonly ViewPart Reconnecting = Over(viewName.photonReconnectView);
    public static readonly ViewPart Matching = Over(viewName.MatchingView);

    readonly Dial wheel = new() { Size = new(72), Value = 0.7f, Width = 10, Color = Style.Accent };

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        wheel.Place.TurnBy(new Vector3(0, 0, 360), TurnTime).Ease(Ease.Linear).Repeat().RealTime();
    }

    /// <summary>
    /// The turn repeats without end, so it is stopped here, once the closing animation is over and
    /// a halt no longer shows.
    /// </summary>
    protected override void OnOutAnimationsFinished() => wheel.Place.StopTweens();

    static ViewPart Over(viewName name) => new(() =>
    {
        var panel = new WaitingPanel();
        // The member's own name goes to Parts.Words, so renaming it in viewName changes what is
        // passed here.
        return Screens.Box(panel, 620, new SceneObject("line", new Element { FitsHeight = true, Flow = new Row { Gap = 28, Along = Align.Middle } }).With(
            new SceneObject("wheel", panel.wheel), Parts.Words(name.ToString(), weight: TypeWeight.SemiBold)));
    }, name);
}
