using Corvane.Server.Contract;

// What changes hands at one stroke.
public sealed partial class PlayfabManager
{
    const float SecondsBetweenTries = 2;

    /// <summary>
    /// Carries out an exchange, whole or not at all. Without an answer it is asked for again under the same id, so that it happens once.
    /// The callback gets what has come into the inventory, or nothing when the server refuses.
    /// </summary>
    public void Settle(Exchange exchange, Action<List<ItemInstance>?> callback)
    {
        var request = CloudScriptRequest("exchange", exchange);
        request.CallId = Guid.NewGuid().ToString("N");
        foreach (var item in exchange.equipment) item.SetSyncedWithServer(true);
        // The server must know of gains before it judges whether the player can pay.
        WhenSettled([.. exchange.costs.Keys], Send);

        void Send() => Client.Send(request, answer => callback(OnSettled(exchange, answer)), error =>
        {
            PlayFabError(error);
            if (!IsOver) this.PerformActionAfterRealtimeDelay(Send, SecondsBetweenTries);
        }, writesRecords: true);
    }

    void WhenSettled(string[] currencies, Action go)
    {
        if (currencies.Length == 0)
        {
            go();
            return;
        }
        CurrencyManager.Instance.PushToPay(currencies[0]);
        TransferOf(currencies[0]).WhenSettled(_ => WhenSettled(currencies[1..], go));
    }

    List<ItemInstance>? OnSettled(Exchange exchange, FunctionAnswer answer)
    {
        if (answer.Result<GrantedItems>() is not { Items: { } granted } settled)
        {
            Log.Warning($"The server refuses an exchange: {answer.Error?.Message}");
            foreach (var item in exchange.equipment) item.SetSyncedWithServer(false);
            return null;
        }
        foreach (var (record, item) in exchange.equipment.Zip(granted.Where(item => item.CustomData is not null)))
            OnLootArrived(record, item.ItemInstanceId);
        foreach (var (code, price) in exchange.costs)
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySinkEvent(exchange.spentOn, code, price);
        // Trophies were reported with their level.
        foreach (var (code, gain) in exchange.currencies.Where(gain => gain.Key != CurrencyManager.TROHPIES_ID))
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySourceEvent("reward", code, gain);
        foreach (var item in granted) TakeIn(item);
        if (settled.Daily is { } daily) Keep(Enum.Parse<DailyRewardBase.DailyRewardType>(exchange.daily!), daily.TimeStampUtc);
        GetUserInventory();
        return granted;
    }
}
