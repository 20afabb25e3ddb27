using Corvane.UI;

/// <summary>The screen on which the player chooses the next room.</summary>
public sealed class RiftMapDisplay : UIPanel
{
    static readonly ViewPart Part = new(() => new RiftMapDisplay().Build(), viewName.riftMapView);

    public readonly Map map = new();

    readonly Label title = Parts.Text("", Style.Heading, weight: TypeWeight.Bold), level = Parts.Text("", Style.Body, Style.Accent, TypeWeight.Bold);

    /// <summary>The cleared room in which the player chooses. In a fight there is no such rest.</summary>
    Room? restingRoom;

    /// <summary>What the map can show, and the line that explains it.</summary>
    readonly (Icon Icon, SceneObject Line)[] signs;

    Panel ground = null!;

    public RiftMapDisplay() =>
        signs = [Explain(RoomType.REGULAR, "MapFight"), Explain(RoomType.DEFEND, "MapSurprise"), Explain(RoomType.SHOP, "MapShop"),
            Explain(RoomType.MINI_BOSS, "MapMiniBoss"), Explain(RoomType.BOSS, "MapBoss")];

    SceneObject Build()
    {
        var screen = Screens.Full(viewName.riftMapView, this,
            new SceneObject("body", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(map.Build().Wide(), BuildLegend()));
        ground = screen.Get<Panel>()!;
        return screen;
    }

    SceneObject BuildLegend() => new SceneObject("legend", new Element { Size = new(460, 0), Flow = new Column { Gap = 20 } }).With(
        new SceneObject("title", title), new SceneObject("level", level), Parts.Words("MapHint", Style.Small, Style.Quiet, wraps: true),
        Parts.Card([.. signs.Select(sign => sign.Line)]));

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        if (RiftManager.Instance.OrNone() is not { current_floor: not null } run) return;
        (title.Text, level.Text) = (run.CurrentOperationData!.Title, $"{CVLocalization.GetTranslation("Level")} {run.currentRiftLevel}");
        ground.Color = Color.Lerp(Style.Ground, run.CurrentOperationData.color, 0.4f);
        foreach (var (icon, line) in signs)
            line.IsActive = run.current_floor.grid_positions.Exists(cell => cell.roomKey != RoomKeys.NONE && RoomModule.SignOf(cell.roomType).Icon == icon);
        StartRoutine(map.IntroEffects());
        map.UpdateMapData(null);
        map.ScrollToCurrent();
        Rest();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        restingRoom.OrNone()?.IsResting = false;
        restingRoom = null;
    }

    protected override void OnCreated()
    {
        RiftManager.E_RoomComplete += OnRoomComplete;
        RiftManager.E_StartTransitionToRoom += OnWayChosen;
    }

    protected override void OnDestroyed()
    {
        RiftManager.E_RoomComplete -= OnRoomComplete;
        RiftManager.E_StartTransitionToRoom -= OnWayChosen;
    }

    /// <summary>The hero is safe until the next room takes over: while the doors close, too.</summary>
    void OnWayChosen() => restingRoom = null;

    void Rest()
    {
        if (RiftManager.Instance.current_grid_position is not { completed: true }) return;
        restingRoom = RiftManager.Instance.current_room;
        restingRoom?.IsResting = true;
    }

    /// <summary>A burn or a companion may win the room while the player looks at the map.</summary>
    void OnRoomComplete(Room room)
    {
        if (Get<ViewElement>() is not { IsShown: true }) return;
        map.UpdateMapData(null);
        Rest();
    }

    static (Icon Icon, SceneObject Line) Explain(RoomType type, string term)
    {
        var (icon, color) = RoomModule.SignOf(type);
        return (icon, Parts.Row(new SceneObject("icon", new ImageBox { Image = icon, Color = color, Size = new(40) }), Parts.Words(term, Style.Small)));
    }
}
