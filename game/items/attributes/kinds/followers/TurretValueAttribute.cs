/// <summary>The base of what makes turrets better: all of them, or one kind.</summary>
public abstract class TurretValueAttribute : ItemAttribute
{
    public float percentageChange;
    public bool specificTurret;
    public TurretData? turretData;

    /// <summary>
    /// The text key is built from the class name, so a renamed subclass needs a renamed text:
    /// TurretRangeItemAttribute becomes SpecificTurretRangeItemAttribute when specificTurret is
    /// set.
    /// </summary>
    public override string GetDescription(float modifier) =>
        Describe((specificTurret ? "Specific" : "") + GetType().Name, ("VALUE", AbilityData.GetPercentageValue(percentageChange * 100, ModifierType.Additive)),
            ("DISPLAY_NAME", AbilityData.GetValue(CVLocalization.GetTranslation(turretData?.displayName ?? ""))));

    public override float GetValue(float modifier) => percentageChange;
    /// <summary>
    /// Without specificTurret any TurretData matches; with it, only the same object does.
    /// </summary>
    public override bool Compare(object data) => data is TurretData && (!specificTurret || data == turretData);
}
