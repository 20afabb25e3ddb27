/// <summary>For development: all vehicles side by side, with what they are at their first and at their last rank.</summary>
public sealed class VehicleBalanceTesting : Definition
{
    public VehicleData[] vehicleList = [];

    public List<VehicleTestingValues> testingValues { get; } = [];

    public void UpdateValues()
    {
        testingValues.Clear();
        testingValues.AddRange(vehicleList.Select(vehicle => new VehicleTestingValues(vehicle)));
    }
}
