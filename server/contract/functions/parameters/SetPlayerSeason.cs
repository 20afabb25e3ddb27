namespace Corvane.Server.Contract;

/// <summary>Parameters of "setPlayerSeason".</summary>
public sealed record SetPlayerSeason(string statNameSeasonLevel);
