/// <summary>
/// Runs the duels. Each of the two games decides over its own hero and counts its deaths; the lives stand in the room's properties, which both get in the same
/// order, so that both see the same winner. Whoever leaves has lost.
/// </summary>
public sealed partial class PvPManager : OdinSerializedSingleton<PvPManager>
{
    public const string PLAYER_1_LIVES_KEY = "p1l", PLAYER_2_LIVES_KEY = "p2l";
    const int Lives = 3;

    /// <summary>What whoever gives up has in place of its lives, so that the other one knows.</summary>
    const int GaveUp = -1;
    const float SecondsOfTeleport = 0.2f, SecondsToView = 1, SecondsToPartner = 3, SecondsOfLoss = 4, SecondsToDecide = 2;

    /// <summary>The fighters: who hosts the room, and who came.</summary>
    public static PhotonPlayerManager? player1, player2;

    public static int player1Lives, player2Lives;
    public static bool matchComplete;

    public static event Action<PhotonPlayerManager, PhotonPlayerManager>? OnMatchInitialised;
    public static event Action? OnMatchStatusUpdated;
    public static event Action<PVPResult>? OnMatchComplete;

    public Template pvpArena = DuelGround.Template;
    public SceneObject? arenaInstance;

    /// <summary>Where the fighters begin.</summary>
    public Vector3 player1SpawnPosition = DuelGround.Start(isFirst: true), player2SpawnPosition = DuelGround.Start(isFirst: false);

    /// <summary>The side of this device's player. It stays, also when the room gets another host.</summary>
    bool isFirst;

    /// <summary>How often this device's hero has fallen.</summary>
    int deaths;

    bool pvpInProgress, isEnding;

    /// <summary>The room of the last duel. Until the player has left it, nobody is looked for, and no other duel begins there.</summary>
    RealtimeRoom? foughtIn;

    /// <summary>The opponent has not fallen often enough, but is gone.</summary>
    public bool HasOpponentLeft { get; private set; }

    /// <summary>Two players fight, and not one alone for practice.</summary>
    public bool IsMatch { get; internal set; }

    public bool PvPInProgress
    {
        get => pvpInProgress;
        set
        {
            pvpInProgress = value;
            Game.SetCurrentGameMode(value ? GameMode.Pvp : GameMode.FreeRoam);
        }
    }

    Vector3 Start => isFirst ? player1SpawnPosition : player2SpawnPosition;
    string OwnLives => isFirst ? PLAYER_1_LIVES_KEY : PLAYER_2_LIVES_KEY;

    public static PhotonPlayerManager? GetOtherPlayerManager() => PhotonManager.Instance.photonPlayerList.Find(player => !player.IsLocalPlayer());

    public void StartPVPMatch()
    {
        if (PhotonManager.Client.Room == foughtIn) return;
        var (local, other) = (PhotonManager.localPlayerManager.OrNone(), GetOtherPlayerManager().OrNone());
        if (local is null || other is null)
        {
            Log.Error("Couldn't start pvp, one of the players was null");
            PhotonManager.TransitionToMultiRoom();
            return;
        }
        (isFirst, foughtIn) = (PhotonManager.Client.IsMaster, PhotonManager.Client.Room);
        (player1, player2) = isFirst ? (local, other) : (other, local);
        (matchComplete, player1Lives, player2Lives, IsMatch, deaths, HasOpponentLeft) = (false, Lives, Lives, true, 0, false);
        if (isFirst)
        {
            PhotonManager.Client.SetRoomProperty(PLAYER_1_LIVES_KEY, Lives);
            PhotonManager.Client.SetRoomProperty(PLAYER_2_LIVES_KEY, Lives);
        }
        HeroUnit.SE_PlayerDied += OnPlayerDied;
        ReadRanks(other.photonPlayer!.UserId);
        other.StandUpAsOpponent();
        FollowAbsence(other.photonPlayer);
        PvPIntroPanel.Instance.OrNone()?.StartIntro(player1, player2);
        EnterArena();
        OnMatchInitialised.Raise(player1, player2);
    }

    /// <summary>Practice against the computer, where the player is: without lives, until the player leaves.</summary>
    public void StartAIMatch()
    {
        if (!Game.IsFree || PhotonManager.IsDuelRoom || HeroManager.localHero.OrNone() is not { IsDead: false }) return;
        (isFirst, IsMatch, matchComplete) = (true, false, false);
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(false);
        EnterArena();
        ViewManager.instance.ChangeViewWhenFree(viewName.PvPView, addCurrentToStack: false);
        SendPartner();
    }

