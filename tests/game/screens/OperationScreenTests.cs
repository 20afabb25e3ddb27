/*
 * Checks the way through the operations: the list, the details of one operation and the results
 * after it. The constructor records operations 1, 10 and 20 as completed, so 30 is the next to
 * play and 40 the first locked one; many expected values rest on this. Middle measures which tile
 * the list has come to rest on, and Swipe moves the list as a finger does. The remaining tests
 * call the percentage and rank functions directly or drive the panels through their own handlers.
 */
using Corvane.Models;

namespace Corvane.Tests;

public sealed class OperationScreenTests : ItemScreenTest
{
    readonly OperationManager record;

    public OperationScreenTests()
    {
        record = Put("operations", default, new OperationManager(), new RiftManager(), new LootManager()).Get<OperationManager>()!;
        Complete(1, 10, 20);
    }

    static RiftEntryDisplay List => App.Scenes.FindAll<RiftEntryDisplay>().Single();
    static RiftDetailScreen Details => RiftDetailScreen.Instance;
    static viewName Shown => Views.CurrentView!.name;

    /// <summary>
    /// Each call replaces the whole record instead of adding to it. Operation 20 is the one whose
    /// reward is still uncollected, which the test of the prizes needs.
    /// </summary>
    void Complete(params int[] ids) =>
        record.serverData.OperationDatas = [.. ids.Select(id => new SingleOperationData(id, completed: true, rewardCollected: id != 20))];

    /// <summary>
    /// Reads from the tiles of the list, so modDict must be filled; some tests rely on that before
    /// the view is opened.
    /// </summary>
    static FloorData Operation(int id) => List.modDict[id].operationData;

    /// <summary>The tile nearest to the middle of the screen, and how far it is from there.</summary>
    static (int Id, float Distance) Middle() =>
        List.riftEntryModules.Select(tile => (tile.operationData.id, MathF.Abs(tile.Get<Element>()!.MiddlePixel.X - App.Canvas.ScreenSize.X / 2)))
            .MinBy(tile => tile.Item2);

    static void Swipe(float way)
    {
        var start = App.Canvas.ScreenSize / 2;
        var finger = App.Touches.Press(start);
        for (var part = 1; part <= 10; part++)
        {
            App.RunFrame(1 / 60f);
            // The way is split into ten equal steps, one per frame, so that it arrives as a drag
            // and not as a single jump.
            finger.MoveTo(start + new Vector2(way * part / 10, 0));
        }
        // The finger rests before it lifts, so it has no speed left at the release; the longer
        // wait afterwards lets the list settle.
        App.RunFor(0.3f);
        finger.Lift();
        App.RunFor(1.5f);
    }

    [Fact]
    public void The_list_opens_on_the_operation_to_play_next_and_shows_how_far_the_player_is()
    {
        Open(viewName.riftEntryView);
        Assert.Equal(30, Middle().Id);
        Assert.True(Middle().Distance < 2);
        // Operation 20 carries the banner although its reward was not collected; completion alone
        // counts.
        Assert.Equal([1, 10, 20], List.riftEntryModules.Where(tile => tile.completedBanner.IsActive).Select(tile => tile.operationData.id));
        Assert.Equal(40, List.riftEntryModules.First(tile => tile.lockedBanner.IsActive).operationData.id);
        Assert.Equal([30], List.riftEntryModules.Where(tile => tile.glowPulse.IsActive).Select(tile => tile.operationData.id));
    }

    [Fact]
    public void The_menu_names_the_operation_on_which_the_list_opens()
    {
        // Going from no completed operation to two moves the next one along, and the menu and the
        // list must agree each time.
        foreach (var completed in new int[][] { [], [1], [1, 10] })
        {
            Complete(completed);
            Open(viewName.fullMenuView);
            var named = App.Scenes.FindAll<FullMenuDisplay>().Single().operationsModule.Find("next")!.Get<Label>()!.Text;
            Open(viewName.riftEntryView);
            Assert.Equal(Operation(Middle().Id).Title, named);
        }
    }

    /// <summary>
    /// A drag to the right leads to the operation before and one to the left to the operation
    /// after. 3000 goes far beyond the start of the list and ends on the first operation.
    /// </summary>
    [Theory]
    [InlineData(60, 20)]
    [InlineData(-60, 40)]
    [InlineData(0, 30)]
    [InlineData(3000, 1)]
    public void A_swipe_ends_with_an_operation_in_the_middle(float way, int expected)
    {
        Open(viewName.riftEntryView);
        Swipe(way);
        // A touch that does not move is a tap on the middle tile and opens its details, so the
        // test has to go back to the list.
        if (way == 0) Views.GoToPreviousView();
        App.RunFor(0.6f);
        Assert.Equal(expected, Middle().Id);
        Assert.True(Middle().Distance < 2);
    }

    [Fact]
    public void The_wheel_moves_on_by_one_operation()
    {
        Open(viewName.riftEntryView);
        App.RunFor(0.5f);
        // The mouse is put over the list first, so that the wheel turns there.
        App.Touches.Keys.MoveMouse(App.Canvas.ScreenSize / 2);
        App.Touches.Keys.TurnWheel(-1);
        App.RunFor(1);
        Assert.Equal(40, Middle().Id);
        Assert.True(Middle().Distance < 2);
    }

    [Fact]
    public void Enter_chooses_the_operation_in_the_middle()
    {
        Open(viewName.riftEntryView);
        App.RunFor(0.5f);
        App.Touches.Keys.Press(Key.Enter);
        App.RunFor(0.1f);
        App.Touches.Keys.Lift(Key.Enter);
        App.RunFor(0.5f);
        Assert.Equal((viewName.riftDetailScreen, 30), (Views.CurrentView!.name, RiftDetailScreen.Instance.operationData!.id));
    }

