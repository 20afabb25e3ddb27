/// <summary>All artifacts of a kind, those of the highest rank first. Its screen fills it whenever it opens.</summary>
public sealed class InventoryArtifactContainer : InventoryCollectableContainer
{
    public override void Setup() => Setup(DataStore.Artifacts.itemDataList);

    public void Setup(ArtifactTags tag) => Setup(DataStore.Artifacts.itemDataList.Where(artifact => artifact.artifactTag == tag));

    /// <summary>Nothing is shown before somebody looks.</summary>
    protected override void OnCreated() { }

    protected override void OnDestroyed() { }

    void Setup(IEnumerable<ArtifactData> artifacts) =>
        Show(artifacts.OrderByDescending(artifact => artifact.GetRank() ?? -1).ThenByDescending(artifact => artifact.rarityData.rarity), artifact =>
        {
            var tile = new ItemArtifactModule();
            return (tile, () =>
            {
                tile.Setup(artifact, artifact);
                tile.ActivateSelectionButton();
            });
        });
}
