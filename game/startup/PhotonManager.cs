using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Keeps the player in a room of the kind that the game wants now. A switch is always the same: choose the kind, leave,
/// and join from where every room is joined, once the connection is ready again.
/// </summary>
public sealed partial class PhotonManager : Singleton<PhotonManager>
{
    public const string ROOM_TYPE_KEY = "RT";

    /// <summary>What a duellist has chosen; its arrival says that the opponent is ready.</summary>
    public const string AbilitiesKey = "a";
    const float SpawnRadius = 15;
    const float GroundSearch = 20;
    const int KeptEmptyMilliseconds = 30_000;
    const int FriendRoomKeptEmptyMilliseconds = 2_000;

    /// <summary>Without it the game plays alone: no room is ever joined, and nothing may wait for one.</summary>
    public static bool USE_PHOTON = true;

    /// <summary>The kind of the current room, and of the next one to join.</summary>
    public static PhotonRoomType PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;

    public static int MAX_PLAYERS_IN_ROOM = 12;
    public static int MAX_PVP_PLAYERS = 2;

    /// <summary>The host of a duel of friends, by player id.</summary>
    public static string FRIEND_1_ID = "";

    /// <summary>The guest of a duel of friends.</summary>
    public static string FRIEND_2_ID = "";

    /// <summary>The player waits in a duel room for an opponent.</summary>
    public static bool isSearching;

    public static SceneObject? localPlayer;
    public static PhotonPlayerManager? localPlayerManager;

    /// <summary>Raised by the local player's object when its hero is ready.</summary>
    public static Action? E_OnSpawnLocalPlayer;

    public static event Action? E_OnAttemptToJoinRoom;
    public static event Action? E_OnConnectedToMaster;
    public static event Action? E_OnPlayerJoinedRoom;
    public static event Action<RealtimePlayer>? E_OnPlayerEnteredRoom;
    public static event Action<RealtimePlayer>? E_OnPlayerLeftRoom;
    public static event Action? E_OnMatchFound;
    public static event Action<PhotonRoomType>? E_OnLocalPlayerSpawned;

    /// <summary>The host of a duel of friends stands in its room; the guest, named by its player id, can come.</summary>
    public static event Action<string>? E_OnFriendRoomReady;

    /// <summary>Both duellists are there and ready.</summary>
    public static event Action? E_OnDuelReady;

    /// <summary>The one connection to the rooms.</summary>
    public static RealtimeClient Client { get; private set; } = new();

    public string sceneName = "Core";
    public Template playerPrefab = PhotonPlayerManager.Template;

    /// <summary>The objects of all players in the room, the local one's included.</summary>
    public readonly List<PhotonPlayerManager> photonPlayerList = [];

    /// <summary>The opponent in the duel room is present and ready.</summary>
    public bool PVP_READY;

    public bool appIsQuitting;

    internal static bool IsDuelRoom => PHOTON_ROOM_TYPE is PhotonRoomType.PVP or PhotonRoomType.PVP_FRIEND;
    static bool IsInCore => App.Scenes.Current.Index == 1;

    public static void TransitionToSoloRoom() => Transition(PhotonRoomType.SOLO);
    public static void TransitionToMultiRoom() => Transition(PhotonRoomType.MULTIPLAYER);
    public static void TransitionToPVPRoom() => Transition(PhotonRoomType.PVP);

    /// <summary>As the host, who invited the friend.</summary>
    public static void TransitionToFriendRoom(string friendID) => TransitionToFriends(Client.LocalPlayer.UserId, friendID);

    /// <summary>As the guest, whom the friend has invited.</summary>
    public static void TransitionToJoinFriendRoom(string friendPlayfabID) => TransitionToFriends(friendPlayfabID, Client.LocalPlayer.UserId);

    /// <summary>
    /// Nobody is to meet a game that stands still, or whoever has begun something else. Meanwhile others may have begun to search, so it looks for them anew,
    /// from where it is.
    /// </summary>
    public static void InterruptSearch(bool isBusy)
    {
        if (!isSearching || PHOTON_ROOM_TYPE != PhotonRoomType.PVP)
            return;
        if (isBusy)
        {
            Client.SetAccess(isOpen: false, isVisible: false);
            return;
        }
        if (localPlayer.OrNone() is { } player)
            HeroManager.CURRENT_TELEPORT_LOCATION = player.Place.Position;
        TransitionToPVPRoom();
    }

    public static void CreateMultiplayerRoom() => Client.Create(HubOptions);

    public static void CreateSoloRoom()
    {
        if (USE_PHOTON)
            Client.Create(new RoomOptions(1) { Open = false, Visible = false, KeptEmptyMilliseconds = KeptEmptyMilliseconds });
    }

    public static void CreatePVPRoom()
    {
        if (USE_PHOTON)
            Client.Create(DuelOptions(PhotonRoomType.PVP, KeptEmptyMilliseconds));
    }

