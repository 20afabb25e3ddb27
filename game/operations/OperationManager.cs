/// <summary>Keeps which operations the player has completed.</summary>
public sealed class OperationManager : Singleton<OperationManager>
{
    public bool HasCompletedOperation(int operationID) => throw new NotImplementedException();
}
