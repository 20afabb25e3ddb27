/*
 * Checks how tags are read as friendships, how friend requests are counted, and how the chat keeps
 * the friend list up to date. The other player is a separate BackendClient, which logs in to the
 * same server under a fresh identity. The chat tests set the multiplayer room type before
 * WayIntoHub.Play. They then run frames until a condition holds, because chat messages arrive in
 * their own time.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class FriendsTests : BackendTest
{
    /// <summary>
    /// The tag in first place decides: "ONLINE" before "confirmed" gives NONE, just as no tags at
    /// all do.
    /// </summary>
    [Theory]
    [InlineData(FriendState.CONFIRMED, "confirmed", "ONLINE")]
    [InlineData(FriendState.REQUESTER, "requester", "ONLINE")]
    [InlineData(FriendState.REQUESTEE, "requestee")]
    [InlineData(FriendState.NONE, "ONLINE", "confirmed")]
    [InlineData(FriendState.NONE)]
    public void The_first_tag_says_how_two_players_stand(FriendState state, params string[] tags)
    {
        FriendsManager.friendList = [new("id", "Mara", [.. tags])];
        Assert.Equal((state, state, state == FriendState.REQUESTER),
            (FriendsManager.GetFriendState("id"), FriendsManager.GetFriendStateByName("Mara"), FriendsManager.HasFriendRequest()));
        // An id that is not in the list must change nothing, and being told twice that a friend is
        // online must not leave a second tag, also where the tag was there from the start.
        FriendsManager.OnlineStatusUpdated("stranger", true);
        FriendsManager.OnlineStatusUpdated("id", true);
        FriendsManager.OnlineStatusUpdated("id", true);
        Assert.Equal(1, FriendsManager.friendList.Single().Tags.Count(tag => tag == FriendsManager.OnlineTag));
    }

    [Fact]
    public void Only_a_request_that_the_server_took_counts()
    {
        StartGame();
        var (other, asked) = ("", 0);
        var stranger = new BackendClient(PlayfabManager.ServerAddress);
        stranger.Send(new LogIn(Guid.NewGuid().ToString(), CreateAccount: true), login => other = login.PlayerId, error => Assert.Fail(error.Message));
        App.RunFrame(0.01f);

        // The first two requests meet a server fault. The third reaches the server, which knows no
        // such player. None of them may run the callback or add a friend.
        Failing.Add("SendFriendRequest");
        Ask(other);
        Ask("nobody");
        Failing.Clear();
        Ask("nobody");
        Assert.Equal((0, 0), (asked, FriendsManager.friendList.Count));
        Ask(other);
        Assert.Equal((1, FriendState.REQUESTEE), (asked, FriendsManager.GetFriendState(other)));
        FriendsManager.RemoveFriend(other);
        App.RunFrame(0.01f);
        Assert.Empty(FriendsManager.friendList);

        void Ask(string player)
        {
            FriendsManager.AddFriend(player, "", () => asked++);
            for (var i = 0; i < 3; i++) App.RunFrame(0.01f);
        }
    }

    [Fact]
    public void What_others_did_while_the_connection_was_gone_is_seen_after_it()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WayIntoHub.Play();
        Patience.Until(() => ChatManager.Instance.OrNone() is { IsConnected: true }, () => App.RunFrame(0.01f));
        // The chat is cut before the stranger's request goes out, so no chat message can announce
        // it. ConnectChat is called in the answer to that request; the friend list must therefore
        // be read again because of the new connection.
        ChatManager.Instance.chatClient!.Disconnect();
        var stranger = new BackendClient(PlayfabManager.ServerAddress);
        stranger.Send(new LogIn(Guid.NewGuid().ToString(), CreateAccount: true), _ => { }, error => Assert.Fail(error.Message));
        // The friend request needs the stranger's login, so it waits for the ticket.
        Patience.Until(() => stranger.Ticket is not null, () => App.RunFrame(0.01f));
        stranger.Send(PlayfabManager.CloudScriptRequest("SendFriendRequest", new FriendRequest(Gateway._playfabId)), _ => ChatManager.Instance.ConnectChat(),
            error => Assert.Fail(error.Message));
        Patience.Until(FriendsManager.HasFriendRequest, () => App.RunFrame(0.01f));
        App.Quit();
    }

    [Fact]
    public void A_strangers_messages_do_not_make_the_game_ask_for_friends_without_end()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WayIntoHub.Play();
        var stranger = new BackendClient(PlayfabManager.ServerAddress);
        stranger.Send(new LogIn(Guid.NewGuid().ToString(), CreateAccount: true), _ => { }, error => Assert.Fail(error.Message));
        Patience.Until(() => stranger.Ticket is not null && ChatManager.Instance.OrNone() is { IsConnected: true }, () => App.RunFrame(0.01f));
        var heard = 0;
        ChatManager.E_OnPrivateMessage += Hear;
        var chat = new ChatClient(PlayfabManager.ServerAddress, stranger.Ticket!, GameSettingsData.NetworkVersion);
        // Drops what the way into the hub has sent, so that its own reading of friends is not
        // counted.
        TakeSent();
        for (var i = 0; i < 100; i++) chat.SendPrivate(Gateway._playfabId, new ChatMessage("", "", ChatMessageType.FRIEND_EVENT).ToJson());
        Patience.Until(() => heard == 100, () => App.RunFrame(0.001f));
        // Leaves time for a read that is put off until after the last message. The 100 messages
        // may cause one to three reads, not one apiece.
        App.RunFor(1.5f);
        // The event is static, so the handler is taken off before the test ends.
        ChatManager.E_OnPrivateMessage -= Hear;
        Assert.InRange(TakeSent().Count(request => request == nameof(ReadFriends)), 1, 3);
        App.Quit();

        void Hear(string sender, ChatMessage message) => heard++;
    }
}
