using Corvane.Controllers;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

/// <summary>
/// The game's only gateway to its backend: login, version check, the check-in that loads the whole account, and the timed save.
/// Each further subject (user data, catalog, currency ...) has a file of its own beside this one.
/// </summary>
public sealed partial class PlayfabManager : Singleton<PlayfabManager>
{
    const float SecondsBetweenWarnings = 60, SecondsOfWarning = 8;

    /// <summary>Just less than <see cref="BackendClient"/> waits for an answer.</summary>
    const float SecondsOfSilence = 19;

    static readonly TimeSpan lastSavePatience = TimeSpan.FromSeconds(3);

    public bool isInitializing;
    public string _playfabId = "";
    public static Action<RequestError>? E_PlayfabError;
    public Action? E_IncorrectAppVersion;

    /// <summary>Tells which part of the check-in is done, from 0 to 1.</summary>
    public Action<float>? E_CheckInProgress;

    /// <summary>A login attempt has ended without an account: the error code says why. <see cref="ResetConnection"/> starts another.</summary>
    public static Action<int>? LoginFailed;

    /// <summary>The device identifier of the last attempt. A banned player is shown it.</summary>
    public static string cachedAttemptedLoginID = "";

    /// <summary>Names this run of the program to the server.</summary>
    readonly string runName = Guid.NewGuid().ToString("N");

    Routine? checkIn;
    Routine? timeSaveRoutine;
    int attempts;
    bool hasLoggedIn;
    double nextWarning;

    /// <summary>When a request was last given up that had no answer.</summary>
    double unansweredAt;

    public RequestError? LastError { get; private set; }

    /// <summary>Nobody is there to answer, and that is no news to whoever reads the log.</summary>
    public bool HasNoServer { get; init; }

    /// <summary>Where the server is. The program sets it before the gateway is made.</summary>
    public static string ServerAddress { get; set; } = "http://127.0.0.1:7350";

    public BackendClient Client { get; private set; } = null!;

    /// <summary>
    /// The player has gone on in another game, or the account is no more. What this game knows is no longer taken, until the program starts anew.
    /// </summary>
    public bool IsOver { get; private set; }

    /// <summary>No login is under way, and the server takes what this game says of the player.</summary>
    internal bool IsLoggedIn => !isInitializing && !IsOver && Client.Ticket is not null;

    /// <summary>What the timed save runs, in order. Each manager decides itself whether it has anything to write.</summary>
    public List<Action> TimedSaves { get; } = [];

