using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Lets a player give some things for others at one stroke, with the saved records that tell of it: a price and what it buys, a claimed reward and its mark.
/// What comes once a day comes only when the day has passed.
/// </summary>
public sealed class Exchanges(PlayerItems items)
{
    const int MostKinds = 50;

    /// <summary>A full bag, and what is found while the server cannot be reached, may be fused at one stroke.</summary>
    const int MostUses = 200;

    /// <summary>Gives what has come into the inventory: first the stacks as they are now, then the new equipment in the order asked for.</summary>
    public GrantedItems Settle(Call call, FunctionParameters p)
    {
        var daily = p.OptionalText("daily") is { } reward ? DailyRewards.Collect(call, reward) : null;
        foreach (var (code, price) in p.Counts("costs", MostKinds))
            if (!Currencies.TrySpend(call, Currencies.Known(code), price))
                throw new RefusedException(ErrorCode.NotEnoughCurrency, $"There is not enough {code}.");
        foreach (var (instance, count) in p.Counts("uses", MostUses))
            items.Take(call, instance, count);
        foreach (var record in p.List("changed", MostKinds).Select(EquipmentRecord.Read))
            items.ChangeOwned(call, record);

        foreach (var (code, amount) in p.Counts("currencies", MostKinds))
            Currencies.Change(call, Currencies.Known(code), amount);
        var granted = p.Counts("items", MostKinds).Select(item => items.GrantPrize(call, item.Key, item.Value)).ToList();
        granted.AddRange(p.List("equipment", MostKinds).Select(record => items.Find(call, items.AddEquipment(call, EquipmentRecord.Read(record)))!));
        UserData.Write(call, p.TextsByKey("data", MostKinds));
        return new GrantedItems(granted, daily);
    }
}
