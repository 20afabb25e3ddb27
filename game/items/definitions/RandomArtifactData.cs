/// <summary>Stands in a list of prizes for any artifact of its rarity.</summary>
public sealed class RandomArtifactData : ArtifactData;
