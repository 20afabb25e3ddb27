/// <summary>Items to be fused.</summary>
public sealed class TimedQuestFuseItems : TimedQuest
{
    public override string GetDescription() => Describe("FuseItemsQuest");

    /// <summary>
    /// EvaluateQuestCondition is the handler itself, so nothing here tells one item from another:
    /// each reported fusion counts alike.
    /// </summary>
    protected override void SubscribeToEvents() => ShipInventoryViewController.SE_PlayerFusedItem += EvaluateQuestCondition;
    protected override void UnsubscribeFromEvents() => ShipInventoryViewController.SE_PlayerFusedItem -= EvaluateQuestCondition;
}
