using Corvane.UI;

/// <summary>The revive button of the death screen. It asks for a video, except of those who hold the season pass.</summary>
public sealed class RewardedAdsButton : Component
{
    const string myPlacementId = "rewardedVideo";
    const float SecondsOfTeleport = 0.2f, SecondsSafe = 3, DistanceFromEdge = 5;

    public readonly CVButton myButton = new() { enableOnShow = false, disableAfterClick = false };

    readonly AdPlacement placement;

    public RewardedAdsButton() => placement = new AdPlacement(myPlacementId, myButton, () =>
    {
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdAdWatchedEvent(Game.CurrentGameMode == GameMode.Operation ? "operation" : "world");
        StartRoutine(ReviveInRoom());
    });

    public void ShowAd()
    {
        if (PlayfabManager.PlayerHasPremiumPass) Revive();
        else placement.Show();
    }

    protected override void OnCreated() => myButton.Clicked.Add(ShowAd);

    protected override void OnStart() => placement.Load();

    /// <summary>Somebody who is between two rooms gets up in the next.</summary>
    IEnumerator<Wait> ReviveInRoom()
    {
        yield return Wait.Until(() => !PhotonManager.USE_PHOTON || PhotonManager.Client.State == RealtimeState.InRoom);
        Revive();
    }

    /// <summary>The hero gets up where there is room around it. In an operation it does so with an upgrade, as long as there is one to choose.</summary>
    internal static void Revive()
    {
        var hero = HeroManager.localHero!;
        var isOperation = Game.CurrentGameMode == GameMode.Operation;
        if (isOperation) RiftManager.Instance.PaidSecondChance = false;
        hero.Teleport(Controls.GetBestPositionFromEdge(hero.cc.Place.Position, DistanceFromEdge), SecondsOfTeleport, reviveOnFinish: false, () =>
        {
            if (isOperation && RiftBuffSelect.TryShow(revives: true)) return;
            hero.Revive(SecondsSafe);
            ViewManager.instance.GoToPreviousView();
        });
    }
}
