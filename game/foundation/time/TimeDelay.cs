/// <summary>
/// A countdown by the server's clock, so that it also runs while the game is closed or the device's clock is turned. It ends with its action, and is gone.
/// </summary>
public sealed class TimeDelay : Component
{
    const float SecondsBetweenLooks = 0.5f;

    public int totalSeconds;

    /// <summary>As of the last look at the clock.</summary>
    public int remainingSeconds;

    public SavedTimer savedData = new();

    public Action? CompleteAction { get => savedData.completeAction; set => savedData.completeAction = value; }
    public DateTime FinishTime { get => savedData.finishTime; set => savedData.finishTime = value; }
    public int RemainingSeconds => (int)(FinishTime - PlayfabManager.GetReliableTime()).TotalSeconds;

    /// <summary>The part that is still to run: 1 at the start, 0 at the end.</summary>
    public double PercentageComplete => (FinishTime - PlayfabManager.GetReliableTime()).TotalSeconds / totalSeconds;

    public void Initialise(Action completeAction, int totalSeconds)
    {
        (CompleteAction, this.totalSeconds) = (completeAction, totalSeconds);
        FinishTime = PlayfabManager.GetReliableTime().AddSeconds(totalSeconds);
        StartRoutine(Run());
    }

    public void SkipTimer()
    {
        CompleteAction.Raise();
        FinishTimer();
    }

    public void FinishTimer()
    {
        TimeManager.Instance.OrNone()?.activeTimers.Remove(this);
        Object.Destroy();
    }

    IEnumerator<Wait> Run()
    {
        while (RemainingSeconds is > 0 and var left)
        {
            remainingSeconds = left;
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
        SkipTimer();
    }
}
