/*
 * Checks when the player is asked to rate the game, and what opens the store page. The constructor
 * registers a PrizeManager with the scene's PrizeViewController and then the review provider;
 * FinishPrizes raises that controller's event as if a reveal had ended. A good find alone brings
 * up nothing until that event comes.
 */
namespace Corvane.Tests;

public sealed class ReviewTests : ItemScreenTest
{
    readonly InAppReviewProvider reviews = new();

    public ReviewTests()
    {
        Put("prizes", default, new PrizeManager { PrizeViewController = App.Scenes.FindAll<PrizeViewController>().Single() });
        Put("reviews", default, reviews);
    }

    static bool IsAsked => Views.CurrentView!.name == viewName.rateUsView;

    static void FinishPrizes()
    {
        PrizeManager.Instance.PrizeViewController!.E_FinishedShowingPrizes.Raise();
        App.RunFor(1);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("a long time ago", true)]
    [InlineData("-5.00:01:00", true)]
    [InlineData("-5.00:00:00", false)]
    [InlineData("-4.23:59:00", false)]
    public void Somebody_is_asked_again_after_more_than_five_days(string last, bool canAsk)
    {
        // A span becomes a moment on the game's clock, other text is stored as it is. Five days
        // and one minute ago allows the question, exactly five days does not.
        if (TimeSpan.TryParse(last, out var ago)) last = (App.Time.Utc + ago).ToString("O");
        App.Preferences.Set(reviews.playerPrefKey, last);
        Assert.Equal(canAsk, reviews.CanAskForReview(reviews.GetLastAskedForReview(), out _));
    }

    [Fact]
    public void A_good_find_leads_to_one_question_once_the_prizes_are_seen()
    {
        var (rare, epic) = (DataStore.Artifacts.itemDataList.Find(item => item.rarityData.rarity == Rarity.RarityKey.rare)!,
            DataStore.Artifacts.itemDataList.Find(item => item.rarityData.rarity == Rarity.RarityKey.epic)!);
        reviews.OnRolledLootbotItems([rare, rare]);
        FinishPrizes();
        Assert.False(IsAsked);
        reviews.OnRolledLootbotItems([rare, epic]);
        Assert.False(IsAsked);
        FinishPrizes();
        Assert.True(IsAsked);
        RateUsPanel.Instance.NeverAskAgainClicked();
        App.RunFor(1);

        // With the date of the last question deleted, only the answer "never again" is left to
        // hold the next one back.
        App.Preferences.Delete(reviews.playerPrefKey);
        FinishPrizes();
        reviews.StartDisplayReview();
        App.RunFor(1);
        Assert.False(IsAsked);
    }

    [Fact]
    public void Nobody_is_asked_while_a_robot_speaks()
    {
        NPCManager.Instance.NPCTextViewBusy = true;
        // The question is put off, not dropped: it appears without a second call once the robot is
        // done.
        reviews.StartDisplayReview();
        App.RunFor(1);
        Assert.False(IsAsked);
        NPCManager.Instance.NPCTextViewBusy = false;
        App.RunFor(1);
        Assert.True(IsAsked);
    }

    [Fact]
    public void Only_the_button_that_rates_the_game_opens_its_page()
    {
        var opened = new List<string>();
        // Addresses are collected in the list instead of being opened, so an Enter that pressed a
        // button by accident would show up there.
        App.Browsing = opened.Add;
        RateUsPanel.Instance.Show();
        App.RunFor(1);
        App.Touches.Keys.Press(Key.Enter);
        App.RunFor(0.1f);
        App.Touches.Keys.Lift(Key.Enter);
        App.RunFor(1);
        Assert.Empty(opened);
        RateUsPanel.Instance.OpenStorePageClicked();
        Assert.Equal([GameSettingsData.Instance.storePage], opened);
    }
}
