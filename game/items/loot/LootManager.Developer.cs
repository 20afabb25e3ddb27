/*
 * Puts equipment and loot bots into the world with no drop chance rolled. The spawn methods filter
 * the DataStore by slot, weapon type, rarity or id and leave the rest to the item data's own
 * SpawnItem. SpawnAllItems runs as a routine spread over time, while RefreshModifiers spawns
 * nothing and re-rolls gear in place.
 */
using static Rarity;

// Loot on demand, for those who make and test it. Nothing in the game calls it.
public sealed partial class LootManager
{
    const float SecondsBetweenItems = 0.1f;

    static readonly EquippableSlotType[] outfit =
        [EquippableSlotType.Weapon, EquippableSlotType.Legs, EquippableSlotType.Helmet, EquippableSlotType.Backpack, EquippableSlotType.Arms,
            EquippableSlotType.Body];

    static readonly Vector3 showPlace = new(28.66f, 6.68f, -49.8f);

    public void SpawnItemOfEachType(RarityKey rarity, int level)
    {
        foreach (var slot in outfit) SpawnItem(rarity, slot, level);
    }

    public void SpawnWeapon(WeaponType weaponType, RarityKey rarity, int level)
    {
        // The pattern lets only a list with something in it through to Pick, so a type without a
        // weapon of this rarity spawns nothing.
        if (DataStore.GetWeaponItemsOfType(weaponType).FindAll(weapon => weapon.rarityData.rarity == rarity) is { Count: > 0 } weapons)
            App.Chance.Pick(weapons).SpawnItem(HeroManager.localHero!.Place.Position, level);
    }

    public void SpawnEquippableItemById(string itemId) => DataStore.EquippableLookup[itemId]?.SpawnItem(showPlace);
    public void SpawnBotById(string itemId) => DataStore.LootBotLookup[itemId]?.SpawnItem(showPlace);
    public void SpawnItem(Vector3 position) => App.Chance.Pick(DataStore.EquippableLookup.itemDataList).SpawnItem(Raised(position));

    /// <summary>Lays out all equipment of a rarity in a line, or simply all there is.</summary>
    public void SpawnAllItems(RarityKey rarity) => StartRoutine(SpawnAll(rarity));

    /// <summary>Rolls everything anew that the player has in the bag or wears.</summary>
    public void RefreshModifiers()
    {
        // Each item keeps its level, since the re-roll is given the one it already has.
        foreach (var item in InventoryManager.Instance.bag.Concat(HeroManager.Instance.equippedDictionary.Values.OfType<EquippableItem>()))
            item.ReRoll(item.LevelData.level);
        HeroManager.localHero!.heroShooting.RemainingBullets = 1;
    }

    static IEnumerator<Wait> SpawnAll(RarityKey rarity)
    {
        var items = DataStore.EquippableLookup.itemDataList.FindAll(item => rarity == RarityKey.none || item.rarityData.rarity == rarity);
        foreach (var (i, item) in items.Index())
        {
            yield return Wait.Seconds(SecondsBetweenItems);
            // A single rarity forms a row along Z in steps of 3, and the scatter of up to 1 either
            // way leaves neighbours at least 1 apart: item 4 lands between 11 and 13. With none,
            // everything falls into one square of 2 by 2.
            var aside = rarity == RarityKey.none ? new Vector3(Scatter(), 0, Scatter()) : new Vector3(0, 0, Scatter() + 3 * i);
            item.SpawnItem(showPlace + aside);
        }
    }

    static float Scatter() => RandomHelper.GetInRange(-1f, 1f);
}
