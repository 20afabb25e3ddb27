/*
 * Puts artifacts into the slots of ArtifactManager and reads their effect from the hero: its
 * abilities, its range and its pet. ComeAgain replaces the hero as after a lost connection, which
 * shows whether an effect gets lost or is applied twice. Loadout artifacts stay with the player,
 * while those picked with AddArtifact last as long as the game mode's attributes. Inventory, game
 * mode and picked artifacts are static, so the tests set them back when they are done.
 */
using static ArtifactManager;

namespace Corvane.Tests;

/// <summary>Which artifacts may sit where, and what they do for the hero.</summary>
public sealed class ArtifactTests : HeroTest
{
    /// <summary>
    /// The player owns five of each of these six. The inventory is static and is emptied again in
    /// Dispose.
    /// </summary>
    public ArtifactTests() =>
        PlayfabManager.InventoryItems =
            [.. new[] { "artifact_31", "artifact_12", "artifact_23", "artifact_17", "artifact_81", "artifact_82" }.Select(id => new Server.Contract.ItemInstance
                { ItemId = id, RemainingUses = 5 })];

    /// <summary>
    /// Gives one entry for each ability slot, with null for an empty one, so that positions can be
    /// compared too.
    /// </summary>
    IEnumerable<string?> Abilities => Hero.heroAbilities.Abilities.Select(ability => ability?.data.id);

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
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
        // These events are static. The handlers are removed before ComeAgain, so the list holds
        // just the two changes made here and no later test calls into this one.
        OnArtifactEquipped += Equipped;
        OnArtifactUnequipped += Unequipped;
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_31", 1));
        AssignEmptyArtifact(ArtifactSlotType.LOADOUT, 0);
        OnArtifactEquipped -= Equipped;
        OnArtifactUnequipped -= Unequipped;

