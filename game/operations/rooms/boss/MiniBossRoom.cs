/// <summary>The other end of a floor: whoever touches the pillar calls five waves.</summary>
public sealed class MiniBossRoom : FinalRoom
{
    /// <summary>
    /// Passed both to StartWaveSpawning and to DescribeWaves, so the number of waves that come and
    /// the number shown in Progress stay the same.
    /// </summary>
    const int Waves = 5;

    public TimedWaveSpawner? waveSpawner;

    /// <summary>Wakes the pillar where the hero does not.</summary>
    public SuperBot helper = null!;

    public TimedWaveSpawner? WaveSpawner => waveSpawner;
    public override string Progress => !IsInitialized ? CVLocalization.GetTranslation(HasHelper ? "TalkToHelper" : "TouchPillar")
        : waveSpawner is null ? base.Progress : DescribeWaves(waveSpawner.WavesRemaining, waveSpawner.WaveNumber, Waves);
    protected override bool HasBoss => false;
    /// <summary>
    /// False when there is no helper and also when its object is switched off, which
    /// SuperBot.OnCreated does outside the first operation. Progress and Enter then turn to the
    /// pillar instead.
    /// </summary>
    bool HasHelper => helper is { Object.IsActive: true };

    internal static SceneObject Build(Surroundings around)
    {
        var spawner = new TimedWaveSpawner { SpawnData = App.Definitions.Find<WaveSpawnData>(around.Waves)!, spawnRadius = 6, SpecialWaveSpawnsEnabled = true,
            enemySpawnCallerMode = SpawnCaller.riftWaveSpawner };
        var room = new MiniBossRoom { roomType = RoomType.MINI_BOSS, initializeOnEnter = false, waveSpawner = spawner,
            mainObjective = OperationRooms.Objective("beat_pillar"),
            possibleBonusObjectives = [OperationRooms.Objective("lose_no_health"), OperationRooms.Objective("reach_combo")] };
        // Has to come before the lines below: the gates are put into the object it returns, and
        // room.portal is read for the link back to the room and for the robot.
        var built = Furnish(room, startsAtPillar: true);
        spawner._spawnPositions = AreaLooks.Gates(built, (-34, 0), (34, 0), (-28, 24), (28, 24), (0, -6));
        room.portal.room = room;
        var robot = SuperBot.Build(room.portal);
        room.helper = robot.Get<SuperBot>()!;
        return built.With(new SceneObject("Waves", spawner), robot.At(new(-16, 0, 26)));
    }

    public override void Initialize()
    {
        // Whoever has just woken the pillar may leave.
        if (IsInitialized || RiftManager.Instance.IsLeaving) return;
        // Set before the waves start, so a second call stops at the check above and cannot start
        // them again.
        IsInitialized = true;
        if (waveSpawner is not null)
        {
            // Wave data of the floor's own wins over what Build looked up. Without a floor, or
            // without such data on it, the spawner keeps what it has.
            waveSpawner.SpawnData = RiftManager.Instance.current_floor.OrNone()?.floorData.uniqueWaveSpawnData ?? waveSpawner.SpawnData;
            waveSpawner.StartWaveSpawning(Waves);
        }
        SetupObjectives();
    }

    public override void Enter()
    {
        base.Enter();
        PointTo(HasHelper ? helper.Place.Position : portal.Place.Position);
        CollectGarbage();
    }

    public override void DespawnEnemies()
    {
        base.DespawnEnemies();
        waveSpawner?.StopAndDespawn();
    }
}
