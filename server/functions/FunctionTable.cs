using System.Text.Json;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>Every server function by the name under which the game calls it, with the parameters it takes.</summary>
public sealed class FunctionTable(
    GameContent content, PlayerItems items, Exchanges exchanges, Crafting crafting, LootBots lootBots, Purchases purchases, Leaderboards boards, Seasons seasons)
{
    const int MostCurrency = 100_000_000;
    const int MostUses = 100_000;

    readonly Dictionary<string, ServerFunction> functions = new()
    {
        ["compareAppVersion"] = Reads((_, p) => content.Rules.Compare(p.Text("userVersion"))),
        ["getLootTableData"] = Reads((_, _) => content.DropTables.All),

        ["SendFriendRequest"] = Changes((call, p) => Friends.Request(call, p.Text("FriendPlayFabId"))),
        ["AcceptFriendRequest"] = Changes((call, p) => Friends.Accept(call, p.Text("FriendPlayFabId"))),
        ["DenyFriendRequest"] = Changes((call, p) => Friends.Remove(call, p.Text("FriendPlayFabId"))),

        ["addPlayerLootStaaggered"] = Answers((call, p) => new AddedLoot(items.AddEquipment(call, EquipmentRecord.Read(p.Record("item"))))),
        ["addPlayerLoot"] = ForEach("itemList", 6, (call, item) => items.AddEquipment(call, EquipmentRecord.Read(item))),
        ["modifyPlayerLoot"] = ForEach("itemList", 6, (call, item) => items.ChangeEquipment(call, EquipmentRecord.Read(item))),
        ["UpdateItemCustomData"] = Changes((call, p) => items.ChangeEquipment(call, EquipmentRecord.Read(p.Record("Data")), p.Text("ItemInstanceId"))),
        ["removePlayerLootStaggered"] = Changes((call, p) => items.Remove(call, p.Text("removeId"))),
        ["removePlayerLoot"] = ForEach("itemList", 25, (call, entry) => items.Remove(call, new FunctionParameters(entry).Text("ItemInstanceId"))),

        ["addCatalogItem"] = Answers((call, p) => items.GrantPrize(call, p.Text("itemId"), 1)),
        ["grantCatalogItems"] = Changes((call, p) => items.GrantPrizes(call, p.Texts("itemIds", 11))),
        ["GrantResource"] = Answers((call, p) => items.GrantMaterial(call, p.Text("itemID"), p.Text("itemInstanceID"), p.Number("amount", 1, MostUses))),
        ["CraftItem"] = Answers((call, p) => crafting.Craft(call, p.Counts("itemDict", 20), p.Texts("itemsToGrantID", 100))),
        ["exchange"] = Answers(exchanges.Settle),
        ["evaluateDropTable"] = Answers((call, p) => lootBots.Open(call, p.Text("ItemID"))),

        ["recordPurchase"] = Changes((call, p) => purchases.Record(call, p.Text("itemId"))),
        ["updateCurrentSeasonAsPremium"] = Answers((call, p) => new { seasonDataResult = seasons.MarkAsPremium(call, p.Number("CurrentSeasonVersion", 0, int.MaxValue)) }),

        ["getVirtualCurrency"] = Reads((call, p) => Currencies.Balance(call, Currency(p, "currencyCode"))),
        ["addCurrencySafe"] = Answers((call, p) => ChangeCurrency(call, Currency(p, "currency"), p.Number("addValue", 1, MostCurrency))),
        ["subtractCurrencySafe"] = Answers((call, p) => ChangeCurrency(call, Currency(p, "currency"), -p.Number("subtractValue", 1, MostCurrency))),
        ["subtractCurrencySafeIfAvailable"] = Answers((call, p) => Spend(call, Currency(p, "currency"), p.Number("subtractValue", 0, MostCurrency))),

        ["updatePlayerRiftStatisticsSafe"] = Answers((call, p) => RecordRift(boards, seasons, call, p.Text("statName"), p.Number("version", 0, int.MaxValue), p.Number("level", 1, 100_000))),
        ["updatePlayerSeasonStatisticsSafe"] = Changes((call, p) => RecordSeason(boards, seasons, call, p.Text("statName"), p.Number("version", 0, int.MaxValue), p.Number("seasonLevel", 1, 500))),
        ["updateArenaStatisticSafe"] = Changes((call, p) => boards.WriteBest(call, p.Text("statName"), p.Number("version", 0, int.MaxValue), p.Number("timeInMilliseconds", 0, 86_400_000))),
        ["updatePlayerVersusStatistic"] = Answers((call, p) => boards.RecordDuel(call, p.Text("statName"), p.Number("version", 0, int.MaxValue), p.Flag("playerWon"),
            p.Number("opponentStatistic", 0, 1_000_000))),
        ["getOpponentStatistic"] = Reads((call, p) => boards.ValueOf(call, p.Text("statName"), p.Text("opponentId")) ?? 0),

        ["setPlayerSeason"] = Answers((call, _) => new { setPlayerSeasonResult = seasons.Enter(call) }),
        ["forceResetSeasonPoints"] = Changes((call, _) => seasons.ResetPoints(call)),

        ["checkDailyReward"] = Reads((call, _) => DailyRewards.Read(call)),
        ["collectDailyReward"] = Answers((call, p) => DailyRewards.Collect(call, p.Text("rewardKey"))),
    };

    public ServerFunction? Find(string name) => functions.GetValueOrDefault(name);

    static ServerFunction Reads(Func<Call, FunctionParameters, object?> run) => new(false, run);

    static ServerFunction Answers(Func<Call, FunctionParameters, object?> run) => new(true, run);

    static ServerFunction Changes(Action<Call, FunctionParameters> run) => new(true, (call, parameters) =>
    {
        run(call, parameters);
        return null;
    });

    static ServerFunction ForEach(string list, int most, Action<Call, JsonElement> run) => Changes((call, parameters) =>
    {
        foreach (var entry in parameters.List(list, most))
            run(call, entry);
    });

    static string Currency(FunctionParameters parameters, string key) => Currencies.Known(parameters.Text(key));

    static CurrencyChange ChangeCurrency(Call call, string code, int amount) =>
        new(new CurrencyBalance(code, Currencies.Change(call, code, amount)), call.NowMilliseconds);

    static CheckedSpend Spend(Call call, string code, int amount) =>
        new(Currencies.TrySpend(call, code, amount), Currencies.Balance(call, code));

    static void RecordSeason(Leaderboards boards, Seasons seasons, Call call, string board, int version, int level)
    {
        if (!seasons.IsBehind(call)) boards.WriteBest(call, board, version, level);
    }

    /// <summary>The saved profile goes back only when it has changed: it replaces the one in play.</summary>
    static object RecordRift(Leaderboards boards, Seasons seasons, Call call, string board, int version, int level) =>
        boards.WriteBest(call, board, version, level) && seasons.RecordOperationLevel(call, level) is { } profile ? new { playerData = profile } : new { };
}
