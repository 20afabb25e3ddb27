/*
 * Runs an arena wave by wave, where kills and not spawns decide when a wave is over. SetSpawnData
 * has to come before StartSpawning, for without settings there are no waves to do. While active,
 * OnFrame lets a group come at each interval, and SpawnEnemyGroups either fills up what the wave
 * still lacks or closes it. Closing turns the spawner off, so StartSpawning must be called again
 * for the next wave.
 */
using _SCRIPTS.Extensions;
using _SCRIPTS.Spawning;

namespace _SCRIPTS.World;

/// <summary>An arena of waves that are each beaten by a number of kills. Every wave has to be started.</summary>
public sealed class ArenaPrototypeSpawner : Component
{
    public readonly SpawnedUnits spawnedEnemies = new();
    public WaveSpawnTracking waveSpawnTracker = new();
    public ArenaSpawnerSettings? spawnerSettings;
    public int wavesCompleted, enemiesKilledInWave;
    public bool active, initialized;
    public List<Place> spawnPositions = [];

    /// <summary>Raised with the number of the wave, and whether it was the last.</summary>
    public Action<int, bool>? OnWaveComplete;

    public Action? OnAllWavesComplete;

    float intervalTimer;

    /// <summary>
    /// Only deaths count. An enemy that vanishes otherwise is missing again and gets replaced.
    /// </summary>
    public ArenaPrototypeSpawner() => spawnedEnemies.Gone += hasDied =>
    {
        if (hasDied) enemiesKilledInWave++;
    };

    public int CurrentAreaWave { get; private set; } = 1;
    public int WavesRemaining => WavesCompletedTarget - wavesCompleted;
    public int WavesCompletedTarget => spawnerSettings?.waveTarget ?? 0;

    public void SetSpawnData(ArenaSpawnerSettings settings) => spawnerSettings = settings;

    public void StartSpawning()
    {
        active = WavesRemaining > 0;
        // Only the first start fills the timer, so that the first group comes at once. Later waves
        // begin with the timer at 0 and wait a full interval.
        if (initialized) return;
        (initialized, intervalTimer, waveSpawnTracker) = (true, spawnerSettings?.spawnInterval ?? 0, new WaveSpawnTracking());
    }

    public void StopSpawning() => active = false;

    public void Reset()
    {
        (wavesCompleted, CurrentAreaWave, initialized) = (0, 1, false);
        // A copy, because despawning may change the collection while it is being walked.
        UnitManager.Instance.DespawnEnemies(spawnedEnemies.Units.ToArray());
    }

    protected override void OnFrame()
    {
        // The timer stands still while the arena is full, so a freed place is not refilled before
        // the rest of the interval has passed.
        if (!active || spawnerSettings is not { } settings || spawnedEnemies.Count >= settings.maximumSimultaneousEnemies) return;
        intervalTimer += App.Time.Delta;
        if (intervalTimer < settings.spawnInterval) return;
        SpawnEnemyGroups(settings);
        intervalTimer = 0;
    }

    protected override void OnDestroyed() => spawnedEnemies.Clear();

    void SpawnEnemyGroups(ArenaSpawnerSettings settings)
    {
        // Checked only when an interval is up, so a wave ends a little after its last kill.
        if (enemiesKilledInWave >= settings.killedEnemiesTarget)
        {
            HandleWaveCompleted();
            return;
        }
        var table = CurrentAreaWave == settings.hardWaveNumber ? settings.hardWaveData : settings.normalWaveData;
        waveSpawnTracker.UpdatePackSpawnLimit(table.packSpawnLimit);
        var positions = spawnPositions.ConvertAll(place => place.Position);
        // Those still alive are counted as future kills: with a target of 25, 18 killed and 5
        // alive, 2 are missing. Below the table's maximum the exact number is asked for, so that a
        // random group does not overshoot.
        var missing = settings.killedEnemiesTarget - enemiesKilledInWave - spawnedEnemies.Count;
        if (missing <= 0) return;
        var spawned = missing < table.enemiesAmountMax
            ? table.SpawnEnemyGroupWithOverride(positions, settings.spawnRadius, SpawnCaller.arenaWaveSpawner, missing, waveSpawnTracker.CanSpawnPacks())
            : table.SpawnEnemies(positions, settings.spawnRadius, SpawnCaller.arenaWaveSpawner, waveSpawnTracker.CanSpawnPacks());
        waveSpawnTracker.ApplyTracking(spawned);
        foreach (var unit in spawned.GetAllEnemyUnits()) spawnedEnemies.Add(unit);
    }

    void HandleWaveCompleted()
    {
        // Cleared before the events are raised, so a listener may call StartSpawning for the next
        // wave without being undone.
        active = false;
        enemiesKilledInWave = 0;
        wavesCompleted++;
        // Counts from 1 and stays on the last wave: after the fifth of five it is still 5.
        if (WavesRemaining > 0) CurrentAreaWave = wavesCompleted + 1;
        OnWaveComplete.Raise(wavesCompleted, WavesRemaining <= 0);
        if (WavesRemaining <= 0) OnAllWavesComplete.Raise();
    }
}
