/*
 * Checks the collection of artifacts in its two uses: opened from a slot of the loadout, where it
 * offers only fitting kinds and can fill or empty that slot, and opened by itself, where it only
 * shows. Loadout and Collection are separate panels, so a test taps a slot in the first, lets the
 * view change, and goes on in the second. The inventory is static; it is set in the constructor
 * and emptied in Dispose.
 */
using static ArtifactTags;

namespace Corvane.Tests;

public sealed class ArtifactScreenTests : ItemScreenTest
{
    /// <summary>
    /// The constructor grants the first once and the second twice; the third is not owned.
    /// </summary>
    const string Ability = "artifact_31", Stat = "artifact_12", Missing = "artifact_17";

    public ArtifactScreenTests() => PlayfabManager.InventoryItems = [new() { ItemId = Ability, RemainingUses = 1 }, new() { ItemId = Stat, RemainingUses = 2 }];

    public override void Dispose()
    {
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    static ArtifactPanel Collection => App.Scenes.FindAll<ArtifactPanel>()[0];
    static ArtifactSelectionPanel Loadout => App.Scenes.FindAll<ArtifactSelectionPanel>()[0];

    static IEnumerable<ArtifactTags> Tabs => Collection.tabButtons.Where(IsShown).Select(tab => tab.ArtifactTags);

    /// <summary>
    /// Finds only tiles of the tab that is open, and throws when the artifact is not among them.
    /// </summary>
    static ItemArtifactModule Tile(string id) => Collection.container.items.Cast<ItemArtifactModule>().First(tile => tile.data!.localItemID == id);

    [Fact]
    public void A_slot_is_filled_out_of_the_collection_and_emptied_again()
    {
        Open(viewName.ArtifactSelectionPanel);
        // Two of the four ability slots are filled from the start, and slot 2 is an empty one, so
        // assigning there raises the count to 3.
        Assert.Equal("ABILITY (2/4)", Loadout.tagDictionary[ABILITY].Text);
        var slot = Loadout.loadout.slots[2];
        Tap(slot);
        App.RunFor(0.5f);
        Assert.Equal([ABILITY, FOLLOWER], Tabs);
        Assert.Equal(Ability, ((ItemArtifactModule)Collection.container.items[0]).data!.localItemID);

        Tap(Tile(Ability));
        TapTwice(Collection.card.assignButton);
        Assert.Equal((viewName.ArtifactSelectionPanel, Ability), (Views.CurrentView!.name, slot.data?.localItemID));
        Assert.Equal("ABILITY (3/4)", Loadout.tagDictionary[ABILITY].Text);

        Tap(slot);
        App.RunFor(0.5f);
        Tap(Tile(Ability));
        // The artifact already sits in this slot, so it can only be taken out.
        Assert.False(Collection.card.assignButton.IsActive);
        TapTwice(Collection.emptyButton);
        Assert.Null(slot.data);
        // An empty slot is stored as an empty text, not as null.
        Assert.Equal("", ArtifactManager.GetArtifactIDInSlot(ArtifactManager.ArtifactSlotType.LOADOUT, 2));
    }

    [Fact]
    public void Whoever_goes_back_fills_and_empties_nothing_any_more()
    {
        Open(viewName.ArtifactSelectionPanel);
        // Slot 2 is empty and goes through the assign button; a filled slot goes through the
        // button that empties.
        foreach (var slot in Loadout.loadout.slots.Take(3))
        {
            var before = slot.data;
            Tap(slot);
            App.RunFor(0.5f);
            if (before is null) Tap(Tile(Ability));
            var button = before is null ? Collection.card.assignButton : Collection.emptyButton;
            Views.GoToPreviousView();
            App.RunFor(0.05f);
            // The press falls 0.05 seconds after going back, while the old view is still leaving,
            // and must change nothing.
            App.Touches.Press(button.Get<Element>()!.MiddlePixel).Lift();
            App.RunFor(0.9f);
            Assert.Equal((viewName.ArtifactSelectionPanel, before), (Views.CurrentView!.name, slot.data));
        }
    }

    /// <summary>The second one comes while the screen is leaving.</summary>
    static void TapTwice(SceneObject button)
    {
        for (var tap = 0; tap < 2; tap++)
        {
            // The position is read again for each tap, since the button may be moving.
            App.Touches.Press(button.Get<Element>()!.MiddlePixel).Lift();
            App.RunFor(0.05f);
        }
        App.RunFor(0.9f);
    }

    [Fact]
    public void The_other_slots_take_the_other_kinds()
    {
        Open(viewName.ArtifactSelectionPanel);
        // Slot 6 lies beyond the four ability slots, so the remaining four kinds are offered and
        // the first of them is preselected.
        Tap(Loadout.loadout.slots[6]);
        App.RunFor(0.5f);
        Assert.Equal([STAT, UNITS, EXPLOSIVE, COMBO], Tabs);
        Assert.Equal(STAT, ArtifactPanel.selectedTagType);
        Assert.All(Collection.container.items.Cast<ItemArtifactModule>(), tile => Assert.Equal(STAT, tile.data!.artifactTag));
    }

    [Fact]
    public void Who_only_looks_sees_everything_and_assigns_nothing()
    {
        Open(viewName.ArtifactView);
        // Without a slot no kind is left out: the two for abilities and the four others.
        Assert.Equal(6, Tabs.Count());
        Assert.False(Collection.emptyButton.IsActive);
        Tap(Tile(Ability));
        Assert.False(Collection.card.assignButton.IsActive || Collection.card.foundInButton.IsActive);
        // Looking at an artifact has used up its notification.
        Assert.False(DataStore.Artifacts[Ability]!.ShowNotification());

        Tap(Collection.tabButtons.First(tab => tab.ArtifactTags == DataStore.Artifacts[Missing]!.artifactTag));
        // Choosing a tab puts its first tile on the card.
        Assert.Equal(((ItemArtifactModule)Collection.container.items[0]).data, Collection.card.data);
        // What is not owned keeps its name hidden but tells where it can be found.
        Tile(Missing).OnSelected();
        Assert.Equal("???", Collection.card.displayNameLabel.Text);
        Assert.True(Collection.card.foundInButton.IsActive);
    }
}
