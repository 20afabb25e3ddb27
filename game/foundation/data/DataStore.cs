/*
 * Loads the game's definitions folder by folder into static tables and answers queries from them.
 * Initialise fills the lookups first, then derives the lists by rarity and the list of server
 * objects from them, so its steps depend on their order. Queries for loot start at the list of one
 * rarity, from OfRarity, and narrow it to one class with Exactly; Rolled also shuts out mythic
 * items. Before the first fill the tables are empty, so lookups by id find nothing.
 */
using System.Diagnostics.CodeAnalysis;
using static Rarity;

/// <summary>
/// All definitions that the game looks up while it runs. They are found by their local id in the lookups, and by their id in the server's catalogue
/// through <see cref="GetServerObjectById"/>. Filled once, at the start; nobody changes it afterwards.
/// </summary>
public static class DataStore
{
    /// <summary>The rarities that loot is rolled for.</summary>
    internal static readonly RarityKey[] RolledRarities = [RarityKey.common, RarityKey.rare, RarityKey.epic, RarityKey.legendary];

    /// <summary>
    /// Each item with one of the five rarities is in the list of that rarity and again in
    /// _allItems, which strings the five together from common to mythic. SortItems replaces them
    /// together, so they agree with each other.
    /// </summary>
    static List<ItemData> _commonItems = [], _rareItems = [], _epicItems = [], _legendaryItems = [], _mythicItems = [], _allItems = [];
    /// <summary>
    /// Searched from the front, so if two objects shared a server id, the one whose kind is added
    /// earlier in Initialise would be found.
    /// </summary>
    static List<ServerObject> _allServerObjects = [];

    /// <summary>The program that the registry was filled for, so that a fresh one fills it anew.</summary>
    static Definitions? source;

    /// <summary>
    /// Turns true only at the end of Initialise, where source is set. A load that throws leaves it
    /// false, and the next call begins again from the first folder.
    /// </summary>
    public static bool IsInitialised => source == App.Definitions;

    /// <summary>
    /// Initialise puts new objects into these properties instead of refilling the old ones. Read
    /// them here each time: a lookup kept elsewhere would still show the earlier definitions after
    /// another fill.
    /// </summary>
    public static DataLookup<EquippableItemData> EquippableLookup { get; private set; } = new();

    /// <summary>The hero classes.</summary>
    public static DataLookup<ShipData> ShipLookup { get; private set; } = new();

    public static DataLookup<LootBotData> LootBotLookup { get; private set; } = new();
    public static DataLookup<ServerBundleData> ServerBundleLookup { get; private set; } = new();
    public static DataLookup<VirtualCurrencyData> VirtualCurrencyLookup { get; private set; } = new();
    public static DataLookup<RiftKeyData> RiftKeyLookup { get; private set; } = new();
    public static DataLookup<CraftingObject> CraftingLookup { get; private set; } = new();
    public static DataLookup<PetData> PetLookup { get; private set; } = new();
    public static DataLookup<ServerObject> Badges { get; private set; } = new();
    public static DataLookup<ArtifactData> Artifacts { get; private set; } = new();
    public static DataLookup<VehicleData> VehicleLookup { get; private set; } = new();
    public static DataLookup<EmoteData> Emotes { get; private set; } = new();

    public static List<UnitStatusData> unitStatusList { get; private set; } = [];
    public static List<ItemAttribute> allItemAttributes { get; private set; } = [];
    /// <summary>
    /// Holds only the stats that a definition was loaded for. Indexing it with another one throws,
    /// unlike a DataLookup, which gives null for an unknown id.
    /// </summary>
    public static Dictionary<ModifierStatType, StatData> StatDataLookup { get; private set; } = [];
    public static Dictionary<RarityKey, Rarity> RarityDataLookup { get; private set; } = [];
    public static List<BuffData> BuffDataList { get; private set; } = [];
    public static List<RiftItemData> RiftItemDataList { get; private set; } = [];
    /// <summary>
    /// Has a key for each of RolledRarities, with an empty list where no item fits. Mythic is no
    /// key, so indexing with it throws.
    /// </summary>
    public static Dictionary<RarityKey, List<RiftItemData>> RiftItemDictionary { get; private set; } = [];

