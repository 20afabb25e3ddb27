/// <summary>
/// Follows one objective of one room. It begins active, and is completed or failed once and for good; whatever happens after that changes only its value.
/// </summary>
public sealed class DynamicTrackingObject(OperationObjectiveData data, float targetValue)
{
    Routine? timerRoutine;
    Action? ties;

    public event Action? E_OnComplete;
    public event Action? E_OnFailed;

    /// <summary>Also raised in every frame of a countdown.</summary>
    public event Action? E_ValueUpdated;

    public OperationObjectiveData Data => data;
    public bool Completed { get; private set; }

    /// <summary>It can no longer be met.</summary>
    public bool Failed { get; private set; }

    /// <summary>A count, or the seconds left.</summary>
    public float Value { get; set; }

    public float TargetValue { get; } = targetValue;
    public bool Active => !Completed && !Failed;

    public void SetValue(float newValue)
    {
        Value = newValue;
        E_ValueUpdated.Raise();
        CheckComplete();
    }

    public void CheckComplete()
    {
        if (Value >= TargetValue) OnComplete();
    }

    public void OnComplete()
    {
        if (!Active) return;
        StopTimer();
        Completed = true;
        E_OnComplete.Raise();
        data.completeSFX?.PlaySound();
    }

    public void OnFailed()
    {
        if (!Active) return;
        StopTimer();
        Failed = true;
        E_OnFailed.Raise();
        data.failedSFX?.PlaySound();
    }

    /// <summary>Counts down by game time, and fails when the time is up.</summary>
    public void StartTimer(float initialTime)
    {
        StopTimer();
        Value = initialTime;
        timerRoutine = IEnumeratorObject.Instance.StartRoutine(Countdown());
    }

    public void StopTimer() => timerRoutine?.Stop();

    /// <summary>Keeps how to take back what was attached to the game's events for this tracker.</summary>
    internal void Tie(Action release) => ties += release;

    /// <summary>From now on nothing that happens in the game reaches this tracker.</summary>
    internal void Release()
    {
        StopTimer();
        var releases = ties;
        ties = null;
        releases?.Invoke();
    }

    IEnumerator<Wait> Countdown()
    {
        yield return Wait.NextFrame;
        while (Value > 0)
        {
            Value -= App.Time.Delta;
            E_ValueUpdated.Raise();
            yield return Wait.NextFrame;
        }
        OnFailed();
    }
}
