using Corvane.Server.Contract;

namespace Corvane.Models.Playfab;

/// <summary>An offer together with the store that makes it.</summary>
public sealed record StoreItemWrapper(StoreItem storeItem, string storeID);
