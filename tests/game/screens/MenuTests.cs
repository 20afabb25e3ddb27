/*
 * Checks the full menu and what is reached from it, as well as the season bar and the energy
 * panel, which two tests build for themselves. The constructor adds the managers that these
 * screens read, and keeps the CurrencyManager so that tests can set trophies and energy. The game
 * mode decides what the menu offers; it is shared by the whole process, so it is set to free roam
 * before each test and again after it.
 */
namespace Corvane.Tests;

public sealed class MenuTests : ItemScreenTest
{
    readonly CurrencyManager balances;

    public MenuTests()
    {
        balances = Put("managers", default, new CurrencyManager(), new SettingsManager(), new OperationManager(), new RiftManager()).Get<CurrencyManager>()!;
        Game.SetCurrentGameMode(GameMode.FreeRoam);
    }

    public override void Dispose()
    {
        // The mode outlives the test object, so a test that ends in a run must not hand it on to
        // the next one.
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    /// <summary>
    /// Single makes the test fail if the panel is missing or exists twice.
    /// </summary>
    static T Panel<T>() where T : Component => App.Scenes.FindAll<T>().Single();

    [Theory]
    [InlineData(GameMode.FreeRoam, false)]
    [InlineData(GameMode.Operation, true)]
    [InlineData(GameMode.Arena, true)]
    public void In_a_run_the_menu_offers_the_way_out_instead_of_what_belongs_to_the_hub(GameMode mode, bool isInRun)
    {
        Game.SetCurrentGameMode(mode);
        Open(viewName.fullMenuView);
        var menu = Panel<FullMenuDisplay>();
        // The way out shows only in a run, the three hub entries only outside one, and the
        // settings in both.
        Assert.Equal((isInRun, !isInRun, !isInRun, !isInRun, true),
            (menu.exitRiftButton.IsActive, menu.operationsModule.IsActive, menu.dailyLoginRewardsButton.IsActive, menu.artifactLoadoutButton.IsActive,
                menu.settingsButton.IsActive));
        Tap(menu.Object.Find("Quit")!.Get<Corvane.UI.CVButton>()!);
        // The same Quit button asks a different question in a run: only there does the text
        // mention energy.
        Assert.Equal(isInRun, ConfirmationPopup.Instance.textMessage.Text.Contains("energy"));
    }

    [Fact]
    public void The_arrow_keys_go_on_where_one_comes_back_to_a_screen_and_begin_anew_where_one_opens_it()
    {
        Open(viewName.fullMenuView);
        App.Touches.Keys.Press(Key.Down);
        App.Touches.Keys.Lift(Key.Down);
        var chosen = App.Touches.Keys.Chosen;
        Assert.NotNull(chosen);
        Open(viewName.dailyLoginRewardsView);
        // The newly opened view starts without a choice, even though the menu beneath it had one.
        Assert.Null(App.Touches.Keys.Chosen);
        Views.GoToPreviousView();
        App.RunFor(0.8f);
        // Going back restores the very element that was chosen before.
        Assert.Equal(chosen, App.Touches.Keys.Chosen);
        Views.GoToPreviousView();
        App.RunFor(0.8f);
        // The menu was left by going back, so opening it again counts as a new visit and the old
        // choice is gone.
        Open(viewName.fullMenuView);
        Assert.Null(App.Touches.Keys.Chosen);
    }

    [Fact]
    public void In_a_run_the_menu_shows_what_is_in_the_bag_and_how_much_more_fits()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        var found = Find(Helmet);
        Open(viewName.fullMenuView);
        App.RunFor(1);
        var places = Panel<FullMenuDisplay>().bagDisplay.modules;
        // There is one place for each unit of capacity; the found helmet fills the first and the
        // second stays empty.
        Assert.Equal((InventoryManager.Instance.capacity, found, null), (places.Count, places[0].item, places[1].item));
        Open(viewName.mainView);
        Bag.Clear();
        Open(viewName.fullMenuView);
        // The same tile objects are read again, so opening the menu must also clear a place whose
        // item has gone.
        Assert.Null(places[0].item);
    }

    /// <summary>Whoever has won trophies sees them come in first, and an empty way to a reward that is there already tells nothing.</summary>
    [Fact]
    public void The_bar_of_a_season_without_a_further_reward_is_full_at_once()
    {
        // Trophies equal to the highest requirement leave no further reward to work towards.
        balances.Trophies = TimelineManager.GetPrizesOfType(TimelineViewType.paragon).Max(step => step.CurrencyRequired);
        var season = new OperationCompletedTimelineView();
        App.Scenes.Add(season.Build());
        season.StartRoutine(season.Setup(5, 0, 0));
        // Only a tenth of a second passes, so a bar that filled up slowly would not be full yet.
        App.RunFor(0.1f);
        Assert.Equal((true, 1), (season.completedImage.Object.IsActive, season.slider.Value));
    }

    [Fact]
    public void Settings_go_round_and_lead_back_to_play()
    {
        Open(viewName.fullMenuView);
        Tap(Panel<FullMenuDisplay>().settingsButton.Get<Corvane.UI.CVButton>()!);
        App.RunFor(0.6f);
        var settings = Panel<SettingsPanel>();
        Assert.Equal(("HIGH", "100%", "60"), (settings.qualityLabel.Text, settings.resolutionLabel.Text, settings.fpsLabel.Text));
        settings.OnQualitySettingButtonPress();
        settings.OnResolutionSettingButtonPress();
        settings.OnTargetFramerateButtonPress();
        Assert.Equal(("LOW", "50%", "30"), (settings.qualityLabel.Text, settings.resolutionLabel.Text, settings.fpsLabel.Text));
        settings.OnTargetFramerateButtonPress();
        // A second press turns 30 back into 60, and the display must follow, not just the label.
        Assert.Equal(("60", 60), (settings.fpsLabel.Text, App.Display.FrameRate));
        settings.ClosePanel();
        App.RunFor(0.6f);
        // The settings were opened from the menu, yet closing them leads to the main view and not
        // back to the menu.
        Assert.Equal(viewName.mainView, Views.CurrentView!.name);
    }

    [Fact]
    public void Energy_shows_how_much_of_the_next_point_is_back_also_in_slow_motion()
    {
        var panel = new EnergyPanel();
        App.Scenes.Add(panel.Build());
        balances.Energy = 60;
        App.RunFor(2.5f);
        // At 60 of 60 no point is on its way back, so the fill is empty.
        Assert.Equal(("60/60", 0), (panel.label.Text, panel.rechargeFill.Value));
        balances.Energy = 59;
        balances.SetEnergyRechargeTimes(54);
        // Slow motion is requested before the wait, so the new label and fill have to reach the
        // panel while it is in force.
        App.Time.Request(0.1f);
        App.RunFor(2.5f);
        Assert.Equal("59/60", panel.label.Text);
        Assert.Equal(0.76f, panel.rechargeFill.Value, 0.02f);
    }
}
