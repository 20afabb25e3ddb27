using Stat = ModifierStatType;

/// <summary>How the screens write stats.</summary>
public static class ModifierStatTypeExtensions
{
    public static bool DisplayAsPercentage(this Stat type) =>
        type is Stat.Attack_Speed or Stat.Shield_Regen or Stat.Crit_Chance or Stat.Dodge_Chance or Stat.Lucky_Hit_Chance;

    /// <summary>Whether the difference between two items is told in percent.</summary>
    public static bool ShowDifferenceAsPercentage(this Stat type) =>
        type is Stat.Attack_Speed or Stat.Shield_Regen or Stat.Crit_Chance or Stat.Range or Stat.Fire_Rate or Stat.Reload_Time or Stat.Clip_Size;
}
