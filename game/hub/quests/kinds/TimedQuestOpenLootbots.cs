/// <summary>Loot bots to be opened.</summary>
public sealed class TimedQuestOpenLootbots : TimedQuest
{
    public override string GetDescription() => Describe("OpenLootbotsQuest");

    protected override void SubscribeToEvents() => LootBotPanel.LootbotOpened += EvaluateQuestCondition;
    /// <summary>
    /// The event belongs to the class, so a quest left subscribed would stay in memory and go on
    /// evaluating.
    /// </summary>
    protected override void UnsubscribeFromEvents() => LootBotPanel.LootbotOpened -= EvaluateQuestCondition;
}
