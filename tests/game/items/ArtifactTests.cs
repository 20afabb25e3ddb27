using static ArtifactManager;

namespace Corvane.Tests;

/// <summary>Which artifacts may sit where, and what they do for the hero.</summary>
public sealed class ArtifactTests : HeroTest
{
    public ArtifactTests() =>
        PlayfabManager.InventoryItems =
            [.. new[] { "artifact_31", "artifact_12", "artifact_17", "artifact_81", "artifact_82" }.Select(id => new Server.Contract.ItemInstance
                { ItemId = id, RemainingUses = 5 })];

    IEnumerable<string?> Abilities => Hero.heroAbilities.Abilities.Select(ability => ability?.data.id);

    public override void Dispose()
    {
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    [Fact]
    public void A_new_hero_has_what_the_first_artifacts_grant_and_another_one_takes_over_at_once()
    {
        Assert.Equal(["C1A12", "C1A13", null, null], Abilities);
        var events = new List<string>();
        void Note(string what, string id, int slot) => events.Add($"{what} {id} {slot}");
        void Equipped(ArtifactSlotType type, string id, int slot) => Note("on", id, slot);
        void Unequipped(ArtifactSlotType type, string id, int slot) => Note("off", id, slot);
        OnArtifactEquipped += Equipped;
        OnArtifactUnequipped += Unequipped;
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_31", 1));
        AssignEmptyArtifact(ArtifactSlotType.LOADOUT, 0);
        OnArtifactEquipped -= Equipped;
        OnArtifactUnequipped -= Unequipped;

        Assert.Equal([null, "C1A8", null, null], Abilities);
        Assert.Equal(["off artifact_45 1", "on artifact_31 1", "on  0"], events);
        ComeAgain();
        Assert.Equal([null, "C1A8", null, null], Abilities);
    }

    [Theory]
    [InlineData(ArtifactSlotType.LOADOUT, "artifact_12", 6, true)]
    [InlineData(ArtifactSlotType.LOADOUT, "artifact_12", 2, false)]
    [InlineData(ArtifactSlotType.LOADOUT, "artifact_31", 2, true)]
    [InlineData(ArtifactSlotType.LOADOUT, "artifact_31", 5, false)]
    [InlineData(ArtifactSlotType.LOADOUT, "artifact_55", 2, false)]
    [InlineData(ArtifactSlotType.LOADOUT, "no_artifact", 2, false)]
    [InlineData(ArtifactSlotType.SEASON_LOADOUT, "artifact_12", 4, true)]
    [InlineData(ArtifactSlotType.SEASON_LOADOUT, "artifact_12", 0, true)]
    [InlineData(ArtifactSlotType.SEASON_LOADOUT, "artifact_31", 4, false)]
    [InlineData(ArtifactSlotType.NONE, "artifact_12", 4, false)]
    public void Each_slot_takes_its_kind_and_no_artifact_twice(ArtifactSlotType type, string id, int slot, bool fits)
    {
        Assert.Equal(fits, EquipArtifact(type, id, slot));
        Assert.Equal(fits, IsDirty);
        Assert.Equal(fits, GetArtifactIDInSlot(type, slot) == id);
    }

    [Fact]
    public void What_is_replaced_makes_room_for_another_of_its_kind()
    {
        var combos = DataStore.Artifacts.itemDataList.FindAll(artifact => artifact.ArtifactTag == ArtifactTags.COMBO)
            .ConvertAll(artifact => artifact.localItemID);
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, combos[0], 6));
        Assert.False(EquipArtifact(ArtifactSlotType.LOADOUT, combos[1], 7));
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, combos[1], 6));
    }
}
