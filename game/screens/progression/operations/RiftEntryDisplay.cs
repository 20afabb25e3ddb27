using Corvane.UI;

/// <summary>All operations side by side. It opens on the one to play next, and always comes to rest with one in the middle.</summary>
public sealed class RiftEntryDisplay : UIPanel
{
    const float Gap = 44, Distance = RiftEntryModule.Width + Gap;

    /// <summary>How much lower and dimmer an operation is that does not stand in the middle.</summary>
    const float SinkAside = 28, DimAside = 0.35f;

    /// <summary>The part of the way to the next operation that still counts as standing still.</summary>
    const float Still = 0.02f;

    const float SecondsToSimulate = 1;

    static readonly ViewPart Part = new(() => new RiftEntryDisplay().Build(), viewName.riftEntryView);

    public readonly List<RiftEntryModule> riftEntryModules;
    public readonly Dictionary<int, RiftEntryModule> modDict;
    public readonly Label currentRiftLevel = Parts.Text("");
    public float timeBeforeSnapTo = 0.4f, timeToSnap = 0.4f;
    public Ease snapEase = Ease.OutBack;

    readonly ScrollView strip = new() { Spot = Spot.All, Size = new(128, 0), IsFree = true, IsVertical = false, IsHorizontal = true };
    readonly Element contentTransform = new() { Spot = Spot.LeftEdge, FitsWidth = true };
    Panel ground = null!;
    Tween snap;

    /// <summary>Where the player began to move the list.</summary>
    float start;

    float untouchedFor;
    Vector2 laidSize;
    bool isActive;

    public RiftEntryDisplay()
    {
        var operations = new Floor().operationData.Values.OrderBy(operation => operation.id).ToArray();
        riftEntryModules = [.. operations.Select((operation, i) => new RiftEntryModule(operation, operations.ElementAtOrDefault(i - 1)))];
        modDict = riftEntryModules.ToDictionary(module => module.operationData.id);
    }

    /// <summary>The place that the list always comes back to, while the player can choose no other operation.</summary>
    public int? OnlyPlace { get; set; }

    /// <summary>The place in the row that stands in the middle of the screen; between two of them while the list moves.</summary>
    float Middle => strip.Offset.X / Distance;

    bool IsOnTop => isActive && ViewManager.instance.CurrentView?.name == viewName.riftEntryView;

    /// <summary>Brings an operation into the middle, from the beginning of the list.</summary>
    public void GoToEntry(int operationID)
    {
        var module = modDict[operationID];
        strip.MoveTo(default);
        MoveTo(riftEntryModules.IndexOf(module), Ease.InOutExpo);
        module.SetHighlight(true);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(module.OnEnterPressed, SecondsToSimulate);
    }

    /// <summary>Shows what awaits the player there.</summary>
    public void EnterRift(RiftEntryModule module, int operationID)
    {
        RiftDetailScreen.Instance.Setup(module.operationData);
        ViewManager.instance.ChangeView(viewName.riftDetailScreen, hideCurrent: false);
    }

    public void SetupEntryModules()
    {
        var next = OperationManager.Instance.NextOperationID();
        foreach (var module in riftEntryModules)
        {
            module.Setup(isNext: module.operationData.id == next);
            module.OnRiftEntryClicked = EnterRift;
        }
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        isActive = true;
        SetupEntryModules();
        currentRiftLevel.Text = $"{PlayerManager.Instance.HighestCurrentSeasonOperationLevel}";
        GoToEntry(OperationManager.Instance.NextOperationID());
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        isActive = false;
        foreach (var module in riftEntryModules) module.OnRiftEntryClicked = null;
    }

    protected override void OnFrame()
    {
        if (!isActive) return;
        KeepRoomAside();
        if (!IsOnTop) return;
        if (App.Touches.All is [var touch, ..])
        {
            untouchedFor = 0;
            if (touch.Phase != TouchPhase.Began) return;
            snap.Stop();
            start = Middle;
        }
        else if ((untouchedFor += App.Time.RealDelta) >= timeBeforeSnapTo) MoveToModule();
    }

    SceneObject Build()
    {
        contentTransform.Flow = new Row { Gap = Gap };
        strip.Scrolled += ShowMiddle;
        var content = new SceneObject("operations", contentTransform);
        foreach (var module in riftEntryModules) content.With(module.Build());
        var screen = Screens.Full(viewName.riftEntryView, this, new SceneObject("strip", strip, new ArrowKeys(columns: () => 0,
            () => (int)MathF.Round(snap.IsOver ? Middle : start), () => riftEntryModules.Count, index => MoveTo(index, snapEase))).With(content));
        ground = screen.Get<Panel>()!;
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new SeasonInfoButton().Build(),
            Parts.Words("SeasonBest", color: Style.Quiet), Parts.Pill(Icons.Podium, currentRiftLevel, Style.Legendary), new EnergyPanel().Build());
        return screen;
    }

    /// <summary>The first and the last operation can stand in the middle too, whatever the width of the window.</summary>
    void KeepRoomAside()
    {
        var (width, height) = (strip.ActualSize.X, strip.ActualSize.Y);
        if (strip.ActualSize == laidSize) return;
        var middle = Middle;
        laidSize = strip.ActualSize;
        foreach (var module in riftEntryModules)
            module.Get<Element>()!.Size = new(RiftEntryModule.Width, MathF.Min(RiftEntryModule.Height, height - 2 * SinkAside));
        contentTransform.Flow = new Row { Gap = Gap, Padding = new((width - RiftEntryModule.Width) / 2, 0) };
        strip.MoveTo(new(middle * Distance, 0));
        ShowMiddle();
    }

    /// <summary>Whoever has moved the list, by finger or wheel, gets the next operation on that way. A tap moves nothing.</summary>
    void MoveToModule()
    {
        var nearest = OnlyPlace ?? MathF.Round(Middle);
        if (!snap.IsOver || MathF.Abs(Middle - nearest) < Still / 2) return;
        var way = Middle - start;
        MoveTo((int)(way > Still ? MathF.Ceiling(Middle) : way < -Still ? MathF.Floor(Middle) : nearest), snapEase);
    }

    void MoveTo(int index, Ease ease)
    {
        start = Math.Clamp(index, 0, riftEntryModules.Count - 1);
        snap = strip.Glide(start * Distance, timeToSnap, s => s.Offset.X, (s, x) => s.MoveTo(new(x, 0))).Ease(ease).RealTime();
    }

    /// <summary>The operation in the middle stands out, and lends the screen the colour of its world.</summary>
    void ShowMiddle()
    {
        var middle = Math.Clamp(Middle, 0, riftEntryModules.Count - 1);
        for (var i = 0; i < riftEntryModules.Count; i++)
        {
            var aside = MathF.Min(1, MathF.Abs(i - middle));
            riftEntryModules[i].Place.LocalPosition = new Vector3(0, SinkAside * aside, 0);
            riftEntryModules[i].Get<Element>()!.Opacity = 1 - DimAside * aside;
            riftEntryModules[i].key.IsEnabled = aside < 0.5f;
        }
        var (left, right) = (riftEntryModules[(int)middle].operationData.color, riftEntryModules[(int)MathF.Ceiling(middle)].operationData.color);
        ground.Color = Color.Lerp(Style.Ground, Color.Lerp(left, right, middle - (int)middle), 0.3f);
    }
}
