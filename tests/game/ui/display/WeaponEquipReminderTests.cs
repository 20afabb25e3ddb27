/*
 * Checks the reminder that an equipment slot is empty although the bag holds something for it.
 * Each test puts a RiftManager with a chosen level into the scene, fills the bag and raises the
 * event of the first room by hand, so no run has to be played. The reminder's effect and the
 * current view are then read.
 */
namespace Corvane.Tests;

public class WeaponEquipReminderTests : DisplayTest
{
    /// <summary>
    /// Level 1 with an item reminds. Taking the item away or starting at level 2 is enough to keep
    /// it quiet.
    /// </summary>
    [Theory]
    [InlineData(1, true, true)]
    [InlineData(1, false, false)]
    [InlineData(2, true, false)]
    public void A_run_that_begins_reminds_of_an_empty_slot_that_the_bag_could_fill(int level, bool hasItem, bool reminds)
    {
        App.Scenes.Add(new SceneObject("operations", new RiftManager { currentRiftLevel = level }));
        App.RunFrame(1 / 60f);
        if (hasItem) InventoryManager.Instance.GetAll().Add(new EquippableItem(DataStore.EquippableLookup["rifle_dustwalker"]!, level: 1));
        RiftManager.E_StartedFirstRoom.Raise();
        Assert.Equal(reminds, Find<WeaponEquipReminder>().effect.IsActive);
    }

    [Fact]
    public void The_reminder_leads_to_the_bag()
    {
        App.Scenes.Add(new SceneObject("operations", new RiftManager { currentRiftLevel = 1 }));
        Views.ChangeView(viewName.riftView);
        App.RunFor(1);
        InventoryManager.Instance.bag.Add(new EquippableItem(DataStore.EquippableLookup["rifle_dustwalker"]!, level: 1));
        RiftManager.E_StartedFirstRoom.Raise();
        App.RunFor(0.1f);
        // The key is held for a tenth of a second so that some frames see it, and the second after
        // it gives the view time to change.
        App.Touches.Keys.Press(Key.I);
        App.RunFor(0.1f);
        App.Touches.Keys.Lift(Key.I);
        App.RunFor(1);
        Assert.Equal(viewName.inventoryView, Shown);
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.riftView, Shown);
    }

    [Fact]
    public void Whoever_fills_the_last_slot_is_reminded_no_longer()
    {
        App.Scenes.Add(new SceneObject("operations", new RiftManager { currentRiftLevel = 1 }));
        App.RunFrame(1 / 60f);
        var bag = InventoryManager.Instance;
        string[] found = ["rifle_dustwalker", "helmet_emberwake_helm"];
        foreach (var id in found) bag.bag.Add(new EquippableItem(DataStore.EquippableLookup[id]!, level: 1));
        RiftManager.E_StartedFirstRoom.Raise();
        // Goes through a copy, because the loop takes items out of the bag. The reminder must
        // still be on before the second item is equipped, since one slot can yet be filled.
        foreach (var item in bag.bag.ToArray())
        {
            Assert.True(Find<WeaponEquipReminder>().effect.IsActive);
            bag.Remove(item);
            Hero.Equip(item);
        }
        Assert.False(Find<WeaponEquipReminder>().effect.IsActive);
    }
}
