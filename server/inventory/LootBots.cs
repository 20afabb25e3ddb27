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

    /// <summary>How often an item is of each kind, as far as the rarity has any of it. There are more artifacts than anybody could wear guns.</summary>
    static readonly (ItemKind Kind, int Weight)[] kinds = [(ItemKind.Equipment, 72), (ItemKind.Artifact, 25), (ItemKind.Pet, 3)];

    /// <summary>Looks into one of the player's bots. Until that is used up, it holds the same at every look, and counts once.</summary>
    public LootBotOpeningResult Open(Call call, string botId)
    {
        if (content.Catalog.Find(botId) is not { Kind: ItemKind.LootBot } bot || items.CountOf(call, botId) == 0)
            throw new RefusedException(ErrorCode.NotOwned, "You have no such loot bot.");
        var opened = Read<int>(call, UserDataKeys.BotOpenData);
        var rolled = Read<string[]>(call, UserDataKeys.RolledBots);
        // A catalog that has changed since may lack something of it.
        if (rolled.TryGetValue(botId, out var inside) && inside.All(id => content.Catalog.Find(id) is not null))
            return new LootBotOpeningResult(opened, inside);

        var before = opened.GetValueOrDefault(botId);
        var isSure = botId == LegendaryBot && before >= SureLegendaryAfter;
        opened[botId] = isSure ? 0 : before + 1;
        rolled[botId] = [.. Enumerable.Range(0, ItemsInside).Select(i => Draw(isSure && i == 0 ? RarityKey.legendary : RollRarity(bot.Rarity)))];
        Write(call, UserDataKeys.BotOpenData, opened);
        Write(call, UserDataKeys.RolledBots, rolled);
        return new LootBotOpeningResult(opened, rolled[botId]);
    }

    /// <summary>The bot that was looked into is used up.</summary>
    public static void Forget(Call call, string botId)
    {
        var rolled = Read<string[]>(call, UserDataKeys.RolledBots);
        if (rolled.Remove(botId))
            Write(call, UserDataKeys.RolledBots, rolled);
    }

    /// <summary>A bot's table names rarities, such as "epic_items_bot".</summary>
    RarityKey RollRarity(RarityKey bot) => Enum.Parse<RarityKey>(content.DropTables.Draw($"{bot}_bot_table").Split('_')[0]);

    string Draw(RarityKey rarity)
    {
        var loot = content.Catalog.LootOf(rarity).ToLookup(entry => entry.Kind);
        var possible = Array.FindAll(kinds, kind => loot.Contains(kind.Kind));
        var rest = Random.Shared.Next(possible.Sum(kind => kind.Weight));
        CatalogEntry[] drawn = [.. loot[possible.First(kind => (rest -= kind.Weight) < 0).Kind]];
        return drawn[Random.Shared.Next(drawn.Length)].Id;
    }

    static Dictionary<string, T> Read<T>(Call call, string key) => UserData.ReadJson<JsonObject>(call, key)?.Deserialize<Dictionary<string, T>>() ?? [];

    static void Write<T>(Call call, string key, Dictionary<string, T> record) => UserData.Store(call, key, JsonSerializer.Serialize(record));
}
