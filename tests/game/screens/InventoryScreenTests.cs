/*
 * Checks the bag and the equipped slots of the inventory view: selecting, comparing, equipping,
 * identifying and fusing items, and the detail view behind the picture. Find and Make supply the
 * items, mostly before the view is opened, and taps on cells and popup buttons then drive
 * ShipInventoryViewController. Its current slot is the shared state, since the popups show that
 * slot and their buttons act on it. The tests therefore check Bag, Hero and Selected together
 * after a step.
 */
namespace Corvane.Tests;

public class InventoryScreenTests : ItemScreenTest
{
    static ShipInventoryViewController Screen => App.Scenes.FindAll<ShipInventoryViewController>()[0];
    static InventoryBagContainer Grid => Screen.inventoryBagContainer;
    static ActionableInventoryItemDetailsPopup Popup => Screen.actionableInventoryItemDetailsPopup;

    /// <summary>
    /// Null when nothing is selected and also when the selected slot is empty.
    /// </summary>
    static EquippableItem? Selected => Screen.currentSlot?.Slot.item;

    /// <summary>
    /// Reads the first line of the statistics, so it holds only as long as health stands there.
    /// </summary>
    static Label HealthChange => Screen.detailedStats.statViews[0].Object.Find("note")!.Get<Label>()!;

    /// <summary>
    /// Searches by item and not by place, because equipping and fusing move the others within the
    /// grid.
    /// </summary>
    static InventoryItemSlot Cell(EquippableItem item) => Grid.items.Find(cell => cell.item == item)!;

    /// <summary>So far up, one item is not worth a level, which would be celebrated over the bag. Tells the experience.</summary>
    int ReachHighLevel()
    {
        HeroManager.Instance.SetLevels(40);
        return Player.classInfo.PlayerXpData!.xP;
    }

    [Fact]
    public void Only_the_item_under_the_mouse_tells_its_name()
    {
        var cells = new[] { Find(Helmet), Find(Arms) };
        Open(viewName.inventoryView);
        foreach (var pointed in cells)
        {
            App.Touches.Keys.MoveMouse(Cell(pointed)._outer_backing.MiddlePixel);
            App.RunFor(0.1f);
            Assert.Equal([pointed], cells.Where(item => !Cell(item)._itemDisplayName.IsHidden));
            // A note on health appears only for an item that would change it.
            Assert.Equal(pointed.GetStatModifier(ModifierStatType.Health) > 0, IsShown(HealthChange));
        }
    }

    [Fact]
    public void The_arrow_keys_lead_through_the_bag_and_Enter_puts_on_what_they_found()
    {
        // The arms lie last, behind five helmets. Enter on any other cell would put on a helmet
        // and leave the slot for arms empty.
        foreach (var id in (string[])[Helmet, Helmet, Helmet, Helmet, Helmet, Arms]) Find(id);
        var wanted = Bag[5];
        Open(viewName.inventoryView);
        foreach (var key in (Key[])[Key.Left, Key.Right, Key.Down, Key.Down, Key.Enter])
        {
            App.Touches.Keys.Press(key);
            App.RunFor(0.1f);
            App.Touches.Keys.Lift(key);
            App.RunFor(0.3f);
        }
        Assert.Equal(wanted, Hero.shipEquippedItems.EquippedArms);
    }

    /// <summary>What was worn goes to the end of the bag. When that is the place that the new item has left, it is selected.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_gun_out_of_the_bag_is_compared_and_put_on(int place)
    {
        var worn = Make(Rifle);
        Hero.Equip(worn);
        Bag.AddRange([Make(Helmet), Make(Helmet)]);
        var found = Make(Rifle, 9);
        // Replaces one of the two helmets, so the bag keeps two places and the new item lies first
        // or last.
        Bag[place] = found;
        Open(viewName.inventoryView);
        Assert.Equal($"{Hero.MaxHealth:#,0}", App.Scenes.FindAll<StatView>().Find(line => line.modifierStatType == ModifierStatType.Health)!._stat.Text);

        Tap(Cell(found));
        Assert.Equal("6 sparks", Popup.fuseAmountText.Text);
        // The item from the bag and the worn one stand side by side, each in its own popup.
        Assert.Equal(("In Bag", "Equipped"), (Popup.itemView.itemStateText.Text, Screen.basicInventoryItemDetailsPopup.itemView.itemStateText.Text));
        Assert.True(IsShown(Popup) && IsShown(Screen.basicInventoryItemDetailsPopup) && IsShown(Screen.playerLevelView));

        Tap(Popup._equipButton);
        // The hero, the manager and the shooting each hold the weapon, and all three have to
        // change together.
        Assert.Equal((found, found), (Hero.shipEquippedItems.EquippedWeapon, HeroManager.Instance.equippedDictionary[EquippableSlotType.Weapon]));
        Assert.Equal(found.ItemData, Hero.heroShooting.currentWeaponData);
        // From place 1 the bag turns from helmet, found into helmet, worn, so the same place now
        // holds the worn gun. From place 0 it holds the helmet that moved up, and nothing stays
        // selected.
        Assert.Equal(worn, Bag[^1]);
        Assert.Equal(Bag, Grid.items.Select(cell => cell.item));
        Assert.Equal((ItemState.equipped, ItemState.none), (found.CustomItemData.State, worn.CustomItemData.State));
        Assert.Equal(place == 1 ? worn : null, Selected);
        Assert.Equal(place == 1, IsShown(Popup));
    }

