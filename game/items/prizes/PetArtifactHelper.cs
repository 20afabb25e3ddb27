using Corvane.Server.Contract;

/// <summary>
/// The ability of a pet comes from an artifact. Whoever owns the pet gets as many copies of that as it has of the pet, whenever the inventory was read.
/// </summary>
public sealed class PetArtifactHelper : Component
{
    /// <summary>More of a pet make it no stronger.</summary>
    public const int MostCopies = 3;

    const float SecondsBetweenTries = 10;

    /// <summary>What is on its way must not be granted again.</summary>
    bool isGranting;

    public void CheckAndGrant()
    {
        if (isGranting) return;
        var missing = new List<PlayerPrizeReward>();
        foreach (var pet in PetManager.PetInventory)
        {
            if (!DataStore.TryGetArtifactFromPet(pet.ItemID, out var artifact)) continue;
            var difference = Math.Min(PlayfabManager.GetConsumableItemCount(pet.ItemID) ?? 0, MostCopies) - (artifact.GetRank() ?? 0);
            if (difference <= 0) continue;
            Log.Info($"GRANTED: {artifact.displayName} dif:{difference}");
            missing.Add(new PlayerPrizeReward(artifact, difference));
        }
        if (missing.Count == 0) return;
        isGranting = true;
        PlayfabManager.Instance.GivePlayerPrizesStaggered(missing, isGranted =>
        {
            if (isGranted) isGranting = false;
            else this.PerformActionAfterRealtimeDelay(TryAgain, SecondsBetweenTries);
        });
    }

    /// <summary>It may have come without an answer, so the inventory decides.</summary>
    void TryAgain()
    {
        isGranting = false;
        PlayfabManager.Instance.GetUserInventory();
    }

    protected override void OnStart()
    {
        PlayfabManager.E_GetUserInventorySuccess += OnInventory;
        CheckAndGrant();
    }

    protected override void OnDestroyed() => PlayfabManager.E_GetUserInventorySuccess -= OnInventory;

    void OnInventory(List<ItemInstance> inventory) => CheckAndGrant();
}
