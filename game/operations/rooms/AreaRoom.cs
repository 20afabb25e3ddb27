/// <summary>The base of rooms that turn about one thing in their middle, and that are won through it. Enemies come because of it.</summary>
public abstract class AreaRoom : Room
{
    /// <summary>For development: how much faster a zone passes that is only stood in.</summary>
    const float AutoPlaySpeed = 5;

    /// <summary>What the room turns about.</summary>
    protected abstract Place Middle { get; }

    public override void Enter()
    {
        BecomeCurrent();
        if (!IsInitialized) Initialize();
        BringHero();
        PlayBossMusic();
        Prepare();
        PointTo(Middle.Position);
        ShowDisplay(addCurrentToStack: true);
        AutoPlay();
        CollectGarbage();
    }

    /// <summary>All experience that lies about is the hero's now.</summary>
    public override void OnRoomComplete()
    {
        base.OnRoomComplete();
        SoundManager.Instance.OrNone()?.TransitionToSnapshot(SoundManager.AUDIO_SNAPSHOTS.OPERATION, 1, setContextualBackingSnapShot: true);
        BuffXp.ReleaseAll();
    }

    public override void OnUnitDied(Unit unit)
    {
        enemiesKilled++;
        unit.E_UnitDied -= OnUnitDied;
    }

    public override IEnumerator<Wait> SimulateRoutine()
    {
        BreakProps();
        yield return Wait.For(StartRoutine(PlayArea()));
        RiftManager.Instance.SetSimulationTimeScale();
        CollectPickups();
        yield return Wait.Seconds(3);
        if (!RiftManager.ContinueSimulation) yield break;
        operationPortal.OrNone()?.Get<OperationPortal>()!.OnChosen();
        yield return Wait.Seconds(2);
        Map.Instance.SimulateMapSelection();
    }

    /// <summary>The hero comes in.</summary>
    protected abstract void Prepare();

    /// <summary>For development: wins the room.</summary>
    protected abstract IEnumerator<Wait> PlayArea();

    /// <summary>For development: stands where it is to be stood.</summary>
    protected void HurryInside()
    {
        HeroManager.localHero?.Teleport(Middle.Position, 0.2f, reviveOnFinish: false);
        TimeScaler.SetTimeScale(AutoPlaySpeed * RiftManager.Instance.simulationTimeScale);
    }
}
