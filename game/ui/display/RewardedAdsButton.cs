using Corvane;
using Corvane.UI;

/// <summary>The revive button of the death screen. Who holds the season pass revives at once; for all others it stays locked until there is a video to watch.</summary>
public sealed class RewardedAdsButton : Component
{
    const float SecondsOfTeleport = 0.2f, SecondsSafe = 3, DistanceFromEdge = 5;

    public readonly CVButton myButton = new() { enableOnShow = false };

    /// <summary>The screen opens.</summary>
    public void Prepare() => myButton.Switch(PlayfabManager.PlayerHasPremiumPass);

    public void ShowAd()
    {
        if (PlayfabManager.PlayerHasPremiumPass) Revive();
    }

    protected override void OnCreated() => myButton.Clicked.Add(ShowAd);

    /// <summary>The hero gets up where there is room around it. In an operation it does so with an upgrade, as long as there is one to choose.</summary>
    static void Revive()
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
