/*
 * Turns a rolled percentage into the amount that an item's stat really gives. The constructor
 * takes the worth of the stat at the item's level, multiplies it by the factor of the roll and
 * that of the rarity, and writes the worst, best and actual totals back into the calculator it was
 * handed. GetActualValue bounds and rounds all three alike.
 */
using Stat = ModifierStatType;

/// <summary>One stat of an item. Its value follows from the roll, the item's level and its rarity.</summary>
public sealed class ItemStatModifier
{
    public readonly ModifierStatType modifierStatType;
    public readonly ItemModifierCalculator modifierResults;

    public ItemStatModifier(EquippableItem item, Stat type, ItemModifierCalculator roll)
    {
        (modifierStatType, modifierResults) = (type, roll);
        var balance = GameBalancer.Instance;
        var level = item.LevelData.level;
        var worth = type == Stat.Damage && item.ItemData is WeaponItemData weapon
            ? balance.ScalePlayerStatToFloatWeapon(level, weapon.weaponType)
            : balance.ScalePlayerStatToFloat(level, type, isPlayerBaseStat: false);
        var rarity = balance.GetRarityMultiplier(type, item.ItemData.rarityData.rarity);

        // Rounded only after all factors, so an unrounded Health of 12.4 gives 12 and one of 0.3
        // gives 1. The level was read once above, so these totals do not follow a later change of
        // it.
        roll.MinimumPossibleTotalValue = GetActualValue(rarity * (worth * roll.MinimumPossibleRngModifier), type);
        roll.MaximumPossibleTotalValue = GetActualValue(rarity * (worth * roll.MaximumPossibleRngModifier), type);
        roll.TotalCalculatedModifierValue = GetActualValue(rarity * (worth * roll.RngRollCalculatedValue), type);
    }

    /// <summary>Amounts are whole numbers from 1, and no gun reloads in no time.</summary>
    public static float GetActualValue(float unrounded, Stat type) => type switch
    {
        Stat.Health or Stat.Shield or Stat.Armor or Stat.Damage or Stat.Clip_Size => MathF.Round(MathF.Max(1, unrounded)),
        Stat.Reload_Time => MathF.Max(0.1f, unrounded),
        Stat.None => throw new ArgumentException("No stat", nameof(type)),
        _ => unrounded,
    };
}
