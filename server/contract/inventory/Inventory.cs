namespace Corvane.Server.Contract;

/// <summary>Everything a player owns: items in the order they came, all balances, and the currencies that refill by themselves.</summary>
public sealed record Inventory(
    List<ItemInstance> Items,
    Dictionary<string, int> Balances,
    Dictionary<string, Recharge> Recharges);
