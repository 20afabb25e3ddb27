namespace Corvane;

/// <summary>
/// Runs an action once, later. The wait belongs to the host: when the host's object is deactivated or destroyed first, the action never runs.
/// </summary>
public static class ExtensionMethods
{
    /// <summary>After game time, which stretches in slow motion and stands still in a pause. Never inside the call, also for 0.</summary>
    public static Routine PerformActionAfterDelay(this Component host, Action action, float delay) =>
        host.StartRoutine(PerformAfter(Wait.Seconds(delay), action));

    public static Routine PerformActionAfterRealtimeDelay(this Component host, Action action, float delay) =>
        host.StartRoutine(PerformAfter(Wait.RealSeconds(delay), action));

    public static Routine PerformActionAtEndOfFrame(this Component host, Action action) =>
        host.StartRoutine(PerformAfter(Wait.EndOfFrame, action));

    public static Routine PerformActionAtEndOfFixedUpdate(this Component host, Action action) =>
        host.StartRoutine(PerformAfter(Wait.AfterStep, action));

    /// <summary>As soon as the condition holds; it is tested once a frame.</summary>
    public static Routine PerformActionAfterCondition(this Component host, Action action, Func<bool> condition) =>
        host.StartRoutine(PerformAfter(Wait.Until(condition), action));

    /// <summary>Puts a place to the middle of the world, upright against what it stands on, and as large as it was made.</summary>
    public static void ResetTransformation(this Place place) =>
        (place.Position, place.LocalRotation, place.LocalScale) = (default, Quaternion.Identity, Vector3.One);

    static IEnumerator<Wait> PerformAfter(Wait wait, Action action)
    {
        yield return wait;
        action();
    }
}