    /// <summary>Sends the local hero, alive again, back to where it began.</summary>
    public void RespawnPlayer()
    {
        if (matchComplete || !pvpInProgress) return;
        App.Ground.TryNearest(Start, out var start);
        HeroManager.localHero!.Teleport(start, SecondsOfTeleport, reviveOnFinish: true);
        this.PerformActionAfterDelay(() =>
        {
            // A question that the player is being asked stays.
            var views = ViewManager.instance;
            if (pvpInProgress && !matchComplete && views.CurrentView?.name != viewName.confirmationView) views.ChangeViewWhenFree(viewName.PvPView);
        }, SecondsToView);
    }

    /// <summary>The player leaves. A duel is lost with that, and ends like any other; practice has no end to wait for.</summary>
    public void GiveUp()
    {
        if (!IsMatch) EndPvPMatch();
        // What has ended a moment before leads home by itself, once the result was seen.
        if (!IsMatch || matchComplete) return;
        deaths = Lives;
        // The other one may have given up a moment earlier, so the room decides, if it can be reached.
        PhotonManager.Client.SetRoomProperty(OwnLives, GaveUp);
        this.PerformActionAfterDelay(LoseWithoutAnswer, SecondsToDecide);
        // Until then "back" leads into the fight.
        ViewManager.instance.SetWayBack(viewName.PvPView);
    }

