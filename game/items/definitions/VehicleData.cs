/// <summary>A vehicle that the hero can summon.</summary>
public sealed class VehicleData : ItemData;
