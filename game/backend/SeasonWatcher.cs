/// <summary>Counts down to the end of the season by the clock of this device, and takes the player into the next one when it has come.</summary>
public sealed class SeasonWatcher : Singleton<SeasonWatcher>
{
    /// <summary>All games notice the end at once, and the server has prizes to hand out.</summary>
    const float SecondsBeforeChange = 30;

    /// <summary>Seconds between two announcements.</summary>
    public float updateInterval = 10;

    float timer;
    bool hasPendingSeasonChangeoverRequest;

    /// <summary>Raised with the time that the season has left, or nothing while that is not known.</summary>
    public event Action<TimeSpan?>? TimeUntilSeasonResetUpdated;

    public TimeSpan? TimeUntilNextSeasonReset => PlayfabManager.Instance.OrNone()?.NextSeasonReset - App.Time.Utc;

    /// <summary>Whole days.</summary>
    public int? DaysUntilNextSeasonReset => TimeUntilNextSeasonReset is { } left ? Math.Max(0, left.Days) : null;

    /// <summary>The time is announced in the next frame.</summary>
    public void DoUpdateTimer() => timer = updateInterval;

    /// <summary>For development: does as if the season were over.</summary>
    public void StartTestSeasonChangeOver()
    {
        hasPendingSeasonChangeoverRequest = true;
        StartRoutine(ChangeSeason());
    }

    protected override void OnFrame()
    {
        timer += App.Time.Delta;
        if (timer < updateInterval) return;
        timer = 0;
        if (hasPendingSeasonChangeoverRequest) return;
        var left = TimeUntilNextSeasonReset;
        TimeUntilSeasonResetUpdated.Raise(left);
        if (PlayfabManager.Instance.OrNone() is { IsLoggedIn: true } gateway && (left < TimeSpan.Zero || gateway.HasToAskForSeason))
            StartTestSeasonChangeOver();
    }

    IEnumerator<Wait> ChangeSeason()
    {
        yield return Wait.RealSeconds(SecondsBeforeChange);
        PlayfabManager.Instance.SetPlayerSeason(() =>
        {
            hasPendingSeasonChangeoverRequest = false;
            // Without an answer the player stays in the old season, whatever the boards say.
            if (PlayfabManager.Instance.HasToAskForSeason) return;
            PlayfabManager.Instance.GetTopTenLeaderboardSeason(DoUpdateTimer);
            PlayerManager.Instance.RefreshSeasonData();
            // A level that was won while the season could not be asked for has not been told.
            if (PlayerManager.Instance.GetSeasonLevel() > 1) PlayerManager.Instance.TellSeasonLevel();
        });
    }
}
