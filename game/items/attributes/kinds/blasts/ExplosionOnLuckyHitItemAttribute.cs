/// <summary>Every enemy that dies leaves a blast with a status behind.</summary>
public sealed class ExplosionOnLuckyHitItemAttribute : OnEnemyDeathItemAttribute
{
    public AttributeBlast blast = new();

    public override string GetDescription(float modifier) =>
        Describe(descriptionKey.Length > 0 ? descriptionKey : "ExplosionOnLuckyHitItemAttribute", blast.Words(AbilityData.GetValue(blast.radius)));

    public override void ExecuteAttribute(object argument) => blast.SetOff((EnemyUnit)argument);
}
