namespace Corvane;

/// <summary>The game's one hand on the time scale. A slow motion never ends a pause, and ends by itself whatever becomes of its caller.</summary>
public static class TimeScaler
{
    static TimeRequest? current;

    /// <summary>Slows the game, or stops it at 0, until <see cref="ResetTime"/>. Physics steps follow the scale.</summary>
    public static void SetTimeScale(float scale)
    {
        var former = current;
        current = App.Time.Request(scale);
        former?.End();
    }

    public static void ResetTime()
    {
        current?.End();
        current = null;
    }

    /// <summary>Slows the game for some seconds of real time.</summary>
    public static void SlowTime(float scale, float time) => App.Time.Request(scale, realSeconds: time);
}
