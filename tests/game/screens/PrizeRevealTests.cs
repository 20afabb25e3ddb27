/*
 * Checks the reveal that shows prizes one at a time: their order, the count of those left, the
 * callbacks and the view on which the player ends. A test opens the prize view and hands over
 * prizes with ShowPrizes; Next waits, reads the texts and claims, which brings on the next prize
 * or the end. Duplicates come in through the static list duplicateRewards, which ShowPrizes
 * empties.
 */
namespace Corvane.Tests;

public class PrizeRevealTests : ItemScreenTest
{
    static PrizeViewController Reveal => App.Scenes.FindAll<PrizeViewController>()[0];

    static PlayerPrizeReward Item(string id) => PrizeManager.CreateItemPlayerPrize(Make(id), 1);

    /// <summary>
    /// The texts are read before the tap, since claiming moves the reveal on. Left is "" while the
    /// label is hidden, as for a lone prize, and so differs from "0".
    /// </summary>
    static (string Name, string Quantity, string Left) Next()
    {
        App.RunFor(1.2f);
        Assert.True(CanPress(Reveal.claimButton));
        var shown = (Reveal._prizeName.Text, Reveal._prizeQuantity.Text, IsShown(Reveal.rewardsRemainingLabel) ? Reveal.rewardsRemainingLabel.Text : "");
        Tap(Reveal.claimButton);
        return shown;
    }

    [Fact]
    public void Prizes_come_one_by_one_and_a_duplicate_before_its_moonstones()
    {
        var artifact = DataStore.Artifacts["artifact_42"]!;
        PrizeViewController.duplicateRewards.Add(new PlayerPrizeReward(artifact, 1) { maxedDuplicate = true });
        var (finished, completed) = (0, 0);
        Open(viewName.prizeView);
        Reveal.E_FinishedShowingPrizes.Add(() => finished++);
        Reveal.ShowPrizes([Item(Helmet), PlayerPrizeReward.BuildPrize("MS", 40), Item(Legendary)], () => completed++);
        Assert.Empty(PrizeViewController.duplicateRewards);
        Assert.Equal(("Tin Bonnet", "", "3"), Next());
        // Next has just claimed, so this second press must skip nothing: the duplicate still
        // follows, with two left of the four prizes.
        Reveal.OnClaimButtonPress();
        App.RunFor(1);
        Assert.True(Reveal.artifactModule.maxDuplicate.IsActiveInScene);
        Assert.Equal((artifact.displayName, "", "2"), Next());
        Assert.Equal(("Moonstones", "x 40", "1"), Next());
        Assert.Equal(("???", "", "0"), Next());
        // One more press after the last claim must not finish the reveal twice.
        Reveal.OnClaimButtonPress();
        App.RunFor(1);
        Assert.Equal((1, 1, viewName.mainView), (finished, completed, Views.CurrentView!.name));
    }

    [Fact]
    public void What_is_won_during_a_reveal_joins_it()
    {
        var completed = "";
        Open(viewName.prizeView);
        Reveal.ShowPrizes([Item(Helmet)], () => completed += "a");
        App.RunFor(1);
        Assert.False(IsShown(Reveal.rewardsRemainingLabel));
        // Both callbacks are kept and run in the order given.
        Reveal.ShowPrizes([Item(Arms)], () => completed += "b");
        Assert.Equal("1", Next().Left);
        Assert.Equal("0", Next().Left);
        App.RunFor(1);
        Assert.Equal("ab", completed);
    }

    /// <summary>Such as the new balance after a purchase: whenever the last prize is taken, and whenever a hit closes the screen.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_follows_the_prizes_comes_once(bool isHit)
    {
        // Without a hit, moment is the time of the press, 0.6 to 1.5 s after the start. With one,
        // the press comes at 1 s and the reset to the main view 0 to 0.9 s later.
        for (var moment = 0.6f; moment < 1.5f; moment += 0.04f)
        {
            var completed = 0;
            Open(viewName.prizeView);
            Reveal.ShowPrizes([Item(Helmet)], () => completed++);
            App.RunFor(isHit ? 1 : moment);
            Reveal.OnClaimButtonPress();
            App.RunFor(isHit ? moment - 0.6f : 1);
            Views.ResetToMainView();
            App.RunFor(1);
            Assert.Equal((1, viewName.mainView), (completed, Views.CurrentView!.name));
        }
    }

    /// <summary>Whatever lay below, nobody comes back to a reveal that is over, and one that is empty closes itself.</summary>
    [Fact]
    public void Nobody_is_left_before_an_empty_reveal()
    {
        Open(viewName.prizeView);
        // With the stack cleared there is no view to go back to, so the end of the reveal has to
        // lead to the main view by itself.
        Views.ClearViewStack();
        Reveal.ShowPrizes([Item(Helmet)], null);
        Next();
        App.RunFor(1);
        Assert.Equal(viewName.mainView, Views.CurrentView!.name);
        Assert.DoesNotContain(Views.viewStack, view => view.name == viewName.prizeView);
        Open(viewName.prizeView);
        App.RunFor(3);
        Assert.Equal(viewName.mainView, Views.CurrentView!.name);
    }

    [Fact]
    public void A_new_level_waits_until_the_prizes_are_seen()
    {
        Open(viewName.prizeView);
        Reveal.ShowPrizes([Item(Helmet)], null);
        // Raised while the helmet is still unclaimed, the new level must neither cover it nor get
        // lost.
        App.Scenes.FindAll<LevelUpScreen>()[0].ClassLevelUp(null!);
        Assert.Equal("Tin Bonnet", Next().Name);
        App.RunFor(2);
        Assert.Equal(viewName.levelUpView, Views.CurrentView!.name);
    }

    [Fact]
    public void Nothing_to_show_leads_to_the_main_view()
    {
        Open(viewName.prizeView);
        Reveal.ShowPrizes([], () => Assert.Fail("Nothing was shown"));
        App.RunFor(1);
        Assert.Equal(viewName.mainView, Views.CurrentView!.name);
    }
}
