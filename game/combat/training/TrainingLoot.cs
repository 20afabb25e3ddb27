/*
 * Fills LootManager on start with random drop tables read from a JSON file in the content folder.
 */
using System.Text.Json;
using Corvane.Models.Playfab;

namespace Corvane;

/// <summary>Loot without a server: the random tables come from its content.</summary>
sealed class TrainingLoot : Component
{
    const string Tables = "server/drop-tables.json";

    protected override void OnStart()
    {
        // Each table id maps item ids to whole-number weights, and the ordered dictionaries keep
        // the order of the file. An absent file throws here, before LootManager gets anything.
        var weights = JsonSerializer.Deserialize<OrderedDictionary<string, OrderedDictionary<string, int>>>(
            File.ReadAllText(Path.Combine(App.Options.ContentFolder, Tables)))!;
        var tables = new OrderedDictionary<string, RandomResultTable>();
        foreach (var (id, nodes) in weights)
            tables[id] = new RandomResultTable(id, [.. nodes.Select(node => new ResultTableNode(ResultTableNodeType.ItemId, node.Key, node.Value))]);
        LootManager.Instance.SetDropTables(new RandomResultTables(tables));
    }
}
