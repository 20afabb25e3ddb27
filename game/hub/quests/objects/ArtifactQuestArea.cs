/// <summary>A rune that wakes under the local hero, once. When those are beaten who come for it, it sends its charge to the nucleus.</summary>
public sealed class ArtifactQuestArea : Component
{
    const float Radius = 4, WokenSize = 7, Force = 20;
    const int Waves = 1;

    static readonly Color light = Color.Hex("#B46BFF");

    /// <summary>It is a thing of its own, so that the nucleus feels it.</summary>
    static readonly Template charge = new("Rune Charge",
        () => new SceneObject("Rune Charge", new Body { IsShot = true }, new SphereCollider { Radius = 0.6f, IsTrigger = true }, new Particles(
        new Emitter { Burst = 1, Rate = 20, Life = 0.2f, Size = 3, Colors = [Color.White.Times(1.3f), light.WithAlpha(0.5f)], IsLight = true, IsLocal = true },
        new Emitter { Rate = 60, Life = (0.3f, 0.6f), Radius = 0.5f, From = EmitFrom.Ball, Size = (0.5f, 1.1f), Sizes = [1, 0], Shape = SpriteShape.Star,
            Turned = (0, 90), Colors = [Color.White, light] })) { Layer = WorldLayers.QuestObjects });

    /// <summary>
    /// The trigger that wakes the rune. It is switched off at the first waking and nothing here
    /// switches it on again.
    /// </summary>
    public Collider _collider = new SphereCollider { Radius = Radius, IsTrigger = true };
    public Marker _boundary = new() { Radius = Radius, Color = light };
    public SceneObject? _completedParticles = AreaLooks.Hidden("Woken", AreaLooks.Triumph(Radius / 2, light).AndEnd());
    public Place? _centerParticlesStart;
    public Place nucleusLocation = null!;
    public TimedWaveSpawner _artifactEnemySpawner = null!;
    public bool _isInitialized;

    /// <summary>
    /// Builds one rune for the given nucleus and keeps the place of the nucleus as the aim for the
    /// charge. Where the rune lies is left to the caller.
    /// </summary>
    internal static SceneObject Build(SceneObject nucleus, WaveSpawnData waves)
    {
        var area = new ArtifactQuestArea { nucleusLocation = nucleus.Place };
        var start = new SceneObject("Start").At(new(0, 3, 0));
        area._centerParticlesStart = start.Place;
        var built = new SceneObject("Rune", area._collider,
            new TimedWaveSpawner { SpawnData = waves, spawnRadius = 5, enemySpawnCallerMode = SpawnCaller.worldWaveSpawner }, area)
            { Layer = WorldLayers.Zones }
            .With(new SceneObject("Frame", new Figure(AreaLooks.Frame(Radius))), new SceneObject("Boundary", area._boundary).At(new(0, AreaLooks.Lift, 0)),
                start, area._completedParticles!);
        return built;
    }

    protected override void OnCreated()
    {
        // Build puts the spawner on the same object, so it can be found here. The rune's own place
        // becomes its only spawn position.
        _artifactEnemySpawner = Get<TimedWaveSpawner>()!;
        _artifactEnemySpawner._spawnPositions = [Place];
    }

    protected override void OnContactEnter(Collider other)
    {
        // Other things and other heroes do not wake it. The flag and the disabled collider
        // together keep a second contact from starting the waves again.
        if (_isInitialized || !other.IsLocalHero()) return;
        (_isInitialized, _collider.IsEnabled) = (true, false);
        ShowFininshed();
        // The handler is added before the waves start, so that their completion cannot be missed.
        _artifactEnemySpawner.OnWavesCompleted.Add(HandleWavesCleared);
        _artifactEnemySpawner.StartWaveSpawning(Waves);
    }

    /// <summary>
    /// The boundary first grows to 7 / 4 = 1.75 times its size, then shrinks to nothing, and only
    /// then is the hidden triumph look switched on. The steps are chained, so none overlaps the
    /// next.
    /// </summary>
    void ShowFininshed() =>
        _boundary.Place.ScaleTo(WokenSize / Radius, 0.3f).Then(() => _boundary.Place.ScaleTo(0, 0.6f).Then(() => _completedParticles?.IsActive = true));

    void HandleWavesCleared() => ShootCenterParticle();

    void ShootCenterParticle()
    {
        if (_centerParticlesStart is null) return;
        // The aim takes the height of the start, so the charge is pushed off level. On even ground
        // that height is 3, which is also where the centre of the trigger of the nucleus lies.
        var target = nucleusLocation.Position with { Y = _centerParticlesStart.Position.Y };
        // Normalizing gives each charge the same push of 20, however far the nucleus is. The
        // nucleus knows the charge by its QuestObjects layer, so that layer must stay on the
        // template.
        charge.Create(_centerParticlesStart.Position).Get<Body>()!.AddImpulse(Vector3.Normalize(target - _centerParticlesStart.Position) * Force);
    }
}
