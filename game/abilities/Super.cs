using Corvane;

/// <summary>The vehicle that the hero can summon for a while, and the meter that allows it. Without a vehicle there is nothing to summon.</summary>
public sealed class Super : Component
{
    const float ShortestRide = 1.2f;

    public VehicleData? VehicleData;
    public int? Rank = 1;

    /// <summary>Seconds left of the ride.</summary>
    public float TimeRemaining;

    public float CooldownRemaining;
    public float CooldownTime = 10;
    public float currentSuper;
    double startingTime;

    public bool IsActive => TimeRemaining > 0;
    public bool IsOnCooldown => CooldownRemaining > 0;

    /// <summary>A ride that has just begun is not broken off.</summary>
    public bool CanDeactivate => App.Time.Now - startingTime > ShortestRide;

    public float RequiredSuper => VehicleData!.GetRequiredSuper(Rank);
    public float MovementSpeedGameplayValue => VehicleData!.GetTopSpeedGameplayValue(Rank);
    public float AccelerationGameplayValue => VehicleData!.GetAccelerationGameplayValue(Rank);
    public float DecelerationGameplayValue => VehicleData!.GetDecelerationGameplayValue(Rank);

    public void Activate(bool resuming, int overrideRank)
    {
        if (resuming) return;
        TimeRemaining = VehicleData!.GetDuration(Rank);
        startingTime = App.Time.Now;
        SetSuper(0);
    }

    public void Deactivate() => DeactivateInstantly();

    public void DeactivateInstantly() => (TimeRemaining, CooldownRemaining) = (0, CooldownTime);

    public void Die() => DeactivateInstantly();

    public void SetSuper(float value) => currentSuper = value;

    /// <summary>The meter fills in runs and in the arena only.</summary>
    public void AddSuper(float value)
    {
        if (Game.InVehicleMode) currentSuper += value;
    }

    public void AddSuperPercentage(float percentage) => AddSuper(RequiredSuper * percentage);
}
