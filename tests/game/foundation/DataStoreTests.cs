/*
 * Fills the definitions with a few hand-made items, builds DataStore from them and checks its
 * lookups, rarity lists and turn-taking draws. Put gives an item its rarity and files it under a
 * folder; DataStore.Initialise then has to run before a query, because it is what reads the
 * definitions. The folder matters as much as the type, so each item goes where its kind is
 * expected.
 */
using Corvane.Engine.Tests;
using static Rarity;

namespace Corvane.Tests;

public class DataStoreTests : HeadlessTest
{
    /// <summary>
    /// One shared Rarity for each key, with the key's name as its Id, so items of equal rarity
    /// point to the same object.
    /// </summary>
    readonly Dictionary<RarityKey, Rarity> rarities = Enum.GetValues<RarityKey>().ToDictionary(key => key, key => new Rarity { Id = $"{key}", rarity = key });

    /// <summary>
    /// Call it before DataStore.Initialise. Without a rarity the item gets the one for none, not
    /// null.
    /// </summary>
    T Put<T>(string folder, T item, RarityKey rarity = RarityKey.none) where T : VisualizableObject
    {
        item.rarityData = rarities[rarity];
        App.Definitions.Add(item, folder);
        return item;
    }

    [Fact]
    public void Rarity_none_is_found_by_id_but_never_rolled()
    {
        var plain = Put("Equippables", new HelmetItemData { Id = "plain" });
        DataStore.Initialise();
        Assert.Same(plain, DataStore.EquippableLookup["plain"]);
        Assert.Same(plain, DataStore.GetServerObjectById("plain"));
        // The same id is known to the equippable lookup and as a server object, yet
        // GetItemDataById gives null for it.
        Assert.Null(DataStore.GetItemDataById("plain"));
        Assert.Equal(0, DataStore.GetNumberOfItemsByRarity(RarityKey.none));
    }

    [Fact]
    public void Mythic_items_are_listed_by_kind_but_not_rolled()
    {
        var gun = Put("Equippables", new WeaponItemData { Id = "gun", weaponType = WeaponType.SNIPER }, RarityKey.mythic);
        var artifact = Put("Artifacts", new ArtifactData { Id = "seed" }, RarityKey.mythic);
        Put("Artifacts", new RandomArtifactData { Id = "any" }, RarityKey.mythic);
        DataStore.Initialise();
        // The gun is mythic and is found by its type below, but the list by rarity that weapons
        // are taken from stays empty.
        Assert.Empty(DataStore.GetWeaponItemsOfRarity(RarityKey.mythic));
        Assert.Equal([gun], DataStore.GetWeaponItemsOfType(WeaponType.SNIPER));
        Assert.Equal([artifact], DataStore.GetArtifactItemsOfRarity(RarityKey.mythic));
        // Gun, seed and any all count here, although the artifact list above leaves out the
        // RandomArtifactData.
        Assert.Equal(3, DataStore.GetNumberOfItemsByRarity(RarityKey.mythic));
        Assert.NotNull(DataStore.GetServerObjectById("any"));
    }

    [Fact]
    public void Random_items_take_turns_between_the_kinds_that_are_left()
    {
        Put("Equippables", new WeaponItemData { Id = "gun" }, RarityKey.rare);
        Put("Equippables", new BodyItemData { Id = "vest" }, RarityKey.rare);
        Put("Artifacts", new ArtifactData { Id = "coin" }, RarityKey.rare);
        Put("PetData", new PetData { Id = "cat" }, RarityKey.rare);
        DataStore.Initialise();
        string[] Draw(int amount, params ItemType[] exceptions) =>
            [.. DataStore.GetRandomItems(RarityKey.rare, amount, [.. exceptions]).Select(item => item.Id)];

        // Three kinds take turns: artifact, weapon, body, and the fourth draw starts over with the
        // artifact. Each kind holds a single item, so the outcome is certain. The rare cat is
        // never drawn.
        Assert.Equal(["coin", "gun", "vest", "coin"], Draw(4));
        // With two kinds excluded only the weapon is left and fills all the draws, so one item may
        // come up repeatedly. With no kind left the result is empty rather than an endless search.
        Assert.Equal(["gun", "gun", "gun"], Draw(3, ItemType.Artifact, ItemType.body));
        Assert.Empty(Draw(3, ItemType.Artifact, ItemType.body, ItemType.weapon));
        Assert.Empty(Draw(0));
        // Null, not an empty list: callers that ask for pets this way have to check. The list of
        // all rare items does hold the cat, but not the coin.
        Assert.Null(DataStore.GetItemsOfRarityAndType(ItemType.Pet, RarityKey.rare));
        Assert.Equal(["gun", "vest", "cat"], DataStore.GetAllItemsOfRarity(RarityKey.rare, []).Select(item => item.Id));
    }

    [Fact]
    public void A_pet_belongs_to_the_last_artifact_that_brings_it()
    {
        var cat = Put("PetData", new PetData { Id = "cat" });
        var ability = new AbilityData { PetAbility = true, PetData = cat };
        // The index initialiser adds to the dictionary the artifact already has; it does not
        // assign a new one.
        ArtifactData Bringing(string id, AbilityData? what) =>
            Put("Artifacts", new ArtifactData { Id = id, attributeDictionary = { [1] = new AbilityAssignAttribute { ability = what } } });
        Bringing("a", ability);
        var last = Bringing("b", ability);
        // An attribute without an ability must neither throw nor take the pet away from b.
        Bringing("c", null);
        DataStore.Initialise();
        Assert.True(DataStore.TryGetArtifactFromPet("cat", out var found));
        Assert.Same(last, found);
        Assert.False(DataStore.TryGetArtifactFromPet("dog", out _));
    }

    [Fact]
    public void A_second_definition_for_one_key_stops_the_start_and_both_are_named()
    {
        App.Definitions.Add(new StatData { Id = "one", statType = ModifierStatType.Health }, "StatData");
        App.Definitions.Add(new StatData { Id = "two", statType = ModifierStatType.Health }, "StatData");
        // Both stats claim Health. The message has to name both ids and the key, so that whoever
        // edits the content can find the clash.
        var error = Assert.Throws<ContentException>(DataStore.Initialise);
        Assert.All(["one", "two", "Health"], word => Assert.Contains(word, error.Message));
        // A failed start must not leave a half-filled store that passes for a ready one.
        Assert.False(DataStore.IsInitialised);
    }

    /// <summary>
    /// Types that cannot be worn in a slot, such as lootbot and Pet, give None instead of throwing.
    /// </summary>
    [Theory]
    [InlineData(ItemType.body, EquippableSlotType.Body)]
    [InlineData(ItemType.legs, EquippableSlotType.Legs)]
    [InlineData(ItemType.backpack, EquippableSlotType.Backpack)]
    [InlineData(ItemType.lootbot, EquippableSlotType.None)]
    [InlineData(ItemType.Pet, EquippableSlotType.None)]
    public void Item_types_lead_to_slots(ItemType type, EquippableSlotType slot) => Assert.Equal(slot, EnumHelpers.GetItemSlotType(type));
}
