using Corvane.UI;

/// <summary>What the spawners of numbered waves share: the next wave comes when it is asked for, and is beaten when all of it have died.</summary>
public abstract class NumberedWaveSpawner : Component
{
    /// <summary>Seconds after which a wave is tried again that found no room.</summary>
    const float RetryTime = 1;

    /// <summary>The wave that is in play.</summary>
    public readonly SpawnedUnits spawnedWave = new();

    public int waveUnits, waveUnitsKilled;
    public bool SpecialWaveSpawnsEnabled, BossWaveSpawnsEnabled;

    /// <summary>Every so many waves. A boss comes before a special wave.</summary>
    public int SpecialWaveSpawnInterval = 5, BossWaveSpawnInterval = 15;

    public float spawnRadius = 12;
    public WaveSpawnData SpawnData = null!;
    public List<Place> _spawnPositions = [];
    public SpawnCaller enemySpawnCallerMode;

    /// <summary>All waves are beaten.</summary>
    public Signal OnWavesCompleted { get; } = new();

    /// <summary>A wave with this number has come.</summary>
    public Action<int>? WaveIncreased;

    protected NumberedWaveSpawner() => spawnedWave.Gone += CountGone;

    /// <summary>The waves to beat.</summary>
    public int WaveKillTarget { get; protected set; }

    public int WavesKilled { get; private set; }
    public int WaveNumber { get; private set; }
    public bool IsCompleted { get; private set; }
    public int WavesRemaining => WaveKillTarget - WavesKilled;

    public void SetSpawnPositions(List<Place> positions) => _spawnPositions = positions;

    public virtual void StartWaveSpawning(int target)
    {
        if (IsCompleted) return;
        WaveKillTarget = target;
        SpawnWaveUnits();
    }

    public void SpawnWaveUnits()
    {
        if (IsCompleted) return;
        WaveNumber++;
        var type = GetWaveSpawnType();
        ShowWaveBanner(type);
        Spawn(type);
        WaveIncreased.Raise(WaveNumber);
        OnSpawned();
    }

    public void SetSpawnedEnemiesDefaultAgrro() => spawnedWave.SetDefaultAggro();

    public void StopAndDespawn()
    {
        IsCompleted = false;
        StopRoutines();
        var units = spawnedWave.Units.ToArray();
        spawnedWave.Clear();
        UnitManager.Instance.OrNone()?.DespawnEnemies(units);
    }

    /// <summary>Forgets all waves. Who is in play stays.</summary>
    public virtual void Reset()
    {
        StopRoutines();
        WaveKillTarget = WavesKilled = WaveNumber = 0;
        IsCompleted = false;
        spawnedWave.Clear();
    }

    public void CheckProgress()
    {
        if (WavesKilled < WaveKillTarget) return;
        IsCompleted = true;
        OnWavesCompleted.Raise();
    }

    protected abstract void OnSpawned();

    /// <summary>The last of a wave has died.</summary>
    protected virtual void OnBeaten() { }

    protected override void OnDestroyed() => spawnedWave.Clear();

    WaveSpawnData.WaveSpawnType GetWaveSpawnType()
    {
        if (BossWaveSpawnsEnabled && WaveNumber % BossWaveSpawnInterval == 0) return WaveSpawnData.WaveSpawnType.boss;
        if (SpecialWaveSpawnsEnabled && WaveNumber % SpecialWaveSpawnInterval == 0) return WaveSpawnData.WaveSpawnType.special;
        return WaveSpawnData.WaveSpawnType.regular;
    }

    void ShowWaveBanner(WaveSpawnData.WaveSpawnType type) =>
        AlertModule.Instance.OrNone()?.Show($"{CVLocalization.GetTranslation("Wave")} {WaveNumber}", type switch
    {
        WaveSpawnData.WaveSpawnType.special => AlertType.WARNING,
        WaveSpawnData.WaveSpawnType.boss => AlertType.ERROR,
        _ => AlertType.DEFAULT,
    }, 2, type == WaveSpawnData.WaveSpawnType.boss ? Icons.Crown : null);

    /// <summary>Brings the wave. When nobody came, there would be nobody to kill and no next wave, so it goes on trying.</summary>
    void Spawn(WaveSpawnData.WaveSpawnType type)
    {
        var units = SpawnData.SpawnEnemies(_spawnPositions.ConvertAll(place => place.Position), spawnRadius, enemySpawnCallerMode, type);
        (waveUnits, waveUnitsKilled) = (units.Count, 0);
        foreach (var unit in units) spawnedWave.Add(unit);
        if (units.Count == 0) this.PerformActionAfterDelay(() => Spawn(type), RetryTime);
    }

    void CountGone(bool hasDied)
    {
        if (!hasDied || ++waveUnitsKilled < waveUnits) return;
        spawnedWave.Clear();
        WavesKilled++;
        CheckProgress();
        OnBeaten();
    }
}
