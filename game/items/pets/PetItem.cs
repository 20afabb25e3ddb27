using Corvane.Server.Contract;

/// <summary>A pet that the player owns. Its ability comes from an artifact: while the hero carries that, the pet walks beside it.</summary>
public sealed class PetItem(ItemInstance itemInstance)
{
    readonly string artifactID = DataStore.TryGetArtifactFromPet(itemInstance.ItemId, out var artifact) ? artifact.localItemID : "";

    public readonly ItemInstance itemInstance = itemInstance;

    /// <summary>It was called or sent away since the game began.</summary>
    public bool isDirty;

    public string ItemID => itemInstance.ItemId;
    public bool IsFollowing => PetManager.CurrentlyFollowing() == this;

    /// <summary>Calls it, unless another one walks there already, or sends it away.</summary>
    public void SetFollowing(bool follow)
    {
        if (follow && !PetManager.CanFollow()) return;
        isDirty = true;
        if (follow) ArtifactManager.CarryPet(artifactID);
        else if (IsFollowing) ArtifactManager.LeavePet(artifactID);
        (follow ? PetManager.OnPetEquipped : PetManager.OnPetUnequipped).Raise(this);
    }

    internal bool ComesWith(string artifact) => artifact.Length > 0 && artifact == artifactID;
}
