/// <summary>What can befall a unit for a while.</summary>
public enum UnitStatus { NONE, FROZEN, BURNED, STUNNED, POISONED, CURSED }
