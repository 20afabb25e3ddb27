/// <summary>Stay in a zone from the first to the last moment of its defence.</summary>
public sealed class RemainInsideObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("RemainInsideObjective");

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, 0);
        DefendRiftArea.SE_LeftArea += tracker.OnFailed;
        DefendRiftArea.SE_AreaComplete += tracker.OnComplete;
        tracker.Tie(() =>
        {
            DefendRiftArea.SE_LeftArea -= tracker.OnFailed;
            DefendRiftArea.SE_AreaComplete -= tracker.OnComplete;
        });
        return tracker;
    }
}
