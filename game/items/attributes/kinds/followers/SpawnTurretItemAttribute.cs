/// <summary>Brings a turret.</summary>
public sealed class SpawnTurretItemAttribute : ItemAttribute
{
    public required TurretData turretData;

    public override string GetDescription(float modifier) =>
        Describe("SpawnTurretItemAttribute", ("DISPLAY_NAME", AbilityData.GetValue(CVLocalization.GetTranslation(turretData.displayName))));
    /// <summary>
    /// The hero is handed on here, unlike at removal, which goes by turretData alone; that field
    /// must not be exchanged while the attribute is active.
    /// </summary>
    public override void ApplyAttribute(HeroUnit hero, float modifier) => TurretManager.Instance.SpawnTurret(turretData, hero);
    public override void ClearAttribute(HeroUnit hero, float modifier) => TurretManager.Instance.RemoveTurret(turretData);
}
