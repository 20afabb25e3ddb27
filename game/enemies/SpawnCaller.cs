/// <summary>Who asked for an enemy. It decides on the level, and on whether the enemy knows of the hero from the start.</summary>
public enum SpawnCaller { worldWaveSpawner, worldSpawner, riftWorldSpawner, riftWaveSpawner, debug, arenaWaveSpawner }
