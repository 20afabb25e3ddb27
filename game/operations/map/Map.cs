/// <summary>The map of the running operation: a picture of its floor, cell by cell. It is built at the first look in a run, and gone after the last.</summary>
public sealed class Map : Singleton<Map>
{
    const float DropTime = 0.1f, DropHeight = 60;

    /// <summary>How much a large map may shrink and a small one grow to fit into the screen.</summary>
    const float LeastSize = 0.8f, MostGrowth = 1.7f, Margin = 44;

    public readonly Element grid = new() { FitsWidth = true, FitsHeight = true };
    public readonly ScrollView scrollRect = new() { Spot = Spot.All };

    /// <summary>In the order of the floor's cells.</summary>
    public readonly List<RoomModule> roomModules = [];

    /// <summary>It stands with the display.</summary>
    public Map() => DontDestroyOnLoadEnabled = false;

    public bool IsInitialised { get; private set; }

    public SceneObject Build() => new SceneObject("map", scrollRect, this).With(
        new SceneObject("middle", new Element { Spot = Spot.TopEdge, FitsHeight = true, Flow = new Column { Across = Align.Middle } })
            .With(new SceneObject("cells", grid)));

    /// <summary>The hero is in another room, or the player looks at the map.</summary>
    public void UpdateMapData(Room? room)
    {
        if (!IsInitialised) GenerateGrid();
        var cells = RiftManager.Instance.current_floor!.grid_positions;
        for (var i = 0; i < cells.Count; i++) roomModules[i].SetState(cells[i]);
    }

    /// <summary>Cells come column by column from below, as the floor lists them.</summary>
    public void GenerateGrid()
    {
        CleanUpMap();
        var floor = RiftManager.Instance.current_floor!;
        var (columns, rows) = (floor.floorData.roomArray.GetLength(0), floor.floorData.roomArray.GetLength(1));
        var (room, needed) = (scrollRect.ActualSize, new Vector2(columns, rows) * (RoomModule.Size + RoomModule.Gap));
        grid.Flow = new Grid { Cell = new(RoomModule.Size), Gap = RoomModule.Gap, Columns = rows, FillsColumns = true, StartsAtBottom = true,
            Padding = new(Margin, MathF.Max(0, (room.Y - needed.Y) / 2)) };
        grid.Object.Place.LocalScale = new(Math.Clamp(MathF.Min(room.X / needed.X, (room.Y - 2 * Margin) / needed.Y), LeastSize, MostGrowth));
        var place = Surroundings.Of(floor.floorData).Nature;
        var islets = (Diorama.Islet(place), Diorama.Islet(place));
        foreach (var _ in floor.grid_positions)
        {
            var module = new RoomModule(islets, floor.floorData.TakeBossPicture());
            grid.Object.With(module.Build());
            roomModules.Add(module);
        }
        IsInitialised = true;
    }

    public void CleanUpMap()
    {
        foreach (var module in roomModules) module.Object.Destroy();
        roomModules.Clear();
        IsInitialised = false;
    }

    public void ScrollToCurrent()
    {
        var here = RiftManager.Instance.current_grid_position;
        if (here is not null && roomModules.Find(module => module.gp == here) is { } module) scrollRect.ScrollToCeneter(module.Get<Element>()!);
    }

    /// <summary>The cells fall into their places one after the other.</summary>
    public IEnumerator<Wait> IntroEffects()
    {
        foreach (var module in roomModules) module.Place.LocalPosition = new(0, -DropHeight, 0);
        foreach (var module in roomModules.ToArray())
        {
            if (module.IsGone) continue;
            module.Place.LocalMoveTo(default, DropTime).Ease(Ease.InCirc).RealTime();
            yield return Wait.RealSeconds(Clock.NormalStep);
        }
    }

    /// <summary>For development: goes wherever one can go first.</summary>
    public void SimulateMapSelection() => roomModules.Find(module => module.IsAccessible)?.TravelToRoom();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        RiftManager.E_RoomChanged += UpdateMapData;
        RiftManager.E_RiftEnded += CleanUpMap;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        RiftManager.E_RoomChanged -= UpdateMapData;
        RiftManager.E_RiftEnded -= CleanUpMap;
    }
}
