namespace Corvane.Server.Contract;

/// <summary>Parameters of "addPlayerLoot", "modifyPlayerLoot" and "removePlayerLoot": the records of the pieces.</summary>
public sealed record PlayerLootList(IEnumerable<object> itemList);
