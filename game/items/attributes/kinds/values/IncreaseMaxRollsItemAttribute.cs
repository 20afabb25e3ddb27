/// <summary>Lets the hero roll more often in a row.</summary>
public sealed class IncreaseMaxRollsItemAttribute : ItemAttribute
{
    public int additionalRolls = 1;

    public override string GetDescription(float modifier) => Describe("IncreaseMaxRollsAttribute", ("VALUE", additionalRolls));
    public override float GetValue(float modifier) => additionalRolls;
}
