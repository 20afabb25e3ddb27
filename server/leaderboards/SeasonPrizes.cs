/*
 * Settles ended seasons by paying the top places of every board. Calls runs the public HandOut in
 * a write transaction when SeasonAt differs from the season it remembers, and then remembers the
 * number returned. That method picks the seasons to settle, and the private HandOut ranks and pays
 * one statistic of one of them. Two records prevent double payment: the season's row in seasons,
 * and the paid flag on each player's statistic.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Hands out the prizes of the seasons that are over, once for each player, however long the server was away.</summary>
public sealed class SeasonPrizes(GameContent content, PlayerItems items)
{
    public int SeasonAt(DateTimeOffset now) => content.Seasons.NumberAt(now);

    /// <summary>A clock that was ahead may have ended a season too early. Who was paid then is not paid again at its real end.</summary>
    public int HandOut(Transaction records, DateTimeOffset now)
    {
        var current = SeasonAt(now);
        records.Execute($"delete from seasons where number >= {current}");
        // With current 7, statistics for 5, 6 and 7, and a row for season 5, only 6 is settled.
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
        return current;
    }

    void HandOut(Transaction records, DateTimeOffset now, BoardRules board, string statistic, int season)
    {
        // A board without prizes gives a limit of 0, so nobody is listed.
        var winners = records.List(
            $"""
            select player, paid from statistics join accounts on accounts.id = player
            where board = {statistic} and version = {season} and not banned
            order by value desc, reached, player limit {board.Prizes.LastOrDefault()?.UpToPlace ?? 0}
            """,
            row => (Player: row.GetString(0), IsPaid: row.GetBoolean(1)));
        foreach (var (place, (player, isPaid)) in winners.Index())
        {
            // Paid players are skipped here and not in the query, so the places of those below
            // them do not shift.
            if (isPaid)
                continue;
            // Places count from 0: with brackets up to 1 and 10, place 0 takes the first and
            // places 1 to 9 the second.
            var prize = board.Prizes.First(bracket => place < bracket.UpToPlace);
            var container = winners.Count < Leaderboard.Crowd ? prize.AmongFew ?? prize.Container : prize.Container;
            records.Execute($"update statistics set paid = 1 where player = {player} and board = {statistic} and version = {season}");
            items.Grant(new Call(records, player, now), content.Catalog.Find(container)!, 1, new ItemOrigin($"{statistic} {season}", null, null, 0));
        }
    }
}
