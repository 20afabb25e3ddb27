using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>The pets that the player owns, of which one may come along.</summary>
public static class PetManager
{
    /// <summary>What the room is told under.</summary>
    public const string StateKey = "pets";

    public const int MaxFollowing = 1;

    public static Action<PetItem>? OnPetEquipped, OnPetUnequipped;

    /// <summary>In the order of the inventory.</summary>
    public static List<PetItem> PetInventory { get; private set; } = [];

    /// <summary>What the room was told last.</summary>
    public static PetServerState? currentServerState { get; private set; }

    /// <summary>From now on it follows the inventory.</summary>
    public static void Initialise()
    {
        PlayfabManager.E_GetUserInventorySuccess -= SetInventory;
        PlayfabManager.E_GetUserInventorySuccess += SetInventory;
    }

    public static void SetInventory(List<ItemInstance> items) =>
        PetInventory = [.. items.Where(item => DataStore.PetLookup[item.ItemId] is not null).Select(item => new PetItem(item))];

    public static PetItem? GetPetItemByItemID(string itemID) => PetInventory.Find(pet => pet.ItemID == itemID);

    /// <summary>The one copy in the inventory.</summary>
    public static PetItem? GetPetItem(string instanceID) => PetInventory.Find(pet => pet.itemInstance.ItemInstanceId == instanceID);

    public static int NumberFollowing() => PetInventory.Count(pet => pet.IsFollowing);
    public static bool CanFollow() => NumberFollowing() < MaxFollowing;

    /// <summary>Whoever carries the artifacts of two pets has the later one beside it.</summary>
    public static PetItem? CurrentlyFollowing()
    {
        for (var slot = CurrentAbilities.Slots - 1; slot >= 0; slot--)
            if (PetInventory.Find(pet => pet.ComesWith(ArtifactManager.GetArtifactIDInSlot(ArtifactManager.ArtifactSlotType.LOADOUT, slot))) is { } following)
                return following;
        return null;
    }

    /// <summary>Calls a pet in place of the one that is there.</summary>
    public static void SetFollowing(string id)
    {
        if (GetPetItemByItemID(id) is not { } pet) return;
        ClearFollowing();
        pet.SetFollowing(true);
    }

    public static void ClearFollowing()
    {
        while (CurrentlyFollowing() is { } following) following.SetFollowing(false);
    }

    public static bool IsDirty() => PetInventory.Exists(pet => pet.isDirty);

    /// <summary>Tells the room which pet is there.</summary>
    public static void PushPetState(bool forcePush)
    {
        if (!forcePush && !IsDirty()) return;
        currentServerState = new PetServerState(CurrentlyFollowing()?.ItemID);
        Corvane.PhotonManager.Client.SetPlayerProperty(StateKey, JsonSerializer.Serialize(currentServerState));
    }
}
