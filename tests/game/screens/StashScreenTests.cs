/*
 * Moves items between bag and stash with one button and checks after each move both lists and what
 * is selected. InBag and InStash read the selection of either side, and the side that has one
 * decides which way the button sends. After a move the selection passes to an item left on the
 * same side, or to the other side once that is empty.
 */
using Corvane.UI;

namespace Corvane.Tests;

public class StashScreenTests : ItemScreenTest
{
    static StashInventoryViewController Screen => App.Scenes.FindAll<StashInventoryViewController>()[0];
    static CVButton Send => Screen._moveArrowTransform.GetAbove<CVButton>()!;

    static EquippableItem? InBag => Screen.inventoryBagContainer.selectedInventoryEquipSlot?.item;
    static EquippableItem? InStash => Screen._stashSlotInventoryContainer.selectedStashSlot?.item;

    [Fact]
    public void Items_go_over_one_after_the_other_and_come_back_to_the_end_of_the_bag()
    {
        var (first, second) = (Find(Helmet), Find(Arms));
        Open(viewName.stashView);
        Assert.Equal((first, null), (InBag, InStash));
        Tap(Send);
        Assert.Equal((second, null), (InBag, InStash));
        Tap(Send);
        Assert.Equal((null, first), (InBag, InStash));
        Assert.Equal([first, second], Stash);
        Assert.All(Stash, item => Assert.Equal(ItemState.stashed, item.CustomItemData.State));

        // Choosing in the stash turns the direction round. The second item goes back first, so the
        // bag ends in reversed order.
        Tap(Screen._stashSlotInventoryContainer.items[1]);
        Tap(Send);
        Assert.Equal([second], Bag);
        Assert.Equal([first], Stash);
        Assert.Equal((null, first), (InBag, InStash));
        Tap(Send);
        Assert.Equal([second, first], Bag);
        Assert.Equal((second, null), (InBag, InStash));
        Assert.Equal(Bag, Screen.inventoryBagContainer.items.Select(cell => cell.item));

        // A new visit starts with the first item of the bag, now the second one, whatever was
        // selected before.
        Open(viewName.mainView);
        Open(viewName.stashView);
        Tap(Send);
        Assert.Equal([first], Bag);
        Assert.Equal([second], Stash);
    }

    [Fact]
    public void What_has_no_room_stays_where_it_is()
    {
        var (carried, stored) = (Find(Helmet), Make(Arms));
        // One item on each side and room for one: neither way is open, and a refused item stays
        // selected.
        StashManager.Instance.Stash(stored);
        (StashManager.Instance.capacity, InventoryManager.Instance.capacity) = (1, 1);
        Open(viewName.stashView);
        Tap(Send);
        Assert.Equal("Your stash is full", ((NotificationPopupView)Views.notificationView!)._message.Text);
        Tap(Screen._stashSlotInventoryContainer.items[0]);
        Tap(Send);
        Assert.Equal([carried], Bag);
        Assert.Equal([stored], Stash);
        Assert.Equal(stored, InStash);
    }

    [Fact]
    public void With_nothing_to_move_there_is_no_button()
    {
        Open(viewName.stashView);
        Assert.False(Send.Object.IsActive);
    }
}
