/// <summary>Crates and other things to be shot to pieces.</summary>
public sealed class TimedQuestDestroyDestructableItems : TimedQuest
{
    public override string GetDescription() => Describe("DestroyDestructablesQuest");

    protected override void SubscribeToEvents() => DamageableRewardObject.DamageableItemDestroyed += EvaluateQuestCondition;
    protected override void UnsubscribeFromEvents() => DamageableRewardObject.DamageableItemDestroyed -= EvaluateQuestCondition;
}
