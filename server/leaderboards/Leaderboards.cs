/*
 * Stores players' values by board and season and ranks them. Each public method goes through
 * Version, which refuses an unknown board and gives the current season; rows are read and written
 * under that number, not under the one the game sent. The sent version only serves IsOver, which
 * tells whether a result is from an earlier season. Higher values rank first, then the earlier
 * time, then the player id, and AroundPlayer's count must keep to the same order as Entries.
 */
using _SCRIPTS.Playfab.Models;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>The boards on which players are ranked. All start afresh with each season, whose number is their version.</summary>
public sealed class Leaderboards(GameContent content)
{
    /// <summary>
    /// Top gives this many when no count is asked for, and a count of 0 becomes 1.
    /// </summary>
    const int MostEntries = 100;

    public Leaderboard Top(Call call, string board, int? count)
    {
        var version = Version(call, board);
        return Entries(call, board, version, 0, Math.Clamp(count ?? MostEntries, 1, MostEntries));
    }

    /// <summary>A player without a value on the board stands behind everybody else.</summary>
    public Leaderboard AroundPlayer(Call call, string board, int count)
    {
        var version = Version(call, board);
        count = Math.Clamp(count, 1, MostEntries);
        var own = call.Records.First(
            $"select value, reached from statistics where player = {call.PlayerId} and board = {board} and version = {version}",
            row => ((long Value, long Reached)?)(row.GetInt64(0), row.GetInt64(1))) ?? (long.MinValue, 0);
        // Only banned players have a joined id, so subtracting count(banned.id) leaves them out,
        // as Entries does. Counting them would shift the window.
        var better = call.Records.Number($"""
            select count(*) - count(banned.id) from statistics left join accounts banned on banned.id = player and banned.banned
            where board = {board} and version = {version}
            and (value > {own.Value} or (value = {own.Value} and (reached, player) < ({own.Reached}, {call.PlayerId})))
            """);
        // With 10 better players and a count of 5, the window starts at 8 and the player is third
        // in it, at position 10, since positions start from 0.
        return Entries(call, board, version, Math.Max(0, (int)better! - count / 2), count);
    }

    public int? ValueOf(Call call, string board, string player)
    {
        var version = Version(call, board);
        return (int?)call.Records.Number($"select value from statistics where player = {player} and board = {board} and version = {version}");
    }

    /// <summary>Keeps a player's best. What was reached in an earlier season no longer counts, which gives false.</summary>
    public bool WriteBest(Call call, string board, int version, int value)
    {
        if (IsOver(call, board, version))
            return false;
        // An equal value changes nothing, so the earlier time stays and keeps its place in a tie.
        call.Records.Execute($"""
            insert into statistics (board, version, player, value, reached)
            values ({board}, {Version(call, board)}, {call.PlayerId}, {value}, {call.NowMilliseconds})
            on conflict do update set value = excluded.value, reached = excluded.reached where excluded.value > value
            """);
        // This is true even when the stored best stood, so RecordRift then still goes on to
        // RecordOperationLevel.
        return true;
    }

    /// <summary>Counts a duel: beating a stronger opponent brings more points, losing to a weaker one costs more.</summary>
    public UpdatePlayerVersusStatisticResult RecordDuel(Call call, string board, int version, bool won, int opponentPoints)
    {
        const double most = 60;
        var before = ValueOf(call, board, call.PlayerId) ?? 0;
        // Equal points give a chance of 0.5: a win brings 30, a loss costs 30. Against an opponent
        // 1000 points ahead it is 1/11: a win brings 55, a loss costs 5.
        var chance = 1 / (1 + Math.Pow(10, (opponentPoints - before) / 1000.0));
        var points = Math.Max(0, before + (int)Math.Round(most * ((won ? 1 : 0) - chance)));
        if (IsOver(call, board, version))
            points = before;
        // Unlike WriteBest, this overwrites a higher value, since a loss has to lower it.
        call.Records.Execute($"""
            insert into statistics (board, version, player, value, reached)
            values ({board}, {Version(call, board)}, {call.PlayerId}, {points}, {call.NowMilliseconds})
            on conflict do update set value = excluded.value, reached = excluded.reached
            """);
        return new UpdatePlayerVersusStatisticResult(points, points - before, before);
    }

    int Version(Call call, string board)
    {
        if (!content.Boards.Any(rules => rules.Statistic == board || rules.DebugStatistic == board))
            throw new RefusedException(ErrorCode.InvalidRequest, $"There is no leaderboard \"{board}\".");
        return content.Seasons.NumberAt(call.Now);
    }

    /// <summary>A game that has not read the board yet sends the version 0.</summary>
    bool IsOver(Call call, string board, int version) => version > 0 && version < Version(call, board);

    Leaderboard Entries(Call call, string board, int version, int first, int count)
    {
        var position = first;
        var entries = call.Records.List(
            $"""
            select player, display_name, value from statistics join accounts on accounts.id = player
            where board = {board} and version = {version} and not banned
            order by value desc, reached, player limit {count} offset {first}
            """,
            row => new LeaderboardEntry(row.GetString(0), row.IsDBNull(1) ? null : row.GetString(1), position++, row.GetInt32(2)));
        return new Leaderboard(entries, version, content.Seasons.EndOf(version).UtcDateTime);
    }
}
