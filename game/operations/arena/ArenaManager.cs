using _SCRIPTS.Arena;
using Corvane.Server.Contract;

/// <summary>
/// Takes the hero into the arena and home again: energy is paid, the player moves into a room of its own, and every end but a forced one is posted and shown.
/// </summary>
public sealed class ArenaManager : Singleton<ArenaManager>
{
    const string EnergyReason = "arena";
    const float TeleportTime = 0.2f;

    /// <summary>All that there are. The first one is offered.</summary>
    public IReadOnlyList<ArenaData> data = App.Definitions.All<ArenaData>();

    public Arena? arena;

    /// <summary>Where the player stood on the board before its last time was posted; nothing when it was not there.</summary>
    public LeaderboardEntry? lastRecordedLeaderboardPosition;

    bool arenaInProgress, isExiting;

    /// <summary>The energy is being paid, or the player is on the way.</summary>
    public bool IsEntering { get; private set; }

    /// <summary>The fight is over; the results and the way home are still to come.</summary>
    public bool IsLeaving => isExiting;

    /// <summary>Somebody fights, and the game goes by the arena's rules.</summary>
    public bool ArenaInProgress
    {
        get => arenaInProgress;
        set
        {
            arenaInProgress = value;
            Game.SetCurrentGameMode(value ? GameMode.Arena : GameMode.FreeRoam);
        }
    }

    /// <summary>The level at which the arena was entered, and by how much the enemies have grown since.</summary>
    public int ArenaLevel => arena?.CurrentLevel ?? 1;

    public int CurrentEnemyLevelIncrease => arena?.EnemyLevelIncrease ?? 0;

    public ArenaData? ArenaDataById(string id) => data.FirstOrDefault(entry => entry.arenaId == id);

    /// <summary>Starts a fight alone, as soon as the server has taken the energy for it.</summary>
    public void EnterSolo(string dataId)
    {
        if (ArenaDataById(dataId) is not { } entered || !Game.IsFree) return;
        IsEntering = true;
        PhotonManager.InterruptSearch(isBusy: true);
        CurrencyManager.Instance.SubtractCurrencyServer(PlayFabVirtualCurrency.EN, entered.costEnergy, EnergyReason, result =>
        {
            IsEntering = result == PlayfabManager.SubtractCurrencyAndSyncResult.Success;
            if (IsEntering) Begin(entered);
            else PhotonManager.InterruptSearch(isBusy: false);
            if (result == PlayfabManager.SubtractCurrencyAndSyncResult.NotEnoughCurrency)
                PurchaseHelper.Instance.OrNone()?.Setup(Math.Abs(CurrencyManager.Instance.Energy - entered.costEnergy), CurrencyManager.ENERGY_ID);
        });
    }

    /// <summary>Ends the fight. A forced end is neither posted nor shown.</summary>
    public void ExitArena(bool forcedQuit)
    {
        if (!arenaInProgress || isExiting) return;
        isExiting = true;
        StartRoutine(Exit(forcedQuit));
    }

    /// <summary>The energy is paid: behind the loading screen the player moves into a room of its own.</summary>
    internal void Begin(ArenaData entered)
    {
        if (PhotonManager.USE_PHOTON) PhotonManager.E_OnLocalPlayerSpawned += SetLoadingFinished;
        LoadingScreen.Instance.ShowLoadingScreen(null, () => SetUp(entered), PhotonManager.TransitionToSoloRoom);
    }

    /// <summary>Whoever is about to go home is safe.</summary>
    protected override void OnFrame()
    {
        if (isExiting) HeroManager.KeepSafe();
    }

    protected override void OnDestroyed()
    {
        PhotonManager.E_OnLocalPlayerSpawned -= SetLoadingFinished;
        base.OnDestroyed();
    }

    void SetLoadingFinished(PhotonRoomType roomType)
    {
        PhotonManager.E_OnLocalPlayerSpawned -= SetLoadingFinished;
        LoadingScreen.Instance.HasCompletedLoading = true;
    }

