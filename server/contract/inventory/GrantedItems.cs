namespace Corvane.Server.Contract;

/// <summary>What a purchase or an opened container has put into the inventory.</summary>
public sealed record GrantedItems(List<ItemInstance> Items);
