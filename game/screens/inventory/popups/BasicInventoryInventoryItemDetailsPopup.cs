/// <summary>Shows what the hero wears, beside the item that could take its place.</summary>
public sealed class BasicInventoryInventoryItemDetailsPopup : InventoryItemDetailsPopup;
