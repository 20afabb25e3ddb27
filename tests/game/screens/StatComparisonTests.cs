/*
 * Checks how the item popup compares a found item with the equipped one, and how stat values are
 * written. The popup tests prepare items with Make or Roll, put them in the bag, open the
 * inventory, tap the first bag slot and then read the popup through List. The percentages are
 * measured from the smaller value, so 125 against 100 gives 25 and 100 against 125 gives -25,
 * while a zero on the equipped side gives 0.
 */
using Corvane.UI;

namespace Corvane.Tests;

public class StatComparisonTests : ItemScreenTest
{
    /// <summary>
    /// Looked up anew at each use, so the inventory controller must already be in a scene; with
    /// none there the index throws.
    /// </summary>
    static ItemDetailsPopupStatView List => App.Scenes.FindAll<ShipInventoryViewController>()[0].actionableInventoryItemDetailsPopup._statView;

    static EquippableItem Roll(string id, bool isBest)
    {
        var item = Make(id);
        item.PredeterminedRoll(isBest);
        return item;
    }

    /// <summary>The percentage is always that by which the larger value is above the smaller.</summary>
    [Theory]
    [InlineData(125, 100, 25)]
    [InlineData(100, 125, -25)]
    [InlineData(80, 80, 0)]
    [InlineData(80, 0, 0)]
    public void Amounts_are_compared_with_each_other(float incoming, float equipped, float difference) =>
        Assert.Equal(difference, ItemDetailsPopupStatView.GetPercentageDifference(incoming, equipped, ModifierStatType.Health, [EquippableSlotType.Helmet]));

    /// <summary>Also of the time to reload, which is better the shorter it is.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_gun_that_is_better_in_every_way_is_so_in_every_line(bool isBetter)
    {
        // The hero wears the opposite roll of the same rifle, so both guns have the same lines and
        // one is better in each.
        Hero.Equip(Roll(Rifle, !isBetter));
        var found = Roll(Rifle, isBetter);
        Bag.Add(found);
        Open(viewName.inventoryView);
        Tap(App.Scenes.FindAll<ShipInventoryViewController>()[0].inventoryBagContainer.items[0]);

        // The damage line is held apart from statViews and has to be added by hand to be checked
        // with the rest.
        var lines = List.statViews.Prepend(List.dpsStatView).Where(IsShown).ToList();
        Assert.Equal(5, lines.Count);
        foreach (var line in lines)
        {
            var note = line.Object.Find("note")!.Get<Label>()!;
            // The sign follows the number and the colour follows the benefit: a better gun reloads
            // in less time, so its reload line is '-' and still Style.Good.
            var rises = isBetter != (line.modifierStatType == ModifierStatType.Reload_Time);
            Assert.Equal((isBetter ? Style.Good : Style.Danger, rises ? '+' : '-'), (note.Color, note.Text[0]));
        }

        // Now the popup shows the equipped gun itself. The lines were kept by ToList, so the same
        // ones are checked for a hidden note.
        List.Setup(Hero.shipEquippedItems.EquippedWeapon!);
        Assert.All(lines, line => Assert.False(line.Object.Find("note")!.IsActive, $"{line} compares the gun with itself"));
    }

    /// <summary>What stands behind the point does not count in play.</summary>
    [Fact]
    public void Health_is_the_same_number_wherever_it_stands()
    {
        // The fraction is cut off, not rounded: 15,988.6 has to read 15,988 and not 15,989 in all
        // three places.
        Give(ModifierStatType.Health, 15_988.6f);
        var (hero, all) = (new ShipStatView(), new DetailedStatsView());
        App.Scenes.Add(new SceneObject("lists", new Element()).With(hero.Build(), all.Build()));
        hero.Setup(null, EquippableSlotType.Helmet);
        Assert.Equal(["15,988", "15,988", "15,988"], [hero.mainStats[0]._stat.Text, hero.statViews[0]._stat.Text, all.statViews[0]._stat.Text]);
    }

    /// <summary>A saved item keeps the roll of an attribute that its definition has lost.</summary>
    [Fact]
    public void An_attribute_that_is_no_more_is_not_shown()
    {
        var item = Make(Helmet);
        item.CustomItemData.Attribute = 40;
        // The item is rebuilt from its custom data, so the attribute has to be set before this
        // call.
        item.ReConstructServerItem();
        Bag.Add(item);
        Open(viewName.inventoryView);
        Tap(App.Scenes.FindAll<ShipInventoryViewController>()[0].inventoryBagContainer.items[0]);
        Assert.Empty(List.attributeViews);
    }
}
