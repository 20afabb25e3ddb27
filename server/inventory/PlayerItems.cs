using System.Security.Cryptography;
using System.Text.Json;
using Corvane.Server.Contract;
using Microsoft.Data.Sqlite;

namespace Corvane.Server;

/// <summary>What players own. Counted items lie in one stack of a kind, and no two calls at once can make a second.</summary>
public sealed class PlayerItems(Catalog catalog)
{
    const int LargestStack = 1_000_000;

    /// <summary>Far more equipment than fits into bag and stash.</summary>
    const int MostPieces = 2000;

    /// <summary>What the game sends for a stack that it does not own yet.</summary>
    const string NoStack = "empty";

    public Inventory Read(Call call) => new(
        call.Records.List($"select * from items where player = {call.PlayerId} order by number", Item),
        Currencies.Balances(call),
        new Dictionary<string, Recharge> { [Currencies.Energy] = Currencies.EnergyRecharge(call) });

    /// <summary>Hands out a catalog item, or what is inside when it is a bundle. Gives the stacks and items as they are afterwards.</summary>
    public List<ItemInstance> Grant(Call call, CatalogEntry entry, int count, ItemOrigin origin = default)
    {
        if (entry.Item.Bundle is { } bundle)
            return GrantContents(call, bundle, count, origin with { BundleParent = entry.Id });
        if (entry.IsCounted)
            return [AddToStack(call, entry, count, origin)];
        return [.. Enumerable.Range(0, count).Select(_ => AddItem(call, entry, null, origin))];
    }

    /// <summary>Hands out something that the game may ask for as a prize, and gives the stack as it is afterwards.</summary>
    public ItemInstance GrantPrize(Call call, string itemId, int count) =>
        catalog.Find(itemId) is { IsPrize: true } prize
            ? Grant(call, prize, count).Single()
            : throw new RefusedException(ErrorCode.InvalidRequest, $"\"{itemId}\" cannot be granted.");

    /// <summary>Hands out prizes named once for each unit.</summary>
    public void GrantPrizes(Call call, IReadOnlyList<string> itemIds)
    {
        foreach (var (itemId, count) in itemIds.CountBy(id => id))
            GrantPrize(call, itemId, count);
    }

    /// <summary>Adds crafting materials. Two first grants at once both name no stack: the second finds the first one's and adds to it.</summary>
    public object GrantMaterial(Call call, string itemId, string instanceId, int amount)
    {
        if (catalog.Find(itemId) is not { Kind: ItemKind.Material } material)
            throw new RefusedException(ErrorCode.InvalidRequest, $"\"{itemId}\" is no crafting material.");
        if (instanceId != NoStack && Find(call, instanceId)?.ItemId != itemId)
            throw new RefusedException(ErrorCode.NotOwned, "You have no such stack.");
        var isNew = CountOf(call, itemId) == 0;
        var stack = AddToStack(call, material, amount, default);
        return isNew ? stack : new StackUses(stack.ItemInstanceId, stack.RemainingUses!.Value);
    }

    List<ItemInstance> GrantContents(Call call, Contents contents, int count, ItemOrigin origin)
    {
        foreach (var (code, amount) in contents.Currencies)
            Currencies.Change(call, code, (long)amount * count);
        return [.. contents.Items.CountBy(id => id).SelectMany(item => Grant(call, catalog.Find(item.Key)!, item.Value * count, origin))];
    }

    /// <summary>Takes uses from a stack of the caller's. With its last use the stack is gone, and so is a piece of equipment, which has one.</summary>
    public StackUses Take(Call call, string instanceId, int count)
    {
        var stack = Find(call, instanceId);
        var uses = stack?.RemainingUses ?? (IsEquipment(stack) ? 1 : 0);
        if (count < 1 || uses < count)
            throw new RefusedException(ErrorCode.NotOwned, "There are not enough of that item.");
        if (uses == count)
            Remove(call, instanceId);
        else
            call.Records.Execute($"update items set uses = uses - {count} where id = {instanceId}");
        if (catalog.Find(stack!.ItemId) is { Kind: ItemKind.LootBot })
            LootBots.Forget(call, stack.ItemId);
        return new StackUses(instanceId, uses - count);
    }

    /// <summary>Opens a container of the caller's, which uses it up, and hands out what is inside.</summary>
    public List<ItemInstance> Open(Call call, string instanceId)
    {
        if (Find(call, instanceId) is not { } item || catalog.Find(item.ItemId)?.Item.Container is not { } contents)
            throw new RefusedException(ErrorCode.NotOwned, "You have no such container.");
        Remove(call, instanceId);
        return GrantContents(call, contents, 1, new ItemOrigin { Annotation = item.ItemId });
    }

