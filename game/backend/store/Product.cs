namespace Corvane;

/// <summary>Something that is sold for real money, with its price as the player's country knows it.</summary>
public sealed record Product(string Id, decimal LocalizedPrice, string IsoCurrencyCode);
