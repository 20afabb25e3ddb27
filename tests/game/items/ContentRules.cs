/*
 * Loads the real content once per test and checks it against what the game's lookups, loot rolls
 * and models rely on. The rules compare the content with the enums, so a new enum value fails here
 * until content exists for it. Most failures name the item or rarity at fault. Nothing is
 * simulated: the tests only read DataStore and App.Definitions, which the constructor fills in
 * that order, assembly first.
 */
using Corvane.Engine.Tests;
using static Rarity;

namespace Corvane.Tests;

/// <summary>What the files in <c>content/</c> must hold for the game to work, beyond being readable.</summary>
public class ContentRules : HeadlessTest
{
    /// <summary>
    /// The rarities for which each kind of loot must exist. Mythic is left out because only
    /// artifacts are required to have it, which is checked separately after the loop.
    /// </summary>
    static readonly RarityKey[] rolled = [RarityKey.common, RarityKey.rare, RarityKey.epic, RarityKey.legendary];

    public ContentRules()
    {
        App.Load(typeof(DataStore).Assembly);
        DataStore.Initialise();
    }

    [Fact]
    public void Everything_that_is_looked_up_by_a_key_is_there_for_every_key()
    {
        // Both sides are sorted, so the order of the files does not matter, but a missing, extra
        // or doubled key does.
        Assert.Equal(Enum.GetValues<RarityKey>().Order(), DataStore.RarityDataLookup.Keys.Order());
        // Skip(1) passes over the lowest enum value, here and in the checks below, so no content
        // is expected for it.
        Assert.Equal(Enum.GetValues<ModifierStatType>().Skip(1).Order(), DataStore.StatDataLookup.Keys.Order());
        Assert.Equal(Enum.GetValues<UnitStatus>().Skip(1), DataStore.unitStatusList.Select(status => status.status).Order());
        Assert.All(["CO", "SD", "EN", "TR", "MS", "DU"], code => Assert.NotNull(DataStore.VirtualCurrencyLookup[code]));
        // Exactly one key per type: a second key for the same rift type fails just as a missing
        // one does.
        Assert.All(Enum.GetValues<RiftType>().Skip(1), type => Assert.Single(DataStore.RiftKeyLookup.itemDataList, key => key.riftKeyType == type));
    }

    [Fact]
    public void Loot_of_every_rarity_can_be_rolled_for_every_slot_and_kind_of_gun()
    {
        foreach (var rarity in rolled)
        {
            foreach (var type in (ReadOnlySpan<ItemType>)[ItemType.weapon, ItemType.legs, ItemType.helmet, ItemType.arms, ItemType.backpack, ItemType.body])
                Assert.True(DataStore.GetItemsOfRarityAndType(type, rarity)!.Count >= 2, $"{rarity} {type}");
            // The weapon types found are made distinct and sorted, then compared with the whole
            // enum, so a rarity that lacks a single kind of gun fails even if it has plenty of
            // others.
            Assert.Equal(Enum.GetValues<WeaponType>().Skip(1), DataStore.GetWeaponItemsOfRarity(rarity).Select(weapon => weapon.weaponType).Distinct().Order());
            // The id is checked as well as the count, since loot tables name a bot by its rarity,
            // as in "rare_lootbot".
            Assert.Single(DataStore.GetLootBotItemsOfRarity(rarity), bot => bot.localItemID == $"{rarity}_lootbot");
            Assert.Single(DataStore.GetPetItemsOfRarity(rarity));
            Assert.NotEmpty(DataStore.GetArtifactItemsOfRarity(rarity));
            Assert.NotEmpty(DataStore.RiftItemDictionary[rarity]);
        }
        Assert.NotEmpty(DataStore.GetArtifactItemsOfRarity(RarityKey.mythic));
    }

    /// <summary>Every factor starts from 1: one that may not be 1 would kill or cripple the hero at once.</summary>
    [Fact]
    public void Bounds_of_stats_enclose_one() =>
        Assert.All(DataStore.StatDataLookup.Values, stat => Assert.True(stat.additiveMinValue is > 0 and <= 1 && stat.additiveMaxValue > 1, stat.ToString()));

    [Fact]
    public void Whatever_is_shown_has_a_rarity_a_name_and_a_picture()
    {
        // Other visualizable objects may go without a rarity or an icon; only server objects and
        // rift items are held to this.
        Assert.All(App.Definitions.All<VisualizableObject>().Where(item => item is ServerObject or RiftItemData), item =>
        {
            Assert.True(item.rarityData is not null, $"{item}: no rarity");
            Assert.True(item.icon is not null, $"{item}: no icon");
        });
        Assert.All(App.Definitions.All<ServerObject>(), item => Assert.NotEqual("", CVLocalization.GetTranslation(item.displayName)));
        Assert.All(DataStore.PetLookup.itemDataList, pet => Assert.Equal(pet.description, pet.GetDescription()));
        Assert.All(App.Definitions.All<CraftingRecipe>(), recipe => Assert.NotEqual("", recipe.GetDescription()));
    }

