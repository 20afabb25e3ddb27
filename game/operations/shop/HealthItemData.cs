/// <summary>Gives back a part of the hero's health.</summary>
public sealed class HealthItemData : RiftItemData;
