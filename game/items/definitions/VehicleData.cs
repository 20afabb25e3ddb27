/// <summary>A vehicle that the hero can summon, with what it does at each rank from 1 to 5.</summary>
public sealed partial class VehicleData : ItemData
{
    public const int MaxRank = 5;

    public VehicleValueData baseValues = null!;
    public MovementData movementData = null!;

    /// <summary>From the front they all look alike.</summary>
    public VehicleData() => rotateSoloModel = true;

    /// <summary>Factors on the hero's own damage, and shots a second.</summary>
    public Dictionary<int, float> damageDictionary = [], attackSpeedDictionary = [];

    /// <summary>Steps of <see cref="baseValues"/>.</summary>
    public Dictionary<int, int> topSpeedDictionary = [], accelerationDictionary = [], decelerationDictionary = [];

    /// <summary>Seconds.</summary>
    public Dictionary<int, int> durationDictionary = [], cooldownDictionary = [];

    public Dictionary<int, int> rangeDictionary = [], requiredSuperDictionary = [], upgradePriceDictionary = [];
    public ProjectileData projectileData = null!;

    /// <summary>How a shot shakes the camera, and throws the vehicle back.</summary>
    public float fireShakeDuration = 0.8f, fireShakeAmplitude = 3, fireShakeFrequency = 2, punchPositionDuration;

    public Vector3 punchPositionVector;
    public Ease punchEase = Ease.OutQuad;

    /// <summary>It may also be ridden outside runs.</summary>
    public bool freeRoam;

    /// <summary>Added to the copies owned.</summary>
    public int addToRank;

    public MovementData MovementData => movementData;
    public ProjectileData ProjectileData => projectileData;
    public bool FreeRoam => freeRoam;

    /// <summary>From 0, not owned, to 5; nothing when the backend does not count it.</summary>
    public int? GetRank() => PlayfabManager.GetConsumableItemCount(localItemID) is { } copies ? Math.Clamp(copies + addToRank, 0, MaxRank) : null;

    public int GetDuration(int? rank) => At(durationDictionary, rank);
    public int GetCooldown(int? rank) => At(cooldownDictionary, rank);
    public int GetRange(int? rank) => At(rangeDictionary, rank);
    public int GetRequiredSuper(int? rank) => At(requiredSuperDictionary, rank);
    public int GetUpgradePrice(int? rank) => At(upgradePriceDictionary, rank);
    public int GetTopSpeed(int? rank) => At(topSpeedDictionary, rank);
    public int GetAcceleration(int? rank) => At(accelerationDictionary, rank);
    public int GetDeceleration(int? rank) => At(decelerationDictionary, rank);
    public float GetDamage(int? rank) => At(damageDictionary, rank);
    public float GetAttackSpeed(int? rank) => At(attackSpeedDictionary, rank);
    public float GetTopSpeedGameplayValue(int? rank) => baseValues.topSpeedDictionary[GetTopSpeed(rank)];
    public float GetAccelerationGameplayValue(int? rank) => baseValues.accelerationDictionary[GetAcceleration(rank)];
    public float GetDecelerationGameplayValue(int? rank) => baseValues.decelerationDictionary[GetDeceleration(rank)];

    /// <summary>What the next rank changes, as texts; empty when it changes nothing.</summary>
    public string GetRequiredSuperUpgradeText(int? rank) => Change(GetRequiredSuper, rank, difference => $"{difference}");
    public string GetDurationUpgradeText(int? rank) => Change(GetDuration, rank, difference => $"+{difference}s");
    public string GetRangeUpgradeText(int? rank) => Change(GetRange, rank, difference => $"+{difference}m");
    public string GetAttackSpeedUpgradeText(int? rank) => Change(GetAttackSpeed, rank, Percent);
    public string GetDamageUpgradeText(int? rank) => Change(GetDamage, rank, Percent);

    public int GetTopSpeedUpgradeValue(int? rank) => Next(rank) is { } next ? GetTopSpeed(next) - GetTopSpeed(rank) : 0;
    public int GetAccelerationUpgradeValue(int? rank) => Next(rank) is { } next ? GetAcceleration(next) - GetAcceleration(rank) : 0;

    public string GetDescription() => CVLocalization.GetTranslation(localItemID + "_description");

    /// <summary>With its engine off, and far from any water.</summary>
    protected override SceneObject BuildForScreen()
    {
        var vehicle = base.BuildForScreen();
        vehicle.Get<SoundSource>()!.IsEnabled = false;
        vehicle.Find("spray")!.IsActive = false;
        return vehicle;
    }

    static int? Next(int? rank) => rank < MaxRank ? rank + 1 : null;

    static string Percent(float difference) => $"+{(int)MathF.Round(difference * 100)}%";

    static string Change<T>(Func<int?, T> value, int? rank, Func<T, string> text) where T : INumber<T> =>
        Next(rank) is { } next && value(next) - value(rank) is var difference && difference != T.Zero ? text(difference) : "";

    static T At<T>(Dictionary<int, T> values, int? rank) => values[Math.Clamp(rank!.Value, 1, MaxRank)];
}
