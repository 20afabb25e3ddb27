/// <summary>Things to be taken from the shops of operations.</summary>
public sealed class TimedQuestBuyOperationBuffs : TimedQuest
{
    public override string GetDescription() => Describe("PurchaseBuffsQuest");

    protected override void SubscribeToEvents() => OperationShop.SE_OnItemSelected += OnItemSelected;
    protected override void UnsubscribeFromEvents() => OperationShop.SE_OnItemSelected -= OnItemSelected;

    void OnItemSelected(RiftShopModule card) => EvaluateQuestCondition();
}
