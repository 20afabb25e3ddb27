/*
 * Checks a vehicle as a model in a running scene, where flames and engine sound answer to the
 * rider's movement, and as plain data, where owned copies become a rank and the tables by rank
 * give the upgrade texts.
 */
using Corvane.Engine.Tests;
using Corvane.Server.Contract;

namespace Corvane.Tests;

public class VehicleTests : HeadlessTest
{
    /// <summary>The flames follow the rider's speed, and go out when it stands.</summary>
    [Fact]
    public void Engine_and_flames_follow_the_speed_of_the_rider()
    {
        App.Load(typeof(Vehicle).Assembly);
        DataStore.Initialise();
        var vehicle = DataStore.VehicleLookup["vehicle_skyhook"]!.modelPrefab!.Create().Get<Vehicle>()!;
        Assert.Equal(2, vehicle.FireTransforms.Count);
        App.RunFor(2);
        Assert.All(vehicle.thrusters, thruster => Assert.True(thruster.LocalScale.Length() < 0.01f));

        var rider = HeroRig.Build();
        App.Scenes.Add(rider);
        vehicle.CharacterAnimation = rider.GetBelow<CharacterAnimation>();
        for (var i = 0; i < 120; i++)
        {
            // One unit a frame at 60 frames a second is a speed of 60, held for two seconds.
            rider.Place.Position += new Vector3(0, 0, 1);
            App.RunFrame(1 / 60f);
        }
        Assert.All(vehicle.thrusters, thruster => Assert.True(thruster.LocalScale.Y > 1));
        Assert.True(vehicle.audioSource!.Pitch > 1);
    }

    [Fact]
    public void Copies_make_the_rank_and_the_next_rank_is_told_by_what_it_changes()
    {
        var vehicle = new VehicleData { Id = "kart", durationDictionary = new() { [1] = 10, [2] = 12, [3] = 12, [5] = 20 },
            damageDictionary = new() { [1] = 1.2f, [2] = 1.45f } };
        Assert.Equal(0, vehicle.GetRank());
        PlayfabManager.InventoryItems = [new ItemInstance { ItemId = "kart", RemainingUses = 7 }];
        Assert.Equal(5, vehicle.GetRank());
        // The inventory is static and would otherwise reach into later tests.
        PlayfabManager.InventoryItems = [];

        // From rank 1 to 2 the duration grows by 12 - 10 = 2 seconds. From 2 to 3 it stays at 12,
        // and 5 is the last rank, so both texts are empty. Damage is told as the difference of the
        // factors, 1.45 - 1.2, not as their ratio.
        Assert.Equal(("+2s", "", "", "+25%"),
            (vehicle.GetDurationUpgradeText(1), vehicle.GetDurationUpgradeText(2), vehicle.GetDurationUpgradeText(5), vehicle.GetDamageUpgradeText(1)));
        // Rank 0, that of a vehicle not owned, has the duration of rank 1.
        Assert.Equal(10, vehicle.GetDuration(0));
    }
}
