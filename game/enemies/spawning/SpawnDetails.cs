namespace _SCRIPTS.Spawning;

/// <summary>What has come into play by one call, or during one wave.</summary>
public sealed class SpawnDetails
{
    public List<EnemySpawnGroup> Enemies { get; set; } = [];
}
