/// <summary>A vehicle in the developers' sheet: each figure at rank 1 and at rank 5.</summary>
public sealed class VehicleTestingValues(VehicleData vehicle)
{
    public readonly string vehicleID = vehicle.localItemID;
    public readonly Template? obj = vehicle.modelPrefab;

    /// <summary>
    /// All figures are read once, at construction; VehicleBalanceTesting.UpdateValues therefore
    /// makes new objects to refresh them.
    /// </summary>
    public readonly Vector2
        damageRange = Between(vehicle.GetDamage), attackSpeedRange = Between(vehicle.GetAttackSpeed), topSpeedRange = Between(vehicle.GetTopSpeed),
            accelerationRange = Between(vehicle.GetAcceleration),
        decelerationRange = Between(vehicle.GetDeceleration), durationRange = Between(vehicle.GetDuration), cooldownRange = Between(vehicle.GetCooldown),
            rangeRange = Between(vehicle.GetRange),
        requiredSuperRange = Between(vehicle.GetRequiredSuper);

    /// <summary>
    /// X is the figure at rank 1, Y the one at MaxRank: a getter that gives 10 and then 18 becomes
    /// (10, 18). T is inferred for each getter, so whole and fractional figures both fit.
    /// </summary>
    static Vector2 Between<T>(Func<int?, T> value) where T : INumber<T> => new(float.CreateChecked(value(1)), float.CreateChecked(value(VehicleData.MaxRank)));
}
