/*
 * Advances a quest each time Corvane.Unit.SE_AddStatus reports its one status, which
 * SetConditionalData picks from the available ones or reads back from its name.
 */
using _SCRIPTS.Quest;

/// <summary>Something that has to befall others so many times.</summary>
public sealed class TimedQuestStatus : TimedQuest
{
    public UnitStatus status;

    protected override string? CustomDataId => status.ToString();

    /// <summary>
    /// Only three statuses have a term. Another one needs its own arm here, or players see the
    /// bracketed text.
    /// </summary>
    public override string GetDescription() => Describe("EnemyStatusQuest", "STATUS_EFFECT", status switch
    {
        UnitStatus.STUNNED => CVLocalization.GetTranslation("Stun"),
        UnitStatus.BURNED => CVLocalization.GetTranslation("Burn"),
        UnitStatus.FROZEN => CVLocalization.GetTranslation("Freeze"),
        _ => "[NO STATUS SET]",
    });

    protected override bool SetConditionalData(string? customDataId)
    {
        if (customDataId is not null) Enum.TryParse(customDataId, out status);
        else if (QuestManager.GetAvailableStatus() is { Count: > 0 } possible) status = App.Chance.Pick(possible);
        // With a null id and a missing or empty list, status keeps the value it had; NONE is what
        // counts as having found nothing.
        return status != UnitStatus.NONE;
    }

    protected override void SubscribeToEvents() => Corvane.Unit.SE_AddStatus += OnAddStatus;
    protected override void UnsubscribeFromEvents() => Corvane.Unit.SE_AddStatus -= OnAddStatus;

    void OnAddStatus(UnitStatus added)
    {
        if (added == status) EvaluateQuestCondition();
    }
}
