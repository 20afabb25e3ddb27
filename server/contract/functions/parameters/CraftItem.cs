namespace Corvane.Server.Contract;

/// <summary>Parameters of "CraftItem": how much of which stack is used up, and an id for each unit that is made.</summary>
public sealed record CraftItem(Dictionary<string, int> itemDict, string[] itemsToGrantID);
