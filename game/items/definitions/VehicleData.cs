/// <summary>A vehicle that the hero can summon, with what it does at each rank from 1 to 5.</summary>
public sealed class VehicleData : ItemData
{
    public const int MaxRank = 5;

    public VehicleValueData baseValues = null!;
    public MovementData movementData = null!;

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

    public string GetDescription() => CVLocalization.GetTranslation(localItemID + "_description");

    static T At<T>(Dictionary<int, T> values, int? rank) => values[Math.Clamp(rank!.Value, 1, MaxRank)];
}
