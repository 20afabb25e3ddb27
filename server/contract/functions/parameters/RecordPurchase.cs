namespace Corvane.Server.Contract;

/// <summary>Parameters of "recordPurchase".</summary>
public sealed record RecordPurchase(string itemId);
