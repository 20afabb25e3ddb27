using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Who is friends with whom. Each of the two has a record of the other, and both always change together.</summary>
public static class Friends
{
    const string Confirmed = "confirmed";

    /// <summary>The other has sent the request.</summary>
    const string Requester = "requester";

    /// <summary>The other has received the request.</summary>
    const string Requestee = "requestee";

    const int MostFriends = 200;

    /// <summary>Of those that somebody has sent, and of those received.</summary>
    const int MostRequests = 100;

    public static List<Friend> Read(Call call) => call.Records.List(
        $"""
        select friend, display_name, state, (select group_concat(item) from items where items.player = friend and custom_data ->> 'State' = 'equipped')
        from friends join accounts on accounts.id = friend
        where friends.player = {call.PlayerId} order by since
        """,
        row => new Friend(row.GetString(0), row.IsDBNull(1) ? null : row.GetString(1), [row.GetString(2)], row.IsDBNull(3)
            ? [] : [.. row.GetString(3).Split(',')]));

    /// <summary>Asks another player. When that one has asked already, the two are friends.</summary>
    public static void Request(Call call, string other)
    {
        if (other == call.PlayerId || call.Records.Number($"select 1 from accounts where id = {other}") is null)
            throw new RefusedException(ErrorCode.PlayerNotFound, "There is no such player.");
        var state = StateOf(call, other);
        if (state == Requester)
            Accept(call, other);
        if (state is not null)
            return;
        RefuseWhenFull(call, other);
        MakeRoom(call, call.PlayerId, Requestee);
        MakeRoom(call, other, Requester);
        Set(call, call.PlayerId, other, Requestee);
        Set(call, other, call.PlayerId, Requester);
    }

    public static void Accept(Call call, string other)
    {
        var state = StateOf(call, other);
        if (state == Confirmed)
            return;
        if (state != Requester)
            throw new RefusedException(ErrorCode.InvalidRequest, "That player has sent no request.");
        RefuseWhenFull(call, other);
        Set(call, call.PlayerId, other, Confirmed);
        Set(call, other, call.PlayerId, Confirmed);
    }

    /// <summary>Denies a request, withdraws one, or ends a friendship.</summary>
    public static void Remove(Call call, string other) => Remove(call, call.PlayerId, other);

    static void Remove(Call call, string one, string other) => call.Records.Execute($"""
        delete from friends where (player = {one} and friend = {other}) or (player = {other} and friend = {one})
        """);

    static void RefuseWhenFull(Call call, string other)
    {
        if (CountOf(call, call.PlayerId, Confirmed) >= MostFriends || CountOf(call, other, Confirmed) >= MostFriends)
            throw new RefusedException(ErrorCode.InvalidRequest, "The friends list is full.");
    }

    /// <summary>Strangers' requests must not keep anybody from making friends: the oldest one gives way.</summary>
    static void MakeRoom(Call call, string player, string state)
    {
        if (CountOf(call, player, state) >= MostRequests)
            Remove(call, player, call.Records.Text($"select friend from friends where player = {player} and state = {state} order by since")!);
    }

    static string? StateOf(Call call, string other) =>
        call.Records.Text($"select state from friends where player = {call.PlayerId} and friend = {other}");

    static long CountOf(Call call, string player, string state) =>
        call.Records.Number($"select count(*) from friends where player = {player} and state = {state}") ?? 0;

    static void Set(Call call, string player, string friend, string state) => call.Records.Execute($"""
        insert into friends (player, friend, state, since) values ({player}, {friend}, {state}, {call.NowMilliseconds})
        on conflict do update set state = excluded.state
        """);
}
