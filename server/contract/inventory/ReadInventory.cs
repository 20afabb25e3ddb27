namespace Corvane.Server.Contract;

public sealed record ReadInventory : IRequest<Inventory>;
