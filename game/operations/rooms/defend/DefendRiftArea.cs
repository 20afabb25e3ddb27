using Corvane.UI;

/// <summary>A zone that the hero has to hold. While it stands inside, time runs and enemies come; outside both wait. Beating enough of them ends it, too.</summary>
public sealed class DefendRiftArea : HeroZone
{
    const float Radius = 12.5f;

    /// <summary>How lively the glow is while the zone is held, and while it is not.</summary>
    const float HeldGlow = 4, LeftGlow = 1;

    public float DefendTime = 30;

    /// <summary>What is left of the time, over the zone.</summary>
    public WorldSign _state = null!;

    public Marker _boundary = null!;
    public SoundData? completedSFX;
    public Particles glowZone = null!;
    public Place rewardSpawnPoint = null!;
    public SceneObject rewardLootParticles = null!;
    public ContinuousSpawner continuousSpawner = null!;
    public float _timeRemaining;
    public DefendAreaRoom? room;

    /// <summary>The hero has been outside since it first came in.</summary>
    public bool leftArea;

    int shownTenths = -1;

    /// <summary>The zone is finished; the hero has left it before that.</summary>
    public static Action? SE_AreaComplete, SE_LeftArea;

    internal static SceneObject Build(Surroundings around, List<Place> gates)
    {
        var spawner = new ContinuousSpawner
        {
            continuousSpawnData = around.CurrentEnemies, spawnCaller = SpawnCaller.riftWaveSpawner, _spawnPositions = gates, spawnRadius = 5, maximumSimlutaniousEnemies = 9, spawnInterval = 2.4f, EnemiesLimit = 45,
        };
        var zone = new DefendRiftArea
        {
            continuousSpawner = spawner, _boundary = new Marker { Radius = Radius, Color = AreaLooks.Call }, glowZone = AreaLooks.Glow(Radius, AreaLooks.Call),
            rewardLootParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(Radius, AreaLooks.Done)), completedSFX = App.Definitions.Find<SoundData>("area_won"),
        };
        var built = new SceneObject("Defend Zone", new SphereCollider { Radius = Radius, IsTrigger = true }, spawner, zone) { Layer = WorldLayers.Zones }.With(
            new SceneObject("Frame", new Figure(AreaLooks.Frame(Radius))), new SceneObject("Boundary", zone._boundary).At(new(0, AreaLooks.Lift, 0)), new SceneObject("Glow", zone.glowZone), zone.rewardLootParticles);
        zone.rewardSpawnPoint = built.Place;
        zone._state = WorldSign.Over(built, 11, Icons.Shield, AreaLooks.Call);
        return built;
    }

    public void Setup(DefendAreaRoom room) => (this.room, _timeRemaining) = (room, DefendTime);

    public float GetTimeRemaining() => _timeRemaining;

    public void DespawnEnemies() => continuousSpawner.OrNone()?.StopAndDespawn();

    public void ShowFinished()
    {
        if (Completed) return;
        Completed = true;
        SE_AreaComplete.Raise();
        continuousSpawner.KillActiveUnits();
        _state.Text = "";
        completedSFX?.PlaySound();
        AreaReward.DropLater(this, rewardSpawnPoint);
        rewardLootParticles.IsActive = true;
        SetView(isWide: false);
        IsEnabled = false;
        glowZone.Object.Destroy();
        continuousSpawner.Destroy();
        _boundary.Object.IsActive = false;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        continuousSpawner.AllEnemiesKilled += ShowFinished;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        continuousSpawner.AllEnemiesKilled -= ShowFinished;
    }

    protected override void OnHeroCame()
    {
        continuousSpawner.StartSpawning();
        glowZone.Main.Rate = HeldGlow;
        var ring = _boundary.Place;
        ring.StopTweens();
        ring.LocalScale = Vector3.One;
        ring.ScaleTo(1.1f, 0.3f).Then(() => ring.ScaleTo(1, 0.1f));
    }

    protected override void OnHeroBack() => continuousSpawner.StartSpawning();

    protected override void OnHeroLeft()
    {
        leftArea = true;
        SE_LeftArea.Raise();
        glowZone.Main.Rate = LeftGlow;
        continuousSpawner.StopSpawning();
    }

    protected override void OnFrame()
    {
        if (!IsHeroInside || Completed) return;
        _timeRemaining -= App.Time.Delta;
        ShowTime();
        _boundary.Fill = 1 - _timeRemaining / DefendTime;
        if (_timeRemaining <= 0) ShowFinished();
    }

    /// <summary>Writes a new text only when there is something new to read.</summary>
    void ShowTime()
    {
        var tenths = (int)(MathF.Max(0, _timeRemaining) * 10);
        if (tenths == shownTenths) return;
        shownTenths = tenths;
        _state.Text = FormattableString.Invariant($"{tenths / 10f:0.0}s");
    }
}
