/*
 * Turns deaths into coins, loot, experience and pickups. SpawnBasicEnemies subscribes
 * FireUnitDiedEvents to each unit and SpawnPackEnemies subscribes HandlePackWiped to each pack;
 * both go through the same reward methods, some of which pay only in certain game modes. UnitDied
 * hears the static death event separately, and keeps activeUnits current.
 */
using Corvane.Units;

// What the player gets for a death. A pack is paid for once, by the member that died last.
public sealed partial class UnitManager
{
    /// <summary>A basic enemy has died.</summary>
    public void FireUnitDiedEvents(Unit unit)
    {
        // Pooled units are subscribed anew at each basic spawn; if this handler stayed on, the
        // next death would pay twice.
        unit.E_UnitDied -= FireUnitDiedEvents;
        SpawnCoins(unit);
        SpawnOperationXP(unit);
        if (unit is EnemyUnit { rarity: not EnemyRarity.Special }) RollLootDrop(unit);
        RollConsumableDrop(unit);
        SuperManager.AddSuper((EnemyUnit)unit);
    }

    public void HandlePackWiped(EnemyPack pack, Unit lastUnit)
    {
        pack.PackWiped -= HandlePackWiped;
        activePacks.Remove(pack);
        RollLootDrop(lastUnit);
        SpawnCoins(lastUnit);
        SpawnOperationXP(lastUnit);
        RollConsumableDrop(lastUnit);
        SuperManager.AddSuper((EnemyUnit)lastUnit);
        PackWiped.Raise();
    }

    public void RollLootDrop(Unit unit)
    {
        if (Game.CurrentGameMode != GameMode.Operation || unit is not EnemyUnit enemy) return;
        // Some die high up in a leap.
        App.Ground.TryNearest(unit.Place.Position, out var ground);
        LootManager.Instance.OrNone()?.RollForDrop(ground, enemy.rarity, ignoreDropPercentage: false);
    }

    public void SpawnCoins(Unit unit)
    {
        if (!gr || Game.CurrentGameMode != GameMode.Operation || unit is not EnemyUnit enemy) return;
        // The cast cuts off fractions: 3 coins times 1.5 give 4, and 1 times 0.5 gives 0, which is
        // raised to 1 below.
        var amount = (int)(enemyRarityScaler.GetCoinRarityMultiplier(enemy.rarity) * enemy.scaledEnemyData.coins);
        PoolManager.Instance.SpawnCoins(Math.Max(1, amount), unit.centralBodyTransform.Position);
    }

    public void SpawnOperationXP(Unit unit)
    {
        if (Game.InBuffXpMode && unit is EnemyUnit enemy) BuffXpManager.operationXPLevelData?.SpawnOperationXP(enemy);
    }

    public void RollConsumableDrop(Unit unit) => BattleManager.Instance.OrNone()?.RollForPickupSpawn(unit.Place.Position);

    void UnitDied(Unit unit)
    {
        // Removed before the event is raised, so listeners find activeUnits already without the
        // dead.
        if (unit is EnemyUnit enemy) activeUnits.Remove(enemy);
        SE_UnitDied.Raise(unit);
    }
}
