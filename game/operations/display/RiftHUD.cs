/*
 * Shows the progress of the current room at the top right and, in debug builds, buttons that drive
 * the simulation of rooms. Build makes the widget, and OnFrame then refreshes it from
 * RiftManager's current room at short intervals, so no room has to report a change. Whether the
 * widget is seen depends on two separate things: its scale, set by ToggleHudVisibility, and its
 * hidden flag, set by UpdateDisplay.
 */
using Corvane.UI;

/// <summary>
/// Says how far the room is, in the room's own words: enemies, waves, seconds. Developers also find here what lets operations play themselves.
/// </summary>
public sealed class RiftHUD : UIPanel
{
    const float SecondsBetweenLooks = 0.1f, ScaleTime = 0.2f;

    static readonly ViewPart Part = new(() => new RiftHUD().Build(), viewName.riftView);

    public readonly Label progressLabel = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 54) };
    public readonly ImageBox icon = new() { Size = new(40), Color = Style.Danger };
    public readonly Label riftSimSpeedText = new() { TypeSize = Style.Small, FitsWidth = true, Size = new(0, 32) };

    SceneObject widget = null!;
    float sinceLook;

    public static RiftHUD Instance { get; private set; } = null!;

    static string SimulationText => $"Sim (x{RiftManager.Instance.simulationTimeScale})";

    public void ToggleHudVisibility(bool visible, bool animated)
    {
        // A scaling still under way would go on changing the size after this call and could undo
        // it.
        widget.Place.StopTweens();
        if (animated) widget.Place.ScaleTo(visible ? 1 : 0, ScaleTime);
        else widget.Place.LocalScale = visible ? Vector3.One : Vector3.Zero;
        if (visible) UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        var room = RiftManager.Instance.OrNone()?.current_room.OrNone();
        // Without a room the widget is hidden whatever its scale, so ToggleHudVisibility alone
        // cannot bring it up.
        widget.Get<Element>()!.IsHidden = room is null;
        if (room is null) return;
        (progressLabel.Text, icon.Image) = (room.Progress, room.ProgressSign);
        progressLabel.Object.IsActive = progressLabel.Text.Length > 0;
        icon.Color = icon.Image == Icons.Check ? Style.Good : Style.Danger;
    }

    public void StartSim()
    {
        // The flag is set even when there is no room to simulate. StopSim only clears it and
        // leaves the speed label as it was.
        RiftManager.ContinueSimulation = true;
        RiftManager.Instance.current_room.OrNone()?.SimulateRoom();
        riftSimSpeedText.Text = SimulationText;
    }

    public void StopSim() => RiftManager.ContinueSimulation = false;

    public void IncreaseSimTimeScale()
    {
        RiftManager.Instance.IncreaseSimTimeScale();
        // Read after the change, so that the label has the new factor: at 4 it says "Sim (x4)".
        riftSimSpeedText.Text = SimulationText;
    }

    public void DecreaseSimTimeScale()
    {
        RiftManager.Instance.DecreaseSimTimeScale();
        riftSimSpeedText.Text = SimulationText;
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnFrame()
    {
        sinceLook += App.Time.RealDelta;
        if (sinceLook < SecondsBetweenLooks) return;
        // The excess is dropped: with frames of 0.04 seconds the sum reaches 0.12 in the third,
        // and counting begins at 0 again.
        sinceLook = 0;
        UpdateDisplay();
    }

    SceneObject Build()
    {
        var ground = Parts.Panel(36);
        (ground.Size, ground.FitsWidth, ground.Flow, ground.TakesTouch) = (new(0, 72), true, new Row { Gap = 14, Padding = new(24, 0) }, false);
        widget = new SceneObject("progress", ground, new CoversSigns()).With(new SceneObject("icon", icon), new SceneObject("text", progressLabel));
        var made = Screens.Display(this, Spot.TopRight, new(-264, 34), new(900, 160), new Column { Gap = 12, Across = Align.End }, widget);
        return App.Options.IsDebugBuild ? made.With(BuildSimulation()) : made;
    }

    SceneObject BuildSimulation()
    {
        riftSimSpeedText.Text = "Sim";
        return new SceneObject("simulation", new Element { FitsWidth = true, Size = new(0, 60), Flow = new Row { Gap = 10 } }).With(
            new SceneObject("speed", riftSimSpeedText), Sign(Icons.Next, StartSim), Sign(Icons.Pause, StopSim), Sign(Icons.Plus, IncreaseSimTimeScale),
            Sign(Icons.Minus, DecreaseSimTimeScale));
    }

    static SceneObject Sign(Icon icon, Action pressed)
    {
        // The speed is changed by pressing repeatedly, so a press must not disable the button.
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(pressed);
        var made = Parts.Sign(icon, button);
        made.Get<Element>()!.Size = new(60);
        return made;
    }
}
