/// <summary>How a change of a stat counts: added to its factor, or multiplied with it.</summary>
public enum ModifierType { None, Additive, Multiplicative }
