namespace Corvane.Server.Contract;

/// <summary>What is inside a bundle or a container. An item that is in it twice is listed twice.</summary>
public sealed record Contents(List<string> Items, OrderedDictionary<string, uint> Currencies);
