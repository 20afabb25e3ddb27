/*
 * Checks which entries AttributeManager keeps, what they do to the hero and to abilities, and
 * which values they add up to. Bonus and Haste each shift a single number, hero.size or
 * ability.heldTimeScale, so an expected result is the starting 1 plus the modifiers still in
 * force. The manager and HeroManager.localHero are static: a test that looks at a hero calls Spawn
 * before Add, and Dispose lets go of that hero before the base class cleans up.
 */
namespace Corvane.Tests;

public class AttributeTests : BalancedTest
{
    sealed class Bonus : ItemAttribute
    {
        public override void ApplyAttribute(HeroUnit hero, float modifier) => hero.size += modifier;
        public override void ClearAttribute(HeroUnit hero, float modifier) => hero.size -= modifier;
        public override float GetValue(float modifier) => modifier;
        public override bool Compare(object data) => data is "mine";
    }

    sealed class Haste : AbilityItemAttribute
    {
        public override void ApplyAttribute(Ability ability, float modifier) => ability.heldTimeScale += modifier;
        public override void ClearAttribute(Ability ability, float modifier) => ability.heldTimeScale -= modifier;
    }

    static ActiveAttribute Add(ItemAttribute attribute, float modifier, string id, AttributeType origin = AttributeType.WEAPON)
    {
        var entry = new ActiveAttribute(attribute, origin, modifier, id);
        AttributeManager.AddAttribute(entry);
        return entry;
    }

    /// <summary>A hero that is not set up: what attributes do to it is all that counts here.</summary>
    static HeroUnit Spawn()
    {
        var hero = HeroManager.localHero = new HeroUnit();
        new SceneObject("hero", hero).IsActive = false;
        return hero;
    }

    public override void Dispose()
    {
        HeroManager.localHero = null;
        base.Dispose();
    }

    [Fact]
    public void A_later_attribute_takes_the_place_of_one_with_its_id()
    {
        var hero = Spawn();
        var heard = new List<string>();
        // Kept in variables so that the same delegates can be unsubscribed below; the events are
        // static and would otherwise go on calling them after this test.
        Action<ActiveAttribute> added = entry => heard.Add($"+{entry.modifier}"), removed = entry => heard.Add($"-{entry.modifier}");
        AttributeManager.SE_AttributeAdded += added;
        AttributeManager.SE_AttributeRemoved += removed;
        Add(new Bonus(), 2, "x");
        // The same id drives out the first entry although the origin differs, and the removal is
        // heard before the addition: -2, then +3. The two entries of 10 stay side by side, and
        // removing an unknown id raises no event.
        Add(new Bonus(), 3, "x", AttributeType.WORLD);
        Add(new Bonus(), 10, "");
        Add(new Bonus(), 10, "");
        AttributeManager.RemoveAttribute("nobody");
        AttributeManager.SE_AttributeAdded -= added;
        AttributeManager.SE_AttributeRemoved -= removed;
        Assert.Equal(["+2", "-2", "+3", "+10", "+10"], heard);
        Assert.Equal(1 + 3 + 20, hero.size);
    }

    [Fact]
    public void A_new_hero_has_its_attributes_once_and_pays_nothing_for_the_last_one()
    {
        Spawn();
        Add(new Bonus(), 2, "helmet");
        // The hero goes while its attribute is still active. Adding the same id again must leave
        // the next hero at 1 + 2 = 3: applying both entries would give 5, and clearing the old one
        // from it would give 1.
        HeroManager.localHero!.Object.Destroy();
        var next = Spawn();
        Add(new Bonus(), 2, "helmet");
        Assert.Equal(3, next.size);
        AttributeManager.RemoveAttribute("helmet");
        Assert.Equal(1, next.size);
    }

    [Fact]
    public void An_ability_gets_what_is_active_when_it_is_built_and_loses_no_more_than_that()
    {
        var hero = Spawn();
        var data = new AbilityData { Id = "C1A1" };
        Add(new Haste { ability = data }, 5, "haste");
        Add(new Haste { ability = new AbilityData() }, 50, "other");
        var ability = new Ability { data = data };
        hero.Object.With(new SceneObject("ability", ability));
        AttributeManager.ApplyToAbility(ability);
        // The second call must not add the 5 again, so the result is 1 + 5 = 6. The 50 stays out
        // because its attribute names other data.
        AttributeManager.ApplyToAbility(ability);
        Assert.Equal(6, ability.heldTimeScale);

        var rebuilt = new Ability { data = data };
        // ApplyToAbility was not called for the rebuilt ability, so the removal must leave it at 1
        // instead of taking it to 1 - 5 = -4.
        AttributeManager.RemoveAttribute("haste");
        AttributeManager.RemoveAttribute("other");
        Assert.Equal((1f, 1f), (ability.heldTimeScale, rebuilt.heldTimeScale));
    }

    [Fact]
    public void Values_add_up_and_multiply_and_are_never_0()
    {
        Assert.Equal(0.001f, AttributeManager.GetAdditiveAttributeValue<Bonus>());
        Assert.Equal(1, AttributeManager.GetMultiplicitiveAttributeValue<Bonus>());
        Add(new Bonus(), 2, "a");
        Add(new Bonus(), 3, "b", AttributeType.GAME_MODE);
        Add(new Haste(), 7, "c");
        Add(new Bonus(), 4, "d", AttributeType.GAME_MODE);
        // Only the Bonus entries count: 2 + 3 + 4 = 9 here and 2 * 3 * 4 = 24 below, without the 7
        // of Haste. Data that Compare rejects leaves nothing to add, which gives the floor of
        // 0.001.
        Assert.Equal(9, AttributeManager.GetAdditiveAttributeValue<Bonus>());
        Assert.Equal(9, AttributeManager.GetAdditiveAttributeValue<Bonus>("mine"));
        Assert.Equal(0.001f, AttributeManager.GetAdditiveAttributeValue<Bonus>("another"));
        Assert.Equal(24, AttributeManager.GetMultiplicitiveAttributeValue<Bonus>());

        AttributeManager.ClearModeAttributesOfType(AttributeType.GAME_MODE);
        Assert.Equal(["a", "c"], AttributeManager.ActiveAttributeList.Select(entry => entry.id));
    }
}
