/// <summary>The ability of a pet comes from an artifact. Whoever owns the pet gets as many copies of that as it has of the pet.</summary>
public sealed class PetArtifactHelper : Component
{
    const int MostCopies = 3;

    protected override void OnStart() => CheckAndGrant();

    public void CheckAndGrant()
    {
        var missing = new List<PlayerPrizeReward>();
        foreach (var pet in DataStore.PetLookup.itemDataList)
        {
            var copies = Math.Min(PlayfabManager.GetConsumableItemCount(pet.serverID) ?? 0, MostCopies);
            if (copies == 0 || !DataStore.TryGetArtifactFromPet(pet.localItemID, out var artifact)) continue;
            var difference = copies - (artifact.GetRank() ?? 0);
            if (difference <= 0) continue;
            Log.Info($"GRANTED: {artifact.displayName} dif:{difference}");
            missing.Add(new PlayerPrizeReward(artifact, difference));
        }
        if (missing.Count > 0) PlayfabManager.Instance.GivePlayerPrizesStaggered(missing, null);
    }
}
