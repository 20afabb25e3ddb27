/// <summary>The element of an ability.</summary>
public enum AbilityType { NONE, FIRE, ICE, ELECTRIC, MAGIC, PHYSICAL }
