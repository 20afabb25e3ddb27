/// <summary>Charges a part of the super.</summary>
public sealed class SuperItemData : RiftItemData;
