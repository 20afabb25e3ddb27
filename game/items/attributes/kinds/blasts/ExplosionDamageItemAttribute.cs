/// <summary>Makes every blast stronger that an item sets off.</summary>
public sealed class ExplosionDamageItemAttribute : ItemAttribute
{
    public float percentageChange;

    public override string GetDescription(float modifier) =>
        Describe("ExplosionDamageItemAttribute", ("VALUE", AbilityData.GetPercentageValue(percentageChange * 100, ModifierType.Additive)));
    public override float GetValue(float modifier) => percentageChange;
}
