/*
 * Runs a fight in waves around a chest. Build binds the pad to Activate, which removes the pad,
 * subscribes to the spawner and starts it; a new wave refreshes the sign, and the end of the waves
 * empties it, drops the reward and opens the chest. The room calls Setup once WaveKillTarget is
 * set, so that the sign starts with the right number. isInitialized tells the time before the call
 * from the time after it.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A locked chest on a plate. Whoever touches the plate calls the waves; when the last of them is beaten, the chest opens.</summary>
public sealed class SurviveWavesRiftArea : Component
{
    const float PadRadius = 6.5f;

    static readonly Model plate = new Model("Wave Plate")
    {
        Cylinder(7.4f, 0.5f, 0.95f, soft: 0, sides: 8).At(0, 0.25f, 0).In(Paint.Frame), Ring(6.9f, 0.62f, 0.94f, 8).At(0, 0.26f, 0).In(Paint.OrangeLight),
        Cylinder(4, 0.9f, 0.9f, sides: 8).At(0, 0.45f, 0).In(Paint.Shell),
        Enumerable.Range(0, 4).SelectMany(i => Horn(i * 90 + 45)),
    }.Merge();

    public int WaveKillTarget = 8;
    public WorldSign _state = null!;
    public SoundData? completedSFX;

    /// <summary>Where the find falls out.</summary>
    public Place rewardSpawnPoint = null!;

    public SceneObject boxParticles = null!, rewardLootParticles = null!;
    public Animator lootBoxAnimator = null!;
    public TimedWaveSpawner _defendEnemySpawner = null!;
    public InteractiveItem pad = null!;
    public bool isInitialized;
    public SurviveWavesRoom? room;

    public int WaveNumber => _defendEnemySpawner.WaveNumber;

    internal static SceneObject Build(Surroundings around, List<Place> gates)
    {
        var area = new SurviveWavesRiftArea
        {
            _defendEnemySpawner = new TimedWaveSpawner { SpawnData = App.Definitions.Find<WaveSpawnData>(around.Waves)!, _spawnPositions = gates,
                spawnRadius = 6, enemySpawnCallerMode = SpawnCaller.riftWaveSpawner, SpecialWaveSpawnsEnabled = true, BossWaveSpawnsEnabled = true,
                BossWaveSpawnInterval = 8 },
            boxParticles = AreaLooks.Hidden("Shine", Effects.LootGlow(AreaLooks.Done)),
            rewardLootParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(8, AreaLooks.Done)), completedSFX = App.Definitions.Find<SoundData>("area_won"),
        };
        var call = new InteractiveAction { title = "CallWaves", icon = Icons.Blades };
        call.action.Bind(area.Activate);
        var (chest, front) = (PropTemplates.Chest.Build().At(new(0, 0.9f, 0), 180), new SceneObject("Front").At(new(0, 0, -9)));
        chest.Place.LocalScale = new(1.7f);
        (area.lootBoxAnimator, area.rewardSpawnPoint) = (chest.Get<Animator>()!, front.Place);
        var padObject = InteractiveItem.Build(PadRadius + 2, call);
        area.pad = padObject.Get<InteractiveItem>()!;
        // The spawner and the area sit on the same object, and the shine and triumph effects are
        // attached hidden until ShowFininshed turns them on.
        var built = new SceneObject("Wave Area", new CapsuleCollider { Radius = 3, Height = 12, Centre = new(0, 4, 0) }, Obstacle.Round(3),
            area._defendEnemySpawner, area).With(
            new SceneObject("Plate", new Figure(plate)), chest, front, padObject, area.boxParticles, area.rewardLootParticles);
        // The sign hangs over the finished object and so comes last; until then _state is null and
        // UpdateTextUI must not run.
        area._state = WorldSign.Over(built, 9, Icons.Blades, Style.Warm);
        return built;
    }

    public void Setup(SurviveWavesRoom room)
    {
        this.room = room;
        UpdateTextUI();
    }

    public void UpdateTextUI() => _state.Text = Texts.Fill(CVLocalization.GetTranslation("WavesRemaining"), ("NUMBER", WavesRemaining()));

    /// <summary>
    /// Before the start the spawner has not been told how many waves to send, so the planned number
    /// is given, 8 by default.
    /// </summary>
    public int WavesRemaining() => isInitialized ? _defendEnemySpawner.WavesRemaining : WaveKillTarget;

    /// <summary>Calls the first wave, once.</summary>
    public void Activate()
    {
        // The pad and the room's PlayArea can both call this. A second run would subscribe twice
        // and so drop the reward twice.
        if (isInitialized) return;
        pad.Object.Destroy();
        isInitialized = true;
        // The flag and both subscriptions come before the start, so a wave that begins within
        // StartWaveSpawning already updates the sign from the spawner's own count.
        _defendEnemySpawner.OnWavesCompleted.Add(OnWavesCompleted);
        _defendEnemySpawner.WaveIncreased += _ => UpdateTextUI();
        _defendEnemySpawner.StartWaveSpawning(WaveKillTarget);
        RiftManager.Instance.ToggleRiftHudVisibility(visible: true, animated: true);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.4f, 2, 1);
    }

    public void OnWavesCompleted()
    {
        _state.Text = "";
        ShowFininshed();
    }

    public void ShowFininshed()
    {
        completedSFX?.PlaySound();
        AreaReward.Drop(rewardSpawnPoint);
        rewardLootParticles.IsActive = true;
        lootBoxAnimator.Fire("Open");
        boxParticles.IsActive = true;
        _defendEnemySpawner.Destroy();
    }

    /// <summary>
    /// ShowFininshed destroys the spawner, so after the victory there may be none left to stop.
    /// </summary>
    public void DespawnEnemies() => _defendEnemySpawner.OrNone()?.StopAndDespawn();

    static Part[] Horn(float yaw)
    {
        // The plate asks for 45, 135, 225 and 315 degrees. At 45, X and Z are both about 4.4; the
        // box ends at 1.5 + 1.3 = 2.8, just under the light's centre at 3.1.
        var at = Turn.Direction(yaw) * 6.2f;
        return [Box(1.2f, 2.6f, 1.2f, 0.2f, 0.7f).At(at.X, 1.5f, at.Z).Turned(0, yaw, 0).In(Paint.Frame),
            Sphere(0.6f, 8).At(at.X, 3.1f, at.Z).In(Paint.OrangeLight)];
    }
}
