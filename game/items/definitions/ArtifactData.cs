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
    public bool IsOwned => GetRank() > 0;

    string SeenKey => localItemID + "_Seen";

    /// <summary>From 0, not owned, to 3; nothing when the backend does not count it.</summary>
    public int? GetRank() => PlayfabManager.GetConsumableItemCount(localItemID) is { } copies ? Math.Clamp(copies + addToRank, 0, 3) : null;

    /// <summary>How an ability tells that it comes with this artifact.</summary>
    public string GetSource() => Texts.Fill(CVLocalization.GetTranslation(IsOwned ? "AbilityFromArtifact" : "AbilityNeedsArtifact"),
        ("ARTIFACT", CVLocalization.GetTranslation(displayName)));

    /// <summary>A pickup is always one copy.</summary>
    public SceneObject SpawnItem(Vector3 position, int quantity) => SpawnItem(position);

    /// <summary>Whether the player owns it and has not looked at it yet.</summary>
    public bool ShowNotification() => showNew && GetRank() >= 1 && App.Preferences.Whole(SeenKey) == 0;

    public void SetSeen() => App.Preferences.Set(SeenKey, 1);

    public override ServerObjectType serverObjectType => ServerObjectType.ARTIFACT;
}
