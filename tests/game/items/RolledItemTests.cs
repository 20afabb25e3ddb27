/*
 * Checks how worn items are rolled, turned into the record the server keeps and built again from
 * it. AsKept makes such a record as plain texts and Restore takes it back through TryRead and
 * ConstructServerItem, so a test can alter it in between. Values then compares the stats of both
 * items. IsDirty tells whether an item has something to save, and several tests follow when it is
 * set. The remaining tests cover rounding, the sharing of stats between slots and the sums over
 * what is worn.
 */
using System.Text.Json;
using Stat = ModifierStatType;

namespace Corvane.Tests;

public class RolledItemTests : BalancedTest
{
    /// <summary>
    /// A gun may have more than these, but lacking one of them fails the first test.
    /// </summary>
    static readonly Stat[] ofEveryGun = [Stat.Damage, Stat.Fire_Rate, Stat.Range, Stat.Reload_Time, Stat.Clip_Size];

    [Fact]
    public void Everything_that_can_be_worn_can_be_rolled_and_guns_have_all_that_they_need()
    {
        foreach (var definition in DataStore.EquippableLookup.itemDataList)
        {
            var item = new EquippableItem(definition, 60);
            Assert.NotEmpty(item.StatModifiers);
            Assert.All(item.StatModifiers, stat =>
            {
                // A stat that is not saved would be gone after the next start, so no item may roll
                // one.
                Assert.True(EquippableItem.CustomData.IsSaved(stat.modifierStatType));
                Assert.InRange(stat.modifierResults.TotalCalculatedModifierValue, 0.01f, 10_000_000);
            });
            if (definition is WeaponItemData) Assert.Empty(ofEveryGun.Except(item.StatModifiers.Select(stat => stat.modifierStatType)));
        }
    }

    [Theory]
    [InlineData(Stat.Health, 0.2f, 1)]
    [InlineData(Stat.Clip_Size, 2.5f, 2)]
    [InlineData(Stat.Damage, 3.5f, 4)]
    [InlineData(Stat.Reload_Time, 0.05f, 0.1f)]
    [InlineData(Stat.Crit_Chance, 2.25f, 2.25f)]
    public void Amounts_are_whole_and_no_gun_reloads_in_no_time(Stat type, float value, float actual) =>
        Assert.Equal(actual, ItemStatModifier.GetActualValue(value, type));

    [Fact]
    public void Slots_that_offer_the_same_stat_share_its_worth()
    {
        var scaler = new StatModifierScaler
        {
            itemStatData = { [EquippableSlotType.Body] = [new() { modifierStatType = Stat.Health }],
                [EquippableSlotType.Legs] = [new() { modifierStatType = Stat.Health }, new() { modifierStatType = Stat.Armor }] },
            weaponStatData = { [WeaponType.RIFLE] = [new() { modifierStatType = Stat.Armor }] },
        };
        // The whole worth is 9. Health is on two armour slots and gets half, 4.5. Armor is on one
        // slot and a rifle, which does not take a share, and Range is on none, so both keep 9.
        Assert.Equal([4.5f, 9, 9], new[] { Stat.Health, Stat.Armor, Stat.Range }.Select(type => scaler.ScaleToFloat(3, 1, 2, type)));
    }

    [Fact]
    public void An_item_comes_back_from_the_server_as_it_was()
    {
        var item = new EquippableItem(Find(Rarity.RarityKey.legendary), 12);
        Assert.Equal(ItemState.unidentified, item.CustomItemData.State);
        var saved = AsKept(item);
        // The order is compared too, not just which keys there are.
        Assert.Equal(["Attribute", "CustomId", "Level", "Stats", "State", "PlayfabItemId", "PlayFabInstanceId"], saved.Keys);

        var restored = Restore(saved);
        Assert.Equal(Values(item), Values(restored));
        // Just read, the item equals its record, so it must not ask to be saved.
        Assert.Equal((item.Type, 12, ItemState.unidentified, false),
            (restored.Type, restored.LevelData.level, restored.CustomItemData.State, restored.CustomItemData.IsDirty));

        restored.CustomItemData.SetLevel(13);
        // Works the stats out again for level 13. The rolls stay, so no value may be lower than at
        // level 12.
        restored.ReConstructServerItem();
        Assert.True(restored.CustomItemData.IsDirty);
        Assert.All(Values(item), old => Assert.True(Values(restored)[old.Key] >= old.Value));
    }

