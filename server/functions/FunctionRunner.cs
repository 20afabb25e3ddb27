using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Runs a server function for a player. A call sent twice under one id is carried out once and answered twice.</summary>
public sealed class FunctionRunner(FunctionTable table, Calls calls)
{
    const int LongestCallId = 64;
    static readonly TimeSpan answersAreKept = TimeSpan.FromDays(1);

    public FunctionAnswer Run(string playerId, RunFunction request)
    {
        try
        {
            var function = table.Find(request.FunctionName)
                ?? throw new RefusedException(ErrorCode.InvalidRequest, $"There is no function \"{request.FunctionName}\".");
            var parameters = new FunctionParameters(request.FunctionParameter as JsonElement?);
            var result = function.ChangesRecords
                ? calls.Change(playerId, call => RunOnce(call, function, parameters, request.CallId))
                : calls.Read(playerId, call => Json(function.Run(call, parameters)));
            return new FunctionAnswer(result, null);
        }
        catch (RefusedException refused) when (refused.Code is not (ErrorCode.NotLoggedIn or ErrorCode.AccountBanned))
        {
            return new FunctionAnswer(null, new RequestError(refused.Code, refused.Message));
        }
    }

    static JsonElement RunOnce(Call call, ServerFunction function, FunctionParameters parameters, string? callId)
    {
        if (callId is null)
            return Json(function.Run(call, parameters));
        if (callId.Length > LongestCallId)
            throw new RefusedException(ErrorCode.InvalidRequest, $"A call's id has at most {LongestCallId} characters.");
        if (call.Records.Text($"select answer from answered_calls where player = {call.PlayerId} and call = {callId}") is { } earlier)
            return JsonSerializer.Deserialize<JsonElement>(earlier);

        var answer = Json(function.Run(call, parameters));
        call.Records.Execute($"delete from answered_calls where player = {call.PlayerId} and answered < {(call.Now - answersAreKept).ToUnixTimeMilliseconds()}");
        call.Records.Execute($"insert into answered_calls (player, call, answer, answered) values ({call.PlayerId}, {callId}, {answer.GetRawText()}, {call.NowMilliseconds})");
        return answer;
    }

    static JsonElement Json(object? result) => JsonSerializer.SerializeToElement(result, Wire.Json);
}
