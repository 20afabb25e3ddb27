// How friends ask each other for a duel: by private messages, each of which tells one step. An invitation that nobody answers ends by itself.
public sealed partial class PvPManager
{
    public const string RequesterTag = "PVP_REQUESTER", RequesteeTag = "PVP_REQUESTEE";

    const float SecondsToAnswer = 8, SecondsToMeet = 30;

    /// <summary>This player has invited somebody and waits for the answer.</summary>
    public static bool waitingOnInviteAccept;

    /// <summary>How an invitation to a duel of friends goes on.</summary>
    public static Action? OnPVPHostReady, OnPVPInviteAccepted, OnPVPDeclied;

    /// <summary>What the player is being asked, by who asks.</summary>
    static readonly Dictionary<string, SmallConfirmationPopup?> questions = [];

    /// <summary>Whom this player has invited last, and whose invitation it has accepted.</summary>
    static string invited = "", acceptedHost = "";

    /// <summary>Counts the invitations and answers, so that the end of an earlier one is not that of the next.</summary>
    static int invitations;

    /// <summary>Nobody is called out of a run, of another duel, or of the search for one.</summary>
    static bool IsFree => Game.IsFree && PhotonManager.PHOTON_ROOM_TYPE == PhotonRoomType.MULTIPLAYER
        && PhotonManager.Client.Room is not null
        && !TransitionScreen.IsCovering && HeroManager.localHero.OrNone() is { IsDead: false };

    public static void SendPVPInviteEvent(string friendPlayfabID)
    {
        if (!IsFree || waitingOnInviteAccept || !Send(friendPlayfabID, ChatMessageType.PVP_INVITE))
        {
            AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Please try again"), AlertType.WARNING);
            return;
        }
        (waitingOnInviteAccept, invited, acceptedHost) = (true, friendPlayfabID, "");
        MatchingOverlay.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Waiting for opponent..."));
        FriendsManager.AddTagToFriend(friendPlayfabID, RequesteeTag);
        var invitation = ++invitations;
        After(SecondsToAnswer, () =>
        {
            if (invitation == invitations) OnPVPInviteTimeout(friendPlayfabID);
        });
        FriendsManager.E_PVP_INVITE_STATUS.Raise();
    }

    public static void OnPVPInviteTimeout(string friendPlayfabID)
    {
        waitingOnInviteAccept = false;
        FriendsManager.RemoveTagFromFriend(friendPlayfabID, RequesteeTag);
    }

    public static void SendPVPAcceptEvent(string friendPlayfabID)
    {
        if (!IsFree)
        {
            SendPVPDeclineEvent(friendPlayfabID);
            return;
        }
        // Whoever was asked meanwhile is not waited for any longer.
        if (waitingOnInviteAccept) OnPVPInviteTimeout(invited);
        MatchingOverlay.Instance.OrNone()?.Show(CVLocalization.GetTranslation("Waiting for opponent..."));
        Forget(friendPlayfabID);
        acceptedHost = friendPlayfabID;
        var answer = ++invitations;
        After(SecondsToMeet, () =>
        {
            if (answer == invitations) acceptedHost = "";
        });
        Send(friendPlayfabID, ChatMessageType.PVP_ACCEPT);
    }

    public static void SendPVPDeclineEvent(string friendPlayfabID)
    {
        Forget(friendPlayfabID);
        Send(friendPlayfabID, ChatMessageType.PVP_DECLINED);
    }

    public static void SendPVPReadyEvent(string friendPlayfabID) => Send(friendPlayfabID, ChatMessageType.PVP_READY);

    /// <summary>
    /// Only friends may ask. Two who have asked each other agree already: one of them takes the other's invitation. Whoever asks again has not heard the answer
    /// in time.
    /// </summary>
    public static void ReceivePVPInvite(string friendPlayfabID)
    {
        var isCrossed = waitingOnInviteAccept && invited == friendPlayfabID;
        if (FriendsManager.GetFriendState(friendPlayfabID) != FriendState.CONFIRMED || !IsFree || waitingOnInviteAccept && !isCrossed
            || acceptedHost.Length > 0 && acceptedHost != friendPlayfabID)
        {
            SendPVPDeclineEvent(friendPlayfabID);
            return;
        }
        if (isCrossed)
        {
            if (string.CompareOrdinal(PhotonManager.Client.LocalPlayer.UserId, friendPlayfabID) > 0) SendPVPAcceptEvent(friendPlayfabID);
            return;
        }
        FriendsManager.AddTagToFriend(friendPlayfabID, RequesterTag);
        FriendsManager.E_PVP_INVITE_STATUS.Raise();
        var name = TextTags.Literal(FriendsManager.GetFriendByID(friendPlayfabID)?.TitleDisplayName ?? "");
        var question = questions[friendPlayfabID] = ViewManager.instance.ShowSmallConfirmationPopup(CVLocalization.GetTranslation("Battle Invite"),
            $"{CVLocalization.GetTranslation("Accept Battle from")} {name}",
            () => SendPVPAcceptEvent(friendPlayfabID), () => SendPVPDeclineEvent(friendPlayfabID), hideAfterTime: true);
        After(SecondsToAnswer, () =>
        {
            if (questions.GetValueOrDefault(friendPlayfabID) == question) Forget(friendPlayfabID);
        });
    }

