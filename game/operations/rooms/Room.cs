using Corvane.UI;

/// <summary>
/// One room of an operation's floor, and by itself the kind in which one fights: it brings its enemies, gives the player something to do, and opens the way on
/// when that is done.
/// Every other kind derives from it and replaces what it does differently. A room lives while the hero is in its cell; whatever it has begun ends with it.
/// </summary>
public class Room : Component
{
    const float TeleportTime = 0.2f;

    /// <summary>So long the doors of the transition are closed at most: nobody is hurt before the player can see the room.</summary>
    const float SecondsOfShelter = 3.5f;

    /// <summary>A few enemies may be left when the room counts as cleared.</summary>
    const int MostLeftOver = 3;

    const float SecondsToNotice = 0.5f, SecondsToCrate = 1, SecondsToPortal = 2.5f;

    /// <summary>Where the hero arrives.</summary>
    public Place startPosition = null!;

    public GridPosition GridPosition = null!;
    public RoomKeys key;
    public RoomType roomType = RoomType.REGULAR;

    /// <summary>Seconds that it has been fought for.</summary>
    public float roomTimer;

    public EffectsData? effectData;

    /// <summary>Off for rooms in which something has to be done first.</summary>
    public bool initializeOnEnter = true;

    public List<RiftUnitSpawnPosition> spawners = [];
    public int enemiesKilled;

    /// <summary>Somebody wants something from the hero that keeps the exit shut.</summary>
    public bool roomExitBlockingQuestActive;

    public OperationObjectiveData? mainObjective, bonusObjective;

    /// <summary>One of them comes on top of the main objective.</summary>
    public List<OperationObjectiveData> possibleBonusObjectives = [];

    public DynamicTrackingObject? mainObjectiveValue, bonusObjectiveValue;

    protected List<EnemyUnit> _spawnedEnemies = [];
    protected SceneObject? operationPortal;
    protected TargetPointerBase? buffsTargetPointer;

    /// <summary>The hero is in a room that goes by the common rules.</summary>
    public static event Action<Room>? SE_OnEnteredRoom;

    public bool IsInitialized { get; protected set; }
    public IReadOnlyList<EnemyUnit> SpawnedEnemies => _spawnedEnemies;

    /// <summary>The player chooses the way on. Whoever is left here does not hurt the hero meanwhile.</summary>
    public bool IsResting
    {
        get;
        set
        {
            field = value;
            if (!value) HeroManager.localHero.OrNone()?.RemoveInvunerability();
        }
    }

    /// <summary>What the display says about how far the room is, beside its sign.</summary>
    public virtual string Progress => EnemiesToBeat.ToString();

    public virtual Icon ProgressSign => EnemiesToBeat > 0 ? Icons.Skull : Icons.Check;

    /// <summary>Where a number of them is asked for, the others do not count.</summary>
    int EnemiesToBeat => mainObjectiveValue is { Data: KillOperationObjectiveData } asked
        ? (int)Math.Max(0, asked.TargetValue - asked.Value) : UnitManager.Instance.activeUnits.Count;

    /// <summary>Called by the floor as soon as the room stands.</summary>
    public void Setup(GridPosition gp, RoomKeys key) => (GridPosition, this.key) = (gp, key);

    /// <summary>Brings the enemies and the objectives, once.</summary>
    public virtual void Initialize()
    {
        if (IsInitialized)
        {
            Log.Error("Tried to initalise room when already initialised");
            return;
        }
        IsInitialized = true;
        _spawnedEnemies = [.. spawners.SelectMany(spawner => spawner.SpawnEnemies())];
        SetupObjectives();
    }

    public void SetupObjectives()
    {
        if (mainObjective is not null)
        {
            var enemies = _spawnedEnemies.Count;
            mainObjectiveValue = mainObjective is KillOperationObjectiveData
                ? mainObjective.TrackObjective(new KillOperationObjectiveDataPayLoad(Math.Max(enemies - MostLeftOver, 0), enemies + 1))
                : mainObjective.TrackObjective();
            mainObjectiveValue.E_OnComplete += OnRoomComplete;
        }
        if (possibleBonusObjectives.Count > 0)
        {
            bonusObjective = possibleBonusObjectives[RandomHelper.GetInRange(0, possibleBonusObjectives.Count)];
            bonusObjectiveValue = bonusObjective.LinkedToOtherObjective && mainObjectiveValue is not null
                ? bonusObjective.TrackObjective(mainObjectiveValue) : bonusObjective.TrackObjective();
            bonusObjectiveValue.E_OnComplete += OnBonusObjectiveComplete;
        }
        if (mainObjectiveValue is null) return;
        RiftManager.E_AssignedObjectives.Raise(this);
        // With nobody to beat, no death would ever open the way on.
        if (mainObjective is KillOperationObjectiveData && _spawnedEnemies.Count == 0)
            this.PerformActionAfterDelay(mainObjectiveValue.CheckComplete, SecondsToCrate);
    }