    [Fact]
    public void Armour_goes_on_the_hero_and_guns_fire_from_their_muzzle()
    {
        // Built from the skeleton's joints alone, to answer whether the hero has a joint of a
        // given name.
        var hero = new Figure(HeroSkeleton.Joints);
        foreach (var item in DataStore.EquippableLookup.itemDataList)
        {
            Assert.True(item.model is not null || item.usesPrefab, $"{item}: no model");
            if (item is WeaponItemData weapon)
            {
                // The muzzle must lie more than 0.5 forward along Z, and a gun without projectile
                // data is refused. The magazine has to be a direct child of the gun's model, since
                // only the first level is searched.
                Assert.True(weapon.fireOffset.Z > 0.5f && weapon.projectileData is not null, item.ToString());
                Assert.Contains(weapon.model!.Models, joint => joint.Name == "Magazine");
            }
            // Whatever hangs on a joint that the hero lacks stays behind when it moves.
            else if (!item.usesPrefab) Assert.All(Joints(item.model!), joint => Assert.True(hero.Has(joint.Name), $"{item}: the hero has no {joint.Name}"));
        }
    }

    /// <summary>Two sources with one attribute would replace each other instead of adding up, and an item with two cannot say what it does.</summary>
    [Fact]
    public void What_items_do_beyond_their_stats_is_their_own_and_can_be_read()
    {
        var ofItems = DataStore.EquippableLookup.itemDataList.Select(item => item.itemAttributes).ToList();
        Assert.All(ofItems, attributes => Assert.True(attributes.Count <= 1));
        // Compares two conditions, so it works both ways: from epic upwards an item has exactly
        // one attribute, and below epic it has none.
        Assert.All(DataStore.EquippableLookup.itemDataList, item => Assert.Equal(item.rarityData.rarity >= RarityKey.epic, item.itemAttributes.Count == 1));
        var used = ofItems.SelectMany(attributes => attributes)
            .Concat(DataStore.Artifacts.itemDataList.SelectMany(artifact => artifact.attributeDictionary.Values)).ToList();
        // Distinct keeps the first of equal attributes, so any repeat among items and artifacts
        // makes the lists differ: a, b, a would become a, b.
        Assert.Equal(used.Distinct(), used);
        Assert.All(used, attribute =>
        {
            // A description is refused if it is empty or still contains "{[" after the value has
            // been put in.
            var text = attribute.GetDescription(100);
            Assert.True(text.Length > 0 && !text.Contains("{["), $"{attribute}: \"{text}\"");
        });
    }

    [Fact]
    public void Each_pet_comes_with_an_artifact_and_each_vehicle_knows_its_ranks()
    {
        Assert.All(DataStore.PetLookup.itemDataList, pet => Assert.True(DataStore.TryGetArtifactFromPet(pet.localItemID, out _), pet.ToString()));
        Assert.NotNull(DataStore.VehicleLookup["vehicle_4"]);
        Assert.Contains(DataStore.VehicleLookup.itemDataList, vehicle => vehicle.FreeRoam);
        // Ranks count from 1 up to and including MaxRank. Each value must be above zero at each of
        // them, so a rank table that is too short or has a gap shows up here.
        foreach (var vehicle in DataStore.VehicleLookup.itemDataList)
            for (var rank = 1; rank <= VehicleData.MaxRank; rank++)
                Assert.True(vehicle.GetDuration(rank) > 0 && vehicle.GetDamage(rank) > 0 && vehicle.GetAttackSpeed(rank) > 0 && vehicle.GetRange(rank) > 0
                    && vehicle.GetRequiredSuper(rank) > 0 && vehicle.GetTopSpeedGameplayValue(rank) > 0 && vehicle.GetAccelerationGameplayValue(rank) > 0
                        && vehicle.GetDecelerationGameplayValue(rank) > 0, $"{vehicle}, rank {rank}");
    }

    /// <summary>
    /// Lists the joints below a model at any depth, each one before its own children. The model
    /// itself is not included, so its name is not compared with the hero's joints.
    /// </summary>
    static IEnumerable<Model> Joints(Model worn) => worn.Models.SelectMany(joint => Joints(joint).Prepend(joint));
}
