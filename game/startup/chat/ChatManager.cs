namespace Corvane;

/// <summary>
/// Keeps the player in the chat: a channel for all, one for those in the same room, and what players' games tell each other in private.
/// The connection is made anew only when a room is joined, or when somebody wants to say something.
/// </summary>
public sealed class ChatManager : Singleton<ChatManager>
{
    const string GLOBAL_STRING = "GLOBAL", OTHER_STRING = "OTHER";
    const int MostUnsent = 20;

    /// <summary>A new friend needs a moment to watch this player.</summary>
    const float SecondsToAnnouncement = 5;

    public ChatClient? chatClient;

    /// <summary>The one last asked for with <see cref="TryGetChannel"/>.</summary>
    public ChatChannel? chatChannel;

    public bool appIsQuitting;

    /// <summary>What was said without a connection. It is said as soon as there is one.</summary>
    readonly Queue<Action> unsent = [];

    /// <summary>The room whose channel is listened to, and that channel, which is kept until there is another.</summary>
    string room = "";
    ChatChannel? roomChannel;

    public static event Action? E_onGetMessages;

    /// <summary>A watched player has come online, or is gone.</summary>
    public static event Action<string, bool>? E_OnStatusUpdated;

    /// <summary>A private message of another player's game, with the sender's player id. Who sent it is certain, what it says is not.</summary>
    public static event Action<string, ChatMessage>? E_OnPrivateMessage;

    public static string GetChannelString(ChatChannelType channel) => channel switch
    {
        ChatChannelType.ROOM => PhotonManager.Client.Room?.Name ?? "",
        ChatChannelType.GLOBAL => GLOBAL_STRING,
        _ => OTHER_STRING,
    };

    public bool IsConnected => chatClient is { IsConnected: true };

    /// <summary>Connects anew, unless it is about to connect already.</summary>
    public void ConnectChat()
    {
        if (appIsQuitting || PhotonManager.Client.Ticket.Length == 0 || chatClient is { IsConnected: false, IsOver: false })
            return;
        chatClient?.Disconnect();
        var client = chatClient = new ChatClient(PhotonManager.Client.Server, PhotonManager.Client.Ticket, GameSettingsData.NetworkVersion);
        client.Connected += OnConnected;
        client.Published += () => E_onGetMessages.Raise();
        client.PrivateMessage += OnPrivateMessage;
        client.StatusChanged += OnStatusUpdate;
    }

    /// <summary>Says something on a channel, be it after the next connection.</summary>
    public void SendChatMessage(ChatMessage chatMessage, ChatChannelType channel) => Say(() =>
    {
        if (GetChannelString(channel) is { Length: > 0 } name)
            chatClient!.Publish(name, chatMessage.ToJson());
    });

    /// <summary>Tells everybody, and those in the same room, that the player has found a legendary item.</summary>
    public void SendLegendaryItemEvent(string itemID)
    {
        var message = new ChatMessage(PhotonManager.Client.Nickname, itemID, ChatMessageType.LEGENDARY_EVENT);
        SendChatMessage(message, ChatChannelType.GLOBAL);
        SendChatMessage(message, ChatChannelType.ROOM);
    }

    public void SendPrivateMessageEvent(string sendToId, string message) => Say(() => chatClient!.SendPrivate(sendToId, message));

    /// <summary>Tells a player's game that its list of friends has changed.</summary>
    public void SendFriendEvent(string friendPlayfabID) => SendPrivateMessageEvent(friendPlayfabID, Event(ChatMessageType.FRIEND_EVENT));

    public void SendAcceptFriendEvent(string friendPlayfabID)
    {
        SendPrivateMessageEvent(friendPlayfabID, Event(ChatMessageType.ACCEPT_FRIEND_EVENT));
        this.PerformActionAfterDelay(() => chatClient?.AnnounceOnline(true), SecondsToAnnouncement);
    }

    /// <summary>Lets this player hear when its friends come and go.</summary>
    public void TrackFriendsOnlineStatus()
    {
        var friends = FriendsManager.friendList.Where(friend => FriendsManager.GetFriendState(friend.FriendPlayFabId) == FriendState.CONFIRMED)
            .Select(friend => friend.FriendPlayFabId).ToArray();
        if (IsConnected && friends.Length > 0)
            chatClient!.Watch(friends);
    }

    public void SetOnlineStatus() => chatClient?.AnnounceOnline(null);

    public void TryGetChannel(ChatChannelType channel) => chatChannel = chatClient?.Find(GetChannelString(channel));

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this)
            return;
        PhotonManager.E_OnPlayerJoinedRoom += FollowRoom;
        FriendsManager.E_RefreshFriendsList += TrackFriendsOnlineStatus;
        App.Quitting += OnQuitting;
    }

    protected override void OnStart() => ConnectChat();

    protected override void OnDestroyed()
    {
        if (Instance == this)
        {
            PhotonManager.E_OnPlayerJoinedRoom -= FollowRoom;
            FriendsManager.E_RefreshFriendsList -= TrackFriendsOnlineStatus;
            App.Quitting -= OnQuitting;
            chatClient?.Disconnect();
        }
        base.OnDestroyed();
    }

    void OnConnected()
    {
        chatClient!.Subscribe(GLOBAL_STRING, OTHER_STRING);
        // What friends did while there was no connection nobody has told.
        if (room.Length > 0 && PlayfabManager.Instance.Exists()) FriendsManager.GetFriends();
        room = GetChannelString(ChatChannelType.ROOM);
        if (room.Length > 0) ListenToRoom();
        TrackFriendsOnlineStatus();
        chatClient.AnnounceOnline(true);
        while (unsent.TryDequeue(out var line)) line();
    }

    /// <summary>One attempt to connect runs at a time, however much is said meanwhile.</summary>
    void Say(Action line)
    {
        if (IsConnected)
        {
            line();
            return;
        }
        if (unsent.Count < MostUnsent)
            unsent.Enqueue(line);
        ConnectChat();
    }

    static string Event(ChatMessageType type) => new ChatMessage(PhotonManager.Client.Nickname, "", type).ToJson();

    /// <summary>In another room one talks to others.</summary>
    void FollowRoom()
    {
        if (chatClient is { IsOver: true })
            ConnectChat();
        var next = GetChannelString(ChatChannelType.ROOM);
        if (chatClient is not { IsConnected: true } || next == room)
            return;
        if (room.Length > 0)
            chatClient.Unsubscribe(room);
        room = next;
        ListenToRoom();
    }

    /// <summary>What the player has not read yet comes along from the last room, or from before a lost connection.</summary>
    void ListenToRoom()
    {
        chatClient!.Subscribe(room);
        var channel = chatClient.Find(room)!;
        foreach (var (sender, name, text) in roomChannel?.Unread ?? []) channel.Add(sender, name, text);
        roomChannel = channel;
        E_onGetMessages.Raise();
    }

    /// <summary>The own messages come back too.</summary>
    static void OnPrivateMessage(string sender, string text)
    {
        if (sender != PhotonManager.Client.LocalPlayer.UserId && ChatMessage.TryRead(text, out var message))
            E_OnPrivateMessage.Raise(sender, message);
    }

    /// <summary>Who comes online asks for the status of its friends, and is answered once.</summary>
    void OnStatusUpdate(string user, bool isOnline, bool? message)
    {
        E_OnStatusUpdated.Raise(user, isOnline);
        if (message == true)
            chatClient!.AnnounceOnline(false);
    }

    void OnQuitting()
    {
        appIsQuitting = true;
        chatClient?.Disconnect();
    }
}
