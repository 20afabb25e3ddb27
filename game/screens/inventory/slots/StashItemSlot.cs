/// <summary>A cell of the stash.</summary>
public sealed class StashItemSlot : InventoryItemSlot;