    public static void CreatePVPFriendRoom()
    {
        if (USE_PHOTON)
            Client.Create(DuelOptions(PhotonRoomType.PVP_FRIEND, FriendRoomKeptEmptyMilliseconds) with { Name = FriendRoomName });
    }

    /// <summary>Connects or, when connected and in no room, joins one of the wanted kind.</summary>
    public void AttemptToJoinToRoom()
    {
        if (!USE_PHOTON)
            return;
        E_OnAttemptToJoinRoom.Raise();
        if (Client.State == RealtimeState.Disconnected)
            Client.Connect(GameSettingsData.NetworkVersion);
        else if (Client.State == RealtimeState.Ready)
            JoinRoom();
    }

    public void EnterWithoutConnectingToPhoton() => App.Scenes.Load(sceneName);
    public void DisconnectPlayer() => Client.Disconnect();

    public void LoadLauncherScene()
    {
        StopReconnecting();
        App.Scenes.Load("Launcher");
    }

    public void DeletePlayerPrefs() => App.Preferences.DeleteAll();

    public PhotonPlayerManager? GetPhotonPlayer(RealtimePlayer player) => photonPlayerList.Find(p => p.photonPlayer == player);

    /// <summary>Creates the local player's object, one for each room.</summary>
    public void TrySpawnLocalPlayer()
    {
        if (localPlayer.Exists() || USE_PHOTON && Client.Room is null)
            return;
        var position = GetSpawnPosition();
        localPlayer = USE_PHOTON ? Client.CreateObject(playerPrefab, position).Object : PhotonPlayerManager.SpawnAlone(playerPrefab, position).Object;
        stranded?.HandOver(HeroManager.localHero!);
        stranded = null;
        E_OnLocalPlayerSpawned.Raise(PHOTON_ROOM_TYPE);
        HeroManager.CURRENT_TELEPORT_LOCATION = HeroManager.HOME_TELEPORT_LOCATION;
    }

