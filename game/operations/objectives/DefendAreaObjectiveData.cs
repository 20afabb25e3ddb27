/// <summary>Hold a zone until it is finished.</summary>
public sealed class DefendAreaObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) =>
        CVLocalization.GetTranslation("DefendAreaOperationObjective").Replace("{[VALUE]}", AbilityData.GetValue(1));

    public override DynamicTrackingObject TrackObjective()
    {
        // OnComplete does not compare Value with the target, so 0 is enough here: the event alone
        // finishes the objective.
        var tracker = new DynamicTrackingObject(this, 0);
        DefendRiftArea.SE_AreaComplete += tracker.OnComplete;
        // Release runs this; without it a later zone would still reach the tracker.
        tracker.Tie(() => DefendRiftArea.SE_AreaComplete -= tracker.OnComplete);
        return tracker;
    }
}
