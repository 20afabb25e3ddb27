/// <summary>An area of the world to be held for so many seconds.</summary>
public sealed class TimedQuestDefendArea : TimedQuest
{
    public DefendAreaData? areaData;

    /// <summary>The area itself and where it stands, once it does.</summary>
    public DefendQuestArea? area;
    public TimedQuestVisuals? captureAreaVisuals;

    protected override string? CustomDataId => areaData?.Id;

    public override string GetDescription() => CVLocalization.GetTranslation("Capture the area");

    protected override bool SetConditionalData(string? customDataId)
    {
        areaData = customDataId is null ? (data as DefendQuestData)?.SelectRandomQuestPrefab() : (data as DefendQuestData)?.FindQuestPrefab(customDataId);
        return areaData is not null;
    }

    protected override void SubscribeToEvents() => area?.E_Defended += UpdateProgress;
    protected override void UnsubscribeFromEvents() => area?.E_Defended -= UpdateProgress;

    protected override void SetQuestCompleted()
    {
        captureAreaVisuals.OrNone()?.SpawnReward(EnemyRarity.Basic);
        base.SetQuestCompleted();
    }
}
