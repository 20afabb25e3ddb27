/// <summary>The room at the end of a floor, in which a boss waits. It comes when the hero has walked into the arena.</summary>
public sealed class BossRoom : FinalRoom
{
    /// <summary>The place from which bosses let their beams turn.</summary>
    public Place? BossAttackPosition;

    /// <summary>Bursts where the boss was beaten.</summary>
    public SceneObject waterPrizePS = null!;

    public BossEntryRoutine entry = null!;

    protected override bool HasBoss => true;

    internal static SceneObject Build(Surroundings around)
    {
        var lair = new RiftUnitSpawnPosition { spawnRadius = 0 };
        var middle = new SceneObject("Middle", lair).At(new(0, 0, 8));
        var room = new BossRoom
        {
            roomType = RoomType.BOSS, initializeOnEnter = false, BossAttackPosition = middle.Place, spawners = { lair },
            waterPrizePS = AreaLooks.Hidden("Prize", AreaLooks.Triumph(12, AreaLooks.Done)),
            mainObjective = OperationRooms.Objective("kill_boss"),
            possibleBonusObjectives = [OperationRooms.Objective("lose_no_health"), OperationRooms.Objective("catch_nothing")],
        };
        var arena = BossEntryRoutine.Build(room, around, middle);
        room.entry = arena.Get<BossEntryRoutine>()!;
        return Furnish(room, startsAtPillar: false).With(middle.With(room.waterPrizePS), arena.At(new(0, 0, -26)));
    }

    /// <summary>Who waits here.</summary>
    public EnemyData GetBossData() => UnitManager.Instance.enemyUnits[spawners[0].data.possibleUnits[0]];

    /// <summary>The introduction is over: the boss comes.</summary>
    public void PostBossScreen()
    {
        if (IsInitialized) return;
        Initialize();
        StartRoutine(ShowDuel());
    }

    public override void OnRoomComplete()
    {
        base.OnRoomComplete();
        EndDuel();
        waterPrizePS.IsActive = true;
    }

    /// <summary>The run is over, also for a boss that is still on its way.</summary>
    public override void DespawnEnemies()
    {
        entry.Cancel();
        EndDuel();
        base.DespawnEnemies();
    }

    static void EndDuel() => MainFollowCamera.Instance.OrNone()?.ShowDuel(null);

    /// <summary>It may take its time to come.</summary>
    IEnumerator<Wait> ShowDuel()
    {
        EnemyUnit? boss = null;
        yield return Wait.Until(() => (boss = UnitManager.Instance.activeUnits.Find(unit => unit is Boss)) is not null);
        MainFollowCamera.Instance.OrNone()?.ShowDuel(boss!.Object);
    }

    protected override void OnCreated() => spawners[0].data = RiftManager.Instance.CurrentOperationData!.boss ?? App.Definitions.Find<SpawnData>("golem_boss")!;
}
