namespace Corvane.Server.Contract;

/// <summary>Parameters of "evaluateDropTable": the loot bot to open.</summary>
public sealed record EvaluateDropTable(string CatalogVersion, string ItemID);
