namespace Corvane.Tests;

/// <summary>What a player does and sees in a duel. It runs in this game as well as inside the copy that plays the opponent.</summary>
static class Rival
{
    public static string Id() => PlayfabManager.Instance._playfabId;

    public static string State() => FriendsManager.friendList is [var friend] ? $"{FriendsManager.StateOf(friend)}" : "NONE";

    public static bool SeesFriend() => FriendsManager.friendList is [var friend] && friend.Tags.Contains(FriendsManager.OnlineTag);

    public static void AcceptFriend() => FriendsManager.AcceptFriendRequest(FriendsManager.friendList.Single().FriendPlayFabId);

    public static void Invite() => PvPManager.SendPVPInviteEvent(FriendsManager.friendList.Single().FriendPlayFabId);

    public static bool IsAsked() => App.Scenes.FindAll<SmallConfirmationPopup>().Any(popup => popup.uiElement.IsShown);

    public static void Accept() => App.Scenes.FindAll<SmallConfirmationPopup>().First(popup => popup.uiElement.IsShown).OnAcceptButtonPress();

    public static void Decline() => App.Scenes.FindAll<SmallConfirmationPopup>().First(popup => popup.uiElement.IsShown).OnDeclineButtonPress();

    /// <summary>Fights, and nothing keeps the hero from it.</summary>
    public static bool Fights() =>
        PvPManager.Instance.IsMatch && ViewManager.instance.CurrentView?.name == viewName.PvPView
            && HeroManager.localHero is { IsDead: false, isInvunerable: false, isTeleporting: false };

    public static void Die()
    {
        if (Fights() && !PvPManager.matchComplete) HeroManager.localHero!.Die();
    }

    public static void NeverDodge() => HeroManager.localHero!.heroStats!.SetHeroStat(ModifierStatType.Dodge_Chance, 0);

    public static void PullTrigger() => App.Touches.Keys.Press(Key.Space);

    public static bool IsShotAt() => PvPManager.GetOtherPlayerManager()!.heroUnit.heroShooting.ShootingHeld;

    /// <summary>The window is minimised, and no frame runs until it is back.</summary>
    public static void GoAway() => App.Pause(true);

    public static void ComeBack() => App.Pause(false);

    public static bool IsSearching() => PhotonManager.isSearching;

    /// <summary>Who has none has little to look at after a duel.</summary>
    public static void WinPoints()
    {
        for (var wins = 0; wins < 3; wins++) PlayfabManager.Instance.UpdateVersusLeaderboardStatistic(new(PlayerWon: true, 0, 0), _ => { });
    }

    public static void DropOut() => PhotonManager.Client.Disconnect();

    public static void Search() => PhotonManager.TransitionToPVPRoom();

    /// <summary>No game does so by itself.</summary>
    public static void TakeOpponentsLives() =>
        PhotonManager.Client.SetRoomProperty(PvPManager.player1!.IsLocalPlayer() ? PvPManager.PLAYER_2_LIVES_KEY : PvPManager.PLAYER_1_LIVES_KEY, 0);

    public static void Leave() => PvPManager.Instance.GiveUp();

    public static void GoToCheckpoint() => App.Scenes.FindAll<DeathScreen>().Single().GoToCheckpoint();

    /// <summary>The lives, this player's first.</summary>
    public static string Lives() =>
        PvPManager.player1!.IsLocalPlayer() ? $"{PvPManager.player1Lives}:{PvPManager.player2Lives}" : $"{PvPManager.player2Lives}:{PvPManager.player1Lives}";

    /// <summary>How the opponent stands here.</summary>
    public static bool SeesOpponentFall() => PvPManager.GetOtherPlayerManager() is { heroUnit.IsDead: true };

    public static string Result() =>
        ViewManager.instance.CurrentView?.name == viewName.PvPEndPanel ? App.Scenes.FindAll<PvPEndPanel>().Single().winStateText.Text : "";

    public static bool IsHome() => Game.CurrentGameMode == GameMode.FreeRoam && PhotonManager.PHOTON_ROOM_TYPE == PhotonRoomType.MULTIPLAYER
        && PhotonManager.Client.Room is not null
        && ViewManager.instance.CurrentView?.name == viewName.mainView && !TransitionScreen.IsCovering && HeroManager.localHero is { IsDead: false };

    /// <summary>Looks through what greets a player, and stands in the hub in the end.</summary>
    public static bool HasReadNews()
    {
        if (ViewManager.instance.CurrentView?.name is viewName.newsView or viewName.purchaseHelperView or viewName.dailyLoginRewardsView
            or viewName.newSeasonView) ViewManager.instance.GoToPreviousView();
        return IsHome();
    }

    public static bool Waits() => PvPManager.waitingOnInviteAccept || MatchingOverlay.Instance.Get<ViewElement>()!.IsShown;
}
