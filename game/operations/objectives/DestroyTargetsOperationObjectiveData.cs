/// <summary>Destroy all targets of a room. The tracker's target says how many there are.</summary>
public sealed class DestroyTargetsOperationObjectiveData : OperationObjectiveData
{
    /// <summary>The fewest, and one more than the most.</summary>
    public (int x, int y) quantityRange = (4, 7);

    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("DestroyTargetsOperationObjective")
        .Replace("{[TARGET]}", Plain(objValue.TargetValue)).Replace("{[VALUE]}", Plain(objValue.Value));

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, RandomHelper.GetInRange(quantityRange.x, quantityRange.y));
        DestroyTargetsRoom.SE_OnAllTargetsDestroyed += tracker.OnComplete;
        tracker.Tie(() => DestroyTargetsRoom.SE_OnAllTargetsDestroyed -= tracker.OnComplete);
        return tracker;
    }
}
