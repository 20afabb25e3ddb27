using _SCRIPTS.Extensions;

/// <summary>Keeps a place full of enemies until enough of them are gone.</summary>
public sealed class ContinuousSpawner : Component
{
    /// <summary>Those that it has brought and that are still in play.</summary>
    public readonly SpawnedUnits spawnedEnemies = new();

    public int maximumSimlutaniousEnemies = 10;
    public float spawnInterval = 2;
    public int spawnRadius = 12;
    public SpawnCaller spawnCaller;
    public List<Place> _spawnPositions = [];

    /// <summary>When more than so many are gone, there is an end to it.</summary>
    public int EnemiesLimit = 25;

    public bool EnemySpawnLimitActive = true;
    public int enemiesKilled;
    public SpawnData continuousSpawnData = null!;

    /// <summary>Enough of them are gone. Raised once.</summary>
    public Action? AllEnemiesKilled;

    /// <summary>It has begun before.</summary>
    public bool initialized;

    float intervalTimer;
    bool isFinished;

    public ContinuousSpawner() => spawnedEnemies.Gone += _ => enemiesKilled++;

    public bool Active { get; private set; }

    public void SetSpawnPositions(List<Place> positions) => _spawnPositions = positions;

    /// <summary>Begins, or goes on. Whoever has killed enough while it stood still need not wait for another enemy.</summary>
    public void StartSpawning()
    {
        Active = !EnemySpawnLimitActive || enemiesKilled < EnemiesLimit;
        if (!Active) Finish();
        if (initialized) return;
        initialized = true;
        intervalTimer = spawnInterval;
    }

    public void StopSpawning() => Active = false;

    public void SetSpawnedEnemiesDefaultAgrro() => spawnedEnemies.SetDefaultAggro();

    public void StopAndDespawn()
    {
        Active = false;
        UnitManager.Instance.DespawnEnemies(spawnedEnemies.Units.ToArray());
    }

    public int FindFurthestSpawnIndex() => _spawnPositions.IndexOfFurthest();

    /// <summary>They die as if they had been shot, and do not count.</summary>
    public void KillActiveUnits()
    {
        var units = spawnedEnemies.Units.ToArray();
        spawnedEnemies.Clear();
        // One death may take others along.
        foreach (var unit in units)
            if (unit.isActive && unit.CurrentHp > 0) unit.KillUnit();
    }

    protected override void OnFrame()
    {
        if (!Active || spawnedEnemies.Count >= maximumSimlutaniousEnemies) return;
        intervalTimer += App.Time.Delta;
        if (intervalTimer < spawnInterval) return;
        SpawnEnemyGroups();
        intervalTimer = 0;
    }

    protected override void OnDestroyed() => spawnedEnemies.Clear();

    void SpawnEnemyGroups()
    {
        if (EnemySpawnLimitActive && enemiesKilled > EnemiesLimit)
        {
            Finish();
            return;
        }
        var positions = _spawnPositions.ConvertAll(place => place.Position);
        var room = maximumSimlutaniousEnemies - spawnedEnemies.Count;
        var spawned = room < continuousSpawnData.enemiesAmountMax
            ? continuousSpawnData.SpawnEnemyGroupWithOverride(positions, spawnRadius, spawnCaller, room == 1 ? 1 : RandomHelper.GetInRange(1, room),
                canSpawnPacks: true)
            : continuousSpawnData.SpawnEnemies(positions, spawnRadius, spawnCaller, canSpawnPacks: true);
        foreach (var unit in spawned.GetAllEnemyUnits()) spawnedEnemies.Add(unit);
    }

    void Finish()
    {
        Active = false;
        if (isFinished) return;
        isFinished = true;
        AllEnemiesKilled.Raise();
    }
}
