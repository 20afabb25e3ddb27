using Stat = ModifierStatType;

/// <summary>
/// Which stats items have, and between which factors each is rolled: by slot, and for guns by their type. An item has exactly the stats of its table.
/// Adding a stat to a table rolls all items of that kind anew that players own already.
/// </summary>
public sealed class StatModifierScaler : SingletonScriptableObject<StatModifierScaler>
{
    public Dictionary<EquippableSlotType, MinMaxModifierValues[]> itemStatData = [];

    /// <summary>Every type needs Damage, Fire_Rate, Range, Reload_Time and Clip_Size: whoever wears a gun has these from it alone.</summary>
    public Dictionary<WeaponType, MinMaxModifierValues[]> weaponStatData = [];

    public List<Stat> GetPossibleItemStatModifiers(EquippableItem item) => [.. TableOf(item).Select(entry => entry.modifierStatType)];

    /// <summary>A stat that the item's table lacks counts in full.</summary>
    public MinMaxFloat GetMinMax(EquippableItem item, Stat type) =>
        Array.Find(TableOf(item), entry => entry.modifierStatType == type) is { } found ? new(found.min, found.max) : new(1, 1);

    public ItemModifierCalculator GenerateRollResult(EquippableItem item, Stat type) => new(GetMinMax(item, type), RandomHelper.GetRandomPercentTruncated());

    /// <summary>What one item is worth in a stat at a level. The slots that offer the stat share it between them.</summary>
    public float ScaleToFloat(float expo, float multiplier, int level, Stat type) => MathF.Pow(expo, level) * multiplier / GetStatDenominator(type);

    /// <summary>How many tables offer the stat, those of guns not counted; at least 1.</summary>
    public int GetStatDenominator(Stat type)
    {
        var count = 0;
        foreach (var table in itemStatData.Values)
            foreach (var entry in table)
                if (entry.modifierStatType == type) count++;
        return Math.Max(1, count);
    }

    MinMaxModifierValues[] TableOf(EquippableItem item) => item.ItemData is WeaponItemData weapon ? weaponStatData[weapon.weaponType] : itemStatData[item.Type];
}
