using Stat = ModifierStatType;

/// <summary>One stat of an item: its value below the range in which it is rolled, and how it compares with what the hero wears.</summary>
public sealed class ItemStatView : StatLine
{
    public void DisplayStatValue(ItemStatModifier stat) => Write(GetStatValueWithRollRange(stat));

    public void DisplayStatWithComparsion(ItemStatModifier stat, float difference) =>
        Write(GetStatValueWithRollRange(stat), GetDifferenceValueString(difference));

    public static string GetStatValueWithRollRange(ItemStatModifier stat)
    {
        var (data, roll) = (DataStore.StatDataLookup[stat.modifierStatType], stat.modifierResults);
        return $"<size=60%><color=#FFFFFF66>({Number(roll.MinimumPossibleTotalValue)} - {Number(roll.MaximumPossibleTotalValue)})</color></size>\n {Number(roll.TotalCalculatedModifierValue)}{data.suffix}";

        string Number(float value) => value.ToString(data.formatString);
    }

    /// <summary>What a gun does in a second in the hero's hands, against the gun that it holds now.</summary>
    public void ShowDPS(EquippableItem incoming, EquippableItem? equipped)
    {
        var hands = HeroManager.localHero.OrNone()?.GetBaseModifiedStat(Stat.Damage, [EquippableSlotType.Weapon]) ?? 0;
        var dps = Of(incoming);
        Write(dps.ToString("#,0.#") + "/s");
        if (equipped is null) return;

        var difference = MathF.Round(GetPercentageDifference(dps, Of(equipped)), 2);
        var text = difference.ToString(statData.formatString) + "%";
        Annotate(MathF.Round(difference, 1) switch { > 0 => "+" + text, < 0 => text, _ => "" });
        ShowColorOnShipValue(GetStatComparisonColor(difference));

        float Of(EquippableItem gun) => (hands + gun.GetStatModifier(Stat.Damage)) * gun.GetStatModifier(Stat.Fire_Rate);
    }

    public void ClearComparison() => Annotate("");

    /// <summary>By how many percent the larger value is above the smaller: positive when the new one is the larger. To nothing there is no relation.</summary>
    public static float GetPercentageDifference(float incomingValue, float equippedValue)
    {
        var (smaller, larger) = (MathF.Min(incomingValue, equippedValue), MathF.Max(incomingValue, equippedValue));
        return smaller <= 0 ? 0 : (1 - larger / smaller) * (incomingValue > equippedValue ? -100 : 100);
    }

    public static StatColor GetStatComparisonColor(float difference) =>
        difference switch { > 0 => StatColor.Positive, < 0 => StatColor.Negative, _ => StatColor.Neutral };
}
