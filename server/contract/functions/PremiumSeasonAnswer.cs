using System.Text.Json.Nodes;

namespace Corvane.Server.Contract;

/// <summary>Answer of "updateCurrentSeasonAsPremium": the season's entry in the saved profile.</summary>
public sealed record PremiumSeasonAnswer(JsonNode seasonDataResult);
