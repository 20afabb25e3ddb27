using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Hands out the prizes of the seasons that are over, once for each season, however long the server was away.</summary>
public sealed class SeasonPrizes(GameContent content, PlayerItems items)
{
    /// <summary>Gives the time at which the next season ends.</summary>
    public DateTimeOffset HandOut(Transaction records, DateTimeOffset now)
    {
        var current = content.Seasons.NumberAt(now);
        var over = records.List(
            $"select distinct version from statistics where version < {current} and version not in (select number from seasons) order by version",
            row => row.GetInt32(0));
        foreach (var season in over)
        {
            foreach (var board in content.Boards)
            {
                HandOut(records, now, board, board.Statistic, season);
                HandOut(records, now, board, board.DebugStatistic, season);
            }
            records.Execute($"insert into seasons (number, settled) values ({season}, {now.ToUnixTimeMilliseconds()})");
        }
        return content.Seasons.EndOf(current);
    }

    void HandOut(Transaction records, DateTimeOffset now, BoardRules board, string statistic, int season)
    {
        var winners = records.List(
            $"""
            select player from statistics join accounts on accounts.id = player
            where board = {statistic} and version = {season} and not banned
            order by value desc, reached, player limit {board.Prizes.LastOrDefault()?.UpToPlace ?? 0}
            """,
            row => row.GetString(0));
        foreach (var (place, player) in winners.Index())
        {
            var prize = board.Prizes.First(bracket => place < bracket.UpToPlace);
            var container = winners.Count < Leaderboard.Crowd ? prize.AmongFew ?? prize.Container : prize.Container;
            items.Grant(new Call(records, player, now), content.Catalog.Find(container)!, 1, new ItemOrigin($"{statistic} {season}", null, null, 0));
        }
    }
}