    [Fact]
    public void A_locked_operation_can_be_looked_at_but_not_begun()
    {
        Open(viewName.riftEntryView);
        foreach (var (id, isOpen) in new[] { (30, true), (40, false) })
        {
            // The handler of the tile is called directly, because the tile of 40 is not in the
            // middle.
            List.modDict[id].OnEnterPressed();
            App.RunFor(0.6f);
            // The details open in both cases; only the enter button tells the open operation from
            // the locked one.
            Assert.Equal((viewName.riftDetailScreen, isOpen, Operation(id).Title), (Shown, IsShown(Details.enterButton), Details.operationLevelText.Text));
            Views.GoToPreviousView();
            App.RunFor(0.6f);
            Assert.Equal(viewName.riftEntryView, Shown);
        }
    }

    /// <summary>
    /// Each level ahead adds 5 to the loot and 2 to the resources, but no more than 9 levels count:
    /// 15 ahead gives 100 + 9 * 5 = 145 and 100 + 9 * 2 = 118. Levels behind never lower the
    /// resources. They can lower the loot, down to 55 for 12 behind, yet one level behind costs
    /// operation 10 five points and operation 30 none.
    /// </summary>
    [Theory]
    [InlineData(30, 5, 125, 110)]
    [InlineData(30, 0, 100, 100)]
    [InlineData(30, -1, 100, 100)]
    [InlineData(10, -1, 95, 100)]
    [InlineData(61, -12, 55, 100)]
    [InlineData(61, 15, 145, 118)]
    public void Loot_follows_the_distance_between_operation_and_hero(int id, int levelsAhead, int loot, int resources) =>
        Assert.Equal((loot, resources), (RiftDetailScreen.LootPercentage(Operation(id), levelsAhead), RiftDetailScreen.ResourcePercentage(levelsAhead)));

    [Fact]
    public void The_details_tell_the_loot_of_any_level_that_the_operation_climbs()
    {
        Open(viewName.riftEntryView);
        Details.Setup(Operation(10));
        var first = Details.lootText.Text;
        Details.levels[^1].OnRiftLevelModuleSelected();
        // The first level counts as one of the levels, hence the - 1. The loot shown here is the
        // highest that the cases above expect.
        Assert.Equal((Operation(10).enemyStartLevel + FloorData.Levels - 1, "<color=orange>145%"), (Details.levels[^1].LevelNumber, Details.lootText.Text));
        Details.levels[0].OnRiftLevelModuleSelected();
        // Choosing the first level again must give the text from the start, so the percentage is
        // worked out from the chosen level and not added up.
        Assert.Equal(first, Details.lootText.Text);
    }

    [Fact]
    public void The_details_show_the_first_prizes_until_they_were_collected()
    {
        // The reward of operation 10 was collected, so its secondary prizes are due; that of 20
        // was not, so it still shows the first ones.
        foreach (var (id, prizes) in new[] { (10, Operation(10).SecondaryPrizes), (20, Operation(20).firstTimePrizes) })
        {
            Details.Setup(Operation(id));
            Open(viewName.riftDetailScreen);
            Assert.Equal(prizes.Count, Details.rewardParent.Children.Length);
            Views.GoToPreviousView();
            App.RunFor(0.6f);
            // Leaving the view clears the prizes, so those of the next operation do not pile up on
            // them.
            Assert.Empty(Details.rewardParent.Children.ToArray());
        }
        Details.Setup(Operation(20));
        Assert.Equal(("<color=orange>120%", "<color=orange>11-20"), (Details.mapLength.Text, Details.operationEnemyLevels.Text));
    }

    /// <summary>
    /// Positions count from zero and ranks from one, so position 9 is rank 10. The change is the
    /// old position minus the new one: 14 - 9 = +5, and 9 - 12 = -3. Without an earlier entry the
    /// change is +0.
    /// </summary>
    [Theory]
    [InlineData(14, 9, "Rank 10 (+5)")]
    [InlineData(9, 12, "Rank 13 (-3)")]
    [InlineData(9, 9, "Rank 10 (+0)")]
    [InlineData(null, 3, "Rank 4 (+0)")]
    public void The_rank_tells_how_many_places_the_player_has_climbed(int? before, int now, string expected) =>
        Assert.Equal(expected, RiftCompletedView.RankLine(new("me", "Me", now, 30), before is { } position ? new("me", "Me", position, 20) : null));

    [Fact]
    public void The_results_lead_over_the_board_to_the_end()
    {
        var (results, closed) = (RiftCompletedView.Instance, 0);
        results.ClosedView += () => closed++;
        // A click before any results are shown must neither close the view nor use up a step; the
        // counts below would show it.
        results.ProgressClicked();
        Open(viewName.riftCompletedView);
        results.Show(new OperationStatistics { TimeTaken = new(0, 59, 59) }, null);
        // Below one hour the text has only minutes and seconds.
        Assert.Equal("59:59", results.timeTakenValueText.Text);

        results.ProgressClicked();
        App.RunFor(0.2f);
        // The first click hides the results at once, and the loading view stands in until the
        // board is there.
        Assert.Equal((false, true, false),
            (results.operationCompletedContent.IsActive, results.leaderboardLoadingView.IsActive, results.leaderboardContent.IsActive));
        App.RunFor(5);
        Assert.Equal((false, true, 0), (results.leaderboardLoadingView.IsActive, results.leaderboardContent.IsActive, closed));
        results.ProgressClicked();
        // The second click comes before the view has gone, and ClosedView must still be raised
        // just once.
        results.ProgressClicked();
        App.RunFor(1);
        Assert.Equal((1, RiftCompletedView.PanelState.showingNone), (closed, results.state));
    }
}
