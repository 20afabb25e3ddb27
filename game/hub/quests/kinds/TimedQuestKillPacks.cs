/// <summary>Whole packs of enemies to be beaten.</summary>
public sealed class TimedQuestKillPacks : TimedQuest
{
    public override string GetDescription() => Describe("KillPacksQuest");

    /// <summary>
    /// One raise stands for one whole pack, so kills inside a pack that still lives change nothing
    /// here.
    /// </summary>
    protected override void SubscribeToEvents() => UnitManager.PackWiped += EvaluateQuestCondition;
    protected override void UnsubscribeFromEvents() => UnitManager.PackWiped -= EvaluateQuestCondition;
}
