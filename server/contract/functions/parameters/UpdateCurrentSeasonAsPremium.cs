namespace Corvane.Server.Contract;

/// <summary>Parameters of "updateCurrentSeasonAsPremium".</summary>
public sealed record UpdateCurrentSeasonAsPremium(int CurrentSeasonVersion);
