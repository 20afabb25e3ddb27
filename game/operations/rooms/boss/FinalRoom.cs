using Corvane.UI;

/// <summary>
/// What the rooms at the end of a floor share. Nobody is there at first. When the fight is won, the pillar breaks, a chest falls and opens, and the door out of
/// the run appears.
/// The level stays as it is, and no way leads on.
/// </summary>
public abstract class FinalRoom : Room
{
    public Door door = null!;

    /// <summary>Lets the door appear.</summary>
    public Sequence exitDirector = null!;

    public MiniBossPortal portal = null!;

    bool isChestOpen;

    /// <summary>The fight of the run is over, until the hero leaves.</summary>
    public bool IsWon { get; private set; }

    /// <summary>Nothing is to be counted before it begins.</summary>
    public override string Progress => IsInitialized ? base.Progress : "";

    public override Icon ProgressSign => IsInitialized ? base.ProgressSign : Icons.Crown;
    protected abstract bool HasBoss { get; }

    public override void Enter()
    {
        BecomeCurrent();
        PlayBossMusic();
        BringHero();
        ShowDisplay(addCurrentToStack: true);
        AutoPlay();
    }

    public override void OnRoomComplete()
    {
        IsWon = true;
        DropBonusCrate();
        RiftManager.Instance.ToggleRiftHudVisibility(visible: false, animated: true);
        AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Boss Cleared"), AlertType.ERROR, 3, Icons.Crown);
        SoundManager.Instance.OrNone()?.TransitionToSnapshot(SoundManager.AUDIO_SNAPSHOTS.OPERATION, 1, setContextualBackingSnapShot: true);
        portal.Break(CreateExitDoor, OpenChest);
        Map.Instance.OrNone()?.CleanUpMap();
    }

    /// <summary>Pays for the floor, once it is won.</summary>
    public void OpenChest()
    {
        if (!IsWon || isChestOpen) return;
        isChestOpen = true;
        RiftManager.Instance.OnRiftCompleted(portal.LootChestSpawnTransform.Position, HasBoss);
    }

    public void CreateExitDoor()
    {
        OpenDoor();
        exitDirector.Stop();
        exitDirector.Time = 0;
        exitDirector.Play();
        GridPosition.completed = true;
        PointTo(door.Place.Position);
        NavMeshGuideManager.Instance.OrNone()?.Activate(door.Place);
    }

    /// <summary>For development: wins the fight, waits for the chest, and leaves.</summary>
    public override IEnumerator<Wait> SimulateRoutine()
    {
        if (!IsInitialized) Initialize();
        yield return Wait.Seconds(1);
        BreakProps();
        while (!IsWon)
        {
            UnitManager.Instance.KillAllEnemies();
            yield return Wait.Seconds(2);
        }
        yield return Wait.Seconds(14);
        CollectPickups();
        foreach (var pickup in App.Scenes.FindAll<CollectableSpawn>()) pickup.PickUp();
        if (!RiftManager.ContinueSimulation) yield break;
        yield return Wait.Seconds(1);
        door.OnEnterAction();
    }

    public void OpenDoor() => door.Object.IsActive = true;

    /// <summary>Nothing hurts the hero any more.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsWon && Game.CurrentGameMode == GameMode.Operation) HeroManager.KeepSafe();
    }

    /// <summary>Puts the pillar and the door into a room that is being built.</summary>
    protected static SceneObject Furnish(FinalRoom room, bool startsAtPillar)
    {
        const float Side = 20, Depth = 34;
        var pillar = MiniBossPortal.Build(startsAtPillar);
        var door = Door.Template.Build();
        door.IsActive = false;
        (room.portal, room.door) = (pillar.Get<MiniBossPortal>()!, door.Get<Door>()!);
        room.exitDirector = new Sequence(0.9f, new Track(door.Name).Move(0, new(Side, -9, Depth)).Move(0.6f, new(Side, 0, Depth), Ease.OutBack).Scale(0, 0.2f)
            .Scale(0.6f, 1, Ease.OutBack));
        return new SceneObject("Final Room", room, room.exitDirector).With(pillar.At(new(0, 0, Depth + 4)), door.At(new(Side, 0, Depth)));
    }
}
