/// <summary>A group of structures in the world to be destroyed. They are all whole again when the game starts anew, and so it begins anew.</summary>
public sealed class TimedQuestDestroyStructures : TimedQuest
{
    public DestroyStructuresData? structuresData;

    /// <summary>The group itself, once it stands.</summary>
    public DestroyStructures? structures;

    protected override string? CustomDataId => structuresData?.Id;

    public override string GetDescription() => CVLocalization.GetTranslation("Destroy the Alien hardware");

    protected override bool SetConditionalData(string? customDataId)
    {
        structuresData = customDataId is null
            ? (data as DestroyStructuresQuestData)?.SelectRandomQuestPrefab() : (data as DestroyStructuresQuestData)?.FindQuestPrefab(customDataId);
        return structuresData is not null;
    }

    protected override void SubscribeToEvents() => structures?.E_DestroyableStructureProgress += EvaluateQuestCondition;
    protected override void UnsubscribeFromEvents() => structures?.E_DestroyableStructureProgress -= EvaluateQuestCondition;
}
