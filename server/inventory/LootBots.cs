using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Rolls what loot bots give. Every twentieth legendary bot holds a legendary item for certain.</summary>
public sealed class LootBots(GameContent content, PlayerItems items)
{
    const int ItemsInside = 3;
    const int SureLegendaryAfter = 19;
    const string LegendaryBot = "legendary_lootbot";

    public LootBotOpeningResult Open(Call call, string botId)
    {
        if (content.Catalog.Find(botId) is not { Kind: ItemKind.LootBot } bot || items.CountOf(call, botId) == 0)
            throw new RefusedException(ErrorCode.NotOwned, "You have no such loot bot.");
        var opened = UserData.ReadJson<JsonObject>(call, UserDataKeys.BotOpenData)?.Deserialize<Dictionary<string, int>>() ?? [];
        var before = opened.GetValueOrDefault(botId);
        var isSure = botId == LegendaryBot && before >= SureLegendaryAfter;
        opened[botId] = isSure ? 0 : before + 1;
        UserData.Store(call, UserDataKeys.BotOpenData, JsonSerializer.Serialize(opened));

        var rolled = Enumerable.Range(0, ItemsInside)
            .Select(i => isSure && i == 0 ? RarityKey.legendary : RollRarity(bot.Rarity))
            .Select(rarity => content.Catalog.LootOf(rarity))
            .Select(loot => loot[Random.Shared.Next(loot.Count)].Id);
        return new LootBotOpeningResult(opened, [.. rolled]);
    }

    /// <summary>A bot's table names rarities, such as "epic_items_bot".</summary>
    RarityKey RollRarity(RarityKey bot) => Enum.Parse<RarityKey>(content.DropTables.Draw($"{bot}_bot_table").Split('_')[0]);
}