    public static void Initialise()
    {
        // Makes repeated calls cheap and harmless: with the same definitions nothing is loaded or
        // replaced.
        if (IsInitialised) return;
        EquippableLookup = Load<EquippableItemData>("Equippables/");
        ShipLookup = Load<ShipData>("Ships");
        LootBotLookup = Load<LootBotData>("LootBots");
        ServerBundleLookup = Load<ServerBundleData>("Bundles");
        VirtualCurrencyLookup = Load<VirtualCurrencyData>("VirtualCurrency");
        RiftKeyLookup = Load<RiftKeyData>("RiftKeys");
        CraftingLookup = Load<CraftingObject>("Collectables/CraftingMats");
        PetLookup = Load<PetData>("PetData");
        Badges = Load<ServerObject>("Collectables/Badges");
        Emotes = Load<EmoteData>("Emotes");
        Artifacts = Load<ArtifactData>("Artifacts");
        VehicleLookup = Load<VehicleData>("Vehicles");

        unitStatusList = [.. App.Definitions.All<UnitStatusData>("UnitStatus")];
        allItemAttributes = [.. App.Definitions.All<ItemAttribute>("ItemAttributes")];
        // These two tables allow one definition per enum value; a second one throws a
        // ContentException and ends the fill.
        StatDataLookup = ByKey<ModifierStatType, StatData>("StatData", stat => stat.statType);
        RarityDataLookup = ByKey<RarityKey, Rarity>("Rarities", rarity => rarity.rarity);
        BuffDataList = [.. App.Definitions.All<BuffData>("BuffData")];
        RiftItemDataList = [.. App.Definitions.All<RiftItemData>("RiftItemData")];

        // The sorting reads RiftItemDataList and the lookups of equipment, loot bots, pets and
        // artifacts. Run any earlier, it would sort what was there before the load.
        SortRiftItems();
        SortItems();
        _allServerObjects =
        [
            .. VirtualCurrencyLookup.itemDataList, .. LootBotLookup.itemDataList, .. ServerBundleLookup.itemDataList, .. RiftKeyLookup.itemDataList,
            .. EquippableLookup.itemDataList, .. Badges.itemDataList, .. CraftingLookup.itemDataList, .. Artifacts.itemDataList, .. VehicleLookup.itemDataList,
            .. PetLookup.itemDataList,
        ];
        // Stays last, since it marks the fill as complete. Set earlier, it would let a failed load
        // pass for a finished one.
        source = App.Definitions;
    }

    /// <summary>Whatever the server's catalogue calls by this id. Hero classes and emotes are not among it.</summary>
    public static ServerObject? GetServerObjectById(string id) => _allServerObjects.Find(o => o.serverID == id);

    /// <summary>The item of this catalogue id, if it has a rarity.</summary>
    public static ItemData? GetItemDataById(string id) => _allItems.Find(item => item.serverID == id);

    /// <summary>
    /// This getter and those below it build a new list on each call, so a caller may change the
    /// result without touching the registry. For mythic they give an empty list.
    /// </summary>
    public static List<WeaponItemData> GetWeaponItemsOfRarity(RarityKey rarity) => Rolled<WeaponItemData>(rarity);
    public static List<BodyItemData> GetBodyItemsOfRarity(RarityKey rarity) => Rolled<BodyItemData>(rarity);
    public static List<LegsItemData> GetLegsItemsOfRarity(RarityKey rarity) => Rolled<LegsItemData>(rarity);
    public static List<HelmetItemData> GetHelmetItemsOfRarity(RarityKey rarity) => Rolled<HelmetItemData>(rarity);
    public static List<ArmsItemData> GetArmsItemsOfRarity(RarityKey rarity) => Rolled<ArmsItemData>(rarity);
    public static List<BackpackItemData> GetBackpackItemsOfRarity(RarityKey rarity) => Rolled<BackpackItemData>(rarity);
    public static List<LootBotData> GetLootBotItemsOfRarity(RarityKey rarity) => Rolled<LootBotData>(rarity);
    public static List<PetData> GetPetItemsOfRarity(RarityKey rarity) => Rolled<PetData>(rarity);

    /// <summary>The artifacts of a rarity, mythic ones too, without those that stand for a random one.</summary>
    public static List<ArtifactData> GetArtifactItemsOfRarity(RarityKey rarity) => Exactly<ArtifactData>(OfRarity(rarity));

