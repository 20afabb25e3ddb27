/*
 * Checks the loot bot panel and the portal animation that belongs to it. The constructor registers
 * a drop table for the legendary bot and adds the portal scene, which the tests then reach through
 * LootBotPanel.Instance and LootPortalManager.Instance. The tests cover the odds, the countdown to
 * a sure legendary item, the sample of possible items and the skipping of the animation.
 */
using Corvane.Models.Playfab;

namespace Corvane.Tests;

public class LootBotScreenTests : ItemScreenTest
{
    public LootBotScreenTests()
    {
        var loot = Put("loot", default, new LootManager()).Get<LootManager>()!;
        // The weights add up to 100, so one item is epic with a chance of 0.88 and legendary with
        // 0.12.
        var table = new RandomResultTable("legendary_bot_table",
            [new(ResultTableNodeType.ItemId, "epic_items_bot", 88), new(ResultTableNodeType.ItemId, "legendary_items_bot", 12)]);
        loot.SetDropTables(new(new() { [table.TableId] = table }));
        App.Scenes.Add(PortalScene.Build());
    }

    static LootBotPanel Screen => LootBotPanel.Instance;

    /// <summary>
    /// The text gives the chance of at least one hit in three: for 0.1 it is 1 - 0.9 * 0.9 * 0.9 =
    /// 0.271. A chance of zero is shown as a dash.
    /// </summary>
    [Theory]
    [InlineData(0, "-")]
    [InlineData(0.1f, "27.10%")]
    [InlineData(0.5f, "87.50%")]
    public void Odds_are_those_of_any_of_three_items(float chance, string text) => Assert.Equal(text, DropPercentageView.Describe(chance));

    /// <summary>
    /// After 18 openings 2 are left and the bar stands at 18 / 20 = 0.9. From 19 on the number
    /// gives way to the tick and the bar is full, since the next opening is the twentieth. Missing
    /// data counts as no openings.
    /// </summary>
    [Theory]
    [InlineData(null, "20", 0)]
    [InlineData(18, "2", 0.9f)]
    [InlineData(19, "", 1)]
    [InlineData(20, "", 1)]
    [InlineData(21, "", 1)]
    public void The_way_to_the_sure_legendary_item_is_counted_down(int? opened, string number, float part)
    {
        PlayfabManager.BotOpenData = opened is { } count ? new() { ["legendary_lootbot"] = count } : null;
        Open(viewName.lootBotView);
        App.RunFor(2);
        var display = Screen.guaranteeDisplay;
        Assert.Equal((number, number.Length == 0), (display.numberText.Text, IsShown(display.tickImage)));
        Assert.Equal(part, display.slider.Value, 0.001f);
        Screen._epicLootBotModule.SelectBot();
        Assert.False(IsShown(display));
    }

    [Fact]
    public void The_sample_holds_what_the_bot_can_give_and_tells_its_stats()
    {
        Open(viewName.lootBotView);
        var tiles = Screen.potentialDisplay.moduleList.FindAll(IsShown);
        Assert.Equal(10, tiles.Count);
        Assert.All(tiles, tile => Assert.True(tile.itemData!.rarityData.rarity is Rarity.RarityKey.epic or Rarity.RarityKey.legendary));
        // With three items, epic is 1 - 0.12³ = 99.8% and legendary is 1 - 0.88³ = 31.9%.
        Assert.Equal(["Epic item 99.8%", "Legendary item 31.9%"],
            App.Scenes.FindAll<ItemOddDescriptor>().Select(odds => $"{odds.itemText.Text} {odds.percentageText.Text}"));

        // Tiles without an item are left out, and DistinctBy makes sure that the two taps below go
        // to different items.
        var equipment = tiles.FindAll(tile => tile.item is not null).DistinctBy(tile => tile.itemData).ToList();
        var stats = Screen.potentialDisplay.statsRect;
        Tap(equipment[0]);
        Tap(equipment[1]);
        Assert.Equal((equipment[1].item, Screen.potentialDisplay.openSize), (Screen.potentialDisplay.statsView.item, stats.Size));
        // A second tap on the chosen tile closes the stats, while a tap on another tile switches
        // them over.
        Tap(equipment[1]);
        Assert.Equal((null, Screen.potentialDisplay.closeSize), (Screen.potentialDisplay.statsView.item, stats.Size));
    }

    [Fact]
    public void A_tap_skips_to_the_burst_and_no_further()
    {
        Open(viewName.lootBotView);
        var portal = LootPortalManager.Instance;
        portal.StartGemBreakdown(null);
        App.RunFor(0.2f);
        Tap(portal.skipArea.Get<Corvane.Engine.Button>()!);
        // Tap itself runs the app for 0.3 seconds after the skip, which the margin of 0.4 allows
        // for.
        Assert.InRange(portal.director.Time, portal.firstSkipTime, portal.firstSkipTime + 0.4f);
        var time = portal.director.Time;
        portal.Skip();
        // No frame runs between the two readings, so the times can be compared exactly.
        Assert.Equal(time, portal.director.Time);
    }
}
