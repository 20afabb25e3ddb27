/// <summary>
/// Fills the arena by the clock: single enemies all the time, and now and then somebody larger. The enemies become stronger by the clock, too.
/// </summary>
public sealed class ArenaContinuousSpawner : Component
{
    /// <summary>
    /// Holds regular enemies only. Minibosses and bosses are spawned without being added, so their
    /// deaths do not raise EnemyKilled.
    /// </summary>
    public readonly SpawnedUnits spawnedEnemies = new();
    public float spawnInterval = 2;
    public int spawnRadius = 12;

    /// <summary>Seconds until the enemies become stronger.</summary>
    public int enemyLevelInterval = 15;

    public List<Place> _spawnPositions = [];
    public Place _bossSpawnPosition = null!;

    /// <summary>A regular enemy of this arena has died.</summary>
    public Action? EnemyKilled;

    public Action? EnemyLevelIncreased;
    public ArenaSpawnData continuousSpawnData = null!;

    /// <summary>
    /// Seconds of game time counted upwards. Stopping leaves them as they are, so a later
    /// StartSpawning goes on from there; Reset sets them to zero.
    /// </summary>
    float regularSpawnTimer, enemyLevelIncreaseTimer, minibossSpawnTimer, bossSpawnTimer;

    /// <summary>
    /// A unit that leaves play without dying comes through here with false and raises nothing.
    /// </summary>
    public ArenaContinuousSpawner() => spawnedEnemies.Gone += hasDied =>
    {
        if (hasDied) EnemyKilled.Raise();
    };

    public bool Active { get; private set; }

    /// <summary>
    /// Read anew for each spawn, so places that have moved are followed.
    /// </summary>
    List<Vector3> Positions => _spawnPositions.ConvertAll(place => place.Position);

    /// <summary>Begins with a new table. The first enemy comes at once.</summary>
    public void Initialise(ArenaSpawnData spawnData, int enemyLevelIncreaseTime)
    {
        (continuousSpawnData, enemyLevelInterval) = (spawnData, enemyLevelIncreaseTime);
        // A full timer lets the next frame spawn at once. The other three timers are not touched
        // here.
        regularSpawnTimer = spawnData.regularSpawnIntervalInSeconds;
        StartSpawning();
    }

    public void StartSpawning()
    {
        // Removes the handler before it is added again, so starting twice still leaves a single
        // subscription.
        StopSpawning();
        HeroUnit.SE_PlayerDied += OnPlayerDeath;
        Active = true;
    }

    public void StopSpawning()
    {
        // The event is static and would keep a destroyed spawner alive and called, which is why
        // OnDestroyed comes through here too.
        HeroUnit.SE_PlayerDied -= OnPlayerDeath;
        Active = false;
    }

    public void Reset()
    {
        StopSpawning();
        regularSpawnTimer = enemyLevelIncreaseTimer = minibossSpawnTimer = bossSpawnTimer = 0;
    }

    public int FindFurthestSpawnIndex() => _spawnPositions.IndexOfFurthest();

    protected override void OnFrame()
    {
        if (!Active) return;
        if (HasPassed(ref enemyLevelIncreaseTimer, enemyLevelInterval)) EnemyLevelIncreased.Raise();
        if (HasPassed(ref regularSpawnTimer, continuousSpawnData.regularSpawnIntervalInSeconds))
            foreach (var unit in continuousSpawnData.SpawnEnemyGroupWithOverride(Positions, spawnRadius, 1, ArenaSpawnData.SpawnType.regular))
                spawnedEnemies.Add(unit);
        if (HasPassed(ref minibossSpawnTimer, continuousSpawnData.minibossSpawnIntervalInSeconds))
            continuousSpawnData.SpawnEnemies(Positions, spawnRadius, ArenaSpawnData.SpawnType.miniboss);
        // Bosses have a single place of their own instead of the shared list.
        if (HasPassed(ref bossSpawnTimer, continuousSpawnData.bossSpawnIntervalInSeconds))
            continuousSpawnData.SpawnEnemies([_bossSpawnPosition.Position], spawnRadius, ArenaSpawnData.SpawnType.boss);
    }

    protected override void OnDestroyed()
    {
        StopSpawning();
        spawnedEnemies.Clear();
    }

    /// <summary>
    /// Adds the frame's time and reports when the interval is full. The rest is dropped: with 2
    /// seconds, 1.9 plus a frame of 0.3 fires and goes back to 0, not 0.2. So it fires at most once
    /// a frame.
    /// </summary>
    static bool HasPassed(ref float timer, float seconds)
    {
        timer += App.Time.Delta;
        if (timer < seconds) return false;
        timer = 0;
        return true;
    }

    void OnPlayerDeath(HeroUnit hero, bool isLocalPlayer)
    {
        // The death of another player does not stop the arena.
        if (isLocalPlayer) StopSpawning();
    }
}
