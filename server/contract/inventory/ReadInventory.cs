namespace Corvane.Server.Contract;

/// <summary>Asks for all that the player owns.</summary>
public sealed record ReadInventory : IRequest<Inventory>;