    /// <summary>Takes an item away from the caller. One that is gone already, or is somebody else's, changes nothing.</summary>
    public void Remove(Call call, string instanceId) =>
        call.Records.Execute($"delete from items where id = {instanceId} and player = {call.PlayerId}");

    public void RemoveAllOf(Call call, string itemId, DateTimeOffset grantedBefore) => call.Records.Execute(
        $"delete from items where player = {call.PlayerId} and item = {itemId} and granted < {grantedBefore.ToUnixTimeMilliseconds()}");

    public int CountOf(Call call, string itemId) =>
        (int)call.Records.Number($"select coalesce(sum(coalesce(uses, 1)), 0) from items where player = {call.PlayerId} and item = {itemId}")!;

    public ItemInstance? Find(Call call, string instanceId) =>
        call.Records.First($"select * from items where id = {instanceId} and player = {call.PlayerId}", Item);

    /// <summary>Adds a rolled piece of equipment and gives the id of its inventory item.</summary>
    public string AddEquipment(Call call, EquipmentRecord record)
    {
        if (catalog.Find(record.ItemId) is not { Kind: ItemKind.Equipment } entry)
            throw new RefusedException(ErrorCode.InvalidRequest, $"There is no equipment \"{record.ItemId}\".");
        if (call.Records.Number($"select count(*) from items where player = {call.PlayerId} and uses is null") >= MostPieces)
            throw new RefusedException(ErrorCode.InvalidRequest, $"Nobody can have more than {MostPieces} pieces of equipment.");
        return AddItem(call, entry, record, default).ItemInstanceId;
    }

    /// <summary>Replaces the record of a piece of equipment. One that the caller no longer owns is passed over, so that it cannot hold up the rest.</summary>
    public void ChangeEquipment(Call call, EquipmentRecord record, string? instanceId = null) => call.Records.Execute($"""
        update items set custom_data = {record.ToCustomData(instanceId ?? record.InstanceId)}
        where id = {instanceId ?? record.InstanceId} and player = {call.PlayerId} and item = {record.ItemId}
        """);

    public void ChangeOwned(Call call, EquipmentRecord record)
    {
        if (Find(call, record.InstanceId)?.ItemId != record.ItemId)
            throw new RefusedException(ErrorCode.NotOwned, "You have no such item.");
        ChangeEquipment(call, record);
    }

    bool IsEquipment(ItemInstance? item) => item is not null && catalog.Find(item.ItemId) is { Kind: ItemKind.Equipment };

    ItemInstance AddToStack(Call call, CatalogEntry entry, int count, ItemOrigin origin)
    {
        var id = call.Records.Text($"""
            insert into items (id, player, item, uses, granted, annotation, bundle_parent, unit_currency, unit_price)
            values ({NewId()}, {call.PlayerId}, {entry.Id}, {count}, {call.NowMilliseconds}, {origin.Annotation}, {origin.BundleParent}, {origin.UnitCurrency}, {origin.UnitPrice})
            on conflict (player, item) where uses is not null do update set uses = min(uses + excluded.uses, {LargestStack})
            returning id
            """);
        var stack = Find(call, id!)!;
        stack.UsesIncrementedBy = count;
        return stack;
    }

    ItemInstance AddItem(Call call, CatalogEntry entry, EquipmentRecord? record, ItemOrigin origin)
    {
        var id = NewId();
        call.Records.Execute($"""
            insert into items (id, player, item, custom_data, granted, annotation, bundle_parent, unit_currency, unit_price)
            values ({id}, {call.PlayerId}, {entry.Id}, {record?.ToCustomData(id)}, {call.NowMilliseconds}, {origin.Annotation}, {origin.BundleParent}, {origin.UnitCurrency}, {origin.UnitPrice})
            """);
        return Find(call, id)!;
    }

    ItemInstance Item(SqliteDataReader row)
    {
        var itemId = row.GetString(3);
        var entry = catalog.Find(itemId);
        return new ItemInstance
        {
            ItemInstanceId = row.GetString(1),
            ItemId = itemId,
            ItemClass = entry?.Item.ItemClass,
            DisplayName = entry?.DisplayName,
            CatalogVersion = catalog.Version,
            RemainingUses = row.IsDBNull(4) ? null : row.GetInt32(4),
            CustomData = row.IsDBNull(5) ? null : JsonSerializer.Deserialize<Dictionary<string, string>>(row.GetString(5)),
            PurchaseDate = DateTimeOffset.FromUnixTimeMilliseconds(row.GetInt64(6)).UtcDateTime,
            Annotation = Text(row, 7),
            BundleParent = Text(row, 8),
            UnitCurrency = Text(row, 9),
            UnitPrice = (uint)row.GetInt64(10),
        };
    }

    static string? Text(SqliteDataReader row, int column) => row.IsDBNull(column) ? null : row.GetString(column);

    static string NewId() => Convert.ToHexString(RandomNumberGenerator.GetBytes(8));
}