    /// <summary>Slots that could not be written once. From then on the timed save looks after them too.</summary>
    internal HashSet<SaveSlot> Unsaved { get; } = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this)
            return;
        DataStore.Initialise();
        Client = new BackendClient(ServerAddress);
        Client.TicketIssued += ticket => (PhotonManager.Client.Server, PhotonManager.Client.Ticket) = (Client.Address, ticket);
        ForgetAccount();
        PetManager.Initialise();
        (CurrentSeasonLBVersion, PlayerChangedSeason) = (0, false);
        GetCatalogSuccess += InitializeIAPService;
        App.Paused += OnPaused;
        App.Quitting += OnQuitting;
    }

    protected override void OnStart()
    {
        CurrencyManager.Instance.E_CurrencyPushRequest += OnCurrencyPushRequest;
        TimedSaves.Add(() => tutorialMark.Push());
        ResetConnection();
        SceneEventManager.LauncherSceneLoaded += OnLauncherSceneLoaded;
        SceneEventManager.CoreSceneLoaded += OnCoreSceneLoaded;
    }

    protected override void OnDestroyed()
    {
        App.Paused -= OnPaused;
        App.Quitting -= OnQuitting;
        SceneEventManager.LauncherSceneLoaded -= OnLauncherSceneLoaded;
        SceneEventManager.CoreSceneLoaded -= OnCoreSceneLoaded;
        base.OnDestroyed();
    }

    /// <summary>Starts a fresh login attempt. What is left of an earlier one no longer counts.</summary>
    public void ResetConnection()
    {
        if (IsOver)
        {
            App.StartAnew();
            return;
        }
        isInitializing = true;
        checkIn?.Stop();
        attempts++;
        PhotonManager.Client.Disconnect();
        Client.ForgetCredentials();
        Login();
    }

    public void Login()
    {
        var attempt = attempts;
        try
        {
            cachedAttemptedLoginID = DeviceIdentifier.Read(App.Options.DataFolder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Who tells the player may not be there before the next frame.
            App.Mailbox.Post(() => OnLoginFailure(new RequestError(ErrorCode.NoIdentity, e.Message)));
            return;
        }
        Client.Send(new LogIn(cachedAttemptedLoginID, CreateAccount: true, runName, GoesOn: hasLoggedIn),
            result => { if (attempt == attempts) OnLoginSuccess(result); },
            error => { if (attempt == attempts) OnLoginFailure(error); });
    }

    public void OnLoginSuccess(LoggedIn loginResult)
    {
        var attempt = attempts;
        hasLoggedIn = true;
        CheckAppVersion(version => { if (attempt == attempts) OnVersionChecked(version); });
        _playfabId = loginResult.PlayerId;
    }

    public void OnLoginFailure(RequestError error)
    {
        PlayFabError(error);
        LoginFailed.Raise(error.Code);
    }

    public void CheckAppVersion(Action<VersionCheckInfo?> callback)
    {
        var request = CloudScriptRequest("compareAppVersion", new CompareAppVersion(Game.Version));
        Ask(request, answer => callback(answer.Result<VersionCheckInfo>()), () => callback(null));
    }

    /// <summary>A request to call a server function, with the revision that the settings ask for.</summary>
    public static RunFunction CloudScriptRequest(string cloudScriptFunctionName, object? cloudScriptFunctionParams) => new()
    {
        RevisionSelection = GameSettingsData.CloudScriptRevisionOption,
        SpecificRevision = GameSettingsData.TargetCloudScriptRevision,
        GenerateEvents = GameSettingsData.GenerateEventsForCloudScript,
        FunctionName = cloudScriptFunctionName,
        FunctionParameter = cloudScriptFunctionParams,
    };

    /// <summary>Runs a call that takes a completion action, and ends once that action has run, be it inside the call.</summary>
    public static IEnumerator<Wait> MakeAwaitableAPICall(Action<Action> call)
    {
        var isDone = false;
        call(() => isDone = true);
        if (!isDone)
            yield return Wait.Until(() => isDone);
    }

    public void PlayFabError(RequestError error)
    {
        if (IsOver) return;
        LastError = error;
        if (error.Code == ErrorCode.NoAnswer) unansweredAt = App.Time.RealNow;
        if (!HasNoServer) Log.Warning($"A request has failed with code {error.Code}: {error.Message}");
        E_PlayfabError.Raise(error);
        if (error.Code == ErrorCode.NothingSaved) WarnUnsaved();
        if (EndsGame(error))
        {
            IsOver = true;
            PhotonManager.Client.GiveUp(error.Code == ErrorCode.PlayedElsewhere ? DisconnectCause.Replaced : DisconnectCause.Forgotten);
        }
        // Who is banned in the middle of play learns of it where everybody logs in.
        if (error.Code == ErrorCode.AccountBanned && App.Scenes.Current.Name == PhotonManager.Instance.OrNone()?.sceneName)
            PhotonManager.Instance.LoadLauncherScene();
    }

    /// <summary>Whether the server takes nothing more from this game, until the program starts anew. A ban may be lifted.</summary>
    internal static bool EndsGame(RequestError error) => error.Code is ErrorCode.PlayedElsewhere or ErrorCode.AccountNotFound;

    /// <summary>The steps of the check-in, in order.</summary>
    IEnumerable<CheckInStep> CheckInSteps()
    {
        yield return new("user data", MakeAwaitableAPICall(GetAllUserData), () => hasUserData);
        yield return new("inventory", MakeAwaitableAPICall(InitUserInventory), () => hasInventory);
        yield return new("tutorial", CheckCompletedTutorial());
        yield return new("server time", MakeAwaitableAPICall(GetServerTime));
        yield return new("daily rewards", MakeAwaitableAPICall(CheckDailyReward));
        yield return new("title data", MakeAwaitableAPICall(GetTitleData));
        yield return new("catalog", MakeAwaitableAPICall(GetCatalog));
        yield return new("stores", MakeAwaitableAPICall(GetStores));
        yield return new("loot tables", MakeAwaitableAPICall(GetLootTables));
        yield return new("best of the operations", MakeAwaitableAPICall(GetTop100LeaderboardRift));
        yield return new("board of the operations", MakeAwaitableAPICall(GetAroundLeaderboardRift));
        yield return new("board of the arena", MakeAwaitableAPICall(GetAroundLeaderboardArena));
        yield return new("best of the season", MakeAwaitableAPICall(GetTopTenLeaderboardSeason));
        yield return new("news", AtOnce(GetNews));
        yield return new("first purchase", AtOnce(CheckUserData));
        yield return new("hero classes", Initialise(HeroManager.Instance));
        yield return new("player", Initialise(PlayerManager.Instance));
        yield return new("player as saved", MakeAwaitableAPICall(PlayerManager.Instance.ForcePush));
        yield return new("operations", Initialise(OperationManager.Instance));
        yield return new("quests", Initialise(_SCRIPTS.Quest.QuestManager.Instance));
        yield return new("reward tracks", Initialise(TimelineManager.Instance));
        yield return new("login calendar", Initialise(DailyLoginRewardManager.Instance));
        yield return new("artifacts", AtOnce(() => ArtifactManager.Initialise(userData)));
        yield return new("vehicle", AtOnce(() => VehicleManager.Initialise(userData)));
        yield return new("season", MakeAwaitableAPICall(SetPlayerSeason));
        yield return new("items", AtOnce(playFabInventoryManager.Initialise));
        yield return new("profile", MakeAwaitableAPICall(GetPlayerProfile), () => hasProfile);
        yield return new("loot bots opened", AtOnce(() => GetUserData([UserDataKeys.BotOpenData], OnGotBotOpenData)));
        yield return new("friends", AtOnce(FriendsManager.Initialise));
    }

    /// <summary>
    /// Loads the account, one step after another. Without its saved data and inventory nobody may play: what was not read would be written over.
    /// It also ends where the server is silent, or the player would wait for one request after the other.
    /// </summary>
    public IEnumerator<Wait> CheckIn()
    {
        ForgetAccount();
        var steps = CheckInSteps().ToArray();
        for (var done = 0; done < steps.Length; done++)
        {
            var (step, start) = (steps[done], App.Time.RealNow);
            E_CheckInProgress.Raise((float)done / steps.Length);
            var work = StartRoutine(step.Work);
            if (!work.IsOver)
                yield return Wait.Until(() => work.IsOver || IsServerSilent());
            if (step.HasSucceeded?.Invoke() != false && !IsOver && !IsServerSilent())
                continue;
            Log.Warning($"The check-in ends: there is no {step.Name}");
            EndAttempt();
            yield break;

            bool IsServerSilent() => unansweredAt - start > SecondsOfSilence;
        }
        isInitializing = false;
    }

    public IEnumerator<Wait> TimedSave()
    {
        while (true)
        {
            yield return Wait.RealSeconds(2);
            Save();
        }
    }

    public void OnLauncherSceneLoaded()
    {
        if (!isInitializing)
            ResetConnection();
    }

    public void OnCoreSceneLoaded()
    {
        timeSaveRoutine?.Stop();
        timeSaveRoutine = StartRoutine(TimedSave());
    }

    /// <summary>Lets a manager read its save slot.</summary>
    static IEnumerator<Wait> Initialise<T>(PlayFabSingleton<T> manager) where T : PlayFabSingleton<T>
    {
        manager.ServerDataInitialized = false;
        manager.Initialise(userData);
        yield return Wait.Until(() => manager.ServerDataInitialized);
    }

    static IEnumerator<Wait> AtOnce(Action work)
    {
        work();
        yield break;
    }

    internal void OnVersionChecked(VersionCheckInfo? version)
    {
        if (version is null)
        {
            EndAttempt();
        }
        else if (version.UpdateRequired)
        {
            isInitializing = false;
            E_IncorrectAppVersion.Raise();
        }
        else
        {
            checkIn = StartRoutine(CheckIn());
        }
    }

    /// <summary>Ends an attempt that came beyond the login, so that the player can start another.</summary>
    void EndAttempt()
    {
        isInitializing = false;
        LoginFailed.Raise(LastError?.Code ?? ErrorCode.NoAnswer);
    }

    /// <summary>What an earlier login has read must never pass for this one's.</summary>
    static void ForgetAccount()
    {
        hasUserData = false;
        hasInventory = false;
        hasProfile = false;
    }

    /// <summary>The game goes on as if nothing were wrong, and asks again until there is room: the player has to hear of it.</summary>
    void WarnUnsaved()
    {
        if (App.Time.RealNow < nextWarning || AlertModule.Instance.OrNone() is not { } alert) return;
        nextWarning = App.Time.RealNow + SecondsBetweenWarnings;
        alert.Show(CVLocalization.GetTranslation("NotSaved"), AlertType.WARNING, SecondsOfWarning);
    }

    /// <summary>Writes all that has changed.</summary>
    public void Save()
    {
        // A login may have read already what would be written over now, and load it afterwards.
        if (!IsLoggedIn) return;
        foreach (var save in TimedSaves)
            save.Raise();
        foreach (var slot in Unsaved)
            slot.Push();
        // What a level has brought goes with the level.
        CurrencyManager.Instance.Push();
    }

    /// <summary>Does something again in a moment that has just failed, unless the server has refused it.</summary>
    Routine? TryLater(Action again) => MayHelpToAskAgain(LastError!) ? this.PerformActionAfterRealtimeDelay(again, SecondsBetweenTries) : null;

    void OnPaused(bool isPaused)
    {
        if (isPaused)
            SaveBeforeLeaving();
        else
            GetServerTime(() => { });
    }

    void OnQuitting()
    {
        if (!IsOver)
        {
            RiftManager.Instance.OrNone()?.TakePrizesAlong();
            PoolManager.CollectCoins();
        }
        SaveBeforeLeaving();
    }

    void SaveBeforeLeaving()
    {
        if (!IsLoggedIn)
            return;
        // What was won in a run counts, although its end is not reached.
        if (BattleManager.InRift)
            PlayerManager.Instance.LocalPlayer.SetXPDirty();
        Save();
        ArtifactManager.Push();
        VehicleManager.Push();
        CurrencyManager.Instance.PushCoins();
        Client.Finish(lastSavePatience);
    }

    /// <summary>Sends a request. An error is raised for all to hear before the caller is told.</summary>
    internal void Ask<TAnswer>(IRequest<TAnswer> request, Action<TAnswer> answered, Action? failed = null, bool writesRecords = false) =>
        Client.Send(request, answered, error =>
    {
        PlayFabError(error);
        failed?.Invoke();
    }, writesRecords);
}
