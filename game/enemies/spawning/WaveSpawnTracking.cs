using _SCRIPTS.Extensions;

namespace _SCRIPTS.Spawning;

/// <summary>Remembers what a wave has brought, so that it has no more packs than it may.</summary>
public sealed class WaveSpawnTracking
{
    public SpawnDetails spawnDetails = new();
    public int packSpawnLimit;

    public bool CanSpawnPacks() => spawnDetails.Enemies.Count(group => group.IsPack) < packSpawnLimit;
    public void ApplyTracking(SpawnDetails? details) => spawnDetails.Merge(details);
    public void UpdatePackSpawnLimit(int limit) => packSpawnLimit = limit;
}
