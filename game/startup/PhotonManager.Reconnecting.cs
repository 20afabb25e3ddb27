using System.Net.NetworkInformation;

namespace Corvane;

// What happens when the connection is lost in the hub or in a run: the hero waits where it is, and stands there again in the next room.
public sealed partial class PhotonManager
{
    /// <summary>Real seconds before the first attempt is thought of.</summary>
    public int timeBeforeAttemptingToReconnect = 1;

    /// <summary>Real seconds between two attempts: at first, and what each adds.</summary>
    public int timeOutStartTime = 1, timeOutIncrement = 5;

    /// <summary>With longer pauses than this it gives up, if it still cannot even try.</summary>
    public int timeoutMaxTime = 300;

    Routine? reconnecting;

    /// <summary>The hero that waits for its successor, as long as there is no connection.</summary>
    StrandedHero? stranded;

    /// <summary>
    /// The hub that the player is in, or has left for a duel, and the one that was its hub when the connection was lost: all who were there meet there again,
    /// also on a server that was started anew.
    /// </summary>
    string? lastHub, lostRoom;

    /// <summary>Raised when nothing more happens by itself: the player decides whether to try again.</summary>
    public static event Action<DisconnectCause>? E_OnGaveUpReconnecting;

    /// <summary>A server on this machine needs no network.</summary>
    static bool IsReachable => new Uri(Client.Server).IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Tries again after it had given up.</summary>
    public void Reconnect()
    {
        reconnecting?.Stop();
        reconnecting = StartRoutine(ReconnectRoutine());
    }

    void StopReconnecting()
    {
        reconnecting?.Stop();
        stranded = null;
        ViewManager.instance.OrNone()?.HideReconnectingView();
    }

    /// <summary>Each attempt that fails ends here too: only the first loss has a hero to take care of.</summary>
    void OnDisconnected(DisconnectCause cause)
    {
        if (appIsQuitting || !IsInCore)
            return;
        var isFirstLoss = reconnecting is not { IsOver: false };
        if (isFirstLoss)
            BeginOutage();
        if (cause is DisconnectCause.Replaced or DisconnectCause.Forgotten)
        {
            // This player plays on another device now, whom coming back by itself would throw out, or has to begin anew.
            reconnecting?.Stop();
            E_OnGaveUpReconnecting.Raise(cause);
        }
        else if (isFirstLoss)
            Reconnect();
    }

    void BeginOutage()
    {
        _SCRIPTS.Quest.QuestManager.Instance.OrNone()?.ValidateTimedQuestsAndSpawnObjects();
        lostRoom = lastHub;
        if (IsDuelRoom)
            LoseDuel();
        stranded = HeroManager.localHero.OrNone() is { } hero ? new StrandedHero(hero) : null;
        ViewManager.instance.OrNone()?.ShowReconnectingView();
    }

    /// <summary>Who drops out of a duel has lost it, and comes home, unhurt.</summary>
    static void LoseDuel()
    {
        (PHOTON_ROOM_TYPE, isSearching) = (PhotonRoomType.MULTIPLAYER, false);
        PvPManager.Instance.OrNone()?.LoseConnection();
        if (HeroManager.localHero.OrNone() is not { } hero)
            return;
        hero.Revive(1);
        HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: false);
    }

    /// <summary>The first who comes back to a hub that is gone opens it again.</summary>
    void OnJoinFailed(string reason)
    {
        if (lostRoom is null)
            OnRoomRefused(reason);
        else
            Client.Create(HubOptions with { Name = lostRoom });
    }

    /// <summary>Somebody else has just opened it. Should it be full by now, any other hub will do.</summary>
    void OnCreateFailed(string reason)
    {
        if (lostRoom is not { } opened)
        {
            OnRoomRefused(reason);
            return;
        }
        lostRoom = null;
        Client.Join(opened);
    }

    IEnumerator<Wait> ReconnectRoutine()
    {
        var timeOut = timeOutStartTime;
        var timer = 0f;
        yield return Wait.RealSeconds(timeBeforeAttemptingToReconnect);
        while (Client.Room is null)
        {
            timer += App.Time.RealDelta;
            if (timer > timeOut)
            {
                timer = 0;
                timeOut += timeOutIncrement;
                if (Client.State == RealtimeState.Disconnected && IsReachable)
                    AttemptWithFreshTicket();
                else if (timeOut > timeoutMaxTime)
                {
                    E_OnGaveUpReconnecting.Raise(DisconnectCause.Lost);
                    yield break;
                }
            }
            yield return Wait.NextFrame;
        }
        ViewManager.instance.OrNone()?.HideReconnectingView();
        ChatManager.Instance.OrNone()?.ConnectChat();
    }

    /// <summary>A server that was started again no longer knows the ticket. Any request renews it, so one goes ahead.</summary>
    void AttemptWithFreshTicket()
    {
        if (PlayfabManager.Instance.OrNone() is not { } backend)
        {
            AttemptToJoinToRoom();
            return;
        }
        backend.GetServerTime(() =>
        {
            if (Client.State == RealtimeState.Disconnected && !backend.IsOver)
                AttemptToJoinToRoom();
        });
    }
}
