using Corvane.Models.Playfab;

namespace Corvane.Server.Contract;

/// <summary>What a purchase or an opened container has put into the inventory. With a reward that comes once a day, also when it was collected.</summary>
public sealed record GrantedItems(List<ItemInstance> Items, DailyRewardResult? Daily = null);
