/*
 * Switches item attributes on and off and measures what they do to the hero's stats and to enemies
 * nearby. Activate registers an attribute with AttributeManager under an id, and RemoveAttribute
 * takes it back by the same id. DamageFactor compares the damage now with the value stored at the
 * start of the test, so 1 means that nothing is left behind. Many effects are delayed or end by
 * themselves, so the tests run the clock in steps and look before and after the expected moment.
 */
using Stat = ModifierStatType;

namespace Corvane.Tests;

public class AttributeKindTests : HeroTest
{
    static StatData Of(Stat type) => DataStore.StatDataLookup[type];

    /// <summary>
    /// Attributes that are to be active side by side need different ids, because removal goes by
    /// the id. The modifier is a percentage that places a value between its minimum and maximum.
    /// </summary>
    static void Activate(ItemAttribute attribute, string id = "test", float modifier = 1) =>
        AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.WORLD, modifier, id));

    /// <summary>The hero's damage against what it was before the test.</summary>
    float DamageFactor => Hero.heroStats!.GetHeroStat(Stat.Damage) / initialDamage;

    readonly float initialDamage;

    /// <summary>
    /// The base constructor has run by now, so the hero exists and wears nothing from this test.
    /// </summary>
    public AttributeKindTests() => initialDamage = Hero.heroStats!.GetHeroStat(Stat.Damage);

    [Theory]
    [InlineData(ModifierType.Additive)]
    [InlineData(ModifierType.Multiplicative)]
    public void Changes_of_stats_leave_no_trace_when_their_item_is_taken_off(ModifierType type)
    {
        (ItemAttribute Attribute, float Factor)[] cases =
        [
            (new StatIncreaseItemAttribute { stat = Of(Stat.Damage), damageIncreasePercent = 0.2f, modifierType = type }, 1.2f),
            (new StatDecreaseItemAttribute { stat = Of(Stat.Damage), decreasePercent = 0.2f, modifierType = type }, 0.8f),
            (new GlassCannonItemAttribute { increaseStat = Of(Stat.Damage), increasePercent = 0.5f, decreaseStat = Of(Stat.Health), decreasePercent = 0.5f,
                modifierType = type }, 1.5f),
            (new DamageToStatusStatItemAttribute { statType = Stat.Damage, damageIncreasePercentMin = 0.2f, damageIncreasePercentMax = 0.6f,
                modifierType = type }, 1.4f),
        ];
        // The last case depends on the modifier: halfway between 0.2 and 0.6 is 0.4, hence 1.4.
        // The others have fixed percentages. Both modifier types give the same factor here,
        // because only one change is active at a time.
        foreach (var (attribute, factor) in cases)
        {
            Activate(attribute, modifier: 50);
            Assert.Equal(factor, DamageFactor, 0.001f);
            AttributeManager.RemoveAttribute("test");
            Assert.Equal(1, DamageFactor, 0.001f);
        }
    }

    [Fact]
    public void Everything_that_gear_does_says_what_it_is_and_leaves_no_trace()
    {
        // A copy is needed, as the hero's own dictionary changes with each attribute.
        var before = new Dictionary<Stat, float>(Hero.heroStats!.CurrentStats);
        var attributes = DataStore.EquippableLookup.itemDataList.SelectMany(item => item.itemAttributes).ToArray();
        // No two attributes in all the gear may share an ID.
        Assert.Equal(attributes.Length, attributes.Select(attribute => attribute.ID).Distinct().Count());
        foreach (var attribute in attributes)
        {
var text = attribute.GetDescription(50);
            Assert.NotEmpty(text);
            Assert.DoesNotContain("{[", text);
            Activate(attribute, modifier: 50);
            AttributeManager.RemoveAttribute("test");
            // The tolerance grows with the stat, 0.1001 for a value of 1000, and the fixed part
            // covers stats that are 0. Comparing with the values before the loop also reveals
            // small errors that add up from item to item.
            Assert.All(before, stat => Assert.Equal(stat.Value, Hero.heroStats.GetHeroStat(stat.Key), stat.Value / 10_000 + 0.0001f));
        }
    }

    [Fact]
    public void Damage_to_the_burned_hurts_them_more()
    {
        // A modifier of 100 gives the full 0.5.
        Activate(new DamageToStatusStatItemAttribute { statType = Stat.Damage_To_Burned, damageIncreasePercentMin = 0, damageIncreasePercentMax = 0.5f },
            modifier: 100);
        var enemy = PutEnemy(new(0, 0, 30));
        enemy.TakeDamage(new Damage(100, DamageTarget.ENEMY));
        Assert.Equal(900, enemy.CurrentHp, 0.01f);
        enemy.SetStatus(new StatusDamage(UnitStatus.BURNED, 5, 0, DamageTarget.ENEMY));
        // The same hit now does 100 * 1.5 = 150, which takes the enemy from 900 to 750. Before it
        // burned, the attribute added nothing.
        enemy.TakeDamage(new Damage(100, DamageTarget.ENEMY));
        Assert.Equal(750, enemy.CurrentHp, 0.01f);
    }

    [Fact]
    public void Kills_raise_a_stat_for_a_while_each_and_the_next_hero_owes_nothing()
    {
        Activate(new StatChangeOnEnemyDeathItemAttribute { change = { stat = Of(Stat.Damage), percentageChange = 0.1f, duration = 2 } });
        // Each kill gives 10 percent for 2 seconds of its own. At 1 second both count, which makes
        // 1.2. At 2.1 seconds the first has ended and the second runs until 3, which leaves 1.1.
        PutEnemy(new(0, 0, 30)).KillUnit();
        App.RunFor(1);
        PutEnemy(new(0, 0, 30)).KillUnit();
        Assert.Equal(1.2f, DamageFactor, 0.001f);
        App.RunFor(1.1f);
        Assert.Equal(1.1f, DamageFactor, 0.001f);
        // The second raise is still running when the hero is replaced. Its end must not be
        // subtracted from the new hero, which would fall below 1.
        ComeAgain();
        App.RunFor(2);
        Assert.Equal(1, DamageFactor, 0.001f);
    }

    [Fact]
    public void Enemies_that_burst_hurt_those_around_and_set_them_off()
    {
        Activate(new ExplosionOnEnemyDeathItemAttribute
            { requiredEnemyUnitStatus = UnitStatus.FROZEN, blast = { radius = 10, damageMultiplier = 1, status = UnitStatus.FROZEN } });
        // The blast reaches 10. "near" stands 8 from the place of death, while "far" is 16 from
        // there but only 8 from "near". Their great health lets them survive a blast, so that the
        // loss can be measured.
        var (first, near, far) = (PutEnemy(new(0, 0, 30), health: 1), PutEnemy(new(0, 0, 38), health: 1_000_000), PutEnemy(new(0, 0, 46), health: 1_000_000));
        // This enemy is not frozen, so its death must set off nothing.
        first.KillUnit();
        App.RunFor(1);
        Assert.Equal(near.InitialHp, near.CurrentHp);

        var frozen = PutEnemy(new(0, 0, 30));
        frozen.SetStatus(new StatusDamage(UnitStatus.FROZEN, 5, 0, DamageTarget.ENEMY));
        frozen.KillUnit();
        // The blast comes late, between 0.4 and 0.6 seconds after the death, so there must be no
        // damage yet.
        App.RunFor(0.4f);
        Assert.Equal(near.InitialHp, near.CurrentHp);
        App.RunFor(0.2f);
        Assert.InRange(near.CurrentHp, 1, near.InitialHp - 1);
        Assert.True(near.HasStatus(UnitStatus.FROZEN));
        Assert.Equal(far.InitialHp, far.CurrentHp);

        // The blast has frozen "near", so its own death now meets the condition and reaches "far".
        // This is how a chain runs on.
        near.KillUnit();
        App.RunFor(0.6f);
        Assert.True(far.CurrentHp < far.InitialHp);
    }

    [Fact]
    public void What_the_dead_leave_behind_burns_the_others_and_not_the_hero()
    {
        // Uses a real definition from the game data, so a change to that item can also break this
        // test.
        Activate(App.Definitions.Find<ItemAttribute>("legs_emberwake_greaves_power")!);
        var (near, far) = (PutEnemy(new(3, 0, 30), 1_000_000), PutEnemy(new(12, 0, 30), 1_000_000));
        // The hero stands right where the enemy dies, so that only being the hero can spare it.
        Hero.cc.Place.Position = new(0, 0, 30);
        var health = Hero.CurrentHealth;
        PutEnemy(new(0, 0, 30)).KillUnit();
        App.RunFor(2);
        Assert.True(near.CurrentHp < near.InitialHp);
        Assert.Equal((far.InitialHp, health), (far.CurrentHp, Hero.CurrentHealth));
        // After six seconds in all, the object left on the ground must be gone from the scene as
        // well.
        App.RunFor(4);
        Assert.Null(App.Scenes.Find("Embers"));
    }

    [Fact]
    public void Every_so_many_kills_of_a_combo_give_a_status_and_no_pain()
    {
        ComboManager.Initialise();
        Game.SetCurrentGameMode(GameMode.Operation);
        Activate(new ExplosionOnComboItemAttribute { comboCount = 3, blast = { status = UnitStatus.STUNNED } });
        var witness = PutEnemy(new(0, 0, 34));
        // The check at the top of the loop sees the state after 0, 1 and 2 kills, where nothing
        // may have happened. The third kill is checked after the loop. The 0.6 seconds let a blast
        // arrive before each look.
        for (var kills = 1; kills <= 3; kills++)
        {
            Assert.False(witness.HasStatus(UnitStatus.STUNNED));
            PutEnemy(new(0, 0, 30)).KillUnit();
            App.RunFor(0.6f);
        }
        Assert.True(witness.HasStatus(UnitStatus.STUNNED));
        // The status itself takes 1 a second.
        Assert.InRange(witness.CurrentHp, witness.InitialHp - 2, witness.InitialHp);
    }

    [Fact]
    public void The_gold_rush_lasts_as_long_as_any_of_its_attributes()
    {
        Activate(new GoldRushItemAttribute(), "one");
        Activate(new GoldRushItemAttribute(), "other");
        // Two are active, so taking one off must not end the rush. It has to last until the second
        // is gone as well.
        AttributeManager.RemoveAttribute("one");
        Assert.True(UnitManager.gr);
        AttributeManager.RemoveAttribute("other");
        Assert.False(UnitManager.gr);
    }

    [Fact]
    public void An_equipped_item_counts_for_every_hero_that_the_player_gets()
    {
        var helmet = DataStore.GetHelmetItemsOfRarity(Rarity.RarityKey.epic)[0];
        helmet.itemAttributes = [new StatIncreaseItemAttribute { Id = "sharp", stat = Of(Stat.Damage), damageIncreasePercent = 0.2f }];
        var item = new EquippableItem(helmet, 20);
        // Marks the item as synced, so the dirty state seen below can only come from equipping it.
        item.CustomItemData.SetSyncedWithServer(true);
        var health = Hero.MaxHealth;
        Hero.Equip(item);
        Assert.Equal((ItemState.equipped, true), (item.CustomItemData.State, item.CustomItemData.IsDirty));
        // The first round checks the hero that put the helmet on, the next two check its
        // successors. Health and damage must be the same each time, so the item is applied once
        // for each hero.
        for (var heroes = 0; heroes < 3; heroes++)
        {
            Assert.Equal(health + item.GetStatModifier(Stat.Health), Hero.MaxHealth, 1f);
            Assert.Equal(1.2f, DamageFactor, 0.001f);
            ComeAgain();
        }
        // It is a later hero than the one that equipped the item which takes it off, and the stats
        // must still return to their first values.
        Hero.UnEquip(item);
        Assert.Equal((ItemState.none, health), (item.CustomItemData.State, Hero.MaxHealth));
        Assert.Equal(1, DamageFactor, 0.001f);
    }

    [Fact]
    public void Paragon_points_make_the_hero_stronger_and_stay_with_its_class()
    {
        Put("players", default, new PlayerManager());
        PlayerManager.Instance.LocalPlayer.LevelData.paragonLevel = 60;
        // Thirty points raise the damage to 1.3, one percent each. The 31st is refused although
        // the paragon level is 60.
        for (var points = 0; points < 30; points++) Assert.True(Hero.currentParagonPoints.AssignPoint(0));
        Assert.False(Hero.currentParagonPoints.AssignPoint(0));
        Assert.Equal(1.3f, DamageFactor, 0.001f);
        Hero.currentParagonPoints.IsDirty = true;
        // The next hero must have the same 1.3, with the points neither lost nor applied a second
        // time.
        ComeAgain();
        Assert.Equal(1.3f, DamageFactor, 0.001f);
    }
}
