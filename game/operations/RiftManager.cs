/// <summary>
/// Runs the operations: opens one for energy, takes the player through the rooms of its floor, counts the level, and brings the hero home with a result.
/// Everybody else in a run reads its state here and listens to its events. The floor, its rooms and the hero are new ones in every run.
/// </summary>
public sealed partial class RiftManager : OdinSerializedSingleton<RiftManager>
{
    const string EnergyReason = "operation";

    /// <summary>Whoever is lost deeper than this is offered better gear, when home has had a moment to come into view.</summary>
    const int MostLevelsWithoutOffer = 2;
    const float SecondsToOffer = 1.7f;

    /// <summary>What a cell of each key is filled with.</summary>
    public readonly IReadOnlyDictionary<RoomKeys, Template> rooms = OperationRooms.Templates;

    /// <summary>Knows all operations. A run is played on a copy.</summary>
    public readonly Floor floorPrefab = new();

    /// <summary>The floor of the running operation, and the room that the hero is in; none outside.</summary>
    public Floor? current_floor;

    public Room? current_room;

    /// <summary>The cell that the hero has left last.</summary>
    public GridPosition? previous_grid_position;

    /// <summary>The operation that is played, or was played last.</summary>
    public FloorData? CurrentOperationData;

    /// <summary>For development: the map leads everywhere.</summary>
    public bool devMode;

    /// <summary>The level of the running operation, and of the enemies in it.</summary>
    public int currentRiftLevel = 1;

    /// <summary>The one revive of the run is not spent yet.</summary>
    public bool PaidSecondChance = true;

    public bool riftInProgress;

    bool isExiting;

    /// <summary>The hero is about to be taken to a room.</summary>
    public static Action? E_StartTransitionToRoom;

    public static Action<Room>? E_RoomChanged;
    public static Action? E_RiftStarted;

    /// <summary>Raised at the start of a run, when the way to its first room begins.</summary>
    public static Action? E_StartedFirstRoom;

    /// <summary>Raised by a room that has something to do, once that is settled.</summary>
    public static Action<Room>? E_AssignedObjectives;

    /// <summary>Raised by a room that was cleared, before the level rises. Rooms with a boss are silent.</summary>
    public static Action<Room>? E_RoomComplete;

    public static Action? E_RiftEnded;
    public static Action? E_RiftBossDefeated;

    public Floor FloorPrefab => floorPrefab;

    /// <summary>The energy for an operation is being paid.</summary>
    public bool IsOpening { get; private set; }

    /// <summary>The run is over; the results and the way home are still to come.</summary>
    public bool IsLeaving => isExiting;

    /// <summary>An operation is being played, and the game goes by its rules.</summary>
    public bool RiftInProgress
    {
        get => riftInProgress;
        set
        {
            riftInProgress = value;
            Game.SetCurrentGameMode(value ? GameMode.Operation : GameMode.FreeRoam);
        }
    }

    public GridPosition? current_grid_position => current_room.OrNone()?.GridPosition;
    public GridPosition? current_grid_position_up => FindNeighbour(0, 1);
    public GridPosition? current_grid_position_down => FindNeighbour(0, -1);
    public GridPosition? current_grid_position_left => FindNeighbour(-1, 0);
    public GridPosition? current_grid_position_right => FindNeighbour(1, 0);