    [Theory]
    [InlineData("""{"S":12.5}""")]
    [InlineData("")]
    [InlineData("not JSON")]
    [InlineData("""{"S":"12.5"}""")]
    public void A_record_that_lacks_a_stat_is_rolled_anew_and_saved(string stats)
    {
        var saved = AsKept(new EquippableItem(Find(Rarity.RarityKey.common), 12));
        // Copies the good record and spoils only the stats, so level and attribute can still be
        // read and have to be kept.
        var item = Restore(new(saved) { ["Stats"] = stats, ["Attribute"] = "40" });
        Assert.Equal(3, item.StatModifiers.Count);
        // The roll of 12.5 in the broken records must not be carried over into the new item.
        Assert.DoesNotContain(item.StatModifiers, stat => stat.modifierResults.RngRollPercentage == 12.5f);
        // The new rolls exist only in the game so far. Unless the item is marked for saving, each
        // start would roll it differently.
        Assert.Equal((12, 40f, true), (item.LevelData.level, item.ItemAttributeModifier!.AttributeMultiplier, item.CustomItemData.IsDirty));

        // The second time round the record is complete, so nothing is rolled and nothing needs
        // saving.
        var again = Restore(AsKept(item));
        Assert.Equal(Values(item), Values(again));
        Assert.False(again.CustomItemData.IsDirty);
    }

    [Theory]
    [InlineData("Level", "high")]
    [InlineData("State", "sold")]
    [InlineData("Attribute", "much")]
    public void A_record_that_cannot_be_read_is_refused(string key, string text)
    {
        var saved = AsKept(new EquippableItem(Find(Rarity.RarityKey.common), 12));
        // Unlike missing stats, these can't be made up, so reading answers false instead of
        // throwing or guessing a value.
        Assert.False(EquippableItem.CustomData.TryRead(new Dictionary<string, string>(saved) { [key] = text }, out _));
    }

    [Fact]
    public void A_change_of_state_is_saved_once_the_server_knows_the_item()
    {
        var data = new EquippableItem(Find(Rarity.RarityKey.common), 1).CustomItemData;
        // The server doesn't have the item yet, so there is no record there to change.
        data.SetState(ItemState.stashed);
        Assert.False(data.IsDirty);
        data.SetSyncedWithServer(true);
        // The state is already stashed, and setting it again must not cause a call.
        data.SetState(ItemState.stashed);
        Assert.False(data.IsDirty);
        data.SetState(ItemState.none);
        Assert.True(data.IsDirty);
    }

    [Fact]
    public void Worn_items_add_up_slot_by_slot()
    {
        var worn = new HeroEquippedItems();
        // Six slots, and the empty ones are given as null instead of being left out.
        Assert.Equal(new EquippableItem?[6], worn.GetAllEquippedItems());
        var changes = 0;
        worn.OnShipEquippedItemsChanged += () => changes++;
        var (helmet, body) = (new EquippableItem(Find(Rarity.RarityKey.common), 9),
            new EquippableItem(DataStore.GetBodyItemsOfRarity(Rarity.RarityKey.epic)[0], 9));
        worn.SetItem(helmet, helmet.Type);
        worn.SetItem(body, body.Type);
        Assert.Equal(2, changes);
        Assert.Equal(helmet.GetStatModifier(Stat.Health) + body.GetStatModifier(Stat.Health), worn.GetTotalModiferValues(Stat.Health));
        // The listed slots are left out of the sum, so only the body's health remains.
        Assert.Equal(body.GetStatModifier(Stat.Health), worn.GetTotalModiferValues(Stat.Health, [EquippableSlotType.Helmet]));
        Assert.Equal(0, worn.GetTotalModiferValues(Stat.Fire_Rate));
    }

    static EquippableItemData Find(Rarity.RarityKey rarity) => DataStore.GetHelmetItemsOfRarity(rarity)[0];

    /// <summary>
    /// Throws if an item has the same stat twice, so each use also checks that it does not.
    /// </summary>
    static Dictionary<Stat, float> Values(EquippableItem item) =>
        item.StatModifiers.ToDictionary(stat => stat.modifierStatType, stat => stat.modifierResults.TotalCalculatedModifierValue);

    /// <summary>The record as the server keeps it: a text under each key.</summary>
    static Dictionary<string, string> AsKept(EquippableItem item) =>
        JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(item.CustomItemData.ToJson())!.ToDictionary(member => member.Key,
            member => member.Value.ToString());

    /// <summary>
    /// Both steps are asserted here, so a refused record fails at once and not later as a wrong
    /// value.
    /// </summary>
    static EquippableItem Restore(Dictionary<string, string> saved)
    {
        Assert.True(EquippableItem.CustomData.TryRead(saved, out var data));
        var item = new EquippableItem();
        Assert.True(item.ConstructServerItem(data));
        return item;
    }
}
