/// <summary>The places of the hero that hold an item. Their names are keys of saved and sent records.</summary>
public enum EquippableSlotType { None, Weapon, Body, Legs, Helmet, Arms, Backpack }