    /// <summary>Nothing for kinds that are not rolled as loot.</summary>
    public static List<ItemData>? GetItemsOfRarityAndType(ItemType itemType, RarityKey rarity) => itemType switch
    {
        ItemType.weapon => [.. GetWeaponItemsOfRarity(rarity)],
        ItemType.legs => [.. GetLegsItemsOfRarity(rarity)],
        ItemType.helmet => [.. GetHelmetItemsOfRarity(rarity)],
        ItemType.arms => [.. GetArmsItemsOfRarity(rarity)],
        ItemType.backpack => [.. GetBackpackItemsOfRarity(rarity)],
        ItemType.body => [.. GetBodyItemsOfRarity(rarity)],
        ItemType.lootbot => [.. GetLootBotItemsOfRarity(rarity)],
        _ => null,
    };

    /// <summary>
    /// Only another name for GetAllItemsOfRarity, with the same result and the same demand for a
    /// list of exceptions.
    /// </summary>
    public static List<ItemData> GetItemsOfRarity(RarityKey rarity, List<ItemType> exceptions) => GetAllItemsOfRarity(rarity, exceptions);

    /// <summary>All equipment, loot bots and pets of a rarity, kind after kind.</summary>
    public static List<ItemData> GetAllItemsOfRarity(RarityKey rarity, List<ItemType> exceptions)
    {
        // The calls below fix the order of the result. Artifacts are not among them, and for
        // mythic the result is empty, because each getter used here goes through Rolled.
        var items = new List<ItemData>();
        Add(ItemType.weapon, GetWeaponItemsOfRarity(rarity));
        Add(ItemType.arms, GetArmsItemsOfRarity(rarity));
        Add(ItemType.backpack, GetBackpackItemsOfRarity(rarity));
        Add(ItemType.body, GetBodyItemsOfRarity(rarity));
        Add(ItemType.helmet, GetHelmetItemsOfRarity(rarity));
        Add(ItemType.legs, GetLegsItemsOfRarity(rarity));
        Add(ItemType.lootbot, GetLootBotItemsOfRarity(rarity));
        Add(ItemType.Pet, GetPetItemsOfRarity(rarity));
        return items;

        void Add(ItemType type, IEnumerable<ItemData> found)
        {
            // The exceptions must be a list, if an empty one: null throws here, whereas
            // GetRandomItems accepts it.
            if (!exceptions.Contains(type)) items.AddRange(found);
        }
    }

    /// <summary>
    /// Searches _allItems and not Rolled, so mythic weapons are included. The result runs from
    /// common to mythic.
    /// </summary>
    public static List<WeaponItemData> GetWeaponItemsOfType(WeaponType type) => Exactly<WeaponItemData>(_allItems).FindAll(weapon => weapon.weaponType == type);

    /// <summary>
    /// Counts whatever SortItems put under the rarity: artifacts, derived classes and mythic items
    /// too. It can therefore be higher than the length of GetAllItemsOfRarity.
    /// </summary>
    public static int GetNumberOfItemsByRarity(RarityKey rarity) => OfRarity(rarity).Count;

    /// <summary>Draws so many items of a rarity, one of each kind in turn. The same one can come twice.</summary>
    public static List<ItemData> GetRandomItems(RarityKey rarity, int amount, List<ItemType>? exceptions = null)
    {
        // Ends the loop when no kind can give anything, because all are empty or excepted. It also
        // caps the result at 100 items per usable kind, so fewer than the amount can come back.
        // For mythic only artifacts are left to draw from, which makes 100 the limit.
        const int MostPasses = 100;
        (ItemType Type, IReadOnlyList<ItemData> Items)[] kinds =
        [
            (ItemType.Artifact, GetArtifactItemsOfRarity(rarity)),
            (ItemType.weapon, GetWeaponItemsOfRarity(rarity)),
            (ItemType.body, GetBodyItemsOfRarity(rarity)),
            (ItemType.helmet, GetHelmetItemsOfRarity(rarity)),
            (ItemType.arms, GetArmsItemsOfRarity(rarity)),
            (ItemType.legs, GetLegsItemsOfRarity(rarity)),
            (ItemType.backpack, GetBackpackItemsOfRarity(rarity)),
        ];
        var picked = new List<ItemData>();
        // The count is checked again inside the pass, so that it can stop halfway. With only
        // weapons and helmets to draw from and an amount of 5, the passes give weapon and helmet,
        // weapon and helmet, then one weapon. An amount of 0 or less gives an empty list.
        for (var pass = 0; pass < MostPasses && picked.Count < amount; pass++)
            foreach (var (type, items) in kinds)
                if (picked.Count < amount && items.Count > 0 && exceptions?.Contains(type) != true) picked.Add(App.Chance.Pick(items));
        return picked;
    }

