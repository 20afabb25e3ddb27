using System.Text.Json;

namespace Corvane.Server.Contract;

/// <summary>A function's result, or the function's own error. The request itself has succeeded in both cases.</summary>
public sealed record FunctionAnswer(JsonElement? FunctionResult, RequestError? Error)
{
    /// <summary>The result as a record, or nothing when the function refused, gave none, or gave something else.</summary>
    public T? Result<T>()
    {
        if (Error is not null || FunctionResult is not { ValueKind: not JsonValueKind.Null } result)
            return default;
        try
        {
            return result.Deserialize<T>(Wire.Json);
        }
        catch (JsonException)
        {
            return default;
        }
    }
}