    /// <summary>Brings the player home, be it after the end or in the middle: then the other one has won.</summary>
    public void EndPvPMatch()
    {
        if (!pvpInProgress || isEnding) return;
        if (!matchComplete) CountAsLost();
        matchComplete = isEnding = true;
        StopCounting();
        if (PhotonManager.USE_PHOTON) PhotonManager.E_OnLocalPlayerSpawned += TransitionScreen.OnPlayerSpawned;
        TransitionScreen.Instance.ShowTransition(null, ShowHub, () =>
        {
            ClearAway();
            HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: true, PhotonManager.TransitionToMultiRoom);
        }, hasLoadingCompleted: false);
    }

    /// <summary>The connection is gone, and with it the duel. The next hero stands in a hub.</summary>
    public void LoseConnection()
    {
        if (!pvpInProgress) return;
        if (!matchComplete) StartRoutine(TellOfLoss());
        matchComplete = true;
        StopCounting();
        ClearAway();
        ShowHub();
    }

    /// <summary>The player comes back to a hub, and would wonder where the duel is.</summary>
    static IEnumerator<Wait> TellOfLoss()
    {
        yield return Wait.Until(() => PhotonManager.Client.Room is not null);
        AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("DuelLostWithConnection"), AlertType.ERROR, SecondsOfLoss);
    }

    public static void CheckMatchStatus()
    {
        OnMatchStatusUpdated.Raise();
        if (player1Lives <= 0 || player2Lives <= 0) CompleteMatch();
    }

    /// <summary>A match ends once, whatever becomes of the lives afterwards.</summary>
    public static void CompleteMatch()
    {
        if (matchComplete) return;
        matchComplete = true;
        var result = new PVPResult(player1!, player2!, player1Lives, player2Lives);
        OnMatchComplete.Raise(result);
        // Another game may write what it likes into the room. Who has not fallen as often has not lost.
        var hasWon = result.Winner().IsLocalPlayer();
        if (hasWon || Instance.deaths >= Lives) Instance.CountForRank(hasWon);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        PhotonManager.E_OnDuelReady += StartPVPMatch;
        PhotonManager.E_OnFriendRoomReady += AwaitGuest;
        PhotonManager.E_OnPlayerLeftRoom += OnPlayerLeft;
        PhotonManager.Client.RoomPropertiesChanged += OnRoomPropertiesUpdate;
        PhotonManager.Client.PlayerPropertiesChanged += OnPlayerPropertiesUpdate;
        ChatManager.E_OnPrivateMessage += Receive;
        App.Quitting += CountAsLost;
        App.Paused += OnPaused;
        (waitingOnInviteAccept, invited, acceptedHost) = (false, "", "");
        questions.Clear();
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
        {
            PhotonManager.E_OnDuelReady -= StartPVPMatch;
            PhotonManager.E_OnFriendRoomReady -= AwaitGuest;
            PhotonManager.E_OnPlayerLeftRoom -= OnPlayerLeft;
            PhotonManager.Client.RoomPropertiesChanged -= OnRoomPropertiesUpdate;
            PhotonManager.Client.PlayerPropertiesChanged -= OnPlayerPropertiesUpdate;
            ChatManager.E_OnPrivateMessage -= Receive;
            App.Quitting -= CountAsLost;
            App.Paused -= OnPaused;
            StopCounting();
        }
        base.OnDestroyed();
    }

    /// <summary>Practice has no end but the player's: a partner that was beaten comes again.</summary>
    void SendPartner()
    {
        if (!pvpInProgress || IsMatch || isEnding) return;
        var units = UnitManager.Instance;
        var partner = units.TrySpawnUnit(units.GetUnitLevel(SpawnCaller.debug), Enemies.AIPLAYER, EnemyRarity.Basic, EnemyRank.Minion, player2SpawnPosition,
            SpawnCaller.debug, 1);
        if (partner is null) return;
        // It may be one that was sent away before, unbeaten.
        partner.E_UnitDied -= OnPartnerDied;
        partner.E_UnitDied += OnPartnerDied;
    }

    void OnPartnerDied(Unit partner)
    {
        partner.E_UnitDied -= OnPartnerDied;
        this.PerformActionAfterDelay(SendPartner, SecondsToPartner);
    }

    void EnterArena()
    {
        PvPInProgress = true;
        DeclineAll();
        var hero = HeroManager.localHero!;
        if (hero.super.IsActive) hero.DeactivateSuperInstantly();
        arenaInstance = pvpArena.Create(DuelGround.Place);
        if (hero.super.VehicleData is not null) hero.super.SetSuper(0);
        BattleManager.Instance.OrNone()?.ClearAllTargetPointers();
        UnitManager.Instance.DespawnAllEnemies();
        hero.Teleport(Start with { Y = hero.cc.Place.Position.Y }, SecondsOfTeleport, reviveOnFinish: hero.IsDead);
        hero.cc.Place.Yaw = Turn.YawOf(DuelGround.Place - Start);
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.OPERATION, SoundManager.AUDIO_SNAPSHOTS.OPERATION, setContextualBackingTrack: true);
    }

    void OnPlayerDied(HeroUnit hero, bool isLocal)
    {
        if (!isLocal || PhotonManager.Client.Room is not { } room) return;
        deaths++;
        if (room.Properties.GetValueOrDefault(OwnLives) is int lives) PhotonManager.Client.SetRoomProperty(OwnLives, lives - 1);
    }

    void OnRoomPropertiesUpdate(IReadOnlyDictionary<string, object?> changes)
    {
        if (!PhotonManager.IsDuelRoom || !IsMatch || !pvpInProgress) return;
        foreach (var (key, value) in changes)
        {
            if (value is not int lives || matchComplete) continue;
            if (key == PLAYER_1_LIVES_KEY) player1Lives = lives;
            else if (key == PLAYER_2_LIVES_KEY) player2Lives = lives;
            else continue;
            HasOpponentLeft |= lives == GaveUp && key != OwnLives;
            CheckMatchStatus();
        }
    }

    /// <summary>Who leaves has no lives left. Where none has begun yet, the search goes on, and a friend is not waited for.</summary>
    void OnPlayerLeft(RealtimePlayer player)
    {
        if (!PhotonManager.IsDuelRoom) return;
        if (PhotonManager.Client.Room == foughtIn)
        {
            // The host closes the room when somebody comes, but may have lost the connection before that.
            PhotonManager.Client.SetAccess(isOpen: false, isVisible: false);
            TakeLives(player);
        }
        else if (PhotonManager.PHOTON_ROOM_TYPE == PhotonRoomType.PVP) PhotonManager.TransitionToPVPRoom();
        else PhotonManager.TransitionToMultiRoom();
    }

    void TakeLives(RealtimePlayer player)
    {
        if (!IsMatch || matchComplete) return;
        HasOpponentLeft = true;
        PhotonManager.Client.SetRoomProperty(player1!.photonPlayer == player ? PLAYER_1_LIVES_KEY : PLAYER_2_LIVES_KEY, 0);
    }

    void LoseWithoutAnswer()
    {
        if (!IsMatch || matchComplete) return;
        if (isFirst) player1Lives = GaveUp;
        else player2Lives = GaveUp;
        CompleteMatch();
    }

    void StopCounting() => HeroUnit.SE_PlayerDied -= OnPlayerDied;

    /// <summary>Behind closed doors, since the ground goes as well.</summary>
    void ClearAway()
    {
        PvPInProgress = IsMatch = isEnding = isToBeCounted = false;
        arenaInstance?.Destroy();
        arenaInstance = null;
        UnitManager.Instance.DespawnAllEnemies();
    }

    void ShowHub()
    {
        SoundManager.Instance.OrNone()?.PlayMusic(SoundManager.MUSIC_TRACKS.BACKGROUND, SoundManager.AUDIO_SNAPSHOTS.DEFAULT, setContextualBackingTrack: true);
        BattleManager.Instance.OrNone()?.ClearAllTargetPointers();
        _SCRIPTS.Quest.QuestManager.Instance.OrNone()?.SetTrackedQuest();
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(true);
        ViewManager.instance.ClearViewStack();
        ViewManager.instance.ChangeViewWhenFree(viewName.mainView, addCurrentToStack: false);
    }
}
