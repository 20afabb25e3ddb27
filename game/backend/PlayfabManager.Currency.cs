using Corvane.Models.Playfab;
using Corvane.Server.Contract;

// Balances, as the server keeps them.
public sealed partial class PlayfabManager
{
    const int MoreTriesToSpend = 2;
    const float SecondsBetweenSpends = 1;

    readonly Dictionary<string, CurrencyTransfer> transfers = [];

    public enum SubtractCurrencyAndSyncResult
    {
        Success = 0,
        NotEnoughCurrency = 1,
        Error = 2,
    }

    /// <summary>Reads a balance again. An answer that another one has overtaken is asked for once more.</summary>
    public void GetCurrency(PlayFabVirtualCurrency cc, Action callback)
    {
        var balances = CurrencyManager.Instance.BalancesTold;
        Ask(CloudScriptRequest("getVirtualCurrency", new GetVirtualCurrency(cc.ToString())), answer =>
        {
            if (balances != CurrencyManager.Instance.BalancesTold)
            {
                GetCurrency(cc, callback);
                return;
            }
            if (answer.Result<int?>() is { } balance)
                CurrencyManager.Instance.SetCurrency(cc, balance);
            callback();
        }, () => TryLater(() => GetCurrency(cc, callback)));
    }

    public void AddCurrencyPlayFabSafe(string currencyType, int amount) => TransferOf(currencyType).Add(amount);

    public void SubtractCurrencySafe(string currencyType, int amount) => TransferOf(currencyType).Add(-amount);

    /// <summary>
    /// Takes an amount when the server has that much for the player. The callback also gets the balance afterwards.
    /// Until the server has answered, this device remembers the id: paid again, also after a new start, it is not taken twice.
    /// </summary>
    public void SubtractCurrencyAndSync(PlayFabVirtualCurrency currencyType, int amount, Action<SubtractCurrencyAndSyncResult, int> callback)
    {
        var code = currencyType.ToString();
        TransferOf(code).WhenSettled(isDone =>
        {
            if (!isDone)
            {
                callback(SubtractCurrencyAndSyncResult.Error, CurrencyManager.Instance.GetLocalCurrency(currencyType));
                return;
            }
            var callId = App.Preferences.Text(SpendKey(currencyType, amount));
            var isRepeated = callId.Length > 0;
            if (!isRepeated) App.Preferences.Set(SpendKey(currencyType, amount), callId = Guid.NewGuid().ToString("N"));
            Spend(currencyType, amount, callId, isRepeated, MoreTriesToSpend, callback);
        });
    }

    /// <summary>Sends changes of the balances. With 0 it only takes up again what was not answered before.</summary>
    public void OnCurrencyPushRequest(int coins, int crystals, int energy, int trohpies, int moonStones)
    {
        TransferOf(CurrencyManager.COIN_ID).Add(coins);
        TransferOf(CurrencyManager.GEM_ID).Add(crystals);
        TransferOf(CurrencyManager.ENERGY_ID).Add(energy);
        TransferOf(CurrencyManager.TROHPIES_ID).Add(trohpies);
        TransferOf(CurrencyManager.MOONSTONES_ID).Add(moonStones);
    }

    /// <summary>To a request that is repeated the server gives its first answer. The balance in it may be old by now.</summary>
    internal void ReadAfterRepetition(PlayFabVirtualCurrency currencyType) => GetCurrency(currencyType, () => { });

    void Spend(PlayFabVirtualCurrency currencyType, int amount, string callId, bool isRepeated, int moreTries,
        Action<SubtractCurrencyAndSyncResult, int> callback)
    {
        var request = CloudScriptRequest("subtractCurrencySafeIfAvailable", new SubtractCurrencySafe(amount, currencyType.ToString()));
        request.CallId = callId;
        Ask(request, answer =>
        {
            App.Preferences.Delete(SpendKey(currencyType, amount));
            var spend = answer.Result<CheckedSpend>();
            // The player may have more by now than when that was refused.
            if (isRepeated && spend is { hasEnoughCurrency: false }) SubtractCurrencyAndSync(currencyType, amount, callback);
            else OnSpent(currencyType, spend, callback);
            if (isRepeated) ReadAfterRepetition(currencyType);
        }, () =>
        {
            if (moreTries > 0)
            {
                this.PerformActionAfterRealtimeDelay(() => Spend(currencyType, amount, callId, isRepeated: true, moreTries - 1, callback),
                    SecondsBetweenSpends);
                return;
            }
            OnSpent(currencyType, null, callback);
        });
    }

    string SpendKey(PlayFabVirtualCurrency currencyType, int amount) => $"PendingSpend_{_playfabId}_{currencyType}_{amount}";

    static void OnSpent(PlayFabVirtualCurrency currencyType, CheckedSpend? spend, Action<SubtractCurrencyAndSyncResult, int> callback)
    {
        if (spend is null)
        {
            callback(SubtractCurrencyAndSyncResult.Error, CurrencyManager.Instance.GetLocalCurrency(currencyType));
            return;
        }
        CurrencyManager.Instance.SetCurrency(currencyType, spend.remainingCurrency);
        callback(spend.hasEnoughCurrency ? SubtractCurrencyAndSyncResult.Success : SubtractCurrencyAndSyncResult.NotEnoughCurrency, spend.remainingCurrency);
    }

    CurrencyTransfer TransferOf(string code)
    {
        if (!transfers.TryGetValue(code, out var transfer))
            transfers[code] = transfer = new CurrencyTransfer(code, this);
        return transfer;
    }
}
