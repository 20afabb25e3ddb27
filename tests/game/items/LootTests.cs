/*
 * Checks how item definitions become objects, both as pickups in the world and as models in the
 * interface. The constructor loads the definitions and then lets DataStore build its lookups, from
 * which the tests take their items. No server or hero is needed, since only the spawned objects
 * and their components are examined.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class LootTests : HeadlessTest
{
    public LootTests()
    {
        // The definitions must be loaded before DataStore is initialised, as its lookups are
        // filled from them.
        App.Load(typeof(DataStore).Assembly);
        DataStore.Initialise();
    }

    [Fact]
    public void Whatever_can_be_picked_up_lies_in_the_world_with_its_model()
    {
        foreach (var item in (ReadOnlySpan<ItemData>)[DataStore.VirtualCurrencyLookup["CO"]!, DataStore.LootBotLookup["epic_lootbot"]!,
            DataStore.Artifacts["artifact_31"]!])
        {
            var pickup = item.SpawnItem(new Vector3(3, 0, 5));
            // Half a second gives a pickup time to fall or drift, which it must not do.
            App.RunFor(0.5f);
            Assert.Equal(new Vector3(3, 0, 5), pickup.Place.Position);
            Assert.NotNull(pickup.GetBelow<Figure>());
        }
        Assert.Equal(5, DataStore.VirtualCurrencyLookup["CO"]!.SpawnItem(default, 5).Get<CurrencySpawn>()!.quantity);
        // Without a quantity the pile counts one and not zero.
        Assert.Equal(1, DataStore.VirtualCurrencyLookup["CO"]!.SpawnExisting(null, default).Get<CurrencySpawn>()!.quantity);
    }

    /// <summary>The frame of a slot stays behind equipment, loot bots and pets; other models take the place of the image.</summary>
    [Theory]
    [InlineData("artifact_31", false)]
    [InlineData("rifle_sunder_hymn", true)]
    [InlineData("epic_lootbot", true)]
    public void In_the_interface_a_model_takes_the_place_of_the_image_or_stands_before_it(string id, bool keepsImage)
    {
        // The image is enabled at first, so afterwards it tells whether SpawnVisuals switched it
        // off.
        var slot = new SceneObject("slot", new ImageBox());
        App.Scenes.Add(slot);
        var shown = DataStore.GetServerObjectById(id)!.SpawnVisuals(slot)!;
        Assert.Equal(keepsImage, slot.Get<ImageBox>()!.IsEnabled);
        Assert.NotNull(shown.GetAbove<ModelBox>());
        Assert.NotNull(shown.GetBelow<Figure>());
    }

    [Fact]
    public void Only_weapons_and_backpacks_are_replaced_by_something_livelier()
    {
        var special = new Template("special", () => new SceneObject("special"));
        // The helmet has a special prefab and asks for it, but must still show its plain model in
        // the helmet's place.
        var helmet = new HelmetItemData { usesPrefab = true, specialPrefab = special, model = DataStore.EquippableLookup["helmet_tin_bonnet"]!.model };
        // It has no model at all, so what is found can only come from the special prefab.
        var backpack = new BackpackItemData { usesPrefab = true, specialPrefab = special };
        Assert.Null(helmet.modelPrefab!.Prototype.Find("special"));
        Assert.Equal(helmet.model, helmet.modelPrefab.Prototype.GetBelow<Figure>()!.Worn("Helmet"));
        Assert.NotNull(backpack.modelPrefab!.Prototype.Find("special"));
    }
}
