using System.Text.Json;
using Corvane.Models.Playfab;

namespace Corvane;

/// <summary>Loot without a server: the random tables come from its content, and the hero at once puts on what it picks up.</summary>
sealed class TrainingLoot : Component
{
    const string Tables = "server/drop-tables.json";

    protected override void OnCreated() => CollectableSpawn.SE_ItemPickedUp += Wear;
    protected override void OnDestroyed() => CollectableSpawn.SE_ItemPickedUp -= Wear;

    protected override void OnStart()
    {
        var weights = JsonSerializer.Deserialize<OrderedDictionary<string, OrderedDictionary<string, int>>>(File.ReadAllText(Path.Combine(App.Options.ContentFolder, Tables)))!;
        var tables = new OrderedDictionary<string, RandomResultTable>();
        foreach (var (id, nodes) in weights)
            tables[id] = new RandomResultTable(id, [.. nodes.Select(node => new ResultTableNode(ResultTableNodeType.ItemId, node.Key, node.Value))]);
        LootManager.Instance.SetDropTables(new RandomResultTables(tables));
    }

    static void Wear(ServerObject thing, int count)
    {
        var bag = InventoryManager.Instance;
        if (thing is not EquippableItemData || HeroManager.localHero is not { } hero) return;
        var found = bag.bag[^1];
        bag.Remove(found);
        if (hero.shipEquippedItems.GetEquippedItemOfType(found.Type) is { } worn)
        {
            hero.UnEquip(worn);
            bag.Add(worn, overrideBagLimit: true);
        }
        hero.Equip(found);
    }
}
