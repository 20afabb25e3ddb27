/// <summary>Lets things turn up before the moving hero, just out of sight. It also knows what has to go when a room is left.</summary>
public sealed class WorldSpawnManager : Component
{
    /// <summary>Beyond the right edge of the screen.</summary>
    const float Beyond = 1.3f;

    const float EdgeDistance = 8;

    /// <summary>Nobody comes back for what lies farther behind.</summary>
    const float MostDistance = 130;

    public List<Template> worldSpawnItems = [SmashableObject.Template], riftSpawnItems = [SmashableObject.Template];

    /// <summary>Objects to destroy, and pooled ones to give back, when the room is cleaned up.</summary>
    public static readonly List<SceneObject> spawnedItems = [];

    public static readonly List<PoolableObject> spawnedPooledObjects = [];

    public bool isActive = true;
    public float sampleNavMaxDist = 12;

    /// <summary>Across the screen from the lower left, and away from the camera.</summary>
    public Vector3 viewportVector = new(-0.3f, 0.5f, 62);

    /// <summary>Rooms of a run are small and full: the point lies nearer, just beyond the screen.</summary>
    public Vector3 riftViewportVector = new(-0.3f, 0.5f, 22);

    /// <summary>Seconds since the last try, and between two. Most of them find no room, and in a run nearly all.</summary>
    public float timer, secondsToWait = 3, riftSecondsToWait = 1;

    Vector3 Viewport => BattleManager.InRift ? riftViewportVector : viewportVector;

    /// <summary>One try, wherever the hero is going.</summary>
    public void SpawnItem() => SpawnItem(Viewport);

    public static void DestroySpawnedItems()
    {
        foreach (var item in spawnedItems) item.Destroy();
        spawnedItems.Clear();
    }

    public static void ReturnPoolObject()
    {
        foreach (var pooled in spawnedPooledObjects)
            if (!pooled.IsGone) pooled.ReturnToPool();
        spawnedPooledObjects.Clear();
    }

    protected override void OnCreated()
    {
        // They may name things of an earlier program.
        spawnedItems.Clear();
        spawnedPooledObjects.Clear();
    }

    protected override void OnFrame()
    {
        if (!isActive) return;
        timer += App.Time.Delta;
        if (timer < (BattleManager.InRift ? riftSecondsToWait : secondsToWait)) return;
        timer = 0;
        ForgetDistant();
        if (Controls.instance.OrNone() is not { speed: > 0 }) return;
        var isGoingLeft = ThumbstickUI.Instance.OrNone() is { NormalizedVector.X: < 0 };
        SpawnItem(isGoingLeft ? Viewport : Viewport with { X = Beyond });
    }

    /// <summary>A long walk would fill the world.</summary>
    static void ForgetDistant()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        for (var i = spawnedItems.Count - 1; i >= 0; i--)
        {
            var item = spawnedItems[i];
            if (!item.IsGone && Vector3.Distance(item.Place.Position, hero.Place.Position) < MostDistance) continue;
            item.Destroy();
            spawnedItems.RemoveAt(i);
        }
    }

    void SpawnItem(Vector3 viewport)
    {
        var view = App.Cameras.Main;
        var point = view.ToWorld(new Vector2(viewport.X, 1 - viewport.Y) * view.ScreenSize, viewport.Z);
        if (!App.Ground.TryNearest(point, out var place, sampleNavMaxDist) || App.Ground.RoomAround(place) <= EdgeDistance) return;
        var items = BattleManager.InRift ? riftSpawnItems : worldSpawnItems;
        spawnedItems.Add(items[RandomHelper.GetInRange(0, items.Count)].Create(place with { Y = 0 }));
    }
}
