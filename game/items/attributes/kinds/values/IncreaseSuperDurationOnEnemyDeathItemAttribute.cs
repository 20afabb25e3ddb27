/// <summary>Every enemy that dies during a ride makes the ride longer.</summary>
public sealed class IncreaseSuperDurationOnEnemyDeathItemAttribute : OnEnemyDeathItemAttribute
{
    /// <summary>Seconds.</summary>
    public float durationIncreasePerKill = 0.2f;

    public override string GetDescription(float modifier) =>
        Describe("IncreaseSuperDurationOnEnemyDeathItemAttribute", ("VALUE", AbilityData.GetValue(durationIncreasePerKill)));

    public override void ExecuteAttribute(object argument)
    {
        var super = HeroManager.localHero!.super;
        if (super.IsActive) super.TimeRemaining += durationIncreasePerKill;
    }
}
