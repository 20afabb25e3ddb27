using Corvane.Engine.Tests;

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
            rider.Place.Position += new Vector3(0, 0, 1);
            App.RunFrame(1 / 60f);
        }
        Assert.All(vehicle.thrusters, thruster => Assert.True(thruster.LocalScale.Y > 1));
        Assert.True(vehicle.audioSource!.Pitch > 1);
    }
}
