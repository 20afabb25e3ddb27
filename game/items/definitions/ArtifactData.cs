/// <summary>An artifact: it gives its bearer attributes, more of them at higher ranks. Each copy owned is a rank.</summary>
public class ArtifactData : ItemData
{
    public ArtifactTags artifactTag;

    /// <summary>What each rank from 1 to 3 adds.</summary>
    public Dictionary<int, ItemAttribute> attributeDictionary = [];

    /// <summary>Added to the copies owned, so that everybody can have it from the start.</summary>
    public int addToRank;

    public bool showNew = true;

    public ArtifactTags ArtifactTag => artifactTag;
    public Dictionary<int, ItemAttribute> AttributeDictionary => attributeDictionary;
    public int MaxRank => attributeDictionary.Count;

    public override ServerObjectType serverObjectType => ServerObjectType.ARTIFACT;
}
