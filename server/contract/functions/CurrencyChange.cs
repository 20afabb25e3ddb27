namespace Corvane.Models.Playfab;

/// <summary>Answer of "addCurrencySafe" and "subtractCurrencySafe".</summary>
public sealed record CurrencyChange(CurrencyBalance? safeResult, long timeStamp);
