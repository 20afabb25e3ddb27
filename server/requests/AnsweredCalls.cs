using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Remembers what was answered. A call sent twice under one id is carried out once and answered twice.</summary>
static class AnsweredCalls
{
    const int LongestId = 64;

    /// <summary>In characters, for each player: far more than a game may still ask for again.</summary>
    const int MostKept = 128 * 1024;

    /// <summary>Of one answer. An inventory may be longer than all that is kept, and must not drive out what else a game may ask for again.</summary>
    const int MostCounted = 8 * 1024;

    public static T Once<T>(Call call, string? callId, Func<T> work)
    {
        if (callId is null)
            return work();
        if (callId.Length > LongestId)
            throw new RefusedException(ErrorCode.InvalidRequest, $"A call's id has at most {LongestId} characters.");
        if (call.Records.Text($"select answer from answered_calls where player = {call.PlayerId} and call = {callId}") is { } earlier)
            return JsonSerializer.Deserialize<T>(earlier, Wire.Json)!;

        var answer = work();
        call.Records.Execute($"""
            insert into answered_calls (player, call, answer, answered)
            values ({call.PlayerId}, {callId}, {JsonSerializer.Serialize(answer, Wire.Json)}, {call.NowMilliseconds})
            """);
        MakeRoom(call);
        return answer;
    }

    /// <summary>
    /// The oldest answers give way, or a game could fill the disk with them. Those from a time still to come were written while a clock was ahead.
    /// </summary>
    static void MakeRoom(Call call) => call.Records.Execute($"""
        delete from answered_calls where player = {call.PlayerId} and call in (
            select call from (
                select call, sum(min(length(call) + length(answer), {MostCounted})) over newest as size
                from answered_calls where player = {call.PlayerId}
                window newest as (order by answered > {call.NowMilliseconds}, answered desc, call))
            where size > {MostKept})
        """);
}
