/*
 * Reads the weighted tables, checks them against the catalog and each other, and draws from them.
 * The constructor checks every node and the sum of each table before it builds the result, and
 * Draw depends on those checks.
 */
using Corvane.Models.Playfab;

namespace Corvane.Server;

/// <summary>The random result tables: every choice between things of different likelihood that the operator can tune.</summary>
public sealed class DropTables
{
    const string File = "server/drop-tables.json";

    static readonly string[] tableIds =
    [
        "basic_enemy_loot", "pack_enemy_loot", "elite_pack_enemy_loot", "ultra_pack_enemy_loot", "special_enemy_loot",
        "common_items", "rare_items", "epic_items", "legendary_items",
        "common_bot_table", "rare_bot_table", "epic_bot_table", "legendary_bot_table",
        "regular_rift_table", "ultra_rift_table",
    ];

    static readonly string[] itemTypes = ["weapon", "arms", "helmet", "legs", "backpack", "body", "lootbot", "items_bot"];

    public DropTables(ContentReader content, Catalog catalog)
    {
        var weights = content.Read<OrderedDictionary<string, OrderedDictionary<string, int>>>(File);
        // Only missing tables are refused; the operator may add others, for example to be named by
        // these.
        foreach (var missing in tableIds.Where(id => !weights.ContainsKey(id)))
            throw new ContentException(File, "$", $"a table \"{missing}\"");
        var tables = new OrderedDictionary<string, RandomResultTable>();
        foreach (var (id, nodes) in weights)
        {
            foreach (var (result, weight) in nodes)
                CheckNode(id, result, weight, weights, catalog);
            // With a sum of 0, which an empty table has too, Draw would find no node and First
            // would throw.
            if (nodes.Values.Sum() == 0)
                throw new ContentException(File, $"$.{id}", "at least one weight above 0");
            // A name that is both a table and an item counts as the table. Kinds such as
            // "rare_helmet" are marked as ItemId.
            tables[id] = new RandomResultTable(id, [.. nodes.Select(node => new ResultTableNode(
                weights.ContainsKey(node.Key) ? ResultTableNodeType.TableId : ResultTableNodeType.ItemId, node.Key, node.Value))]);
        }
        All = new RandomResultTables(tables);
    }

    public RandomResultTables All { get; }

    /// <summary>Draws one result of a table, each as often as its weight says.</summary>
    public string Draw(string tableId)
    {
        var nodes = All.Tables[tableId].Nodes;
        // Weights 3, 0 and 2 give a number from 0 to 4. Each node takes off its weight until the
        // rest falls below 0: 0 to 2 end at the first, 3 and 4 at the third, and weight 0 is never
        // drawn. The result may itself be a table's id, which is not drawn from here.
        var rest = Random.Shared.Next(nodes.Sum(node => node.Weight));
        return nodes.First(node => (rest -= node.Weight) < 0).ResultItem;
    }

    static void CheckNode(string table, string result, int weight, OrderedDictionary<string, OrderedDictionary<string, int>> tables, Catalog catalog)
    {
        // The upper bound also keeps the sum within an int for up to 2,147 nodes.
        if (weight is < 0 or > 1_000_000)
            throw new ContentException(File, $"$.{table}.{result}", $"a weight from 0 to 1,000,000, not {weight}");
        if (!tables.ContainsKey(result) && catalog.Find(result) is null && !IsKindOfItem(result))
            throw new ContentException(File, $"$.{table}.{result}", "a table, a catalog item, or a rarity and an item type such as \"rare_helmet\"");
    }

    static bool IsKindOfItem(string result)
    {
        // Splits at the first underscore only, so "rare_items_bot" becomes "rare" and "items_bot".
        // Case matters in both parts.
        var parts = result.Split('_', 2);
        return parts.Length == 2 && Enum.TryParse<RarityKey>(parts[0], out var rarity) && rarity != RarityKey.none && itemTypes.Contains(parts[1]);
    }
}
