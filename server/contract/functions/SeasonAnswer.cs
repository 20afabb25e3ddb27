using Corvane.Models.Playfab;

namespace Corvane.Server.Contract;

/// <summary>Answer of "setPlayerSeason".</summary>
public sealed record SeasonAnswer(SetSeasonResult? setPlayerSeasonResult);
