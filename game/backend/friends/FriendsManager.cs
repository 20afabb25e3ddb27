using Corvane.Server.Contract;

/// <summary>
/// The player's friends and requests, as the server last listed them. It is read anew after each change, also when another player's game tells of one.
/// Tags that only this device adds stand behind the first, which says how the two are related.
/// </summary>
public static class FriendsManager
{
    public const string OnlineTag = "ONLINE";
    const string Confirmed = "confirmed", Requester = "requester", Requestee = "requestee";
    const float SecondsBetweenNews = 1;

    public static List<Friend> friendList = [];

    static int lastRead, lastAnswered;

    /// <summary>News of friends has come, and the list is about to be read.</summary>
    static bool hasNews;

    public static event Action? E_RefreshFriendsList;

    /// <summary>Somebody was invited to a duel, by this player or another, or has declined.</summary>
    public static Action? E_PVP_INVITE_STATUS;

    /// <summary>May be called at every login.</summary>
    public static void Initialise()
    {
        (friendList, hasNews) = ([], false);
        GetFriends();
        ChatManager.E_OnStatusUpdated -= OnlineStatusUpdated;
        ChatManager.E_OnStatusUpdated += OnlineStatusUpdated;
        ChatManager.E_OnPrivateMessage -= OnPrivateMessage;
        ChatManager.E_OnPrivateMessage += OnPrivateMessage;
    }

    /// <summary>Two answers may overtake each other, and the older list must not be the one that stays.</summary>
    public static void GetFriends()
    {
        var number = ++lastRead;
        PlayfabManager.Instance.Client.Send(new ReadFriends(), friends =>
        {
            if (number < lastAnswered) return;
            (lastAnswered, friendList) = (number, friends);
            E_RefreshFriendsList.Raise();
        }, DisplayPlayFabError);
    }

    public static void AddFriend(string id, string displayName, Action? onSuccess) => Ask("SendFriendRequest", id, () =>
    {
        GetFriends();
        onSuccess?.Invoke();
        ChatManager.Instance.OrNone()?.SendFriendEvent(id);
    });

    public static void AcceptFriendRequest(string id) => Ask("AcceptFriendRequest", id, () =>
    {
        var friend = GetFriendByID(id);
        friend?.Tags.Clear();
        friend?.Tags.Add(Confirmed);
        E_RefreshFriendsList.Raise();
        if (friend is not null) ChatManager.Instance.OrNone()?.SendAcceptFriendEvent(id);
    });

    /// <summary>Denies a request, withdraws one, or ends a friendship.</summary>
    public static void RemoveFriend(string id) => Ask("DenyFriendRequest", id, () =>
    {
        var wasListed = friendList.RemoveAll(friend => friend.FriendPlayFabId == id) > 0;
        E_RefreshFriendsList.Raise();
        if (wasListed) ChatManager.Instance.OrNone()?.SendFriendEvent(id);
    });

    public static Friend? GetFriend(string displayName) => friendList.Find(friend => friend.TitleDisplayName == displayName);
    public static Friend? GetFriendByID(string id) => friendList.Find(friend => friend.FriendPlayFabId == id);
    public static bool IsFriend(string displayName) => GetFriend(displayName) is not null;
    public static FriendState GetFriendState(string id) => StateOf(GetFriendByID(id));
    public static FriendState GetFriendStateByName(string displayName) => StateOf(GetFriend(displayName));

    /// <summary>Somebody waits for this player's answer.</summary>
    public static bool HasFriendRequest() => friendList.Exists(friend => StateOf(friend) == FriendState.REQUESTER);

    public static void OnlineStatusUpdated(string id, bool online)
    {
        if (online) AddTagToFriend(id, OnlineTag);
        else RemoveTagFromFriend(id, OnlineTag);
    }

    public static void AddTagToFriend(string friendID, string tag)
    {
        if (GetFriendByID(friendID) is { } friend && !friend.Tags.Contains(tag)) friend.Tags.Add(tag);
    }

    public static void RemoveTagFromFriend(string friendID, string tag) => GetFriendByID(friendID)?.Tags.Remove(tag);

    /// <summary>Nobody is told: the list stays as it was.</summary>
    public static void DisplayPlayFabError(RequestError error) { }

    public static FriendState StateOf(Friend? friend) => friend?.Tags.FirstOrDefault() switch
    {
        Confirmed => FriendState.CONFIRMED,
        Requestee => FriendState.REQUESTEE,
        Requester => FriendState.REQUESTER,
        _ => FriendState.NONE,
    };

    static void Ask(string function, string id, Action done) =>
        PlayfabManager.Instance.Client.Send(PlayfabManager.CloudScriptRequest(function, new FriendRequest(id)), answer =>
        {
            if (answer.Error is { } error) DisplayPlayFabError(error);
            else done();
        }, DisplayPlayFabError);

    static void OnPrivateMessage(string sender, ChatMessage message)
    {
        if (message.messageType is not (ChatMessageType.FRIEND_EVENT or ChatMessageType.ACCEPT_FRIEND_EVENT) || hasNews) return;
        // Anybody can send these, as often as they like.
        hasNews = true;
        PlayfabManager.Instance.PerformActionAfterRealtimeDelay(() =>
        {
            hasNews = false;
            GetFriends();
        }, SecondsBetweenNews);
    }
}
