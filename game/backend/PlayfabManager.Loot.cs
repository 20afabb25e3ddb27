using Corvane;

// The player's rolled items, one request each.
public sealed partial class PlayfabManager
{
    const float SecondsBetweenRemovals = 0.3f;

    /// <summary>Takes items out of the player's possession, the first at once and the others one after another.</summary>
    public void RemovePlayerLootStaggered(List<EquippableItem> itemsToRemove) => StartRoutine(RemoveItemsStaggeredQueue([.. itemsToRemove]));

    IEnumerator<Wait> RemoveItemsStaggeredQueue(List<EquippableItem> items)
    {
        foreach (var item in items)
        {
            Ask(CloudScriptRequest("removePlayerLootStaggered", new { removeId = item.CustomItemData.PlayFabInstanceId }), _ => { });
            yield return Wait.Seconds(SecondsBetweenRemovals);
        }
    }
}
