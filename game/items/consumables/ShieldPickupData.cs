/// <summary>Shows its light and its sound on the hero, and that is all.</summary>
public sealed class ShieldPickupData : ConsumableItemData;
