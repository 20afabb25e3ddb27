/*
 * Runs the named function from the table inside calls.Change or calls.Read, as its ChangesRecords
 * flag says, and turns a refusal into an error answer, save for a missing login or a ban, which go
 * on to the caller.
 */
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Runs a server function for a player.</summary>
public sealed class FunctionRunner(FunctionTable table, Calls calls)
{
    public FunctionAnswer Run(string playerId, RunFunction request)
    {
        try
        {
            var function = table.Find(request.FunctionName)
                ?? throw new RefusedException(ErrorCode.InvalidRequest, $"There is no function \"{request.FunctionName}\".");
            var parameters = FunctionParameters.Read(request.FunctionParameter as JsonElement?);
            // The result is turned into JSON inside the callback, so one that cannot be serialized
            // fails there and not after calls.Change has returned.
            var result = function.ChangesRecords
                ? calls.Change(playerId, call => AnsweredCalls.Once(call, request.CallId, () => Json(function.Run(call, parameters))))
                : calls.Read(playerId, call => Json(function.Run(call, parameters)));
            return new FunctionAnswer(result, null);
        }
        catch (RefusedException refused) when (refused.Code is not (ErrorCode.NotLoggedIn or ErrorCode.AccountBanned))
        {
            return new FunctionAnswer(null, new RequestError(refused.Code, refused.Message));
        }
    }

    static JsonElement Json(object? result) => JsonSerializer.SerializeToElement(result, Wire.Json);
}