        Assert.Equal([null, "C1A8", null, null], Abilities);
        // A replacement is reported as off for the old artifact and then on for the new one.
        // Emptying slot 0 gives a single on and no off, so a listener must not wait for one.
        Assert.Equal(["off artifact_45 1", "on artifact_31 1", "on  0"], events);
        ComeAgain();
        Assert.Equal([null, "C1A8", null, null], Abilities);
    }

    [Fact]
    public void A_pet_comes_back_when_the_one_that_took_its_place_goes()
    {
        EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_81", 0);
        // The pet equipped later wins while both are worn. When its slot goes to an artifact
        // without a pet, the one in slot 0 must come back without being equipped again.
        EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_82", 1);
        Assert.Equal("pet_volt", Pet.OfLocalPlayer!.ID);
        EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_31", 1);
        Assert.Equal("pet_cinder", Pet.OfLocalPlayer?.ID);
    }

    /// <summary>An operation brings the abilities itself. In the arena the hero has its own, and what was picked is better.</summary>
    [Theory]
    [InlineData(GameMode.Operation, null, 1)]
    [InlineData(GameMode.Arena, "C1A13", 2)]
    public void After_a_lost_connection_the_next_hero_has_all_that_was_picked(GameMode mode, string? own, int entries)
    {
        if (mode == GameMode.Operation) AttributeManager.ClearModeAttributesOfType(AttributeType.WORLD);
        Game.SetCurrentGameMode(mode);
        // The range is taken after the mode is set, so that the comparison shows the picked
        // artifacts alone.
        var range = Hero.heroStats!.Range;
        // Three of one kind show that picked artifacts stack. The fourth is the artifact that
        // already sits in loadout slot 0, so its ability meets the hero's own.
        foreach (var id in (string[])["artifact_23", "artifact_23", "artifact_23", GetArtifactIDInSlot(ArtifactSlotType.LOADOUT, 0)])
            AddArtifact(DataStore.Artifacts[id]!);
        var picked = Hero.heroStats.Range;
        Assert.True(picked > range);
        // Two losses in a row are needed, as an error that adds up with each new hero may not show
        // after the first.
        for (var losses = 0; losses < 2; losses++)
        {
            ComeAgain();
            Assert.Equal(picked, Hero.heroStats.Range, 0.001f);
            Assert.Equal(["C1A12", own, null, null], Abilities);
            // The number equals the abilities above, one in an operation and two in the arena. The
            // picked ability thus takes the place of the hero's own in that slot and does not
            // stand beside it.
            Assert.Equal(entries, AttributeManager.ActiveAttributeList.Count(active => active.attribute is AbilityAssignAttribute));
        }
        // The picked artifacts hang on the mode's attributes, so clearing these brings the range
        // back to where it was.
        AttributeManager.ClearModeAttributesOfType(AttributeType.GAME_MODE);
        Assert.Equal(range, Hero.heroStats.Range, 0.001f);
        // The list is static and would hand these picks on to the next test.
        chosenArtifacts.Clear();
    }

    [Fact]
    public void In_the_arena_nobody_is_offered_the_abilities_that_it_has()
    {
        // Empties slots 4 to 7. With 0 and 1 filled from the start, and 2 and 4 filled below, four
        // artifacts are in place when the possible ones are counted.
        foreach (var slot in Enumerable.Range(4, 4)) serverData.loadoutDictionary[slot] = "";
        EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_31", 2);
        serverData.loadoutDictionary[4] = "artifact_12";
        Assert.Equal(4, GetPossibleArtifacts().Count);
        Game.SetCurrentGameMode(GameMode.Arena);
        // The arena hides abilities that the hero brings along, but the artifact in slot 4, which
        // is no ability, must still be offered.
        Assert.DoesNotContain(GetPossibleArtifacts(), artifact => artifact.GetRank() > 0 && artifact.ArtifactTag == ArtifactTags.ABILITY);
        Assert.Contains(DataStore.Artifacts["artifact_12"]!, GetPossibleArtifacts());
    }

    [Fact]
    public void What_is_put_on_in_the_base_is_whole_on_the_next_hero_and_no_card_of_the_arena()
    {
        var range = Hero.heroStats!.Range;
        EquipArtifact(ArtifactSlotType.LOADOUT, "artifact_23", 6);
        var raised = Hero.heroStats.Range;
        Assert.True(raised > range);
        ComeAgain();
        // The next hero gets the full raise once, neither a part of it nor twice as much.
        Assert.Equal(raised, Hero.heroStats.Range, 0.001f);
        Game.SetCurrentGameMode(GameMode.Arena);
        Assert.DoesNotContain(DataStore.Artifacts["artifact_23"]!, GetPossibleArtifacts());
        // Emptying the slot must take the raise back even though the mode has changed since it was
        // put on.
        AssignEmptyArtifact(ArtifactSlotType.LOADOUT, 6);
        Assert.Equal(range, Hero.heroStats.Range, 0.001f);
    }

    /// <summary>
    /// The same artifact can fit or not, depending on the slot: artifact_12 goes into loadout slot
    /// 6 but not 2, and artifact_31 into 2 but not 5. The refused artifact_55 is not among those
    /// that the constructor hands out, and no_artifact is no known id.
    /// </summary>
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
        // A refused artifact must not mark the loadout as changed, nor may it show up in the slot.
        Assert.Equal(fits, IsDirty);
        Assert.Equal(fits, GetArtifactIDInSlot(type, slot) == id);
    }

    [Fact]
    public void What_is_replaced_makes_room_for_another_of_its_kind()
    {
        var combos = DataStore.Artifacts.itemDataList.FindAll(artifact => artifact.ArtifactTag == ArtifactTags.COMBO)
            .ConvertAll(artifact => artifact.localItemID);
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, combos[0], 6));
        // While the first combo sits in slot 6, a second one is refused for slot 7. It may go into
        // slot 6 itself, because the artifact that leaves is not counted against it.
        Assert.False(EquipArtifact(ArtifactSlotType.LOADOUT, combos[1], 7));
        Assert.True(EquipArtifact(ArtifactSlotType.LOADOUT, combos[1], 6));
    }
}
