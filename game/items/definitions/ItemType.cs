/// <summary>What an item is, for rolls and lists. Its numbers differ from those of <see cref="EquippableSlotType"/>: never cast one to the other.</summary>
public enum ItemType { none, weapon, legs, helmet, arms, backpack, body, lootbot, Pet, Artifact }
