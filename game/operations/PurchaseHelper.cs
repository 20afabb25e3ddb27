using Corvane;

/// <summary>Helps out whoever is short of something.</summary>
public static class PurchaseHelper
{
    public static void Setup(int amountShort, string currencyID) =>
        ViewManager.instance.OrNone()?.ShowNotificationPopup(currencyID == CurrencyManager.ENERGY_ID ? notificationViewName.notEnoughEnergy : notificationViewName.insufficientFunds);

    /// <summary>The player has none of the loot bots that a pack of the store holds.</summary>
    public static void SetupBot(string packID) => ViewManager.instance.OrNone()?.ShowNotificationPopup(notificationViewName.noUsesRemaining);
}
