using System.Text.Json.Serialization;

namespace Corvane;

/// <summary>What the player gives and gets at one stroke: all of it changes hands or nothing. Its members are the keys that the server reads.</summary>
public sealed class Exchange
{
    /// <summary>Paid, by currency.</summary>
    public Dictionary<string, int> costs = [];

    /// <summary>What the costs are paid for, for the reports on how the game is played.</summary>
    [JsonIgnore] public string spentOn = "";

    /// <summary>Used up, by the inventory's id of the item. A piece of equipment has one use.</summary>
    public Dictionary<string, int> uses = [];

    /// <summary>Received, by currency.</summary>
    public Dictionary<string, int> currencies = [];

    /// <summary>Received, by the catalogue's id.</summary>
    public Dictionary<string, int> items = [];

    /// <summary>Rolled equipment that the player receives.</summary>
    public List<EquippableItem.CustomData> equipment = [];

    /// <summary>Equipment that the player has, with its new record.</summary>
    public List<EquippableItem.CustomData> changed = [];

    /// <summary>Saved records that go with it, by their key.</summary>
    public Dictionary<string, string> data = [];

    /// <summary>The reward that is collected with it, when that comes once a day. Before the day has passed, nothing changes hands.</summary>
    public string? daily;

    public void Give(PlayerPrizeReward reward)
    {
        if (reward.item is { } rolled) equipment.Add(rolled.CustomItemData);
        else Give(new Prize(reward.serverObject, reward.quantity));
    }

    public void Give(Prize prize)
    {
        var received = prize.serverObject!.serverObjectType == ServerObjectType.VIRTUAL_CURRENCY ? currencies : items;
        received[prize.serverObject.serverID] = received.GetValueOrDefault(prize.serverObject.serverID) + prize.quantity;
    }
}
