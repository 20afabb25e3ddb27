using Corvane.Server.Contract;

// The clock of the server, by which daily rewards and countdowns go.
public sealed partial class PlayfabManager
{
    static DateTime readAt;

    /// <summary>The time of the server's last answer.</summary>
    public static DateTime serverTime { get; private set; }

    /// <summary>Real seconds since <see cref="serverTime"/> was true, those included in which the device slept.</summary>
    public static double timeSinceStart => (App.Time.Utc - readAt).TotalSeconds;

    public static DateTime GetReliableTime() => serverTime.AddSeconds(timeSinceStart);

    public void GetServerTime(Action callback) => FetchCurrentServerTime(_ => callback());

    /// <summary>Reads the server's time. After a failure the callback gets the time of the last answer.</summary>
    public void FetchCurrentServerTime(Action<DateTime> callback) => Ask(new ReadServerTime(), answer =>
    {
        SetServerTime(answer.Utc);
        callback(serverTime);
    }, () => callback(serverTime));

    static void SetServerTime(DateTime time) => (serverTime, readAt) = (time, App.Time.Utc);
}
