/// <summary>Offers an artifact at a rank. Also a plain record of such an offer, without an object: whoever offers it gives it too.</summary>
public sealed class StatPortal : RiftPortal
{
    public static readonly Template Template = MakeTemplate("Stat Portal", () => new StatPortal());

    public ArtifactData artifactData = null!;
    public int Rank = 1;

    public void Setup(ArtifactData artifactData, int rank, bool requiresPurchase, bool showRiftMap)
    {
        Setup(requiresPurchase, showRiftMap);
        (this.artifactData, Rank) = (artifactData, rank);
        (icon.Image, description.Text) = (artifactData.icon, artifactData.attributeDictionary[rank].GetDescription(0));
    }

    public override void OnSuccess()
    {
        base.OnSuccess();
        Object.Destroy();
    }
}