    /// <summary>One offer for the shop of a run. Only for rarities that have any: common to legendary.</summary>
    public static RiftItemData GetRiftItemOfRarity(RarityKey rarity) => App.Chance.Pick(RiftItemDictionary[rarity]);

    /// <summary>The artifact that brings a pet along, by the pet's local id; the last one when there are several.</summary>
    public static bool TryGetArtifactFromPet(string petID, [NotNullWhen(true)] out ArtifactData? data)
    {
        // An artifact matches if any of its attributes assigns an ability that is marked as a pet
        // ability and has pet data. The pattern tests for that data before its id is read, so an
        // ability without a pet is passed over.
        data = Artifacts.itemDataList.FindLast(artifact => artifact.attributeDictionary.Values.Any(
            attribute => attribute is AbilityAssignAttribute { ability: { PetAbility: true, PetData: { } pet } } && pet.localItemID == petID));
        return data is not null;
    }

    static DataLookup<T> Load<T>(string folder) where T : Definition, ILookupable
    {
        // Has to be a new lookup for each load: DataLookup.Initialise adds to what is there, and
        // loading a folder twice into the same one would throw at the first repeated id.
        var lookup = new DataLookup<T>();
        lookup.Initialise(folder);
        return lookup;
    }

    /// <summary>
    /// Builds a table from one folder with the key that the function reads from each definition.
    /// Enum values without a definition get no entry.
    /// </summary>
    static Dictionary<TKey, T> ByKey<TKey, T>(string folder, Func<T, TKey> key) where TKey : struct, Enum where T : Definition
    {
        var table = new Dictionary<TKey, T>();
        foreach (var item in App.Definitions.All<T>(folder))
            if (!table.TryAdd(key(item), item))
                throw new ContentException([$"{item}: expected the only one for {key(item)}, but {table[key(item)]} is for it as well"]);
        return table;
    }

    /// <summary>
    /// Goes through RolledRarities and not through the items, which is why a rarity without items
    /// still gets its empty list, and why mythic offers are left out.
    /// </summary>
    static void SortRiftItems() =>
        RiftItemDictionary = RolledRarities.ToDictionary(key => key, key => RiftItemDataList.FindAll(item => item.rarityData.rarity == key));

    static void SortItems()
    {
        // This order survives within each rarity, as FindAll keeps it. Currencies, rift keys,
        // bundles, badges, crafting objects and vehicles are not taken in, so GetItemDataById does
        // not find them, though GetServerObjectById does.
        List<ItemData> all = [.. EquippableLookup.itemDataList, .. LootBotLookup.itemDataList, .. PetLookup.itemDataList, .. Artifacts.itemDataList];
        _commonItems = Sorted(RarityKey.common);
        _rareItems = Sorted(RarityKey.rare);
        _epicItems = Sorted(RarityKey.epic);
        _legendaryItems = Sorted(RarityKey.legendary);
        _mythicItems = Sorted(RarityKey.mythic);
        // Comes after the five lists because it copies them. An item of any other rarity is in
        // none of them and so is missing here too.
        _allItems = [.. _commonItems, .. _rareItems, .. _epicItems, .. _legendaryItems, .. _mythicItems];

        List<ItemData> Sorted(RarityKey key) => all.FindAll(item => item.rarityData.rarity == key);
    }

    /// <summary>
    /// Hands out the stored list itself, not a copy. The callers here only count or filter it;
    /// changing it would change the registry.
    /// </summary>
    static List<ItemData> OfRarity(RarityKey rarity) => rarity switch
    {
        RarityKey.common => _commonItems,
        RarityKey.rare => _rareItems,
        RarityKey.epic => _epicItems,
        RarityKey.legendary => _legendaryItems,
        RarityKey.mythic => _mythicItems,
        _ => [],
    };

    /// <summary>The items of one class that loot rolls can give: nothing mythic is among them.</summary>
    static List<T> Rolled<T>(RarityKey rarity) where T : ItemData => RolledRarities.Contains(rarity) ? Exactly<T>(OfRarity(rarity)) : [];

    /// <summary>Those of this very class; classes derived from it do not count.</summary>
    static List<T> Exactly<T>(List<ItemData> items) where T : ItemData => [.. items.Where(item => item.GetType() == typeof(T)).Cast<T>()];
}
