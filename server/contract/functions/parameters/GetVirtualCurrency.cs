namespace Corvane.Server.Contract;

/// <summary>Parameters of "getVirtualCurrency".</summary>
public sealed record GetVirtualCurrency(string currencyCode);
