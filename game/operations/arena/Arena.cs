namespace _SCRIPTS.Arena;

/// <summary>
/// The arena itself: the clock runs from the first moment until the hero falls, and the longer it runs, the stronger are the enemies. Its object is there only
/// while somebody fights.
/// </summary>
public sealed class Arena : Singleton<Arena>
{
    public ArenaContinuousSpawner spawner = null!;
    public Place playerSpawnPoint = null!;
    public SceneObject exitPortal = null!;

    /// <summary>Seconds survived, and those since the clock was told last.</summary>
    public float arenaTime, arenaTimeUpdateTimer;

    public int timerInterval = 1;
    public bool active;
    public int enemiesKilled;

    /// <summary>It stands in its scene.</summary>
    public Arena() => DontDestroyOnLoadEnabled = false;

    /// <summary>With the level at the start, the whole seconds survived, and the level of whoever comes now.</summary>
    public event Action<int>? OnArenaStarted, ArenaTimerIncreased, ArenaEnemyLevelIncreased;

    public int CurrentLevel { get; set; }

    /// <summary>By how many levels the enemies have grown.</summary>
    public int EnemyLevelIncrease { get; private set; }

    public void Enter(ArenaData data, int level)
    {
        CurrentLevel = level;
        ViewManager.instance.OrNone()?.ChangeViewWhenFree(viewName.arenaView);
        HeroUnit.SE_PlayerDied += OnPlayerDied;
        spawner.EnemyLevelIncreased += OnEnemyLevelIncreased;
        spawner.EnemyKilled += OnEnemyKilled;
        spawner.Initialise(data.spawnSettings.spawnData, data.spawnSettings.levelIncreaseTime);
        exitPortal.IsActive = active = true;
        OnArenaStarted.Raise(level);
    }

    /// <summary>Forgets everything, so that the next visit begins at nothing. The ground stays for as long as the hero stands on it.</summary>
    public void Exit()
    {
        active = false;
        StopListening();
        (arenaTime, arenaTimeUpdateTimer, CurrentLevel, EnemyLevelIncrease, enemiesKilled) = (0, 0, 0, 0, 0);
        spawner.Reset();
        exitPortal.IsActive = false;
    }

    public int GetTimeInMilliseconds() => (int)(arenaTime * 1000);
    public int GetEnemiesKilled() => enemiesKilled;

    protected override void OnFrame()
    {
        if (!active) return;
        arenaTime += App.Time.Delta;
        arenaTimeUpdateTimer += App.Time.Delta;
        if (arenaTimeUpdateTimer < timerInterval) return;
        arenaTimeUpdateTimer = 0;
        ArenaTimerIncreased.Raise((int)arenaTime);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        StopListening();
    }

    void StopListening()
    {
        HeroUnit.SE_PlayerDied -= OnPlayerDied;
        spawner.EnemyLevelIncreased -= OnEnemyLevelIncreased;
        spawner.EnemyKilled -= OnEnemyKilled;
    }

    void OnPlayerDied(HeroUnit hero, bool isLocalPlayer) => active = false;
    void OnEnemyKilled() => enemiesKilled++;

    void OnEnemyLevelIncreased()
    {
        EnemyLevelIncrease++;
        ArenaEnemyLevelIncreased.Raise(CurrentLevel + EnemyLevelIncrease);
    }
}
