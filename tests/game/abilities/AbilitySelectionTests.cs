/*
 * Checks when the selection panel lets an ability into a slot and what it tells the player
 * otherwise. The constructor builds the game canvas and its first view before the panel, because
 * refusals are read from the alert's text. Assign chooses an ability and a slot, and AssertRefused
 * adds that the slots stay as they were.
 */
namespace Corvane.Tests;

public sealed class AbilitySelectionTests : AbilityTest
{
    readonly AbilitySelectionPanel panel = new();

    public AbilitySelectionTests()
    {
        App.Scenes.Add(GameCanvas.Template.Build());
        Step();
        ViewManager.instance.InitialView();
        Put("panel", default, new Element(), panel);
    }

    public override void Dispose()
    {
        // The inventory is static and would carry over into later tests.
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    [Fact]
    public void An_ability_gets_its_place_unless_something_speaks_against_it()
    {
        // Nothing has given it to the hero yet, though it has a place from the start.
        AssertRefused("C1A4", "which you have yet to find");
        AssertRefused("C1A9", "level is too low");
        Player.classInfo.PlayerXpData.normalLevel = 3;
        AssertRefused("C1A9", "which you have yet to find");
        PlayfabManager.InventoryItems = [new() { ItemId = ArtifactManager.GetArtifactOfAbility("C1A9")!.localItemID, RemainingUses = 1 }];
        // A cooldown in slot 0 blocks the change although slot 2 is asked for.
        Abilities.Abilities[0]!.currentCoolDownTime = 1;
        AssertRefused("C1A9", "Ready in");
        Abilities.Abilities[0]!.currentCoolDownTime = 0;
        Assign("C1A9", 3);
        Assert.Equal(("C1A9", "C1A9"), (Abilities.currentAblities.slots[3], Abilities.Abilities[3]!.data.id));
        Assert.True(Abilities.currentAblities.IsDirty);
        AssertRefused("C1A9", "already");
    }

    void Assign(string id, int slot)
    {
        AbilitySelectionPanel.displayedData = Data<AbilityData>(id);
        panel.AssignAbility(slot);
    }

    void AssertRefused(string id, string reason)
    {
        // A copy, since the live array compared with itself would prove nothing.
        var before = Abilities.currentAblities.slots.ToArray();
        Assign(id, 2);
        Assert.Equal(before, Abilities.currentAblities.slots);
        Assert.Contains(reason, AlertModule.Instance.textMessage.Text);
    }
}
