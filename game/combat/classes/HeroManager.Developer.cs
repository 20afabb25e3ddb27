// What developers do to an account. Some of it stands under the key for their numbers, the rest is called while something is tried out.
public sealed partial class HeroManager
{
    /// <summary>The class begins its level with what the one before needed.</summary>
    public void SetNormalLevel(int level)
    {
        if (PlayedClass?.PlayerXpData is not { } progress) return;
        progress.normalLevel = level;
        progress.xP = progress.Scale(Math.Max(1, level - 1));
        progress.IsDirty = true;
    }

    public void SetSeasonLevel(int level)
    {
        var progress = PlayerManager.Instance.LocalPlayer.LevelData;
        progress.paragonLevel = level;
        progress.IsDirty = true;
    }

    public void SetLevels(int level)
    {
        SetNormalLevel(level);
        SetSeasonLevel(level);
    }

    /// <summary>Takes back all points of the season that the player has spent.</summary>
    public void ForceResetSeasonPoints() =>
        PlayfabManager.Instance.Ask(PlayfabManager.CloudScriptRequest("forceResetSeasonPoints", null),
            _ => localHero.OrNone()?.currentParagonPoints.Load(null));

    public void SetOperationComplete(FloorData operation) => OperationManager.Instance.AddOperation(operation, isDebug: true);

    /// <summary>Completes all operations up to a key.</summary>
    public void SetOperationCompleteUpTo(int key)
    {
        foreach (var (number, operation) in RiftManager.Instance.FloorPrefab.operationData)
            if (number <= key) SetOperationComplete(operation);
    }

    public void ClearInventory() => PlayfabManager.Instance.RemoveAllPlayerInventoryItems([], () => { });
}
