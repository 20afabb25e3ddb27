using _SCRIPTS.Extensions;

/// <summary>Brings enemies when the hero comes near in the open world. It needs a trigger collider on a layer that only the hero meets.</summary>
public sealed class WorldUnitSpawnPosition : UnitSpawnPosition
{
    /// <summary>
    /// Up to this level of the hero fewer come, and never as a pack: several places wake at once, and whoever has only arrived needs time to find out that one
    /// must move.
    /// </summary>
    const int LastGentleLevel = 3;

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

    public override List<EnemyUnit> SpawnEnemies()
    {
        var level = HeroManager.Instance.GetClassLevel();
        return (level > LastGentleLevel ? data.SpawnEnemies([Place.Position], spawnRadius, SpawnCaller.worldSpawner, canSpawnPacks: true)
            : data.SpawnEnemyGroupWithOverride([Place.Position], spawnRadius, SpawnCaller.worldSpawner, Math.Min(level + 2, data.enemiesAmountMax),
                canSpawnPacks: false)).GetAllEnemyUnits();
    }

    protected override void OnContactEnter(Collider other) => TrySpawn();
}
