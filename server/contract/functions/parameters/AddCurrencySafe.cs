namespace Corvane.Server.Contract;

/// <summary>Parameters of "addCurrencySafe".</summary>
public sealed record AddCurrencySafe(int addValue, string currency);
