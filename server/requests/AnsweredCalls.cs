using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Remembers what was answered. A call sent twice under one id is carried out once and answered twice.</summary>
static class AnsweredCalls
{
    const int LongestId = 64;
    static readonly TimeSpan answersAreKept = TimeSpan.FromDays(1);

    public static T Once<T>(Call call, string? callId, Func<T> work)
    {
        if (callId is null)
            return work();
        if (callId.Length > LongestId)
            throw new RefusedException(ErrorCode.InvalidRequest, $"A call's id has at most {LongestId} characters.");
        if (call.Records.Text($"select answer from answered_calls where player = {call.PlayerId} and call = {callId}") is { } earlier)
            return JsonSerializer.Deserialize<T>(earlier, Wire.Json)!;

        var answer = work();
        call.Records.Execute($"delete from answered_calls where player = {call.PlayerId} and answered < {(call.Now - answersAreKept).ToUnixTimeMilliseconds()}");
        call.Records.Execute($"insert into answered_calls (player, call, answer, answered) values ({call.PlayerId}, {callId}, {JsonSerializer.Serialize(answer, Wire.Json)}, {call.NowMilliseconds})");
        return answer;
    }
}
