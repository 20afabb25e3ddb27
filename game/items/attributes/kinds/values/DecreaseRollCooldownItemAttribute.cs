/// <summary>Lets the hero roll again sooner.</summary>
public sealed class DecreaseRollCooldownItemAttribute : ItemAttribute
{
    /// <summary>A part of the cooldown.</summary>
    public float percentageDecrease = 0.1f;

    public override string GetDescription(float modifier) => Describe("DecreaseRollCooldownItemAttribute", ("VALUE", percentageDecrease * 100));
    public override float GetValue(float modifier) => 1 - percentageDecrease;
}
