using _SCRIPTS.Extensions;

/// <summary>Brings enemies when the hero comes near in the open world. It needs a trigger collider on a layer that only the hero meets.</summary>
public sealed class WorldUnitSpawnPosition : UnitSpawnPosition
{
    /// <summary>Seconds until it may be used again, when not as many as everywhere.</summary>
    public int refreshTimeOverride;

    public void TrySpawn()
    {
        // A full world is no reason to give up the place for good, and neither is a player who is still in the tutorial.
        if (!isActive || UnitManager.Instance.IsFull || PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: false }) return;
        isActive = false;
        if (SpawnEnemies().Count == 0 || !refresh) return;
        this.PerformActionAfterDelay(() => isActive = true, refreshTimeOverride > 0 ? refreshTimeOverride : UnitManager.SPAWN_REFRESH_TIME);
    }

    public override List<EnemyUnit> SpawnEnemies() =>
        data.SpawnEnemies([Place.Position], spawnRadius, SpawnCaller.worldSpawner, canSpawnPacks: true).GetAllEnemyUnits();

    protected override void OnContactEnter(Collider other) => TrySpawn();
}
