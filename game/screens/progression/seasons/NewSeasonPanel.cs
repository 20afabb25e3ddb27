/*
 * Greets the player with the planet of the new season and offers one way onward. Part offers the
 * panel as a welcome while PlayerChangedSeason is set, and OnPanelOpen clears that flag, chooses
 * the button, writes the title and starts the change of planets. Build lays the sky over the whole
 * screen and the words on top of it, faded in only once the planets have changed.
 */
using Corvane.UI;

/// <summary>Tells the player that a new season has begun, and leads to what the last one has left.</summary>
public sealed class NewSeasonPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new NewSeasonPanel().Build(), viewName.newSeasonView) { IsWelcome = () => PlayfabManager.PlayerChangedSeason };

    public readonly Label title = new() { TypeSize = Style.Display, Weight = TypeWeight.Bold, Size = new(0, 104) };
    public readonly SceneObject goToLeaderboardRewardsButton = Parts.Link("OpenChests", viewName.leaderboardPrizesView, isMain: true, Icons.Gift);
    public readonly SceneObject goToSeasonPanelButton = Parts.Link("LookAtSeason", viewName.seasonInfoView, isMain: true, SeasonPlanet.Sign);

    readonly SeasonSky sky = new() { PlanetAt = new(0, 2, 0), TelescopeAt = Spot.BottomLeft };

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // IsWelcome reads this flag, so without clearing it here the panel would count as due
        // again after it has been seen.
        PlayfabManager.PlayerChangedSeason = false;
        // Only one of the two main buttons is active: the chests go first when there are any,
        // otherwise the season itself.
        var hasChests = PlayfabManager.PlayerHasCollectableLeaderboardRewards;
        (goToLeaderboardRewardsButton.IsActive, goToSeasonPanelButton.IsActive) = (hasChests, !hasChests);
        var season = PlayfabManager.CurrentSeasonLBVersion;
        title.Text = Texts.Fill(CVLocalization.GetTranslation("season_new_season_title"), ("SEASONNUMBER", season));
        // The old planet must be in place before the new one rises. In season 5 the sky first
        // shows 4 and then lets 5 come up.
        sky.Show(season - 1);
        sky.Show(season, rises: true);
        App.Definitions.Find<SoundData>("legendary_loot")?.PlaySound();
    }

    SceneObject Build()
    {
        disableMainCamera = true;
        // Whoever has looked at the season need not be told of it again.
        goToSeasonPanelButton.Get<ChangeView>()!.addToStack = false;
        // The planets pass where the words will stand.
        var foot = new SceneObject("foot", new TweenAnimation { way = Entrance.Fade with { Delay = SeasonSky.SecondsToChange, Seconds = 0.3f } },
            new Element { Spot = Spot.BottomEdge, Position = new(0, -56), Size = new(-200, 0), FitsHeight = true,
            Flow = new Column { Gap = 20, Across = Align.Middle } }).With(
            new SceneObject("title", title), Parts.Words("NewSeason_text", Style.Body, Style.Quiet),
            new SceneObject("ways", new Element { Size = new(0, Style.Tap), FitsWidth = true, Flow = new Row { Gap = 24 } })
                .With(Parts.Back("Later"), goToLeaderboardRewardsButton, goToSeasonPanelButton));
        title.FitsWidth = true;
        return new SceneObject("New Season", new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.4f } }, this).With(sky.Build(new Element { Spot = Spot.All }), foot);
    }
}
