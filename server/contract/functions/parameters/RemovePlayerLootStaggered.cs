namespace Corvane.Server.Contract;

/// <summary>Parameters of "removePlayerLootStaggered": the inventory's id of the piece.</summary>
public sealed record RemovePlayerLootStaggered(string removeId);
