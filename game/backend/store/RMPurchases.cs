using Corvane.Server.Contract;

namespace Corvane;

/// <summary>A purchase for real money: what was bought, and what has come into the inventory for it. Money and gems of the game do not lie there.</summary>
public sealed record RMPurchases(string ProductId, List<ItemInstance> Items);
