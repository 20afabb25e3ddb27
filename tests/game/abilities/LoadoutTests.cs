/*
 * Checks which abilities a hero has, how they are replaced, and how items and artifacts change
 * them. The four slots of the local hero are read through Live, and grants go either through
 * ConstructAbility or through the inherited Grant. Attributes are added to the shared
 * AttributeManager and read back from the ability's own properties, so a test that measures one
 * attribute has to remove it before the next. The last test feeds packets to another player's
 * object, whose abilities are built when a cast arrives.
 */
namespace Corvane.Tests;

public sealed class LoadoutTests : AbilityTest
{
    /// <summary>
    /// Read anew at every use, in the order of the slots; a free slot gives an empty string.
    /// </summary>
    string[] Live => [.. Abilities.Abilities.Select(ability => ability?.data.id ?? "")];

    [Fact]
    public void A_new_hero_has_what_its_first_artifacts_grant_beside_the_choice_of_its_class()
    {
        // The slots kept in currentAblities and the abilities that are really built are two
        // separate lists, and they differ here: three ids are kept, while two others are live.
        Assert.Equal("""{"slots":["C1A1","C1A4","C1A8",""]}""", Abilities.currentAblities.ToJson());
        Assert.Equal(["C1A12", "C1A13", "", ""], Live);
    }

    [Fact]
    public void A_grant_takes_the_place_of_what_was_there_and_the_display_hears_of_both()
    {
        // Slot 2 is filled before the handlers are attached, so that the counts below belong to
        // the replacement alone: one destroyed, one built.
        Abilities.ConstructAbility("C1A8", 2);
        var (built, destroyed) = (0, 0);
        void Build() => built++;
        void Destroy() => destroyed++;
        HeroAbilities.SE_LocalAbilityConstructed += Build;
        HeroAbilities.SE_LocalAbilityDestroyed += Destroy;
        Abilities.ConstructAbility("C1A9", 2);
        Assert.Equal(["C1A12", "C1A13", "C1A9", ""], Live);
        Assert.Equal((1, 1), (built, destroyed));
        // C1A9 is asked for in slot 0 while slot 2 already has it. Destroying by id must leave it
        // in neither.
        Abilities.ConstructAbility("C1A9", 0);
        Abilities.TryDestroyAbility("C1A9");
        Assert.Equal(["", "C1A13", "", ""], Live);
        // An unknown id gives null, but the slot is emptied all the same: C1A13 is gone from slot
        // 1.
        Assert.Null(Abilities.ConstructAbility("unknown", 1));
        Assert.Equal(["", "", "", ""], Live);
        // The events are static, so handlers left on them would outlive this test.
        HeroAbilities.SE_LocalAbilityConstructed -= Build;
        HeroAbilities.SE_LocalAbilityDestroyed -= Destroy;
    }

    [Fact]
    public void Cooldowns_can_be_cut_for_all_or_for_an_element()
    {
        Abilities.ConstructAbility("C1A8", 2);
        // Slot 3 is free and skipped. The highest cooldown is reported in whole seconds, so 3.7
        // reads as 3.
        foreach (var ability in Abilities.Abilities) ability?.currentCoolDownTime = 3.7f;
        Assert.Equal((true, 3), (Abilities.IsAbilityActive(), Abilities.MaxCurrentCooldown()));
        // Only the ability in slot 0 is of fire: it falls from 3.7 to 1.7 and the others keep
        // theirs.
        Abilities.ReduceCooldownOfType(AbilityType.FIRE, 2);
        Assert.Equal([1.7f, 3.7f, 3.7f], Abilities.Abilities.Take(3).Select(ability => ability!.currentCoolDownTime), (a, b) => MathF.Abs(a - b) < 0.01f);
        // More than any of them has left; the highest must then read 0 and not a negative number.
        Abilities.ReduceCooldown(10);
        Assert.Equal((false, 0), (Abilities.IsAbilityActive(), Abilities.MaxCurrentCooldown()));
    }