    [Fact]
    public void Into_an_empty_slot_an_item_goes_alone_and_nothing_else_is_touched()
    {
        var (first, second) = (Find(Helmet), Find(Arms));
        // Zero marks the item as not looked at yet.
        App.Preferences.Set("ViewedItem_" + second.CustomItemData.PlayFabInstanceId, 0);
        Open(viewName.inventoryView);
        var slot = Screen._equipSlotsContainer.GetSlot(EquippableSlotType.Helmet);
        Tap(slot);
        Assert.Null(Selected);

        Tap(Cell(first));
        Assert.False(IsShown(Screen.basicInventoryItemDetailsPopup));
        Tap(Popup._equipButton);
        Assert.Null(Selected);
        Assert.False(IsShown(Popup));
        Assert.Equal([second], Bag);
        // Despite its name, Seen is true as long as the item is still new, and it turns false with
        // the first tap.
        Assert.True(Cell(second).Seen, "Nobody has looked at the other item yet");

        Tap(slot);
        Assert.Equal(first, Selected);
        // What is worn already cannot be put on again.
        Assert.False(CanPress(Popup._equipButton));
    }

    [Fact]
    public void A_second_tap_drops_the_selection_and_a_first_one_the_mark_of_what_is_new()
    {
        var item = Find(Helmet);
        App.Preferences.Set("ViewedItem_" + item.CustomItemData.PlayFabInstanceId, 0);
        Open(viewName.inventoryView);
        Assert.False(Cell(item)._newNotification.IsHidden);
        Tap(Cell(item));
        Assert.Equal((item, true, false), (Selected, Cell(item)._newNotification.IsHidden, Cell(item).Seen));
        Tap(Cell(item));
        Assert.Null(Selected);
        Assert.False(IsShown(Popup) || IsShown(Screen.playerLevelView));
    }

    /// <summary>Whoever is hit while an item is identified finds himself outside, and comes back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_unidentified_can_only_be_identified_and_that_is_never_lost(bool leaves)
    {
        var (item, other) = (Find(Legendary), Find(Helmet));
        Open(viewName.inventoryView);
        Tap(Cell(item));
        Assert.Equal(("???", "???", "?"), (Popup.itemView.itemNameText.Text, Popup._statView.dpsStatView._stat.Text, Cell(item)._itemLevelText.Text));
        Assert.False(CanPress(Popup._equipButton) || CanPress(Popup._fuseButton));
        // Calls the action past the disabled button, so the action itself has to refuse.
        Screen.EquipItem();
        Assert.Equal([item, other], Bag);

        Tap(Popup._identifyButton);
        // While the item is being identified, the selection does not move to another cell.
        Tap(Cell(other));
        Assert.Equal(item, Selected);
        // Leaving breaks off the display but not the identification, which must be complete on
        // return.
        if (leaves)
        {
            Open(viewName.mainView);
            Open(viewName.inventoryView);
            Tap(Cell(item));
        }
        else App.RunFor(2);
        Assert.Equal(ItemState.none, item.CustomItemData.State);
        Assert.Equal("1", Cell(item)._itemLevelText.Text);
        Assert.True(CanPress(Popup._equipButton) && CanPress(Popup._fuseButton));
        Assert.Single(Popup._statView.attributeViews);
        Tap(Cell(other));
        Assert.Equal(other, Selected);
    }

    [Fact]
    public void Fusing_turns_an_item_into_experience_and_goes_on_with_the_next()
    {
        var experience = ReachHighLevel();
        var (fused, heard) = (Find(Helmet), 0);
        var next = Find(Arms);
        Hero.Equip(Make(Rifle));
        // The event is static and would keep the handler beyond this test, so it is removed again
        // at the end.
        ShipInventoryViewController.SE_PlayerFusedItem += Count;
        Open(viewName.inventoryView);
        Tap(Cell(fused));
        Tap(Popup._fuseButton);
        Assert.Equal([next], Bag);
        // The selection passes to the next item, so a second press on the same button fuses that
        // one.
        Assert.Equal(next, Selected);
        Assert.True(Player.classInfo.PlayerXpData!.xP > experience);

        Tap(Popup._fuseButton);
        Assert.Empty(Bag);
        Assert.Null(Selected);
        // A worn item can be fused from its slot, which empties it. That is the third fusing that
        // was heard.
        var slot = Screen._equipSlotsContainer.GetSlot(EquippableSlotType.Weapon);
        Tap(slot);
        Tap(Popup._fuseButton);
        Assert.Null(slot.item);
        Assert.Null(Hero.shipEquippedItems.EquippedWeapon);
        Assert.False(IsShown(Popup));
        Assert.Equal(3, heard);
        ShipInventoryViewController.SE_PlayerFusedItem -= Count;

        void Count() => heard++;
    }

