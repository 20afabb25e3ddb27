namespace Corvane.Models.Playfab;

/// <summary>What the player has of one currency after a change.</summary>
public sealed record CurrencyBalance(string VirtualCurrency, int Balance);
