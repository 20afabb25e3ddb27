using Corvane.Server.Contract;

// Buying in the stores. One purchase runs at a time: the processing overlay covers the screen until its result is shown.
public sealed partial class PlayfabManager
{
    const float SecondsOfPatience = 10;

    /// <summary>The tile whose purchase is under way.</summary>
    public static StoreModule? CurrentStoreModule;

    /// <summary>Runs when the player has seen how the purchase went.</summary>
    public static Action? E_AfterPurchaseComplete;

    /// <summary>Gems were bought for real money.</summary>
    public static Action? E_PurchaseGemPack;

    /// <summary>
    /// The ids of purchases that stayed without an answer, by what was to be bought. Each may have been carried out: whoever tries again, as the game advises,
    /// asks for the same one, and pays once.
    /// </summary>
    readonly Dictionary<string, string> unansweredPurchases = [];

    /// <summary>There is none before the catalogue has come.</summary>
    public IAPService? IAPService { get; private set; }

    public void StorePurchase(string itemId, string currency, int price, string storeID, StoreModule module, bool processingOverlayUsesConfirmButton,
        bool waitForInventoryRefreshBeforeCallback)
    {
        (E_AfterPurchaseComplete, CurrentStoreModule) = (null, module);
        ProcessingOverlay.Instance.Show();
        if (currency == CurrencyManager.REAL_MONEY_ID)
        {
            if (IAPService is { } service) service.BuyProduct(itemId);
            else OnRealMoneyPurchaseFailed(null);
            return;
        }
        var offer = $"{storeID} {itemId}";
        var purchase = new BuyItem(itemId, currency, price, storeID, GameSettingsData.CatalogVersion, BeginPurchase(offer));
        // The server must know of gains before it judges whether the player can pay.
        WhenSettled([currency], () => AskPatiently(purchase, _ =>
        {
            EndPurchase(offer);
            ReportPurchase(itemId, currency, price);
            E_AfterPurchaseComplete = () => ReportWithInventory(waitForInventoryRefreshBeforeCallback);
            ProcessingOverlay.Instance.OnFinishedProcessing(itemId, true, processingOverlayUsesConfirmButton);
        }, error =>
        {
            if (!MayHelpToAskAgain(error)) EndPurchase(offer);
            // It may have been carried out all the same.
            GetUserInventory();
            Fail(itemId, processingOverlayUsesConfirmButton, error);
        }));
    }

    public void InitializeIAPService() => IAPService ??= new IAPService(this, catalogItems);

    public void OnRealMoneyPurchaseSuccess(Product product, RMPurchases purchases)
    {
        TakeInPurchase(purchases);
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdRealMoneyPurchaseEvent((float)product.LocalizedPrice, product.IsoCurrencyCode, product.Id);
        E_AfterPurchaseComplete = () => CurrentModulePurchaseReturn(true);
        ProcessingOverlay.Instance.OnFinishedProcessing(product.Id, true, useConfirmationButton: false);
    }

    public void OnRealMoneyPurchaseFailed(RequestError? error) => Fail("", useConfirmationButton: false, error);

    /// <summary>Notes a purchase with the server, and takes in all that it brought.</summary>
    public void TakeInPurchase(RMPurchases purchases)
    {
        foreach (var item in purchases.Items) TakeIn(item);
        IncrementPurchases(purchases.ProductId, () => GetUserInventory());
        HandleSpecialPurchase(purchases);
    }

    public void IncrementPurchases(string purchasedItemId, Action callback) =>
        Ask(CloudScriptRequest("recordPurchase", new { itemId = purchasedItemId, catalogVersion = GameSettingsData.CatalogVersion }), _ => callback(),
            callback);

    /// <summary>The season pass shows at once, to the others too, and the first gems end the bonus for them.</summary>
    public void HandleSpecialPurchase(RMPurchases purchases)
    {
        foreach (var id in purchases.Items.Select(item => item.ItemId).Prepend(purchases.ProductId).Distinct())
        {
            if (id == PremiumPassID)
            {
                E_PlayerPurchasedPremiumPass.Raise();
                RecordPremiumPurchase(null);
                PhotonManager.Client.SetPlayerProperty("p", true);
            }
            else if (GetCatalogItemById(id)?.Tags.Contains("gem_pack") == true)
            {
                CanAdvertiseForFirstPurchaseExtras = false;
                E_PurchaseGemPack.Raise();
            }
        }
    }

