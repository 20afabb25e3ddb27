using Corvane.Models.Playfab;
using Corvane.Server.Contract;
using static Corvane.Enums.LeaderboardTypeHelper;

// The way from one season into the next.
public sealed partial class PlayfabManager
{
    /// <summary>A new season has begun for the player, who has not been told yet.</summary>
    public static bool PlayerChangedSeason { get; set; }

    /// <summary>The server rewrites the player's records just now, and nobody may write over them.</summary>
    public bool IsChangingSeason { get; private set; }

    /// <summary>The server may have changed the season without the game hearing of it.</summary>
    internal bool HasToAskForSeason => seasonCall is not null;

    /// <summary>The id under which a change is asked for until it is answered.</summary>
    string? seasonCall;

    /// <summary>
    /// Brings the player into the season that is running, if it is not there yet. The records that come back take the place of those in play, so these are
    /// saved before. The callback also comes when that failed.
    /// </summary>
    public void SetPlayerSeason(Action callback) => WhenSettled([CurrencyManager.TROHPIES_ID],
        () => HeroManager.Instance.Push(() => PlayerManager.Instance.Push(() => TimelineManager.Instance.Push(() => EnterSeason(callback)))));

    public void DoPlayerChangedSeasonJobs()
    {
        // During the login there are no views yet. The new season is then the first thing that the player sees.
        if (ViewManager.instance.OrNone() is not { } views) return;
        PhotonManager.Client.SetPlayerProperty(PhotonPlayerManager.PremiumKey, PlayerHasPremiumPass);
        PhotonManager.localPlayerManager.OrNone()?.SetPlayerCanvasType(PlayerHasPremiumPass);
        if (HasCompletedTutorial) views.ShowSeasonChangeoverViews(viewName.newSeasonView, [viewName.mainView]);
    }

    void EnterSeason(Action callback)
    {
        IsChangingSeason = true;
        var request = CloudScriptRequest("setPlayerSeason", new SetPlayerSeason($"{GetSeasonLeaderboardType()}"));
        request.GenerateEvents = true;
        // The server changes the records once, and only its first answer has them.
        request.CallId = seasonCall ??= Guid.NewGuid().ToString("N");
        AskPatiently(request, answer =>
        {
            seasonCall = null;
            OnSeasonSet(answer.Result<SeasonAnswer>()?.setPlayerSeasonResult, callback);
        }, error =>
        {
            PlayFabError(error);
            OnSeasonSet(null, callback);
        }, writesRecords: true);
    }

    void OnSeasonSet(SetSeasonResult? season, Action callback)
    {
        IsChangingSeason = false;
        if (season is not null) TakeIn(season);
        callback();
    }

    void TakeIn(SetSeasonResult season)
    {
        // Every board begins anew with the season, and has its number.
        CurrentSeasonLBVersion = currentRiftLBVersion = CurrentArenaLBVersion = CurrentVersusLBVersion = season.seasonLeaderboardVersion;
        if (season.playerData is { } player && Json.TryRead<Corvane.Player.ServerData>(player, out var profile))
        {
            PlayerManager.Instance.LocalPlayer = new Player(profile);
            ParagonXPLevel.SE_PlayerParagonLevelReset.Raise();
        }
        if (season.shipData is { } ship && Json.TryRead<ClassInfo.ServerData>(ship, out var record)) HeroManager.Instance.ReplaceRecord(record);
        if (season.playerInventoryResult is { } items && Json.TryRead<Inventory>(items, out var inventory)) SetUserInventory(inventory);
        // After the trophies, by which the track is shown.
        if (season.timelineData is { } claims && Json.TryRead<TimelineManager.ServerData>(claims, out var track)) TimelineManager.Instance.Replace(track);
        if (!season.playerChangedSeason) return;
        // Before this answer came, the old records may have been written over the new ones, and more may have come into the inventory.
        HeroManager.Instance.Slot.IsDirty = PlayerManager.Instance.Slot.IsDirty = true;
        // The timed save does not look after this one.
        TimelineManager.Instance.Slot.ForcePush();
        GetUserInventory();
        PlayerChangedSeason = true;
        // What the player has reached before keeps no result from counting now.
        riftLeaderboardAroundPlayer = seasonLeaderboardAroundPlayer = versusLeaderboardAroundPlayer = arenaLeaderboardAroundPlayer = null;
        DoPlayerChangedSeasonJobs();
        E_PlayerChangedSeason.Raise();
    }
}