    [Fact]
    public void A_legendary_item_is_fused_after_a_yes_and_nothing_but_that_item()
    {
        ReachHighLevel();
        var (item, next) = (Find(Legendary), Find(Helmet));
        // An unidentified item cannot be fused, so it is made known first.
        item.CustomItemData.SetState(ItemState.none);
        Open(viewName.inventoryView);
        Tap(Cell(item));
        Tap(Popup._fuseButton);
        App.RunFor(0.5f);
        // Declining must keep both the item and the selection.
        ConfirmationPopup.Instance.OnDeclineButtonPress();
        App.RunFor(0.7f);
        Assert.Equal([item, next], Bag);
        Assert.Equal(item, Selected);

        Tap(Popup._fuseButton);
        App.RunFor(0.5f);
        // After the first yes the next item becomes the selected one, and the second yes must not
        // fuse it as well.
        for (var i = 0; i < 2; i++) ConfirmationPopup.Instance.OnAcceptButtonPress();
        App.RunFor(0.7f);
        Assert.Equal([next], Bag);
        Assert.Equal(next, Selected);
        Assert.Equal(viewName.inventoryView, Views.CurrentView!.name);
    }

    [Fact]
    public void A_tap_on_the_picture_shows_all_about_an_item_that_is_known()
    {
        var (unknown, item) = (Find(Legendary), Find(Helmet));
        Open(viewName.inventoryView);
        Tap(Cell(unknown));
        // The picture of an unidentified item leads nowhere.
        Tap(Popup.itemView);
        Assert.Equal(viewName.inventoryView, Views.CurrentView!.name);
        Tap(Cell(item));
        Tap(Popup.itemView);
        App.RunFor(0.5f);
        Assert.Equal(viewName.itemDetailView, Views.CurrentView!.name);
        Assert.Equal(item.StatModifiers.Count, ItemDetailViewController.Instance._itemDetailStatView.statViews.Count(IsShown));

        Views.GoToPreviousView();
        App.RunFor(0.8f);
        // Coming back from the details starts without a selection.
        Assert.Null(Selected);
        Assert.False(IsShown(Popup));
    }

    [Fact]
    public void The_tutorial_can_withhold_a_button()
    {
        var item = Find(Helmet);
        Screen.SetActionablePopupSpecialState(ActionableInventoryItemDetailsPopup.SpecialState.nofuse);
        Open(viewName.inventoryView);
        Tap(Cell(item));
        Assert.Equal((true, false), (CanPress(Popup._equipButton), CanPress(Popup._fuseButton)));
        Screen.SetActionablePopupSpecialState(ActionableInventoryItemDetailsPopup.SpecialState.noequip);
        // The popup is already open, so the new state shows only once the popups are set up again.
        Screen.SetupItemPopups();
        Assert.Equal((false, true), (CanPress(Popup._equipButton), CanPress(Popup._fuseButton)));
    }

    [Fact]
    public void The_view_of_an_item_opened_by_itself_shows_one_that_is_known()
    {
        // The unidentified item lies first in the bag and has to be passed over.
        Find(Legendary);
        var known = Find(Helmet);
        Open(viewName.itemDetailView);
        Assert.Equal(known, ItemDetailViewController.Instance._selectedInventoryEquipSlot.item);
    }

    [Fact]
    public void Every_item_finds_room_in_its_popup()
    {
        Bag.AddRange(DataStore.EquippableLookup.itemDataList.Where(data => data.rarityData.rarity != Rarity.RarityKey.none).Select(data => Make(data.Id)));
        Open(viewName.inventoryView);
        // Runs over a copy, so the loop does not depend on the list staying the same while cells
        // are selected.
        foreach (var cell in Grid.items.ToArray())
        {
            // An unidentified item hides its values, and only a known one fills the popup with all
            // its lines.
            cell.item!.CustomItemData.SetState(ItemState.none);
            Grid.SelectSlot(cell);
            var (popup, model, button) = (Popup.Get<Element>()!.CanvasArea, Popup.itemView.model.Get<Element>()!.ActualSize,
                Popup._equipButton.Get<Element>()!.CanvasArea);
            // Y grows downwards, so the button has to end at a smaller value than the popup, and
            // the model must keep more than 90 units of height.
            Assert.True(model.Y > 90 && button.End.Y < popup.End.Y,
                $"{cell.item.ItemData.Id}: {model.Y} units for the model, buttons end at {button.End.Y} of {popup.End.Y}");
        }
    }
}