    /// <summary>Starts an operation as soon as the server has taken the energy for it. The callback hears when that is settled, one way or the other.</summary>
    public void OpenRift(int operationID, Action? callback)
    {
        if (!Game.IsFree)
        {
            callback?.Invoke();
            return;
        }
        if (!floorPrefab.operationData.ContainsKey(operationID)) return;
        IsOpening = true;
        PhotonManager.InterruptSearch(isBusy: true);
        CurrencyManager.Instance.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, FloorData.EnergyRequirement, EnergyReason, result =>
        {
            IsOpening = false;
            if (result == PlayfabManager.SubtractCurrencyAndSyncResult.Success)
            {
                if (HeroManager.localHero.OrNone() is { super.IsActive: true } hero) hero.DeactivateSuperInstantly();
                InitialiseRift(operationID);
            }
            else PhotonManager.InterruptSearch(isBusy: false);
            if (result == PlayfabManager.SubtractCurrencyAndSyncResult.NotEnoughCurrency)
                PurchaseHelper.Instance.OrNone()?.Setup(Math.Abs(CurrencyManager.Instance.Energy - FloorData.EnergyRequirement), CurrencyManager.ENERGY_ID);
            callback?.Invoke();
        });
    }

    /// <summary>Begins a run: behind the loading screen the player moves into a room of its own.</summary>
    public void InitialiseRift(int operationID)
    {
        RiftInProgress = true;
        CurrentOperationData = floorPrefab.operationData[operationID];
        var isInfinite = CurrentOperationData.operationType == OperationType.INFINITE;
        if (isInfinite) CurrentOperationData = floorPrefab.infiniteOperationData[GetInfintiteStartOperationID()];
        currentRiftLevel = firstLevel = CurrentOperationData.GetStartingLevel();
        lastRiftStartedTimeUtc = App.Time.Utc;
        BuffXpManager.Initialise();
        ArtifactManager.chosenArtifacts.Clear();
        BuffHUD.Instance.OrNone()?.CleanBuffTotals();
        RiftBuffSelect.ForgetPicks();
        RegisterForStatistics();
        UnitManager.Instance.DespawnAllEnemies();
        AttributeManager.ClearModeAttributesOfType(AttributeType.WORLD);
        GenerateFloor(CurrentOperationData.id, isInfinite);
        ToggleEnableRadarEvents(true);
        ToggleRadarOn();
        if (PhotonManager.USE_PHOTON) PhotonManager.E_OnLocalPlayerSpawned += SetLoadingFinished;
        LoadingScreen.Instance.ShowLoadingScreen(null, EnterRoomOnJoin, PhotonManager.TransitionToSoloRoom);
    }

    public void GenerateFloor(int operationID, bool isInfiniteOperation)
    {
        var floor = new Floor { debugFloor = floorPrefab.debugFloor };
        App.Scenes.Add(new SceneObject("Floor", floor).At(OperationRooms.Place, OperationRooms.Yaw));
        floor.Setup(operationID, isInfiniteOperation);
    }

    /// <summary>The player stands in the new room, and has seen enough of the loading screen.</summary>
    public void EnterRoomOnJoin()
    {
        EnterRoom(current_floor!.GetGridPosition(0, 0)!);
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(false);
        HeroManager.localHero.OrNone()?.super.SetSuper(0);
        RiftInProgress = true;
        PaidSecondChance = true;
        BattleManager.Instance.OrNone()?.ClearAllTargetPointers();
        E_RiftStarted.Raise();
        E_StartedFirstRoom.Raise();
    }

    /// <summary>Takes the hero to a cell; the rooms change while the screen is covered.</summary>
    public void EnterRoom(GridPosition gridPosition)
    {
        E_StartTransitionToRoom.Raise();
        TransitionScreen.Instance.ShowTransition(null, null, () =>
        {
            current_floor!.EnterRoom(gridPosition);
            if (current_room.OrNone() is { } room) E_RoomChanged.Raise(room);
        }, hasLoadingCompleted: true);
    }

    /// <summary>A room was cleared that is not the last of the floor.</summary>
    public void RoomCompleted()
    {
        currentRiftLevel++;
        currentOperationStatistics.RoomsCompleted++;
    }

    /// <summary>The chest at the end of the floor was opened. The hero stays until it leaves through the door.</summary>
    public void OnRiftCompleted(Vector3 prizeSpawnPosition, bool defeatedBoss)
    {
        (currentOperationStatistics.DefeatedBoss, currentOperationStatistics.Completed) = (defeatedBoss, true);
        DoRiftCompletedJobs(SpawnPrizes(prizeSpawnPosition));
    }

    public void DoRiftCompletedJobs(List<Prize>? prizes = null)
    {
        // Infinite floors are counted from 1, too.
        OnboardingManager.Instance.OrNone()?.CompletedOperation1ThisSession = CurrentOperationData is { id: 1, operationType: not OperationType.INFINITE }
            && !OperationManager.Instance.HasCompletedOperation(1);
        OperationManager.Instance.AddOperation(CurrentOperationData!, isDebug: false, prizes);
        ViewManager.instance.OrNone()?.ShowRiftCompletedPopup();
    }

    /// <summary>Leaves the run. Outside of one, and while it is being left, nothing happens.</summary>
    public void ExitRift()
    {
        if (Game.CurrentGameMode != GameMode.Operation || isExiting) return;
        isExiting = true;
        StartRoutine(ExitRiftCo());
    }

    public IEnumerator<Wait> ExitRiftCo()
    {
        ToggleEnableRadarEvents(false);
        PhotonManager.localPlayerManager.OrNone()?.TryToggleRadar(false);
        TakePrizesAlong();
        DespawnEnemies();
        // Others came later. Nobody may be left who hurts the hero while the player reads.
        UnitManager.Instance.DespawnAllEnemies();
        HeroManager.localHero.OrNone()?.RemoveAllBuffs();
        // Saved before the results are read: the player may end the game there.
        CurrencyManager.Instance.PushCoins();
        PlayerManager.Instance.OrNone()?.LocalPlayer.SetXPDirty();
        yield return Wait.For(StartRoutine(ShowRiftStatistics()));
        if (current_room.OrNone() is { } room)
        {
            room.Cleanup();
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdOperationFinishedEvent(
                HeroManager.Instance.GetClassLevel(), PlayerManager.Instance.GetSeasonLevel(), currentRiftLevel,
                HeroManager.Instance.GetAverageLevelOfEquippedGear(), $"{room.GridPosition?.roomKey}");
        }
        AttributeManager.ClearModeAttributesOfType(AttributeType.GAME_MODE);
        RiftInProgress = false;
        isExiting = false;
        if (PhotonManager.USE_PHOTON) PhotonManager.E_OnLocalPlayerSpawned += TransitionScreen.OnPlayerSpawned;
        TransitionScreen.Instance.ShowTransition(null, ExitRoomOnJoin,
            () => HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: true, PhotonManager.TransitionToMultiRoom), hasLoadingCompleted: false);
    }

    /// <summary>The hero is home again.</summary>
    public void ExitRoomOnJoin()
    {
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.BACKGROUND, SoundManager.AUDIO_SNAPSHOTS.DEFAULT, setContextualBackingTrack: true);
        current_floor.OrNone()?.Object.Destroy();
        (current_floor, current_room, previous_grid_position) = (null, null, null);
        OnboardingManager.Instance.OrNone()?.OnOperationEnded(currentOperationStatistics);
        if (currentOperationStatistics is { Completed: false, Level: > MostLevelsWithoutOffer }) this.PerformActionAfterDelay(OfferHelp, SecondsToOffer);
        ResetRift();
        BattleManager.Instance.OrNone()?.ClearAllTargetPointers();
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(true);
        ViewManager.instance.OrNone()?.ChangeViewWhenFree(viewName.mainView, addCurrentToStack: false);
        E_RiftEnded.Raise();
        if (App.Options.IsDebugBuild && ContinueSimulation) StartRoutine(HandleOutsideRift());
    }

    public void ResetRift()
    {
        UnRegisterForStatistics();
        currentRiftLevel = 1;
    }

    /// <summary>Every room that the hero has come to is cleared.</summary>
    public bool AllRoomsComplete() => current_floor.OrNone() is { } floor && floor.GetCompletedRooms() == floor.rooms.Count;

    /// <summary>The neighbour of the current cell above, to the right, below or to the left, counted from 0.</summary>
    public GridPosition? GetGridPosition(int i) => i switch
    {
        0 => current_grid_position_up,
        1 => current_grid_position_right,
        2 => current_grid_position_down,
        3 => current_grid_position_left,
        _ => null,
    };

    /// <summary>The player comes into other rooms as another object. In a run its radar is on from the start.</summary>
    public void ToggleEnableRadarEvents(bool on)
    {
        PhotonManager.E_OnSpawnLocalPlayer -= ToggleRadarOn;
        if (on) PhotonManager.E_OnSpawnLocalPlayer += ToggleRadarOn;
    }

    public void ToggleRadarOn() => PhotonManager.localPlayerManager.OrNone()?.TryToggleRadar(true);

    public void DespawnEnemies() => current_room.OrNone()?.DespawnEnemies();

    public void StartQuestInCurrentRoom() => current_room.OrNone()?.StartExitBlockingQuest();
    public void EndQuestInCurrentRoom() => current_room.OrNone()?.EndExitBlockingQuest();

    /// <summary>Shows or hides how far the room is. Rooms whose main part comes later hide it until then.</summary>
    public void ToggleRiftHudVisibility(bool visible, bool animated) => RiftHUD.Instance.OrNone()?.ToggleHudVisibility(visible, animated);

    /// <summary>The room that the hero is in can only be crossed on a vehicle.</summary>
    public bool DoesCurrentRoomRequireVehicle() => current_room.OrNone() is { roomType: RoomType.DESTROY_TARGETS };

    public void SetLoadingFinished(PhotonRoomType roomType)
    {
        PhotonManager.E_OnLocalPlayerSpawned -= SetLoadingFinished;
        LoadingScreen.Instance.HasCompletedLoading = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this) UpdatePlayerLastLeaderboardPosition();
    }

    /// <summary>What still burns the hero would bring the death screen over the results. At home it is revived, which ends its safety.</summary>
    protected override void OnFrame()
    {
        if (isExiting) HeroManager.KeepSafe();
    }

    protected override void OnDestroyed()
    {
        UnRegisterForStatistics();
        ToggleEnableRadarEvents(false);
        PhotonManager.E_OnLocalPlayerSpawned -= SetLoadingFinished;
        base.OnDestroyed();
    }

    /// <summary>Whoever is on the way to something else by then is not held up.</summary>
    static void OfferHelp()
    {
        if (ViewManager.instance.OrNone() is { CurrentView.name: viewName.mainView } && ViewManager.IsAtRest)
            PurchaseHelper.Instance.OrNone()?.ShowPostOperationOffer();
    }

    GridPosition? FindNeighbour(int x, int y) => current_grid_position is { } here ? current_floor.OrNone()?.GetGridPosition(here.x + x, here.y + y) : null;
}
