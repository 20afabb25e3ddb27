/// <summary>One stat of the hero: as it is, or how an item would change it.</summary>
public sealed class SelectedItemStat : StatLine
{
    protected override Label Judged => _stat;

    public void DisplayStatValue(float value) =>
        Write(modifierStatType.DisplayAsPercentage() ? value.ToString("0.00") + "%" : statData.Write(value));

    public void DisplayDifferenceValue(float difference) => Write(GetDifferenceValueString(difference));

}
