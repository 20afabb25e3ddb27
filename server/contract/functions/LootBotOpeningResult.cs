namespace Corvane.Models.Playfab;

/// <summary>Answer of "evaluateDropTable": what the loot bot gives, and how often each kind has been opened.</summary>
public sealed record LootBotOpeningResult(Dictionary<string, int> botOpenData, string[] itemIds);
