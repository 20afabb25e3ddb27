/*
 * Plays the paragon screen by taps: a slot shows its add button only while an artifact lies in it,
 * and points spent there raise the hero's damage. The constructor puts one artifact into the
 * static inventory list; the test assigns it, spends the points and takes it out again, and
 * Dispose empties the list.
 */
using Corvane.UI;

namespace Corvane.Tests;

public sealed class ParagonScreenTests : ItemScreenTest
{
    public ParagonScreenTests() => PlayfabManager.InventoryItems = [new() { ItemId = "artifact_12", RemainingUses = 1 }];

    public override void Dispose()
    {
        // The list is static and would outlive this test.
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    static ParagonPanel Panel => App.Scenes.FindAll<ParagonPanel>()[0];

    [Fact]
    public void A_slot_takes_points_while_an_artifact_lies_in_it()
    {
        PlayerManager.Instance.LocalPlayer.LevelData.paragonLevel = 2;
        Open(viewName.paragonView);
        var might = Panel.modules[0];
        Assert.False(IsShown(might.addButton));

        Tap(might.artifactSlot);
        App.RunFor(0.5f);
        var collection = App.Scenes.FindAll<ArtifactPanel>()[0];
        Assert.DoesNotContain(ArtifactTags.ABILITY, collection.tabButtons.Where(IsShown).Select(tab => tab.ArtifactTags));
        Tap(collection.container.items.First(tile => tile.vo?.Id == "artifact_12"));
        Tap(collection.card.assignButton.Get<CVButton>()!);
        App.RunFor(0.7f);
        Assert.Equal((viewName.paragonView, "2"), (Views.CurrentView!.name, Panel.unspentPointsText.Text));

        var damage = Hero.heroStats!.GetHeroStat(ModifierStatType.Damage);
        for (var i = 0; i < 3; i++) Tap(might.addButton);
        Assert.Equal(("0", 2), (Panel.unspentPointsText.Text, Hero.currentParagonPoints.paragonStats[0].points));
        Assert.True(Hero.heroStats!.GetHeroStat(ModifierStatType.Damage) > damage);
        Tap(might.removeButton);
        Assert.Equal("1", Panel.unspentPointsText.Text);

        // Taking the artifact out hides the button but keeps the points: three taps could spend
        // only two, one was taken back, so one stays.
        ArtifactManager.AssignEmptyArtifact(ArtifactManager.ArtifactSlotType.SEASON_LOADOUT, 0);
        Assert.False(IsShown(might.addButton));
        Assert.Equal(1, Hero.currentParagonPoints.paragonStats[0].points);
    }
}