    /// <summary>Marks the season as one for which the pass was bought.</summary>
    public void RecordPremiumPurchase(Action<bool>? successCallback) =>
        Ask(CloudScriptRequest("updateCurrentSeasonAsPremium", new { CurrentSeasonVersion = CurrentSeasonLBVersion }), answer =>
        {
            var (entry, seasons) = (answer.Result<RecordedPass>()?.seasonDataResult, PlayerManager.Instance.LocalPlayer.PlayerSeasonData);
            if (entry is not null && seasons.Find(CurrentSeasonLBVersion) is { } season) season.HasPremiumPass = entry.HasPremiumPass;
            else if (entry is not null) seasons.seasonHistory.Add(entry);
            successCallback?.Invoke(entry is not null);
        }, () =>
        {
            successCallback?.Invoke(false);
            TryLater(() => RecordPremiumPurchase(null));
        });

    public static void CurrentModulePurchaseReturn(bool success)
    {
        var module = CurrentStoreModule.OrNone();
        CurrentStoreModule = null;
        module?.BuyCallback(success);
    }

    /// <summary>The id under which something is bought.</summary>
    internal string BeginPurchase(string offer)
    {
        if (!unansweredPurchases.TryGetValue(offer, out var id)) unansweredPurchases[offer] = id = Guid.NewGuid().ToString("N");
        return id;
    }

    /// <summary>One that the last run of the game has begun: whoever does not wait for it, and buys the same again, means this one.</summary>
    internal void ResumePurchase(string offer, string id) => unansweredPurchases[offer] = id;

    /// <summary>The server has answered: the next one is another purchase.</summary>
    internal void EndPurchase(string offer) => unansweredPurchases.Remove(offer);

    /// <summary>Whether a request that failed may succeed the next time, or has perhaps succeeded already.</summary>
    internal static bool MayHelpToAskAgain(RequestError error) =>
        error.Code is ErrorCode.NoAnswer or ErrorCode.ServerFault or ErrorCode.NothingSaved or ErrorCode.DataLost or ErrorCode.TooManyRequests;

    /// <summary>
    /// Sends a request that carries an id of its own, again and again for a while, until it is answered. It is sent twice at least: an answer that got lost may
    /// alone have taken longer than that. While the connection is lost the player can only wait, and learns more by waiting for the answer.
    /// </summary>
    internal void AskPatiently<TAnswer>(IRequest<TAnswer> request, Action<TAnswer> answered, Action<RequestError> failed, bool writesRecords = false)
    {
        var (end, tries) = (App.Time.RealNow + SecondsOfPatience, 0);
        Send();

        void Send() => Client.Send(request, answered, error =>
        {
            var goesOn = ++tries == 1 || App.Time.RealNow < end || ViewManager.instance.OrNone() is { IsReconnecting: true };
            if (goesOn && MayHelpToAskAgain(error)) this.PerformActionAfterRealtimeDelay(Send, SecondsBetweenTries);
            else failed(error);
        }, writesRecords);
    }

    static void ReportPurchase(string itemId, string currency, int price)
    {
        if (FirebaseAnalyticsService.Instance.OrNone() is not { } reports) return;
        reports.LogRavenholdVirtualCurrencySinkEvent(itemId, currency, price);
        foreach (var (code, amount) in GetCatalogItemById(itemId)?.Bundle?.Currencies ?? [])
            reports.LogRavenholdVirtualCurrencySourceEvent("store_purchase", code, (int)amount);
    }

    static void Fail(string itemId, bool useConfirmationButton, RequestError? error)
    {
        E_AfterPurchaseComplete = () => CurrentModulePurchaseReturn(false);
        ProcessingOverlay.Instance.OnFinishedProcessing(itemId, false, useConfirmationButton);
        if (error is not null) Instance.PlayFabError(error);
    }

    void ReportWithInventory(bool isAwaited)
    {
        GetUserInventory(isAwaited ? _ => CurrentModulePurchaseReturn(true) : null);
        if (!isAwaited) CurrentModulePurchaseReturn(true);
    }

    sealed record RecordedPass(SeasonHistoryEntry? seasonDataResult);
}
