/// <summary>The levels of a run, and the experience for them.</summary>
public sealed class OperationXPLevelData : Definition
{
    public void SpawnOperationXP(EnemyUnit unit) => throw new NotImplementedException();
}