    /// <summary>Whoever answers too late, or is no longer wanted, hears so, and is free for others.</summary>
    public static void ReceivePVPAccept(string friendPlayfabID)
    {
        var isAwaited = waitingOnInviteAccept && invited == friendPlayfabID;
        if (isAwaited) OnPVPInviteTimeout(friendPlayfabID);
        if (!isAwaited || !IsFree)
        {
            SendPVPDeclineEvent(friendPlayfabID);
            return;
        }
        PhotonManager.TransitionToFriendRoom(friendPlayfabID);
        OnPVPInviteAccepted.Raise();
    }

    /// <summary>The host's room is there.</summary>
    public static void ReceivePVPReady(string friendPlayfabID)
    {
        if (acceptedHost != friendPlayfabID) return;
        acceptedHost = "";
        if (!IsFree) return;
        PhotonManager.TransitionToJoinFriendRoom(friendPlayfabID);
        OnPVPHostReady.Raise();
    }

    /// <summary>Whoever waits for that player, as host or as guest, waits no longer.</summary>
    public static void ReceivePVPDeclined(string friendPlayfabID)
    {
        var isAwaited = waitingOnInviteAccept && invited == friendPlayfabID;
        if (!isAwaited && acceptedHost != friendPlayfabID) return;
        acceptedHost = "";
        if (isAwaited) OnPVPInviteTimeout(friendPlayfabID);
        FriendsManager.E_PVP_INVITE_STATUS.Raise();
        OnPVPDeclied.Raise();
    }

    static void Receive(string sender, ChatMessage message)
    {
        if (message.message != sender) return;
        switch (message.messageType)
        {
            case ChatMessageType.PVP_INVITE: ReceivePVPInvite(sender); break;
            case ChatMessageType.PVP_ACCEPT: ReceivePVPAccept(sender); break;
            case ChatMessageType.PVP_READY: ReceivePVPReady(sender); break;
            case ChatMessageType.PVP_DECLINED: ReceivePVPDeclined(sender); break;
        }
    }

    /// <summary>The host stands in its room. A guest that does not come is not waited for any longer than it may take.</summary>
    static void AwaitGuest(string guest)
    {
        SendPVPReadyEvent(guest);
        var room = PhotonManager.Client.Room;
        After(SecondsToMeet, () =>
        {
            if (PhotonManager.Client.Room == room && PhotonManager.isSearching) PhotonManager.TransitionToMultiRoom();
        });
    }

    /// <summary>Whoever fights is asked no longer.</summary>
    static void DeclineAll()
    {
        foreach (var inviter in questions.Keys.ToArray()) SendPVPDeclineEvent(inviter);
    }

    /// <summary>It may have been answered elsewhere than in its own box.</summary>
    static void Forget(string inviter)
    {
        if (questions.Remove(inviter, out var question)) question.OrNone()?.GiveUp();
        if (acceptedHost == inviter) acceptedHost = "";
        FriendsManager.RemoveTagFromFriend(inviter, RequesterTag);
        FriendsManager.E_PVP_INVITE_STATUS.Raise();
    }

    static void After(float seconds, Action action) => IEnumeratorObject.Instance.PerformActionAfterDelay(action, seconds);

    /// <summary>An invitation is worth nothing when it comes late, so it is never kept for the next connection.</summary>
    static bool Send(string to, ChatMessageType type)
    {
        if (ChatManager.Instance.OrNone() is not { } chat) return false;
        if (!chat.IsConnected)
        {
            chat.ConnectChat();
            return false;
        }
        chat.SendPrivateMessageEvent(to, new ChatMessage(PhotonManager.Client.Nickname, PhotonManager.Client.LocalPlayer.UserId, type).ToJson());
        return true;
    }
}
