using _SCRIPTS.Extensions;

/// <summary>Fills its part of a room when the run comes there. Once in a while there is somebody rich among them.</summary>
public sealed class RiftUnitSpawnPosition : UnitSpawnPosition
{
    const float ChanceOfGoblin = 1;

    public override List<EnemyUnit> SpawnEnemies()
    {
        var units = data.SpawnEnemies([Place.Position], spawnRadius, SpawnCaller.riftWorldSpawner, canSpawnPacks: true).GetAllEnemyUnits();
        isActive = false;
        if (RandomHelper.GetChance(ChanceOfGoblin))
            UnitManager.Instance.TrySpawnUnit(HeroManager.Instance.GetClassLevel(), Enemies.GOBLIN_BOT, EnemyRarity.Basic, EnemyRank.Minion, Place.Position,
                SpawnCaller.riftWorldSpawner, 1);
        return units;
    }
}
