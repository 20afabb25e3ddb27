/// <summary>A pet.</summary>
public sealed class PetData : ItemData;
