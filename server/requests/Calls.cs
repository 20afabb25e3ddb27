using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Opens the records for one request of a player who may play.</summary>
public sealed class Calls(Database database, SeasonPrizes prizes, TimeProvider clock)
{
    int season;

    public T Read<T>(string playerId, Func<Call, T> work)
    {
        var now = EndSeasons();
        return database.Read(records => work(Open(records, playerId, now)));
    }

    /// <summary>Does all of the work or, when it is refused, nothing of it.</summary>
    public T Change<T>(string playerId, Func<Call, T> work)
    {
        var now = EndSeasons();
        return database.Write(records => work(Open(records, playerId, now)));
    }

    static Call Open(Transaction records, string playerId, DateTimeOffset now) =>
        records.Number($"select banned from accounts where id = {playerId}") switch
        {
            0 => new Call(records, playerId, now),
            null => throw new RefusedException(ErrorCode.NotLoggedIn, "This account is no more."),
            _ => throw new RefusedException(ErrorCode.AccountBanned, "This account is banned."),
        };

    /// <summary>The first request after a season's end hands out its prizes, before anybody sees the new one.</summary>
    DateTimeOffset EndSeasons()
    {
        var now = clock.GetUtcNow();
        if (prizes.SeasonAt(now) != Volatile.Read(ref season))
            Volatile.Write(ref season, database.Write(records => prizes.HandOut(records, now)));
        return now;
    }
}
