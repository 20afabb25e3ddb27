namespace Corvane.Server.Contract;

/// <summary>Parameters of "GrantResource": so much of a material, and the stack that it goes to.</summary>
public sealed record GrantResource(string itemID, string itemInstanceID, int amount, string CatalogVersion);
