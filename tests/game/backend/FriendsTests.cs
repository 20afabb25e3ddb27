using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class FriendsTests : BackendTest
{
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
}
