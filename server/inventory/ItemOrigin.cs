namespace Corvane.Server;

/// <summary>Where an item came from, as its inventory entry tells.</summary>
public readonly record struct ItemOrigin(string? Annotation, string? BundleParent, string? UnitCurrency, uint UnitPrice);
