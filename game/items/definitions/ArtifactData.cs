public sealed class ArtifactData : ItemData
{
    public override ServerObjectType serverObjectType => ServerObjectType.ARTIFACT;
}
