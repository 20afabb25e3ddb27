/*
 * Maps each name to a ServerFunction that reads its parameters within given limits and hands the
 * work to the services from the constructor or to static classes such as Currencies and Friends.
 * FunctionRunner gets an entry through Find and runs it with the call and its parameters. Reads,
 * Answers, Changes and ForEach wrap the lambdas: only Reads leaves ChangesRecords false, and
 * Changes and ForEach give no result.
 */
using System.Text.Json;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Every server function by the name under which the game calls it. Here belongs what happens to one player by a rule of the game: grants, crafting, seasons,
/// results. What the game merely reads, writes or buys, and whatever needs no name of its own on the wire, is a typed request: see <see cref="RequestTable"/>.
/// The parameters are the members of a record in <c>contract/functions/parameters/</c>, the answer is one in <c>contract/functions/</c>; names and spellings
/// stay as they are, since games that are out there use them.
/// </summary>
public sealed class FunctionTable(
    GameContent content, PlayerItems items, Exchanges exchanges, Crafting crafting, LootBots lootBots, Purchases purchases, Leaderboards boards,
    Seasons seasons)
{
    /// <summary>
    /// Bounds the amount in one request, not the balance. With the lower bound of 1,
    /// subtractCurrencySafe passes on something between -100,000,000 and -1.
    /// </summary>
    const int MostCurrency = 100_000_000;
    /// <summary>
    /// Bounds what one GrantResource call adds. The stack as a whole has its own cap, LargestStack
    /// in PlayerItems.
    /// </summary>
    const int MostUses = 100_000;

    /// <summary>
    /// Names must match in spelling and case. A name entered twice does not throw: the later entry
    /// silently replaces the earlier one. A field initializer can use the constructor's parameters
    /// but no instance members, so the helpers called here must stay static, and RecordRift and
    /// RecordSeason get boards and seasons handed in. Where a key comes from nameof, renaming the
    /// contract member changes what is read from the request.
    /// </summary>
    readonly Dictionary<string, ServerFunction> functions = new()
    {
        ["compareAppVersion"] = Reads((_, p) => content.Rules.Compare(p.Text(nameof(CompareAppVersion.userVersion)))),
        ["getLootTableData"] = Reads((_, _) => content.DropTables.All),

        ["SendFriendRequest"] = Changes((call, p) => Friends.Request(call, p.Text(nameof(FriendRequest.FriendPlayFabId)))),
        ["AcceptFriendRequest"] = Changes((call, p) => Friends.Accept(call, p.Text(nameof(FriendRequest.FriendPlayFabId)))),
        ["DenyFriendRequest"] = Changes((call, p) => Friends.Remove(call, p.Text(nameof(FriendRequest.FriendPlayFabId)))),

        ["addPlayerLootStaaggered"] =
            Answers((call, p) => new AddedLoot(items.AddEquipment(call, EquipmentRecord.Read(p.Record(nameof(AddPlayerLootStaaggered.item)))))),
        ["addPlayerLoot"] = ForEach(nameof(PlayerLootList.itemList), 6, (call, item) => items.AddEquipment(call, EquipmentRecord.Read(item))),
        ["modifyPlayerLoot"] = ForEach(nameof(PlayerLootList.itemList), 6, (call, item) => items.ChangeEquipment(call, EquipmentRecord.Read(item))),
        ["UpdateItemCustomData"] = Changes((call, p) => items.ChangeEquipment(call, EquipmentRecord.Read(p.Record(nameof(UpdateItemCustomData.Data))),
            p.Text(nameof(UpdateItemCustomData.ItemInstanceId)))),
        ["removePlayerLootStaggered"] = Changes((call, p) => items.Remove(call, p.Text(nameof(RemovePlayerLootStaggered.removeId)))),
        ["removePlayerLoot"] = ForEach(nameof(PlayerLootList.itemList), 25,
            (call, entry) => items.Remove(call, new FunctionParameters(entry).Text("ItemInstanceId"))),

        ["addCatalogItem"] = Answers((call, p) => items.GrantPrize(call, p.Text(nameof(AddCatalogItem.itemId)), 1)),
        ["grantCatalogItems"] = Changes((call, p) => items.GrantPrizes(call, p.Texts(nameof(GrantCatalogItems.itemIds), 11))),
        ["GrantResource"] = Answers((call, p) => items.GrantMaterial(call, p.Text(nameof(GrantResource.itemID)), p.Text(nameof(GrantResource.itemInstanceID)),
            p.Number(nameof(GrantResource.amount), 1, MostUses))),
        ["CraftItem"] = Answers((call, p) => crafting.Craft(call, p.Counts(nameof(CraftItem.itemDict), 20), p.Texts(nameof(CraftItem.itemsToGrantID), 100))),
        ["exchange"] = Answers(exchanges.Settle),
        ["evaluateDropTable"] = Answers((call, p) => lootBots.Open(call, p.Text(nameof(EvaluateDropTable.ItemID)))),

        ["recordPurchase"] = Changes((call, p) => purchases.Record(call, p.Text(nameof(RecordPurchase.itemId)))),
        ["updateCurrentSeasonAsPremium"] =
            Answers((call, p) => new PremiumSeasonAnswer(seasons.MarkAsPremium(call,
                p.Number(nameof(UpdateCurrentSeasonAsPremium.CurrentSeasonVersion), 0, int.MaxValue)))),

        ["getVirtualCurrency"] = Reads((call, p) => Currencies.Balance(call, Currency(p, nameof(GetVirtualCurrency.currencyCode)))),
        ["addCurrencySafe"] = Answers((call, p) => ChangeCurrency(call, Currency(p, nameof(AddCurrencySafe.currency)),
            p.Number(nameof(AddCurrencySafe.addValue), 1, MostCurrency))),
        ["subtractCurrencySafe"] = Answers((call, p) => ChangeCurrency(call, Currency(p, nameof(SubtractCurrencySafe.currency)),
            -p.Number(nameof(SubtractCurrencySafe.subtractValue), 1, MostCurrency))),
        ["subtractCurrencySafeIfAvailable"] = Answers((call, p) => Spend(call, Currency(p, nameof(SubtractCurrencySafe.currency)),
            p.Number(nameof(SubtractCurrencySafe.subtractValue), 0, MostCurrency))),

        ["updatePlayerRiftStatisticsSafe"] = Answers((call, p) => RecordRift(boards, seasons, call, p.Text(nameof(UpdatePlayerRiftStatisticsSafe.statName)),
            p.Number(nameof(UpdatePlayerRiftStatisticsSafe.version), 0, int.MaxValue), p.Number(nameof(UpdatePlayerRiftStatisticsSafe.level), 1, 100_000))),
        ["updatePlayerSeasonStatisticsSafe"] =
            Changes((call, p) => RecordSeason(boards, seasons, call, p.Text(nameof(UpdatePlayerSeasonStatisticsSafe.statName)),
            p.Number(nameof(UpdatePlayerSeasonStatisticsSafe.version), 0, int.MaxValue),
            p.Number(nameof(UpdatePlayerSeasonStatisticsSafe.seasonLevel), 1, 500))),
        ["updateArenaStatisticSafe"] = Changes((call, p) => boards.WriteBest(call, p.Text(nameof(UpdateArenaStatisticSafe.statName)),
            p.Number(nameof(UpdateArenaStatisticSafe.version), 0, int.MaxValue), p.Number(nameof(UpdateArenaStatisticSafe.timeInMilliseconds), 0, 86_400_000))),
        ["updatePlayerVersusStatistic"] = Answers((call, p) => boards.RecordDuel(call, p.Text(nameof(UpdatePlayerVersusStatistic.statName)),
            p.Number(nameof(UpdatePlayerVersusStatistic.version), 0, int.MaxValue), p.Flag(nameof(UpdatePlayerVersusStatistic.playerWon)),
            p.Number(nameof(UpdatePlayerVersusStatistic.opponentStatistic), 0, 1_000_000))),
        ["getOpponentStatistic"] =
            Reads((call, p) => boards.ValueOf(call, p.Text(nameof(GetOpponentStatistic.statName)), p.Text(nameof(GetOpponentStatistic.opponentId))) ?? 0),

        ["setPlayerSeason"] = Answers((call, _) => new SeasonAnswer(seasons.Enter(call))),
        ["forceResetSeasonPoints"] = Changes((call, _) => seasons.ResetPoints(call)),

        ["checkDailyReward"] = Reads((call, _) => DailyRewards.Read(call)),
        ["collectDailyReward"] = Answers((call, p) => DailyRewards.Collect(call, p.Text(nameof(CollectDailyReward.rewardKey)))),
    };

    /// <summary>
    /// Gives null for an unknown name, which FunctionRunner turns into a refusal with
    /// InvalidRequest.
    /// </summary>
    public ServerFunction? Find(string name) => functions.GetValueOrDefault(name);

    /// <summary>
    /// For functions that write nothing: FunctionRunner takes them through calls.Read and past
    /// AnsweredCalls.Once, so the request's CallId plays no part.
    /// </summary>
    static ServerFunction Reads(Func<Call, FunctionParameters, object?> run) => new(false, run);

    /// <summary>
    /// For functions that write and also have a result. The flag tells of writing, not of
    /// answering, so such a function does not belong under Reads.
    /// </summary>
    static ServerFunction Answers(Func<Call, FunctionParameters, object?> run) => new(true, run);

    /// <summary>
    /// For functions that write and have no result. FunctionRunner serializes the null, so the game
    /// still gets an answer, with a JSON null and no error.
    /// </summary>
    static ServerFunction Changes(Action<Call, FunctionParameters> run) => new(true, (call, parameters) =>
    {
        run(call, parameters);
        return null;
    });

    /// <summary>
    /// Runs the action for the entries one after another, all within one function call. If the
    /// third is refused, the exception ends the loop after two have run. Nothing here undoes those,
    /// so whole or not at all must come from what runs around it.
    /// </summary>
    static ServerFunction ForEach(string list, int most, Action<Call, JsonElement> run) => Changes((call, parameters) =>
    {
        foreach (var entry in parameters.List(list, most))
            run(call, entry);
    });

    static string Currency(FunctionParameters parameters, string key) => Currencies.Known(parameters.Text(key));

    /// <summary>
    /// The sign gives the direction: 50 to add arrives as 50, 50 to subtract as -50. What
    /// Currencies.Change gives back goes into the answer as the balance.
    /// </summary>
    static CurrencyChange ChangeCurrency(Call call, string code, int amount) =>
        new(new CurrencyBalance(code, Currencies.Change(call, code, amount)), call.NowMilliseconds);

    /// <summary>
    /// Arguments are evaluated from left to right, so the balance is read after the attempt to
    /// spend. Too little currency is an answer here, whereas Exchanges.Settle refuses the whole
    /// exchange.
    /// </summary>
    static CheckedSpend Spend(Call call, string code, int amount) =>
        new(Currencies.TrySpend(call, code, amount), Currencies.Balance(call, code));

    static void RecordSeason(Leaderboards boards, Seasons seasons, Call call, string board, int version, int level)
    {
        // A player whom IsBehind reports gets neither an entry nor an error. The result of
        // WriteBest is dropped as well, so a version from an earlier season passes just as
        // quietly.
        if (!seasons.IsBehind(call)) boards.WriteBest(call, board, version, level);
    }

    /// <summary>The saved profile goes back only when it has changed: it replaces the one in play.</summary>
    static RecordedRift RecordRift(Leaderboards boards, Seasons seasons, Call call, string board, int version, int level) =>
        boards.WriteBest(call, board, version, level) && seasons.RecordOperationLevel(call, level) is { } profile
            ? new RecordedRift(profile) : new RecordedRift();
}
