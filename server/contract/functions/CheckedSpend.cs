namespace Corvane.Models.Playfab;

/// <summary>Answer of "subtractCurrencySafeIfAvailable". The balance is the one after the call, whether something was taken or not.</summary>
public sealed record CheckedSpend(bool hasEnoughCurrency, int remainingCurrency);
