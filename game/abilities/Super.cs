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

    public float Range => VehicleData!.GetRange(Rank);

    /// <summary>Shots in a second.</summary>
    public float AttackSpeed => VehicleData!.GetAttackSpeed(Rank);

    public void Activate(bool resuming, int overrideRank)
    {
        if (resuming) return;
        TimeRemaining = VehicleData!.GetDuration(Rank);
        startingTime = App.Time.Now;
        SetSuper(0);
    }

    public void Deactivate() => DeactivateInstantly();

    public void DeactivateInstantly() => (TimeRemaining, CooldownRemaining) = (0, CooldownTime);

    /// <summary>One shot of the vehicle, at the target or straight ahead.</summary>
    public void Fire(Quaternion rotation, IDamageable? currentTarget)
    {
        var hero = GetAbove<HeroUnit>()!;
        var from = Place.Position;
        var way = currentTarget.OrNone() is { } target ? target.centralBodyTransform.Position - from : Place.Forward;
        var hit = hero.RollDamage(1, DamageTarget.ENEMY).Mulitply(VehicleData!.GetDamage(Rank));
        VehicleData.projectileData.Fire(hit, from, rotation, Vector3.Normalize(way));
        MainCameraManager.Instance.OrNone()?.ShakeCamera(VehicleData.fireShakeDuration, VehicleData.fireShakeAmplitude, VehicleData.fireShakeFrequency);
    }

    public void Die() => DeactivateInstantly();

    public void SetSuper(float value) => currentSuper = value;

    /// <summary>The meter fills in runs and in the arena only.</summary>
    public void AddSuper(float value)
    {
        if (Game.InVehicleMode) currentSuper += value;
    }

    /// <summary>The hero has picked up an orb.</summary>
    public void AddOrbSuper() => AddSuper(SuperManager.superFromOrb);

    public void AddSuperPercentage(float percentage) => AddSuper(RequiredSuper * percentage);
}
