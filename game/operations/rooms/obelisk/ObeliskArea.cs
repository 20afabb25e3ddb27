/*
 * Builds an obelisk with a ring of ObeliskZone ruins and ends the fight when all of them have
 * risen. Setup listens to the zones: the first one entered starts the shared spawner, and each one
 * completed lights another beam. The last one leads to ShowFinished, which ForceComplete can also
 * reach directly. That kills the enemies, drops the reward and destroys the spawner. Setup has to
 * be called after Build, or the zones fill without telling the obelisk.
 */
using static Corvane.Engine.Shapes;

/// <summary>An obelisk with the zones that wake it. The first step into one of them brings enemies, and from then on they keep coming.</summary>
public sealed class ObeliskArea : Component
{
    /// <summary>
    /// The strips of light stand at 45, 135, 225 and 315 degrees, in step with the shaft, which is
    /// turned by 45. Turn one without the other and the strips leave its faces.
    /// </summary>
    static readonly Model stone = new Model("Obelisk")
    {
        Cylinder(7, 0.8f, 0.94f, soft: 0, sides: 6).At(0, 0.4f, 0).In(Paint.Frame), Cylinder(5, 1.4f, 0.86f, sides: 6).At(0, 1.2f, 0).In(Paint.Stone),
        Box(4.6f, 13, 4.6f, 0.2f, 0.55f).At(0, 8, 0).Turned(0, 45, 0).In(Paint.PaleStone), Cone(1.9f, 2.6f, 4).At(0, 15.7f, 0).Turned(0, 0, 0)
            .In(Paint.VioletLight),
        Enumerable.Range(0, 4).Select(i => Box(0.5f, 7, 0.3f).At(Turn.Direction(i * 90 + 45).X * 1.72f, 6.6f, Turn.Direction(i * 90 + 45).Z * 1.72f)
            .Turned(0, i * 90 + 45, 0).In(Paint.VioletLight)),
    }.Merge();

    public Place rewardSpawnPoint = null!;
    public List<ObeliskZone> zones = [];
    public SoundData? completedSfx;
    public SceneObject rewardLootParticles = null!;

    /// <summary>One more is seen with each zone that is done.</summary>
    public List<SceneObject> completeParticles = [];

    public ContinuousSpawner continuousSpawner = null!;

    /// <summary>
    /// Static, so it is raised for whichever obelisk is finished, and a handler stays on it until
    /// it is removed.
    /// </summary>
    public static Action? OnAreaCompleted;

    public bool Completed { get; private set; }

    internal static SceneObject Build(Surroundings around, List<Place> gates, (float X, float Z)[] ruins)
    {
        var area = new ObeliskArea
        {
            continuousSpawner = new ContinuousSpawner { continuousSpawnData = around.CurrentEnemies, spawnCaller = SpawnCaller.riftWaveSpawner,
                _spawnPositions = gates, spawnRadius = 5, maximumSimlutaniousEnemies = 5, spawnInterval = 3, EnemySpawnLimitActive = false },
            completedSfx = App.Definitions.Find<SoundData>("area_won"), rewardLootParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(9, AreaLooks.Done)),
        };
        var (built, front) = (new SceneObject("Obelisk", new CapsuleCollider { Radius = 5, Height = 20, Centre = new(0, 6, 0) }, Obstacle.Round(5),
            area.continuousSpawner, area), new SceneObject("Front").At(new(0, 0, -9)));
        // Nine units in front of the centre, clear of the collider's radius of 5, so that the
        // reward does not land in the stone.
        area.rewardSpawnPoint = front.Place;
        built.With(new SceneObject("Stone", new Figure(stone)), front, area.rewardLootParticles);
        foreach (var (x, z) in ruins)
        {
            var zone = ObeliskZone.Build();
            area.zones.Add(zone.Get<ObeliskZone>()!);
            // Zones and beams are added in pairs. OnZoneCompleted counts the one and indexes the
            // other, so there must be at least as many beams as zones.
            area.completeParticles.Add(Bond(new(x, 0, z)));
            built.With(zone.At(new(x, 0, z)), area.completeParticles[^1]);
        }
        return built;
    }

    /// <summary>
    /// Call it once: a second call would add the handlers again and run them twice for each event.
    /// OnExitedZone is not listened to, so the enemies keep coming when the hero steps out.
    /// </summary>
    public void Setup()
    {
        foreach (var zone in zones)
        {
            zone.OnZoneCompleted += OnZoneCompleted;
            zone.OnEnteredZone += OnZoneEntered;
        }
    }

    public void OnZoneEntered()
    {
        // The spawner is shared, so stepping into another zone must not start it anew.
        if (!continuousSpawner.Active) continuousSpawner.StartSpawning();
    }

    /// <summary>For zones out of which nobody shall be followed. Those of an obelisk let the enemies come on.</summary>
    public void OnZoneExited()
    {
        if (continuousSpawner.Active) continuousSpawner.StopSpawning();
    }

    public void OnZoneCompleted()
    {
        // A zone sets Completed before it raises the event, so the one just finished is counted.
        // The count alone picks the beams: with two zones done, beams 0 and 1 are lit.
        var done = zones.Count(zone => zone.Completed);
        if (done == zones.Count) ShowFinished();
        for (var i = 0; i < done; i++) completeParticles[i].IsActive = true;
    }

    public void ForceComplete() => ShowFinished();

    public void ShowFinished()
    {
        if (Completed) return;
        Completed = true;
        OnAreaCompleted.Raise();
        // Has to come before the spawner is destroyed at the end.
        continuousSpawner.KillActiveUnits();
        completedSfx?.PlaySound();
        AreaReward.DropLater(this, rewardSpawnPoint);
        rewardLootParticles.IsActive = true;
        MainFollowCamera.Instance.OrNone()?.SetCamDistance(1, 0.3f);
        continuousSpawner.Destroy();
    }

    public void DespawnEnemies() => continuousSpawner.OrNone()?.StopAndDespawn();

    /// <summary>Light that runs from a ruin to the top of the obelisk.</summary>
    static SceneObject Bond(Vector3 ruin)
    {
        var beam = new Beam { IsLocal = true, Width = 0.9f, Color = AreaLooks.Done.WithAlpha(0.6f), Core = Color.White.WithAlpha(0.8f) };
        // The points are relative to the obelisk. A ruin at (20, 0, 0) gives (20, 6, 0), (10, 15,
        // 0) and (0, 16.4, 0), a path that climbs steeply and then flattens towards the tip.
        beam.SetPoints(ruin + new Vector3(0, 6, 0), Vector3.Lerp(ruin, default, 0.5f) + new Vector3(0, 15, 0), new Vector3(0, 16.4f, 0));
        return new SceneObject("Bond", beam) { IsActive = false };
    }
}
