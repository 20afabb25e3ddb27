/// <summary>Slow motion for whoever times it by itself: <see cref="ExecuteSlowMo"/> is a part of a routine.</summary>
public static class TimeControl
{
    const float Slow = 0.1f;

    public static void StartSlowMo() => TimeScaler.SetTimeScale(Slow);
    public static void EndSlowMo() => TimeScaler.ResetTime();

    /// <summary>Lasts so many seconds of real time.</summary>
    public static IEnumerator<Wait> ExecuteSlowMo(float time)
    {
        StartSlowMo();
        yield return Wait.RealSeconds(time);
        EndSlowMo();
    }
}
