namespace Corvane.Server;

/// <summary>Which game the server serves.</summary>
public sealed record GameRules(Version AppVersion, string CatalogVersion);
