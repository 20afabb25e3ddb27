/*
 * Binds request records to the methods that answer them. Map registers the routes through the
 * pipeline, and its local functions Read and Change wrap a handler so that it receives a Call,
 * which Calls opens for the player of the ticket. Read suits handlers that only look; Change is
 * for those that write, as a refusal then undoes all their work. LogIn and RunFunction go to the
 * pipeline directly and get no Call here.
 */
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Every typed request and who answers it. Here belongs what any service of this kind offers: the account, saved data, the catalogue, purchases, the inventory,
/// leaderboards. A request is a record of <c>contract/</c> that names its answer, so the compiler ties both sides together. The rules of this game stand in
/// <see cref="FunctionTable"/>.
/// </summary>
public sealed class RequestTable(
    RequestPipeline pipeline, Accounts accounts, GameContent content, PlayerItems items, Purchases purchases, Leaderboards boards, FunctionRunner functions)
{
    public void Map(IEndpointRouteBuilder routes)
    {
        // Needs no ticket, since a caller who logs in may not have one yet.
        pipeline.Open<LogIn, LoggedIn>(routes, accounts.LogIn);
        // The handler gets the player's id instead of a Call, so no transaction is opened for it
        // at this point.
        pipeline.Answer<RunFunction, FunctionAnswer>(routes, functions.Run);

        Read<ReadUserData, Dictionary<string, string>>((call, request) => UserData.Read(call, request.Keys));
        Change<WriteUserData, Done>((call, request) => UserData.Write(call, request.Data));
        // The answer needs no records, yet Read still opens the account, so a banned or deleted
        // player is refused here too.
        Read<ReadTitleData, Dictionary<string, string>>((_, _) => content.TitleData.All);
        Read<ReadServerTime, ServerTime>((call, _) => new ServerTime(call.Now.UtcDateTime));
        Read<ReadNews, IReadOnlyList<NewsItem>>((_, _) => content.News);

        Read<ReadProfile, Profile>((call, _) => Accounts.Profile(call));
        Change<SetDisplayName, AcceptedName>((call, request) => accounts.SetDisplayName(call, request.DisplayName));
        Change<SetLanguage, Done>((call, request) => Do(() => Accounts.SetLanguage(call, request.Language)));
        Change<DeletePlayer, Done>((call, _) => Do(() => accounts.Delete(call)));

        // Only the version of the loaded catalogue is answered; asking for another is refused, so
        // a game never takes these items for those of a different version.
        Read<ReadCatalog, IReadOnlyList<CatalogItem>>((_, request) => request.CatalogVersion == content.Catalog.Version
            ? content.Catalog.Items : throw Unknown(request.CatalogVersion));
        Read<ReadStore, Store>((_, request) => content.Stores.Find(request.StoreId) ?? throw Unknown(request.StoreId));
        // Once stores the answer in the same transaction as the purchase. A repeat under the same
        // CallId gets that answer while it is kept and buys nothing, but without a CallId each
        // request buys again.
        Change<BuyItem, GrantedItems>((call, request) => AnsweredCalls.Once(call, request.CallId, () => purchases.Buy(call, request)));
        Change<RedeemPurchase, GrantedItems>(purchases.Redeem);

        Read<ReadInventory, Inventory>((call, _) => items.Read(call));
        Change<ConsumeUses, StackUses>((call, request) => items.Take(call, request.ItemInstanceId, request.Count));
        Change<OpenContainer, GrantedItems>((call, request) => new GrantedItems(items.Open(call, request.ItemInstanceId)));

        Read<ReadLeaderboard, Leaderboard>((call, request) => boards.Top(call, request.StatisticName, request.Count));
        Read<ReadLeaderboardAroundPlayer, Leaderboard>((call, request) => boards.AroundPlayer(call, request.StatisticName, request.Count));
        Read<ReadStatistic, Statistic>((call, request) => new Statistic(request.StatisticName, boards.ValueOf(call, request.StatisticName, call.PlayerId)));
        Read<ReadFriends, List<Friend>>((call, _) => Friends.Read(call));

        // The player comes from the ticket and not from the request, so a handler works on the
        // caller's own account.
        void Read<TRequest, TAnswer>(Func<Call, TRequest, TAnswer> answer) where TRequest : IRequest<TAnswer> =>
            pipeline.Answer<TRequest, TAnswer>(routes, (player, request) => pipeline.Calls.Read(player, call => answer(call, request)));

        void Change<TRequest, TAnswer>(Func<Call, TRequest, TAnswer> answer) where TRequest : IRequest<TAnswer> =>
            pipeline.Answer<TRequest, TAnswer>(routes, (player, request) => pipeline.Calls.Change(player, call => answer(call, request)));
    }

    /// <summary>
    /// Lets a method that returns nothing serve as a handler, which must give an answer.
    /// </summary>
    static Done Do(Action work)
    {
        work();
        return new Done();
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can throw it within an
    /// expression, after ?? or in a conditional.
    /// </summary>
    static RefusedException Unknown(string id) => new(ErrorCode.InvalidRequest, $"There is no \"{id}\".");
}
