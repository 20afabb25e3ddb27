/// <summary>A point around which enemies come into play.</summary>
public abstract class UnitSpawnPosition : Component
{
    public SpawnData data = null!;

    /// <summary>Nobody has come yet, or it is time again.</summary>
    public bool isActive = true;

    /// <summary>It can be used more than once.</summary>
    public bool refresh = true;

    public float spawnRadius = 12;

    public abstract List<EnemyUnit> SpawnEnemies();
}
