/*
 * Puts pickups, consumables and mineable veins into a world with a local hero and checks what
 * reaching, using or hitting them brings. Step and App.RunFor let collisions and timers work,
 * after which the tests read the hero, the currency or the events raised. Some of those events and
 * the drop percentages are static, so a test that touches them puts them back before it ends.
 */
namespace Corvane.Tests;

/// <summary>What lies in the world for the local hero, and what it does.</summary>
public class PickupTests : HeroTest
{
    /// <summary>
    /// Out of the hero's reach at the start, so nothing there is collected until a test moves the
    /// player.
    /// </summary>
    static readonly Vector3 away = new(40, 0, 0);

    public PickupTests()
    {
        // Collected coins are added to CurrencyManager.Instance, so a manager has to be in the
        // scene first.
        Put("currency", default, new CurrencyManager());
        Put("player", default, new PlayerManager());
    }

    static ConsumableItemData Consumable(string id) => App.Definitions.Find<ConsumableItemData>(id)!;

    [Fact]
    public void A_currency_is_collected_once_and_by_the_local_hero_alone()
    {
        var collected = new List<(string, int)>();
        void Note(ServerObject item, int count) => collected.Add((item.Id, count));
        // The event is static and would go on calling Note in later tests, hence the removal
        // below.
        CollectableSpawn.SE_ItemPickedUp += Note;
        var pickup = App.Definitions.Find<VirtualCurrencyData>("CO")!.SpawnItem(away, 5);
        // Stands right on the coins with a body that could collect them, but on the layer of other
        // players, so nothing may happen.
        Put("another player", away, new CapsuleCollider { Radius = 1, Height = 5 }, new CharacterMover()).Layer = WorldLayers.OtherPlayers;
        Step(2);
        Assert.Empty(collected);

        Player.Place.Position = away;
        Step(2);
        // A second try after the hero has walked over it. The component may be gone by now, and if
        // not, it must not pay out again.
        pickup.Get<CurrencySpawn>()?.PickUp();
        CollectableSpawn.SE_ItemPickedUp -= Note;
        Assert.Equal([("CO", 5)], collected);
        Assert.Equal(5, CurrencyManager.Instance.LocalCoins);
        Assert.True(pickup.IsGone);
    }

    [Fact]
    public void A_med_cell_lands_where_one_can_walk_and_heals_once()
    {
        Hero.SetCurrentHealth(0.5f);
        var cell = Consumable("med_cell").SpawnItem(new(98, 0, 0));
        App.RunFor(0.8f);
        // Asked for at x = 98, the cell may have to move to find room, so the hero is sent to
        // where it really lies.
        Assert.True(App.Ground.RoomAround(cell.Place.Position) >= 5);
        Player.Place.Position = cell.Place.Position;
        Step(2);
        cell.PickUp();
        // From half health one cell brings 75 percent; the second PickUp would show as 100.
        Assert.Equal(75, Hero.CurrentHealthPercentage, 2);
        App.RunFor(0.4f);
        Assert.True(cell.IsGone);
    }

    [Fact]
    public void Attributes_of_a_pickup_end_one_by_one()
    {
        var damage = Hero.heroStats!.GetHeroStat(ModifierStatType.Damage);
        var attribute = App.Definitions.Find<ItemAttribute>("pickup_hot_rounds")!;
        // The same attribute twice, for one and two seconds. Each adds 0.3 of the base, so the
        // factor is 1.6, then 1.3 after 1.1 seconds and 1 after 2.1.
        new AttributePickupData { attributes = [new() { attribute = attribute, duration = 1 }, new() { attribute = attribute, duration = 2 }] }.UsePickup();
        Assert.Equal(damage * 1.6f, Hero.heroStats.GetHeroStat(ModifierStatType.Damage), 0.5f);
        App.RunFor(1.1f);
        Assert.Equal(damage * 1.3f, Hero.heroStats.GetHeroStat(ModifierStatType.Damage), 0.5f);
        App.RunFor(1);
        Assert.Equal(damage, Hero.heroStats.GetHeroStat(ModifierStatType.Damage), 0.5f);
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(123, 12)]
    public void Experience_is_a_part_of_what_the_level_needs_and_never_nothing(int needed, int expected) =>
        Assert.Equal(expected, new XPPickupData().GetAmount(needed));

    [Fact]
    public void Every_consumable_works_with_nothing_but_the_hero_there()
    {
        // There is nothing to compare; the test fails if a consumable throws, at once or in the
        // half second after.
        foreach (var thing in App.Definitions.All<ConsumableItemData>())
        {
            thing.SpawnOnPlayer();
            thing.UsePickup();
        }
        App.RunFor(0.5f);
    }

    [Fact]
    public void A_vein_takes_so_many_hits_however_strong_they_are()
    {
        var mined = new List<(string, int)>();
        void Note(CraftingObject material, int amount) => mined.Add((material.Id, amount));
        CraftingResource.E_OnResourceMined += Note;
        var vein = ResourceTemplates.Amythite.Create<CraftingResource>(away, Quaternion.Identity);
        // Hits of 0, 1000, 2000 and 3000 leave the vein standing and the next of 0.1 breaks it, so
        // the number counts and not the strength.
        for (var i = 0; i < 4; i++) vein.TakeDamage(new Damage(i * 1000, DamageTarget.ENEMY));
        Assert.False(vein.IsGone);
        vein.TakeDamage(new Damage(0.1f, DamageTarget.ENEMY));
        CraftingResource.E_OnResourceMined -= Note;
        Assert.True(vein.IsGone);
        Assert.Equal("amythite", Assert.Single(mined).Item1);
    }

    [Fact]
    public void The_first_place_of_a_resource_area_is_never_empty()
    {
        // With every chance at zero, only a rule apart from chance can fill the first place.
        PlayfabManager.ResourcePercentages = new() { resourceDrop = 0, metalDrop = 0, volcaniteDrop = 0, amythiteDrop = 0 };
        var places = Enumerable.Range(0, 12).Select(i => Put("place", new(i * 5, 0, 40)).Place).ToList();
        Put("area", default, new ResourceSpawnArea { spawnTransforms = places });
        Step();
        // Put back before the checks, so that a failing one does not leave zero chances to other
        // tests.
        PlayfabManager.ResourcePercentages = new();
        Assert.Equal("Sapphite Vein", places[0].Object.Children[0].Name);
        Assert.InRange(places.Count(place => place.Object.Children.Length > 0), 1, 3);
    }
}