    [Fact]
    public void Items_change_the_ability_that_they_name_and_no_other()
    {
        var trap = Grant<BombTrap>("C1A13");
        var speed = Grant<SuperSpeed>("C1A9", 1);
        Assert.Equal((3, 1f, 0f), (trap.Quantity, trap.AttributeDamageMultiplier, trap.AttributeStatusChanceAddition));
        // The roll decides the strength: 50 turns three bombs into five, gives a cooldown
        // reduction of 4 and adds about 0.505 to the status chance. The ability named in each
        // attribute decides who gets it, so the speed in slot 1 keeps its quantity and cooldown.
        Add(new BombQuantityAttribute { ability = trap.data }, 50);
        Add(new AbilityCooldownItemAttribute { ability = trap.data }, 50);
        Add(new AbilityStatusChanceIncreaseItemAttribute { ability = trap.data }, 50);
        Add(new AbilityDamageIncreaseItemAttribute { ability = trap.data }, 3);
        Add(new SuperSpeedDurationAttribute { ability = speed.data, duration = 4 }, 1);
        Assert.Equal((5, 4f, 1f), (trap.Quantity, trap.AttributeCooldownReduction, trap.AttributeDamageMultiplier));
        Assert.Equal(0.505f, trap.AttributeStatusChanceAddition, 0.001f);
        Assert.Equal((1, 0f), (speed.Quantity, speed.AttributeCooldownReduction));
        Assert.Equal(4, speed.durationAlterations);
        // Built anew, it has the same; and losing the item it loses no more than that.
        speed = Grant<SuperSpeed>("C1A9", 1);
        Assert.Equal(4, speed.durationAlterations);
        AttributeManager.ClearAllAttributes();
        Assert.Equal((0, 3), (speed.durationAlterations, trap.Quantity));

        static void Add(ItemAttribute kind, float roll) => AttributeManager.AddAttribute(new ActiveAttribute(kind, AttributeType.WEAPON, roll, ""));
    }

    [Fact]
    public void Higher_ranks_of_an_artifact_better_the_ability_that_its_first_grants()
    {
        // The dictionary is keyed by rank, and only artifacts whose rank 1 grants an ability are
        // of interest here.
        var artifacts = App.Definitions.All<ArtifactData>().Where(artifact => artifact.attributeDictionary.GetValueOrDefault(1) is AbilityAssignAttribute)
            .ToArray();
        // Without this an empty list would let the loop pass with nothing checked.
        Assert.NotEmpty(artifacts);
        foreach (var artifact in artifacts)
        {
            Assert.Equal([1, 2, 3], artifact.attributeDictionary.Keys.Order());
            var ability = Grant<Ability>(((AbilityAssignAttribute)artifact.attributeDictionary[1]).ability!.id);
            foreach (var rank in new[] { 2, 3 })
            {
                var attribute = artifact.attributeDictionary[rank];
                Assert.DoesNotContain("{[", attribute.GetDescription(1));
                var before = Measure(ability);
                AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.WORLD, 1, "rank"));
                // This kind changes nothing that Measure adds up, so it is judged by whether it
                // cuts the element of the granted ability. Any other attribute has to raise the
                // sum.
                var isBetter = attribute is ReduceCooldownOnUsingAbilityTypeAttribute cut
                    ? cut.effectedAbilityType == ability.data.abiltyType : Measure(ability) > before;
                Assert.True(isBetter, $"{artifact.displayName}, rank {rank}");
                // Taken off again, so that rank 3 is measured without the help of rank 2.
                AttributeManager.RemoveAttribute("rank");
            }
        }

        // The sum mixes unlike units and means something only when the same ability is compared
        // before and after. An ability with bonus fields of its own needs a case here, or a rank
        // that raises only those would look no better.
        static float Measure(Ability ability) =>
            ability.Quantity + ability.AttributeDamageMultiplier + ability.AttributeCooldownReduction + ability.AttributeStatusChanceAddition
            + ability.AttributeStatusDamageMultiplier + ability.AttributeStatusDurationAddition + ability switch
            {
                Overdrive gun => gun.attributeAttackSpeedMultiplier + gun.attributeDurationChange,
                SuperSpeed speed => speed.durationAlterations,
                _ => 0,
            };
    }

    /// <summary>What a stranger sends is built and shown, or ignored; it breaks nothing.</summary>
    [Theory]
    [InlineData("C1A1", """{"vector":{"x":4,"y":0,"z":6}}""", true)]
    [InlineData("C1A13", """{"vector":{"x":4,"y":0,"z":6},"value":2000000000}""", true)]
    [InlineData("C1A1", """{"vector":{"x":1e999,"y":0,"z":0}}""", true)]
    [InlineData("C1A1", "{{{", true)]
    [InlineData("C9A9", "", false)]
    public void Casts_of_other_players_are_built_on_first_sight(string id, string packet, bool isKnown)
    {
        var other = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(new(10, 0, 0), Quaternion.Identity);
        Step();
        // The id alone decides whether the ability is built: a number too large for a float or a
        // text that is no JSON still leaves it known, while C9A9 never is.
        other.ExecuteAbility(id, packet);
        App.RunFor(2);
        Assert.Equal(isKnown, other.heroUnit.heroAbilities.TryGetAbility(id, out _));
        // One packet asks for two thousand million bombs; no more than twelve may appear.
        Assert.True(App.Scenes.FindAll<Bomb>().Count <= 12);
        // The local player has what it has.
        Player.ExecuteAbility("C1A9", "");
        Assert.False(Abilities.TryGetAbility("C1A9", out _));
    }
}
