using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>What differs between the boards that players see: where their lists come from, what is counted, and what is won.</summary>
public sealed class LeaderboardKind
{
    /// <summary>The places up to which a season pays, each with a chest of its own.</summary>
    public static readonly int[] Brackets = [1, 2, 3, 10, 100, 1000];

    public static readonly LeaderboardKind Rift = new()
    {
        Icon = Icons.Blades, Prizes = "operation",
        Top = account => account.riftLeaderboardTop100, AroundPlayer = account => account.riftLeaderboardAroundPlayer,
        Read = (account, done) =>
        {
            account.GetTop100LeaderboardRift(done);
            account.GetAroundLeaderboardRift(done);
        },
    };

    public static readonly LeaderboardKind Season = new()
    {
        Icon = SeasonPlanet.Sign, Prizes = "season",
        Top = account => account.seasonLeaderboardTopTen, AroundPlayer = account => account.seasonLeaderboardAroundPlayer,
        Read = (account, done) =>
        {
            account.GetTopTenLeaderboardSeason(done);
            account.GetAroundLeaderboardSeason(done);
        },
    };

    public static readonly LeaderboardKind Arena = new()
    {
        Icon = Icons.Arena, Write = milliseconds => TimeSpan.FromMilliseconds(milliseconds).ToString(@"mm\:ss"),
        Top = account => account.arenaLeaderboardTop100, AroundPlayer = account => account.arenaLeaderboardAroundPlayer,
        Read = (account, done) =>
        {
            account.GetTop100LeaderboardArena(done);
            account.GetAroundLeaderboardArena(done);
        },
    };

    /// <summary>Who fights well is known for it, and gets no chest.</summary>
    public static readonly LeaderboardKind Versus = new()
    {
        Icon = Icons.Duel, Write = points => Texts.Fill(CVLocalization.GetTranslation("RankPoints"),
            ("RANK", RankLook.NameOf(_SCRIPTS.PvP.RankManager.ParseRankPoints(points))), ("POINTS", points)),
        Top = account => account.versusLeaderboardTopTen, AroundPlayer = account => account.versusLeaderboardAroundPlayer,
        Read = (account, done) =>
        {
            account.GetTop100LeaderboardVersus(done);
            account.GetAroundLeaderboardVersus(done);
        },
    };

    public required Icon Icon { get; init; }
    public required Func<PlayfabManager, Leaderboard?> Top { get; init; }
    public required Func<PlayfabManager, Leaderboard?> AroundPlayer { get; init; }

    /// <summary>Asks the server for both lists; each calls back when it has come, or has not.</summary>
    public required Action<PlayfabManager, Action> Read { get; init; }

    public Func<int, string> Write { get; init; } = value => value.ToString("N0");

    /// <summary>What the chests of this board are called in the catalogue, if it has any.</summary>
    public string? Prizes { get; init; }

    /// <summary>On a board with hardly anybody on it the first places get chests of their own.</summary>
    public string ChestOf(int bracket, int players) =>
        $"prize_{Prizes}_{(players < Leaderboard.Crowd && bracket <= Leaderboard.Crowd ? "few" : "top")}_{bracket}";
}
