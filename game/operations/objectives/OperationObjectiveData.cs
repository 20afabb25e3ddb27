/// <summary>
/// The description of something to do in a room. Each kind makes the trackers that follow it, and ties them to the events that it goes by;
/// it overrides the one way of tracking that suits it.
/// </summary>
public abstract class OperationObjectiveData : Definition
{
    /// <summary>It is judged when the main objective is met, whose tracker it is given.</summary>
    public bool LinkedToOtherObjective;

    public SoundData? completeSFX, failedSFX;

    public SoundData? CompleteSFX => completeSFX;
    public SoundData? FailedSFX => failedSFX;

    /// <summary>Stands before the line of an objective that one may leave be.</summary>
    protected static string BonusPrefix => $"<color=#FFB770>{CVLocalization.GetTranslation("Bonus")}</color> ";

    /// <summary>The line that the player reads, as things stand.</summary>
    public abstract string GetDescription(DynamicTrackingObject objValue);

    public virtual DynamicTrackingObject TrackObjective() => new(this, 0);

    /// <summary>With what only the room knows.</summary>
    public virtual DynamicTrackingObject TrackObjective<T>(T payload) where T : class => new(this, 0);

    public virtual DynamicTrackingObject TrackObjective(DynamicTrackingObject otherObjective) => new(this, 0);

    /// <summary>The room is gone, and nobody asks for this tracker any more.</summary>
    public virtual void RemoveObjective(DynamicTrackingObject objValue) => objValue.Release();

    protected static string Plain(float number) => $"{number}";
}
