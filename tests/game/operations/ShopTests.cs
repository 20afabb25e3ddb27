/*
 * Plays the shop room of an operation: three cards are dealt into OperationShop.modules, applying
 * one of them ends the visit, and the run goes on to the map or the next room. The tests drive the
 * running game and use Await to hold until cards or views have reached a state, because dealing
 * and view changes take game time. The last test leaves the shop aside and uses the items
 * themselves on Hero and Run.
 */
namespace Corvane.Tests;

public sealed class ShopTests() : OperationTest(20, RoomKeys.SHOP_ROOM_1)
{
    static T Item<T>() where T : RiftItemData => App.Definitions.All<RiftItemData>().OfType<T>().First();

    [Fact]
    public void One_of_three_things_is_taken_and_the_room_counts()
    {
        Await(() => OperationShop.modules.Count == 3 && OperationShop.modules.TrueForAll(card => card.title.Text.Length > 0));
        // The room counts as completed before anything is taken, while the level moves from 11 to
        // 12 only with the pick.
        Assert.Equal((11, true, viewName.riftShopView), (Run.currentRiftLevel, Room.GridPosition.completed, ViewManager.instance.CurrentView!.name));
        OperationShop.modules[1].OnApplyButtonPress();
        // The same card is pressed twice, yet the level checked below is only one higher.
        OperationShop.modules[1].OnApplyButtonPress();
        Assert.False(OperationShop.modules[0].button.IsInteractive);
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView);
        Assert.Equal(12, Run.currentRiftLevel);
        Room.Object.Find("MapPortal")!.GetBelow<InteractiveItem>()!.Actions[0].InvokeAction();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftMapView);
        Assert.Contains(Map.Instance.roomModules, module => module.IsAccessible);
    }

    /// <summary>Orbs fly on into the room of the shop, which opens only once.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.7f)]
    [InlineData(1.4f)]
    [InlineData(3)]
    public void A_pick_waits_until_the_shop_is_over(float seconds)
    {
        Await(() => OperationShop.modules.Count == 3 && ViewManager.IsAtRest);
        OperationShop.modules[0].OnApplyButtonPress();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView && ViewManager.IsAtRest);
        ArtifactManager.serverData.loadoutDictionary[4] = "artifact_66";
        // Kept to tell the next shop from this one, since the three cards of the old room could
        // otherwise satisfy the wait below.
        var room = Room;
        Run.EnterRoom(Run.current_floor!.GetGridPosition(0, 1)!);
        // Shifts the moment at which the experience arrives, from early in the change of rooms
        // (0.1) to well after its start (3).
        App.RunFor(seconds);
        BuffXpManager.AddXP(60);
        Await(() => Room != room && OperationShop.modules.Count == 3 && OperationShop.modules.TrueForAll(card => card.title.Text.Length > 0));
        App.RunFor(2);
        OperationShop.modules[0].OnApplyButtonPress();
        Await(() => RiftBuffSelect.modules is [{ artifactData: not null }]);
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView && ViewManager.IsAtRest);
    }

    /// <summary>A touch counts before the card has turned.</summary>
    [Fact]
    public void Quick_fingers_get_as_much_as_others()
    {
        Await(() => OperationShop.modules is [{ riftItemData: not null }, ..]);
        // The wait above asks only for the data and not for the title, so the value must already
        // be rolled at that point.
        Assert.True(OperationShop.modules[0].rolledValue > 0);
        OperationShop.modules[0].OnApplyButtonPress();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView);
    }

    [Fact]
    public void Things_give_what_their_cards_say()
    {
        Hero.SetCurrentHealth(0.5f);
        Item<HealthItemData>().UseItem(30);
        // Half of the health plus 30 percent of the maximum makes 0.8 of it.
        Assert.Equal(Hero.MaxHealth * 0.8f, Hero.CurrentHealth, 0.01f);
        Assert.Equal("Restore <color=#00FFFD>30%</color> health", Item<HealthItemData>().GetDescription(30));

        var coins = Item<OperationCurrencyItemData>();
        // The cast cuts off the fraction, so a quantity of 12 would be worth 14 and not 14.4.
        var worth = (int)(coins.quantity * 1.2f);
        coins.UseItem(coins.GetQuantity());
        Assert.Equal(worth, Run.currentOperationStatistics.CollectedItems[coins.currencyData]);
        Assert.Contains($">{worth}<", coins.GetDescription(coins.GetQuantity()));

        var before = App.Scenes.FindAll<EquippableItemSpawn>().Count;
        Item<OperationRandomEquippableItemData>().UseItem(1);
        Assert.Equal(before + 1, App.Scenes.FindAll<EquippableItemSpawn>().Count);
    }
}
