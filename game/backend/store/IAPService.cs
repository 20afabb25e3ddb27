using Corvane.Server.Contract;

namespace Corvane;

/// <summary>
/// Buys products for real money. No payment service is asked here: the server beside the game grants what is bought, and any other one refuses.
/// A purchase that was begun is remembered on this device until the server has answered. After a crash the next login brings it to its end.
/// </summary>
public sealed class IAPService
{
    const string Currency = "USD";
    const decimal CentsPerUnit = 100;

    readonly PlayfabManager gateway;
    readonly Dictionary<string, Product> products;

    public IAPService(PlayfabManager gateway, IEnumerable<CatalogItem> catalog)
    {
        this.gateway = gateway;
        products = (from item in catalog
                    where item.Prices.Count > 0 && item.Prices.GetAt(0).Key == CurrencyManager.REAL_MONEY_ID
                    select new Product(item.ItemId, item.Prices.GetAt(0).Value / CentsPerUnit, Currency)).ToDictionary(product => product.Id);
        gateway.StartRoutine(FinishPending());
    }

    /// <summary>What this player has begun to buy.</summary>
    string PendingKey => "PendingPurchase_" + gateway._playfabId;

    public Product? GetProduct(string id) => products.GetValueOrDefault(id);

    public void BuyProduct(string productId)
    {
        if (GetProduct(productId) is not { } product)
        {
            gateway.OnRealMoneyPurchaseFailed(null);
            return;
        }
        var purchaseId = gateway.BeginPurchase(productId);
        App.Preferences.Set(PendingKey, $"{productId} {purchaseId}");
        Redeem(productId, purchaseId, bought => gateway.OnRealMoneyPurchaseSuccess(product, bought), error =>
        {
            // The player reads that it has failed, and does not expect it at the next start. It may have come by now.
            App.Preferences.Delete(PendingKey);
            gateway.GetUserInventory(whenRead: () => TakeInPass(productId));
            gateway.OnRealMoneyPurchaseFailed(error);
        });
    }

    void Redeem(string productId, string purchaseId, Action<RMPurchases> granted, Action<RequestError> failed) =>
        gateway.AskPatiently(new RedeemPurchase(productId, purchaseId, GameSettingsData.CatalogVersion), answer =>
        {
            Forget(productId);
            granted(new RMPurchases(productId, answer.Items));
        }, error =>
        {
            if (!PlayfabManager.MayHelpToAskAgain(error)) Forget(productId);
            failed(error);
        });

    void Forget(string productId)
    {
        App.Preferences.Delete(PendingKey);
        gateway.EndPurchase(productId);
    }

    /// <summary>Nobody can buy a second season pass, and learn from its answer what the first one brings.</summary>
    void TakeInPass(string productId)
    {
        if (productId == PlayfabManager.PremiumPassID && PlayfabManager.PlayerHasPremiumPass) gateway.HandleSpecialPurchase(new RMPurchases(productId, []));
    }

    IEnumerator<Wait> FinishPending()
    {
        if (App.Preferences.Text(PendingKey).Split(' ') is not [var productId, var purchaseId]) yield break;
        gateway.ResumePurchase(productId, purchaseId);
        yield return Wait.Until(() => !gateway.isInitializing);
        Redeem(productId, purchaseId, gateway.TakeInPurchase, gateway.PlayFabError);
    }
}