    void SetUp(ArenaData entered)
    {
        IsEntering = false;
        // The loading screen has closed a box that was open, but not the screen below it.
        ViewManager.instance.ClearViewStack();
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(false);
        BattleManager.Instance.OrNone()?.ClearAllTargetPointers();
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.BOSS, SoundManager.AUDIO_SNAPSHOTS.BOSS_ROOM, setContextualBackingTrack: true);
        BuffXpManager.Initialise();
        ArtifactManager.chosenArtifacts.Clear();
        RiftBuffSelect.ForgetPicks();
        BuffHUD.Instance.OrNone()?.CleanBuffTotals();
        arena!.Object.IsActive = true;
        var hero = HeroManager.localHero!;
        hero.Teleport(arena.playerSpawnPoint.Position with { Y = hero.cc.Place.Position.Y }, TeleportTime, reviveOnFinish: false);
        ArenaInProgress = true;
        arena.Enter(entered, 1);
    }

    IEnumerator<Wait> Exit(bool forcedQuit)
    {
        if (!forcedQuit) yield return Wait.For(StartRoutine(ShowCompletedView()));
        AttributeManager.ClearModeAttributesOfType(AttributeType.GAME_MODE);
        HeroManager.localHero.OrNone()?.RemoveAllBuffs();
        BattleManager.Instance.OrNone()?.RemoveAllConsumables();
        LootManager.Instance.OrNone()?.RemoveAllLoot();
        WorldSpawnManager.DestroySpawnedItems();
        PoolManager.Instance.ReturnAllBuffXpToPool();
        arena!.Exit();
        UnitManager.Instance.DespawnAllEnemies();
        if (PhotonManager.USE_PHOTON) PhotonManager.E_OnLocalPlayerSpawned += TransitionScreen.OnPlayerSpawned;
        TransitionScreen.Instance.ShowTransition(null, ReturnHome, PhotonManager.USE_PHOTON ? PhotonManager.TransitionToMultiRoom : null,
            hasLoadingCompleted: false);
    }

    /// <summary>Posts the time, shows what came of it, and ends when the player closes that.</summary>
    IEnumerator<Wait> ShowCompletedView()
    {
        var statistics = new ArenaStatistics { TimeTaken = TimeSpan.FromMilliseconds(arena!.GetTimeInMilliseconds()),
            EnemiesKilled = arena.GetEnemiesKilled() };
        lastRecordedLeaderboardPosition =
            PlayfabManager.Instance.OrNone()?.arenaLeaderboardAroundPlayer?.Entries.Find(entry => entry.PlayerId == PlayfabManager.Instance._playfabId);
        if (PlayfabManager.Instance.OrNone() is { } backend)
            yield return Wait.For(StartRoutine(
                PlayfabManager.MakeAwaitableAPICall(done => backend.UpdateArenaLeaderboardStatistic((int)statistics.TimeTaken.TotalMilliseconds, done))));

        if (ViewManager.instance.OrNone() is not { } views) yield break;
        var (results, isClosed) = (ArenaCompletedView.Instance, false);
        results.ClosedView += Close;
        views.ChangeViewWhenFree(viewName.arenaCompletedView, addCurrentToStack: false,
            viewChangedCallback: () => results.Show(statistics, lastRecordedLeaderboardPosition));
        yield return Wait.Until(() => isClosed);
        results.ClosedView -= Close;

        void Close() => isClosed = true;
    }

    /// <summary>The player is in a shared room again.</summary>
    void ReturnHome()
    {
        (ArenaInProgress, isExiting) = (false, false);
        HeroManager.localHero!.RemoveInvunerability();
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(true);
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.BACKGROUND, SoundManager.AUDIO_SNAPSHOTS.DEFAULT, setContextualBackingTrack: true);
        HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: true);
        arena!.Object.IsActive = false;
        // The arena has taken all arrows away.
        _SCRIPTS.Quest.QuestManager.Instance.OrNone()?.SetTrackedQuest();
        ViewManager.instance.ChangeViewWhenFree(viewName.mainView, addCurrentToStack: false);
    }
}
