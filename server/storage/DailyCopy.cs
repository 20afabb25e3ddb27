namespace Corvane.Server;

/// <summary>Renews the copy of the data file every day: a server may run for months, and its players should not fall back that far.</summary>
sealed class DailyCopy : IDisposable
{
    static readonly TimeSpan interval = TimeSpan.FromDays(1);

    readonly ServerSettings settings;
    readonly Database database;
    readonly ILogger<DailyCopy> log;
    readonly ITimer timer;

    public DailyCopy(ServerSettings settings, Database database, ILogger<DailyCopy> log)
    {
        (this.settings, this.database, this.log) = (settings, database, log);
        timer = settings.Clock.CreateTimer(_ => Renew(), null, interval, Timeout.InfiniteTimeSpan);
    }

    public void Dispose() => timer.Dispose();

    void Renew()
    {
        // The next server takes the last copy at once, before more is written that would be lost with the file.
        if (!DataFile.RenewCopy(settings.DataFolder))
            log.LogError("{Fault} The server ends.", database.LoseToDamage().Message);
        timer.Change(interval, Timeout.InfiniteTimeSpan);
    }
}
