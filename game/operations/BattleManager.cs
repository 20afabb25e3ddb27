/// <summary>Decides what a fight leaves on the ground, beside loot, and keeps the arrows that show the hero its way.</summary>
public sealed class BattleManager : Singleton<BattleManager>
{
    public enum TargetPointerType { Normal, Follow }

    const int RadarPointers = 4;
    const float SuperOrbEdgeDistance = 10;

    /// <summary>A room that is fought for longer gives no more help.</summary>
    const float SecondsOfPickups = 40;

    public PickupSpawnData _pickupSpawnData = App.Definitions.Find<PickupSpawnData>("standard")!;
    public Template targetPointerPrefab = TargetPointer.Template, nearbyEnemiesPointer = RadarTargetPointer.Template,
        targetPointerTransformPrefab = TargetPointerTransform.Template;

    /// <summary>Lent out from the end.</summary>
    public readonly List<RadarTargetPointer> radarTargetPointerPool = [];

    /// <summary>
    /// Show adds to this list, HideTargetPointer takes one out and ClearAllTargetPointers empties
    /// it. Radar pointers are never entered here, since they go back to their pool instead of being
    /// destroyed.
    /// </summary>
    public readonly List<TargetPointerBase> activeTargetPointers = [];
    public IReadOnlyList<ConsumableItemData> consumableDataList = App.Definitions.All<ConsumableItemData>();

    /// <summary>
    /// Without a manager the pattern meets null and gives false, so callers need no check of their
    /// own.
    /// </summary>
    public static bool InRift => RiftManager.Instance.OrNone() is { riftInProgress: true };

    /// <summary>An enemy has died there. Outside of a run nothing comes of it, and in one there is one pickup at most.</summary>
    public void RollForPickupSpawn(Vector3 enemyDeathPosition)
    {
        if (!InRift) return;
        // The second draw is made only if the first gave nothing, be it by chance or because no
        // experience pickup is defined. Raising the first rate therefore makes the other pickups
        // rarer.
        if (Draws(_pickupSpawnData.xpPickupSpawnRate) && Find<XPPickupData>() is { } experience) experience.SpawnItem(enemyDeathPosition);
        else if (Draws(_pickupSpawnData.gameplayPickupSpawnRate) && RiftManager.Instance.current_room.OrNone() is { roomTimer: < SecondsOfPickups }
            && _pickupSpawnData.pickups.Count > 0)
            WeightedRandomizer.From(_pickupSpawnData.pickups).TakeOne().SpawnItem(enemyDeathPosition);
    }

    /// <summary>A boss that was hit sheds some of its power.</summary>
    public void SpawnSuperOrb(Vector3 position)
    {
        if (Game.InBuffXpMode) Find<SuperPickupData>()?.SpawnItem(Controls.GetBestPositionFromEdge(position, SuperOrbEdgeDistance));
    }

    public TargetPointerBase ShowTargetPointer(TargetPointerType type, Vector3 point)
    {
        var pointer = Show<TargetPointer>(targetPointerPrefab);
        pointer.SetLookAtTarget(point);
        return pointer;
    }

    public TargetPointerTransform ShowTargetPointer(Place target)
    {
        var pointer = Show<TargetPointerTransform>(targetPointerTransformPrefab);
        pointer.SetLookAtTarget(target);
        return pointer;
    }

    public void HideTargetPointer(TargetPointerBase? pointer)
    {
        // A pointer that is null or already gone is passed over, so hiding twice does no harm.
        if (!pointer.Exists()) return;
        activeTargetPointers.Remove(pointer);
        pointer.HideAndDestroy();
    }

    public void ClearAllTargetPointers()
    {
        foreach (var pointer in activeTargetPointers)
            if (pointer.Exists()) pointer.HideAndDestroy();
        // Emptied only after the loop, because a list must not change while it is walked through.
        activeTargetPointers.Clear();
    }

    public void BuildRadarTargetPointerPool(int amount)
    {
        // Adds to what the pool already holds; an amount of zero or less adds nothing.
        for (; amount > 0; amount--) radarTargetPointerPool.Add(nearbyEnemiesPointer.Create(Object).Get<RadarTargetPointer>()!);
    }

    public bool GetRadarPointerFromPool(out RadarTargetPointer? pointer)
    {
        pointer = radarTargetPointerPool.LastOrDefault();
        if (pointer is null) return false;
        // From here on the pointer belongs to the caller, and nobody else can get it until
        // ReturnRadarPointerToPool puts it back.
        radarTargetPointerPool.RemoveAt(radarTargetPointerPool.Count - 1);
        return true;
    }

    /// <summary>Shows where something is, unless all pointers are busy.</summary>
    public void TryShowRadarTargetPointer(Vector3 point)
    {
        if (!GetRadarPointerFromPool(out var pointer)) return;
        pointer!.SetLookAtTarget(point);
        pointer.Activate();
    }

    public void ReturnRadarPointerToPool(RadarTargetPointer pointer)
    {
        // A pointer returned twice would otherwise stand in the pool twice and be lent to two
        // users at once.
        if (!radarTargetPointerPool.Contains(pointer)) radarTargetPointerPool.Add(pointer);
    }

    public void RemoveAllConsumables()
    {
        // No list is kept of spawned pickups, so the scenes are searched for both kinds.
        foreach (var pickup in App.Scenes.FindAll<ConsumableSpawn>()) pickup.Object.Destroy();
        foreach (var pickup in App.Scenes.FindAll<CurrencySpawn>()) pickup.Object.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Only the manager that is the singleton's instance fills its pool; a surplus one creates
        // no pointers.
        if (Instance == this) BuildRadarTargetPointerPool(RadarPointers);
    }

    /// <summary>
    /// The rate is a percentage: at 25, a draw of 0.2 becomes 20 and succeeds, while 0.3 becomes 30
    /// and fails.
    /// </summary>
    static bool Draws(float rate) => App.Chance.Between(0, 1) * 100 <= rate;

    /// <summary>
    /// The first definition of the kind counts, in list order; null if there is none, which callers
    /// take as nothing to spawn.
    /// </summary>
    T? Find<T>() where T : ConsumableItemData => consumableDataList.OfType<T>().FirstOrDefault();

    T Show<T>(Template template) where T : TargetPointerBase
    {
        // The pointer starts at the local hero, or at the origin while there is none.
        var pointer = template.Create<T>(HeroManager.localHero.OrNone()?.Place.Position ?? default, Quaternion.Identity);
        activeTargetPointers.Add(pointer);
        return pointer;
    }
}
