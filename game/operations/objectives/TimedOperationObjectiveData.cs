/// <summary>Clear the room before the time is up.</summary>
public sealed class TimedOperationObjectiveData : OperationObjectiveData
{
    /// <summary>Seconds; the time given lies between them, the upper end excluded.</summary>
    public int minLimit = 45, maxLimit = 61;

    public override string GetDescription(DynamicTrackingObject objValue) =>
        BonusPrefix + CVLocalization.GetTranslation("TimedOperationObjective")
            .Replace("{[TIME]}", AbilityData.GetValue(MathF.Max(0, MathF.Round(objValue.Value, 2))));

    public override DynamicTrackingObject TrackObjective(DynamicTrackingObject otherObjective)
    {
        var tracker = new DynamicTrackingObject(this, RandomHelper.GetInRange(minLimit, maxLimit));
        tracker.StartTimer(tracker.TargetValue);
        otherObjective.E_OnComplete += tracker.OnComplete;
        return tracker;
    }
}
