/// <summary>Wake an obelisk.</summary>
public sealed class ObeliskAreaOperationObjectiveData : OperationObjectiveData
{
    public override string GetDescription(DynamicTrackingObject objValue) => CVLocalization.GetTranslation("ObeliskRoomOperationObjective");

    public override DynamicTrackingObject TrackObjective()
    {
        var tracker = new DynamicTrackingObject(this, 0);
        // The handler takes no area, so whichever obelisk finishes first completes the objective.
        ObeliskArea.OnAreaCompleted += tracker.OnComplete;
        // The static event outlives the room, so RemoveObjective has to reach this through
        // Release.
        tracker.Tie(() => ObeliskArea.OnAreaCompleted -= tracker.OnComplete);
        return tracker;
    }
}
