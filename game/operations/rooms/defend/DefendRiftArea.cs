/// <summary>The zone of a defend room.</summary>
public sealed class DefendRiftArea : DefendZone
{
    const float Radius = 12.5f;

    public float DefendTime = 30;
    public Place rewardSpawnPoint = null!;
    /// <summary>
    /// Made with the object itself, because Build already passes it on as a child of the zone.
    /// </summary>
    public SceneObject rewardLootParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(Radius, AreaLooks.Done));
    public DefendAreaRoom? room;

    /// <summary>The hero has been outside since it first came in.</summary>
    public bool leftArea;

    /// <summary>The zone is finished; the hero has left it before that.</summary>
    public static Action? SE_AreaComplete, SE_LeftArea;

    protected override float WholeTime => DefendTime;

    internal static SceneObject Build(Surroundings around, List<Place> gates)
    {
        var zone = new DefendRiftArea();
        var built = zone.Build("Defend Zone", Radius, new ContinuousSpawner
        {
            continuousSpawnData = around.CurrentEnemies, spawnCaller = SpawnCaller.riftWaveSpawner, _spawnPositions = gates, spawnRadius = 5,
            maximumSimlutaniousEnemies = 9, spawnInterval = 2.4f, EnemiesLimit = 45,
        }, zone.rewardLootParticles);
        zone.rewardSpawnPoint = built.Place;
        return built;
    }

    /// <summary>
    /// Has to run before the hero steps in, since the zone counts down from this value and finishes
    /// at zero.
    /// </summary>
    public void Setup(DefendAreaRoom room) => (this.room, timeRemaining) = (room, DefendTime);

    public float GetTimeRemaining() => timeRemaining;

    /// <summary>
    /// ShowFinished destroys the spawner, so a call after the end finds none and does nothing.
    /// </summary>
    public void DespawnEnemies() => continuousSpawner.OrNone()?.StopAndDespawn();

    /// <summary>
    /// ShowFinished calls this before it destroys the spawner, so the units still alive can be
    /// killed through it here.
    /// </summary>
    protected override void OnHeld()
    {
        SE_AreaComplete.Raise();
        continuousSpawner.KillActiveUnits();
        // Clears the last time written, which would otherwise stay over the finished zone.
        _state.Text = "";
        AreaReward.DropLater(this, rewardSpawnPoint);
        rewardLootParticles.IsActive = true;
    }

    protected override void OnHeroLeft()
    {
        leftArea = true;
        SE_LeftArea.Raise();
        // Still needed: the base stops the spawner and dims the glow.
        base.OnHeroLeft();
    }
}
