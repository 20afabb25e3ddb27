namespace Corvane.Models.Playfab;

/// <summary>Answer of "addPlayerLootStaaggered": which inventory item the new piece of equipment has become.</summary>
public sealed record AddedLoot(string InstanceId);
