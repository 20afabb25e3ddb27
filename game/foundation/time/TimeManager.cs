/// <summary>Keeps the countdowns that run.</summary>
public sealed class TimeManager : Singleton<TimeManager>
{
    public readonly List<TimeDelay> activeTimers = [];

    /// <summary>Begins a countdown that a bar of the interface follows.</summary>
    public void SetupNewTimeDelay(Action completeAction, int totalSeconds, TimeDelayUI ui)
    {
        var timer = new TimeDelay();
        new SceneObject("Timer", timer).SetParent(Object);
        activeTimers.Add(timer);
        ui.timeDelayRef = timer;
        timer.Initialise(completeAction, totalSeconds);
    }
}
