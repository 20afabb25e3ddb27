/// <summary>Decides what a fight leaves on the ground, beside loot.</summary>
public sealed class BattleManager : Singleton<BattleManager>
{
    /// <summary>An enemy has died there. Outside of a run nothing comes of it.</summary>
    public void RollForPickupSpawn(Vector3 enemyDeathPosition) => throw new NotImplementedException();

    public void SpawnSuperOrb(Vector3 position) => throw new NotImplementedException();
}
