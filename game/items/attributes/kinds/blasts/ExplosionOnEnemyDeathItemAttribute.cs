/// <summary>Enemies burst when they die, and may set off those beside them.</summary>
public sealed class ExplosionOnEnemyDeathItemAttribute : OnEnemyDeathItemAttribute
{
    /// <summary>From 0 to 1.</summary>
    public float chanceToOccur = 1;

    /// <summary>Only enemies that die with this status.</summary>
    public UnitStatus requiredEnemyUnitStatus;

    public AttributeBlast blast = new();

    public override string GetDescription(float modifier) => Describe(descriptionKey.Length > 0 ? descriptionKey : "EOEDItemAttribute",
        ("CHANCE", AbilityData.GetPercentageValue(chanceToOccur * 100, ModifierType.None)), ("ENEMY_STATUS", AbilityData.GetEffect(requiredEnemyUnitStatus)),
        ("STATUS", AbilityData.GetEffect(blast.status)), ("VALUE", AbilityData.GetPercentageValue(blast.damageMultiplier * 100, ModifierType.None)),
        ("RANGE", AbilityData.GetValue(blast.radius)));

    public override void ExecuteAttribute(object argument)
    {
        var enemy = (EnemyUnit)argument;
        if (!RandomHelper.GetChance(chanceToOccur * 100)) return;
        if (requiredEnemyUnitStatus == UnitStatus.NONE || enemy.HasStatus(requiredEnemyUnitStatus)) blast.SetOff(enemy);
    }
}
