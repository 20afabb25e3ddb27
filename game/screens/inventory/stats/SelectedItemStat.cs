using System.Globalization;

/// <summary>One stat of the hero: as it is, or how an item would change it.</summary>
public sealed class SelectedItemStat : StatLine
{
    protected override Label Judged => _stat;

    public void DisplayStatValue(float value) =>
        Write(modifierStatType.DisplayAsPercentage() ? value.ToString("0.00", CultureInfo.InvariantCulture) + "%" : value.ToString(statData.formatString, CultureInfo.InvariantCulture));

    public void DisplayDifferenceValue(float difference) => Write(GetDifferenceValueString(difference));

}
