/// <summary>Counts the experience of a run, which is paid in buffs.</summary>
public static class BuffXpManager
{
    public static OperationXPLevelData? operationXPLevelData;
}
