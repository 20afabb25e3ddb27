using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>A board: the best players, below them always the one who looks at it, and on its other page what a season pays for each place.</summary>
public sealed class LeaderboardView(LeaderboardKind kind) : Component
{
    static readonly TimeSpan minTimeBetweenUpdates = TimeSpan.FromMinutes(1);

    public readonly LeaderboardModule playerModule = new();
    public readonly List<LeaderboardModule> lbModuleList = [];
    public readonly SceneObject playerEntriesParent = Page("players"), prizesParent = Page("prizes");

    readonly SceneObject moduleParent = Parts.Column(), brackets = Parts.Column(), nobody = Parts.Words("NobodyOnBoard", color: Style.Quiet, wraps: true);
    readonly SceneObject ownPlace = Parts.Column();
    DateTime lbLastUpdatedUTC;

    public bool isShowingPrizes => prizesParent.IsActive;

    public SceneObject Build()
    {
        prizesParent.IsActive = false;
        return new SceneObject("leaderboard", new Element { Share = 1, Flow = new Column() }, this).With(
            playerEntriesParent.With(nobody, Parts.Scroll(moduleParent), BuildOwnPlace()),
            prizesParent.With(kind.Prizes is null ? Parts.Words("DuelPrizes", color: Style.Quiet) : Parts.Scroll(brackets)));
    }

    /// <summary>Shows what is known, and asks for news when the last ones are a minute old.</summary>
    public void UpdateLeaderboardDisplay()
    {
        if (PlayfabManager.Instance.OrNone() is not { } account) return;
        ShowEntries();
        if (App.Time.Utc - lbLastUpdatedUTC < minTimeBetweenUpdates) return;
        var known = kind.Top(account);
        kind.Read(account, () =>
        {
            // What has failed is asked for again at the next look.
            if (kind.Top(account) != known) lbLastUpdatedUTC = App.Time.Utc;
            // The answer may come when the screen is gone.
            if (!IsGone) ShowEntries();
        });
    }

    /// <summary>Turns the page.</summary>
    public void TogglePrizeAndEntries()
    {
        (playerEntriesParent.IsActive, prizesParent.IsActive) = (isShowingPrizes, !isShowingPrizes);
        ShowPrizes();
    }

    /// <summary>A board whose list has not come yet promises what most of them pay.</summary>
    void ShowPrizes()
    {
        if (!isShowingPrizes || kind.Prizes is null) return;
        var players = kind.Top(PlayfabManager.Instance)?.Entries.Count ?? Leaderboard.Crowd;
        brackets.Fill(LeaderboardKind.Brackets, bracket => new LeaderboardPrizeModule().Setup(bracket, kind.ChestOf(bracket, players)).Build());
    }

    void ShowEntries()
    {
        var account = PlayfabManager.Instance;
        var entries = kind.Top(account)?.Entries ?? [];
        while (lbModuleList.Count < entries.Count)
        {
            var added = new LeaderboardModule();
            lbModuleList.Add(added);
            moduleParent.With(added.Build());
        }
        for (var i = 0; i < lbModuleList.Count; i++)
        {
            lbModuleList[i].Object.IsActive = i < entries.Count;
            if (i < entries.Count) lbModuleList[i].Setup(entries[i], kind, entries[i].PlayerId == account._playfabId);
        }
        nobody.IsActive = entries.Count == 0;
        ownPlace.IsActive = entries is not [{ } only] || only.PlayerId != account._playfabId;
        if (kind.AroundPlayer(account)?.Entries.Find(entry => entry.PlayerId == account._playfabId) is { } own) playerModule.Setup(own, kind, isPlayer: true);
        else playerModule.SetupUnranked(PlayfabManager.PlayerProfile?.DisplayName ?? "", kind);
        ShowPrizes();
    }

    /// <summary>Whoever is among the best stands there, too, and here once more, unless there is nobody else.</summary>
    SceneObject BuildOwnPlace() => ownPlace.With(
        Parts.Row(Parts.Words("You", Style.Small, Style.Accent, TypeWeight.SemiBold),
            new SceneObject("line", new Panel { Size = new(0, 3), Share = 1, Color = Style.Accent.WithAlpha(0.35f) })),
        playerModule.Build());

    static SceneObject Page(string name) => new(name, new Element { Share = 1, Flow = new Column { Gap = 16 } });
}
