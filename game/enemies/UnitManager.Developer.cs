// Enemies at the press of a developer's key.
public sealed partial class UnitManager
{
    const int DebugGroup = 3, DebugLeaderChance = 5;

    public Enemies debugSpawnUnit = Enemies.CRAB;
    public EnemyRarity debugUnitRarity = EnemyRarity.Basic;
    public EnemyRank debugUnitRank = EnemyRank.Minion;

    /// <summary>How far from the player they appear.</summary>
    public float randomRadius = 15;

    /// <summary>
    /// Nothing subscribes FireUnitDiedEvents here, so this enemy's death does not pass through the
    /// rewards that SpawnBasicEnemies arranges for its units.
    /// </summary>
    public void DebugTrySpawnUnit(EnemyUnit.AggroType aggro)
    {
        var offset = App.Chance.InCircle() * randomRadius;
        var position = PhotonManager.localPlayer!.Place.Position + new Vector3(offset.X, 0, offset.Y);
        // The result is null when the field is full. The debug caller starts an enemy with Default
        // aggro, so the wanted one is set afterwards.
        TrySpawnUnit(GetUnitLevel(SpawnCaller.debug), debugSpawnUnit, debugUnitRarity, debugUnitRank, position, SpawnCaller.debug, 1)?.SetAggroBehaviour(aggro,
            savePrevious: false);
    }

    public void DebugTrySpawnEnemyGroup(SpawnData data, EnemyUnit.AggroType aggro)
    {
        // With empty records no species is ruled out by its spawn limit, only by the table and the
        // level.
        if (GetPossibleEnemies(data, new Dictionary<Enemies, int>()) is not { Count: > 0 } species) return;
        var id = App.Chance.Pick(species).Key;
        // Only the offset is flattened, so the group keeps the player's height.
        var position = PhotonManager.localPlayer!.Place.Position + (App.Chance.OnSphere() * randomRadius) with { Y = 0 };
        foreach (var unit in SpawnEnemyGroup(id, position, 1, SpawnCaller.debug, data, DebugGroup, allowPackRarity: true, DebugLeaderChance).Units)
            unit.SetAggroBehaviour(aggro, savePrevious: false);
    }
}
