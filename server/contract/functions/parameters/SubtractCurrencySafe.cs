namespace Corvane.Server.Contract;

/// <summary>Parameters of "subtractCurrencySafe" and "subtractCurrencySafeIfAvailable".</summary>
public sealed record SubtractCurrencySafe(int subtractValue, string currency);
