namespace Corvane.Server.Contract;

/// <summary>Why the server refused a request, or, on the game's side, why no answer came.</summary>
public sealed record RequestError(int Code, string Message);
