using System.Text.Json;

namespace Corvane.Server.Contract;

/// <summary>A function's result, or the function's own error. The request itself has succeeded in both cases.</summary>
public sealed record FunctionAnswer(JsonElement? FunctionResult, RequestError? Error);