    public Vector3 GetSpawnPosition()
    {
        var place = stranded?.Position ?? HeroManager.CURRENT_TELEPORT_LOCATION;
        if (place == HeroManager.HOME_TELEPORT_LOCATION)
            place += App.Chance.InSphere() * SpawnRadius;
        return App.Ground.TryNearest(place, out var walkable, GroundSearch) ? walkable : place;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this)
            return;
        // A program that starts anew may have ended in a run.
        (PHOTON_ROOM_TYPE, isSearching) = (PhotonRoomType.MULTIPLAYER, false);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        Client = new RealtimeClient();
        Client.Ready += OnConnectedToMaster;
        Client.Joined += OnJoinedRoom;
        Client.RandomJoinFailed += _ => CreateRoom();
        Client.JoinFailed += OnJoinFailed;
        Client.CreateFailed += OnCreateFailed;
        Client.PlayerEntered += OnPlayerEnteredRoom;
        Client.PlayerLeft += player => E_OnPlayerLeftRoom.Raise(player);
        Client.PlayerPropertiesChanged += OnPlayerPropertiesUpdate;
        Client.Disconnected += OnDisconnected;
        App.Scenes.Loaded += OnSceneLoaded;
        App.Quitting += OnQuitting;
    }

    protected override void OnFrame() => stranded?.Hold();

    protected override void OnDestroyed()
    {
        if (Instance == this)
        {
            Client.Disconnect();
            App.Scenes.Loaded -= OnSceneLoaded;
            App.Quitting -= OnQuitting;
        }
        base.OnDestroyed();
    }

    static RoomOptions HubOptions => new(MAX_PLAYERS_IN_ROOM) { KeptEmptyMilliseconds = KeptEmptyMilliseconds };
    static string FriendRoomName => FRIEND_1_ID + "_" + FRIEND_2_ID;

    static void Transition(PhotonRoomType type)
    {
        if (!USE_PHOTON)
            return;
        PHOTON_ROOM_TYPE = type;
        Client.Leave();
    }

    static void TransitionToFriends(string host, string guest)
    {
        if (USE_PHOTON)
            (FRIEND_1_ID, FRIEND_2_ID) = (host, guest);
        Transition(PhotonRoomType.PVP_FRIEND);
    }

    /// <summary>The kind is what random joins go by, so that a hub of two never takes in duellists.</summary>
    static RoomOptions DuelOptions(PhotonRoomType type, int keptEmpty) => new(MAX_PVP_PLAYERS)
    {
        KeptEmptyMilliseconds = keptEmpty,
        Properties = { [ROOM_TYPE_KEY] = (int)type },
        LobbyKeys = [ROOM_TYPE_KEY],
    };

    void JoinRoom()
    {
        switch (PHOTON_ROOM_TYPE)
        {
            case PhotonRoomType.MULTIPLAYER when lostRoom is not null:
                Client.Join(lostRoom);
                break;
            case PhotonRoomType.SOLO:
                CreateSoloRoom();
                break;
            case PhotonRoomType.MULTIPLAYER:
                Client.JoinRandom(new RoomFilter(MAX_PLAYERS_IN_ROOM, []));
                break;
            case PhotonRoomType.PVP:
                Client.JoinRandom(new RoomFilter(MAX_PVP_PLAYERS, new() { [ROOM_TYPE_KEY] = (int)PhotonRoomType.PVP }));
                break;
            case PhotonRoomType.PVP_FRIEND when FRIEND_2_ID == Client.LocalPlayer.UserId:
                Client.Join(FriendRoomName);
                break;
            case PhotonRoomType.PVP_FRIEND:
                CreatePVPFriendRoom();
                break;
        }
    }

    /// <summary>No room of the wanted kind was free.</summary>
    static void CreateRoom()
    {
        switch (PHOTON_ROOM_TYPE)
        {
            case PhotonRoomType.SOLO:
                CreateSoloRoom();
                break;
            case PhotonRoomType.MULTIPLAYER:
                CreateMultiplayerRoom();
                break;
            case PhotonRoomType.PVP:
                CreatePVPRoom();
                break;
        }
    }

    void OnConnectedToMaster()
    {
        E_OnConnectedToMaster.Raise();
        if (PHOTON_ROOM_TYPE == PhotonRoomType.SOLO)
            CreateSoloRoom();
        else if (PHOTON_ROOM_TYPE != PhotonRoomType.NONE)
            AttemptToJoinToRoom();
    }

    /// <summary>Nobody is left without a room: when a friend's cannot be had, the hub takes the player back.</summary>
    void OnRoomRefused(string reason)
    {
        Log.Warning($"No room of kind {PHOTON_ROOM_TYPE}: {reason}");
        PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        AttemptToJoinToRoom();
    }

    void OnJoinedRoom()
    {
        var room = Client.Room!;
        lostRoom = null;
        if (!IsDuelRoom)
            lastHub = PHOTON_ROOM_TYPE == PhotonRoomType.MULTIPLAYER ? room.Name : null;
        Log.Info($"In room {room.Name} ({PHOTON_ROOM_TYPE}) with {room.Players.Count} of {room.MaxPlayers} players");
        if (IsInCore)
            TrySpawnLocalPlayer();
        else
            App.Scenes.Load(sceneName);

        isSearching = IsDuelRoom && (Client.IsMaster || !room.IsFull);
        PVP_READY = IsDuelRoom && !isSearching;
        if (PVP_READY)
            StartDuelWhenReady();
        else if (PHOTON_ROOM_TYPE == PhotonRoomType.PVP_FRIEND)
            E_OnFriendRoomReady.Raise(FRIEND_2_ID);
        E_OnPlayerJoinedRoom.Raise();
    }

    void OnPlayerEnteredRoom(RealtimePlayer player)
    {
        E_OnPlayerEnteredRoom.Raise(player);
        if (!IsDuelRoom || !Client.IsMaster || !Client.Room!.IsFull)
            return;
        isSearching = false;
        Client.SetAccess(isOpen: false, isVisible: false);
        E_OnMatchFound.Raise();
        StartDuelWhenReady();
    }

    /// <summary>
    /// Whoever has just begun something else leaves the room in a moment. The wait ends with the room, so that it never starts a later duel.
    /// </summary>
    void StartDuelWhenReady()
    {
        var room = Client.Room;
        this.PerformActionAfterCondition(() =>
        {
            if (Client.Room == room)
                E_OnDuelReady.Raise();
        }, () => PVP_READY && photonPlayerList.Count == MAX_PVP_PLAYERS && Game.IsFree || Client.Room != room);
    }

    void OnPlayerPropertiesUpdate(RealtimePlayer player, IReadOnlyDictionary<string, object?> changes)
    {
        if (GetPhotonPlayer(player) is { } shown)
            Show(shown, changes);
        if (!player.IsLocal && IsDuelRoom && changes.ContainsKey(AbilitiesKey))
            PVP_READY = true;
    }

    /// <summary>The local hero wears and rides already what it has announced.</summary>
    static void Show(PhotonPlayerManager player, IReadOnlyDictionary<string, object?> changes)
    {
        if (changes.GetValueOrDefault("l") is int level)
            player.SetPlayerCanvasLevel(level);
        if (changes.GetValueOrDefault("p") is bool isPremium)
            player.SetPlayerCanvasType(isPremium);
        if (player.IsLocalPlayer())
            return;
        if (changes.GetValueOrDefault(CharacterGear.GearKey) is string gear)
            player.SetGear(gear);
        if (changes.GetValueOrDefault(Super.StateKey) is string vehicle)
            player.SetSuperState(vehicle);
    }

    void OnSceneLoaded(Scene scene, bool isBeside)
    {
        if (scene.Index != 1)
            return;
        TrySpawnLocalPlayer();
        // On the way from the login nobody takes care of a connection that is lost.
        if (USE_PHOTON && Client.State == RealtimeState.Disconnected)
            OnDisconnected(DisconnectCause.Lost);
    }

    void OnQuitting()
    {
        appIsQuitting = true;
        Client.Disconnect();
    }
}
