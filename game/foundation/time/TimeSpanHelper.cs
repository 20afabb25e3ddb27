/// <summary>Day arithmetic of the daily rewards. A reference is a Unix time in milliseconds.</summary>
public static class TimeSpanHelper
{
    /// <summary>What is left of some days that began at the reference.</summary>
    public static TimeSpan GetRemainingTime(DateTime currentTime, long referenceTimestamp, int fromDays) =>
        TimeSpan.FromDays(fromDays) - (currentTime - DateTimeOffset.FromUnixTimeMilliseconds(referenceTimestamp).UtcDateTime);

    /// <summary>Whether that many full days have passed since the reference.</summary>
    public static bool IsWithinDays(long referenceTimestamp, int fromDays) => IsWithinDays(App.Time.Utc, referenceTimestamp, fromDays);

    /// <summary>The same against a given time; without a reference the answer is no.</summary>
    public static bool IsWithinDays(DateTime currentTime, long? referenceTimestamp, int fromDays) =>
        referenceTimestamp is { } reference && GetRemainingTime(currentTime, reference, fromDays) <= TimeSpan.Zero;
}
