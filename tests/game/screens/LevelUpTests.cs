/*
 * Checks how gained levels are announced: as pages of the level-up view when the bag is open, or
 * as a popup in the main view. Gain adds experience and runs the app for two seconds, then the
 * tests read the current view and the texts of the screen. TapToContinue leads from page to page
 * and finally back to the view that was open before.
 */
namespace Corvane.Tests;

public sealed class LevelUpTests : ItemScreenTest
{
    static LevelUpScreen Screen => App.Scenes.FindAll<LevelUpScreen>()[0];
    static viewName Current => Views.CurrentView!.name;

    /// <summary>Fuses something large.</summary>
    static void Gain(int classXp, int seasonXp)
    {
        HeroManager.Instance.AddXP(classXp);
        PlayerManager.Instance.AddSeasonXP(seasonXp);
        App.RunFor(2);
    }

    void TapToContinue()
    {
        // Raises the event of the button directly, so no touch has to hit it.
        Screen.closePanelBackgroundButton.Clicked.Raise();
        App.RunFor(2);
    }

    [Fact]
    public void Levels_gained_together_are_one_page_each_and_lead_back_to_the_bag()
    {
        Open(viewName.inventoryView);
        Gain(5000, 5000);
        Assert.Equal((viewName.levelUpView, "3", "Hero level up"), (Current, Screen.levelText.Text, Screen.levelTypeText.Text));
        TapToContinue();
        // The season page follows the hero page; two levels, from 1 to 3, bring 5 trophies each.
        Assert.Equal(("3", "+10"), (Screen.levelText.Text, Screen.trophiesEarned.Text));
        TapToContinue();
        Assert.Equal(viewName.inventoryView, Current);

        // The next ones are counted afresh.
        Gain(0, PlayerManager.Instance.LocalPlayer.LevelData.GetXpRemaining());
        // One more level shows +5; a total carried over from the first pages would show +15.
        Assert.Equal((viewName.levelUpView, "+5"), (Current, Screen.trophiesEarned.Text));
    }

    [Fact]
    public void A_page_tells_of_the_abilities_that_its_levels_have_brought_and_a_level_that_comes_too_late_pops_up()
    {
        HeroManager.Instance.SetLevels(5);
        Open(viewName.inventoryView);
        Gain(HeroManager.Instance.GetNextLevelXp(), 0);
        var brought = HeroManager.PlayedShip.abilityData.Where(ability => ability.unlockLevel == 6).Select(ability => ability.GetTitle());
        Assert.Equal(brought, App.Scenes.FindAll<LevelUpScreenAbilityModule>().Select(ability => ability.abilityName.Text));

        // Level 7 arrives while the page for level 6 is still open, so it gets no page and waits
        // for the main view.
        Gain(HeroManager.Instance.GetNextLevelXp(), 0);
        TapToContinue();
        Assert.Equal(viewName.inventoryView, Current);
        Open(viewName.mainView);
        Assert.Equal("7", App.Scenes.FindAll<LevelUpPopupView>().Single().description.Text);
    }

    [Fact]
    public void Whoever_closes_it_is_not_sent_back_twice()
    {
        Open(viewName.inventoryView);
        Gain(5000, 0);
        Views.ResetToMainView();
        App.RunFor(1);
        Open(viewName.stashView);
        Assert.Equal(viewName.stashView, Current);
        // A return left over from the closed page would pull the player out of the stash during
        // these seconds.
        App.RunFor(3);
        Assert.Equal(viewName.stashView, Current);
        Gain(9000, 0);
        Assert.Equal(viewName.levelUpView, Current);
    }

    [Fact]
    public void A_season_level_in_the_field_only_pops_up()
    {
        Gain(0, 1000);
        Assert.Equal(viewName.mainView, Current);
        Assert.Equal("2", App.Scenes.FindAll<SeasonLevelUpPopupView>().Single().description.Text);
    }
}
