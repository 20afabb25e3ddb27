/// <summary>One stat of an item with the range in which it is rolled.</summary>
public sealed class RollStatView : StatLine
{
    public void CalculateOverall(ItemStatModifier modifier)
    {
        var (roll, format) = (modifier.modifierResults, modifierStatType.DisplayAsPercentage() ? "0.00" : statData.formatString);
        Object.IsActive = true;
        Write(Number(roll.TotalCalculatedModifierValue), $"{Number(roll.MinimumPossibleTotalValue)} - {Number(roll.MaximumPossibleTotalValue)}");

        string Number(float value) => value.ToString(format);
    }
}