    public virtual void Enter()
    {
        BecomeCurrent();
        if (initializeOnEnter && !IsInitialized) Initialize();
        BringHero();
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.OPERATION, SoundManager.AUDIO_SNAPSHOTS.OPERATION, setContextualBackingTrack: true);
        if (effectData is not null) EffectsManager.ApplySettings(effectData);
        ShowDisplay(addCurrentToStack: false);
        AutoPlay();
        SE_OnEnteredRoom.Raise(this);
        CollectGarbage();
    }

    /// <summary>The hero goes on to another room. This one is gone with the call.</summary>
    public virtual void Exit()
    {
        RiftManager.Instance.previous_grid_position = GridPosition;
        CurrencyManager.Instance.OrNone()?.PushCoins();
        PlayerManager.Instance.OrNone()?.LocalPlayer.SetXPDirty();
        Cleanup();
        Object.Destroy();
    }

    /// <summary>Takes away what the fight has left behind.</summary>
    public void Cleanup()
    {
        if (BattleManager.Instance.OrNone() is { } battle)
        {
            battle.HideTargetPointer(buffsTargetPointer);
            battle.RemoveAllConsumables();
        }
        LootManager.Instance.OrNone()?.RemoveAllLoot();
        WorldSpawnManager.DestroySpawnedItems();
        WorldSpawnManager.ReturnPoolObject();
        UnitManager.Instance.CleanAllActiveUnits();
    }

    public virtual void OnUnitDied(Unit unit)
    {
        enemiesKilled++;
        unit.E_UnitDied -= OnUnitDied;
        CheckForCompletion();
    }

    /// <summary>For kinds that go by more than their main objective.</summary>
    public virtual void CheckForCompletion() { }

    public virtual void DespawnEnemies() => UnitManager.Instance.DespawnEnemies(_spawnedEnemies);

    /// <summary>The main objective is met: the level rises, and the way on opens.</summary>
    public virtual void OnRoomComplete()
    {
        mainObjectiveValue!.E_OnComplete -= OnRoomComplete;
        DropBonusCrate();
        this.PerformActionAfterDelay(OpenPortal, SecondsToPortal);
        // What is over need not be counted any more.
        this.PerformActionAfterDelay(() => RiftManager.Instance.ToggleRiftHudVisibility(visible: false, animated: true), SecondsToPortal);
        this.PerformActionAfterDelay(() => AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Room Cleared"), AlertType.DEFAULT, 3),
            SecondsToNotice);
        GridPosition.completed = true;
        RiftManager.E_RoomComplete.Raise(this);
        RiftManager.Instance.RoomCompleted();
        if (!RiftManager.ContinueSimulation) TimeScaler.SlowTime(0.2f, 2);
    }

    public void OnBonusObjectiveComplete() => ViewManager.instance.OrNone()?.ShowBonusObjectiveCompleteUpPopup();

    public void StartExitBlockingQuest() => BlockExit(true);
    public void EndExitBlockingQuest() => BlockExit(false);

    public void SetPortalsActive(bool isActive) => operationPortal.OrNone()?.IsActive = isActive;

    /// <summary>Lays the room out with what another environment is made of.</summary>
    public void ChangeEnvironmentType(EnvironmentType environment)
    {
        var helpers = new List<EnvironmentTypeHelper>();
        Object.CollectBelow(helpers, withInactive: true);
        foreach (var helper in helpers) helper.SetMaterials(environment);
    }

    public virtual void SimulateRoom() => StartRoutine(SimulateRoutine());

    /// <summary>For development: clears the room and goes on to the next one.</summary>
    public virtual IEnumerator<Wait> SimulateRoutine()
    {
        RiftManager.Instance.SetSimulationTimeScale();
        UnitManager.Instance.KillAllEnemies();
        BreakProps();
        yield return Wait.Seconds(1);
        CollectPickups();
        yield return Wait.Seconds(3);
        operationPortal.OrNone()?.Get<OperationPortal>()!.OnChosen();
        yield return Wait.Seconds(2);
        if (!RiftManager.ContinueSimulation) yield break;
        yield return Wait.Seconds(2);
        Map.Instance.SimulateMapSelection();
    }

    /// <summary>The first steps of every entry.</summary>
    protected void BecomeCurrent()
    {
        RiftManager.Instance.current_room = this;
        GetAbove<Floor>()!.SetDebugInfo(this);
        Object.IsActive = true;
        roomTimer = 0;
        RiftManager.Instance.ToggleRiftHudVisibility(visible: true, animated: false);
    }

    protected void BringHero()
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        hero.Teleport(startPosition.Position with { Y = hero.cc.Place.Position.Y }, TeleportTime, reviveOnFinish: false);
        hero.SetInvunerable(SecondsOfShelter);
    }

    /// <summary>For rooms in which more is at stake than in others.</summary>
    protected static void PlayBossMusic() =>
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.BOSS, SoundManager.AUDIO_SNAPSHOTS.BOSS_ROOM, setContextualBackingTrack: true);

    protected virtual void ShowDisplay(bool addCurrentToStack) => ViewManager.instance.OrNone()?.ChangeViewWhenFree(viewName.riftView, addCurrentToStack);

    protected void AutoPlay()
    {
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(SimulateRoom, 2);
    }

    /// <summary>A moment after the room is won, if there is one to give.</summary>
    protected void DropBonusCrate() => this.PerformActionAfterDelay(() =>
    {
        if (bonusObjectiveValue is { Completed: true }) RiftManager.Instance.SpawnBonusCrate(Object);
    }, SecondsToCrate);

    /// <summary>Shows the hero its way until there is another one to show.</summary>
    protected void PointTo(Vector3 point)
    {
        BattleManager.Instance.OrNone()?.HideTargetPointer(buffsTargetPointer);
        buffsTargetPointer = BattleManager.Instance.OrNone()?.ShowTargetPointer(BattleManager.TargetPointerType.Normal, point);
    }

    protected static string DescribeWaves(int left, int number, int target) =>
        left <= 0 ? CVLocalization.GetTranslation("Complete") : $"{CVLocalization.GetTranslation("Wave")} {number}/{target}";

    protected static void BreakProps()
    {
        foreach (var prop in App.Scenes.FindAll<DamageableRewardObject>()) prop.Simulate();
    }

    protected static void CollectPickups()
    {
        foreach (var gear in App.Scenes.FindAll<EquippableItemSpawn>()) gear.PickUp();
        foreach (var pickup in App.Scenes.FindAll<ConsumableSpawn>()) pickup.PickUp();
    }

    /// <summary>The last room is gone, and nobody sees the screen stand still.</summary>
    protected static void CollectGarbage() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized);

    protected override void OnFrame()
    {
        if (IsInitialized) roomTimer += App.Time.Delta;
        // Whoever comes back from the map finds no portal any more.
        if (operationPortal is not { IsGone: true }) return;
        BattleManager.Instance.OrNone()?.HideTargetPointer(buffsTargetPointer);
        operationPortal = null;
    }

    /// <summary>After all that may have ended the last frame's safety.</summary>
    protected override void OnLateFrame()
    {
        if (IsResting) HeroManager.KeepSafe();
    }

    protected override void OnDestroyed()
    {
        operationPortal.OrNone()?.Destroy();
        if (mainObjectiveValue is not null)
        {
            mainObjectiveValue.E_OnComplete -= OnRoomComplete;
            mainObjective!.RemoveObjective(mainObjectiveValue);
        }
        if (bonusObjectiveValue is null) return;
        bonusObjectiveValue.E_OnComplete -= OnBonusObjectiveComplete;
        bonusObjective!.RemoveObjective(bonusObjectiveValue);
    }

    void OpenPortal()
    {
        operationPortal = RiftManager.Instance.SpawnOperationPortal();
        PointTo(operationPortal.Place.Position);
        if (roomExitBlockingQuestActive) SetPortalsActive(false);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.3f, 1.6f, 2.5f);
    }

    void BlockExit(bool isBlocked)
    {
        roomExitBlockingQuestActive = isBlocked;
        SetPortalsActive(!isBlocked);
    }
}
