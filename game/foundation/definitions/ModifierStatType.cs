/// <summary>The stats of the hero. Their numbers are stored.</summary>
public enum ModifierStatType
{
    /// <summary>
    /// The position gives the number: None is 0, Health 2, Clip_Size 14. Add new stats at the end,
    /// or stored numbers will mean other stats.
    /// </summary>
    None, Attack_Speed, Health, Shield, Shield_Regen, Crit_Chance, ENERGY_CAPACITY, Armor, Damage, Range, Crit_Damage, Movement_Speed, Fire_Rate, Reload_Time,
    Clip_Size,
    Damage_To_Burned, Damage_To_Frozen, Damage_To_Stunned, Damage_To_Elites, Damage_With_Pistols, Damage_With_Shotguns, Damage_With_Snipers, Damage_With_Rifles,
    Dodge_Chance, Damage_To_Poisoned, Damage_To_Cursed, Lucky_Hit_Chance,
}
