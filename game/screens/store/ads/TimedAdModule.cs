/*
 * Gives energy for a film watched to its end. A press runs ShowAd, which plays the film through
 * the AdPlacement; if it was watched, the placement calls SpawnReward, which logs it and pays.
 * CheckReward feeds the base class the time stamp of this reward, from which it keeps the daily
 * wait.
 */
using Corvane.UI;

/// <summary>The tile of the store that gives energy once a day, for a video.</summary>
public sealed class TimedAdModule : DailyRewardBase
{
    const string myPlacementID = "shopEnergyPlacement";

    public int amount = 20;
    public string id = "energy_bundle_ad";
    public readonly Label amountLabel = new() { Spot = Spot.BottomEdge, Position = new(0, -90), Size = new(-24, 42), TypeSize = Style.Body,
        Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.7f) };
    public readonly ImageBox visualsParent = new() { Spot = Spot.Top, Position = new(0, 54), Size = new(206) };
    public readonly CVButton button = new() { disableAfterClick = false, enableOnShow = false };

    readonly AdPlacement placement;

    /// <summary>
    /// Built here because a field initializer can refer neither to button nor to SpawnReward.
    /// </summary>
    public TimedAdModule() => placement = new AdPlacement(myPlacementID, button, SpawnReward);

    protected override string ReadyTerm => "collect";

    public void Setup(string id, int amount)
    {
        (this.id, this.amount, amountLabel.Text) = (id, amount, $"{amount}");
        // An unknown ID leaves the picture empty.
        visualsParent.Image = DataStore.GetServerObjectById(id)?.icon;
    }

    public void ShowAd()
    {
        // The placement turns the button on again after each film, even when the reward has just
        // been paid, so the button's state does not tell whether there is something to collect.
        // This test does.
        if (!rewardSpawned && IsCollectable) placement.Show();
    }

    public override void CheckReward()
    {
        // The stamp goes in first, so that the text is written from the current one.
        SetData(PlayfabManager.DailyRewardsUtcTimestampData.DailyEnergyShopReward);
        UpdateCountdownText();
    }

    public override void SpawnReward()
    {
        base.SpawnReward();
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdAdWatchedEvent("ShopEnergy");
        // Names the same daily reward whose stamp CheckReward reads.
        PayEnergy(DailyRewardType.DailyEnergyShopReward, amount);
    }

    public SceneObject Build()
    {
        button.Clicked.Bind(ShowAd);
        var ground = new Panel { Corner = Style.WideCorner, BorderWidth = 3, Color = Color.Lerp(Style.Ground, Style.Accent, 0.12f),
            LowerColor = Color.Lerp(Style.Ground, Style.Accent, 0.36f), Border = Style.Accent.WithAlpha(0.8f) };
        var title = Parts.Words("FreeEnergy", Style.Body, weight: TypeWeight.Bold);
        var place = title.Get<Label>()!;
        (place.Spot, place.Position, place.Size, place.FitsWidth, place.Across) = (Spot.TopEdge, new(0, 14), new(-32, 38), false, Align.Middle);
        return new SceneObject("video", ground, button, new UIInteractionSoundPlayer(), this)
            .With(title, new SceneObject("picture", visualsParent), new SceneObject("amount", amountLabel),
            new SceneObject("state",
                new Panel { Spot = Spot.BottomEdge, Position = new(0, -14), Size = new(-28, 68), Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.72f),
                Border = Style.Text.WithAlpha(0.28f), TakesTouch = false, Flow = new Row { Gap = 10, Along = Align.Middle } }).With(
                new SceneObject("film", new ImageBox { Image = Icons.Film, Size = new(36), Color = Style.Text }), new SceneObject("time", countdownText)));
    }

    protected override void OnCreated()
    {
        // Puts the preset ID and amount on the tile before the base class begins; a later Setup
        // replaces them. Load comes last and turns on the button, which starts without
        // enableOnShow.
        Setup(id, amount);
        base.OnCreated();
        placement.Load();
    }
}
