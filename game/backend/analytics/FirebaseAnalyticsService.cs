/*
 * Turns gameplay events into single log lines. The public log methods fix an event's name and the
 * keys of its parameters, and all of them end in Write, the two level-end events by way of
 * WriteLevelEnd. Write drops an event unless CanLog holds, which takes a build that is not a debug
 * build and a call of Initialize, made by OnStart. Nothing is queued or sent.
 */
using System.Globalization;

/// <summary>
/// Tells how the game is played, an event for each thing that counts. No service collects the events: they stand in the log of release builds, and nowhere
/// else. Where it does not exist, nobody is told.
/// </summary>
public sealed class FirebaseAnalyticsService : Singleton<FirebaseAnalyticsService>
{
    /// <summary>
    /// Read once when the instance is made, but CanLog looks at it for each event, so a later
    /// change counts from the next event on.
    /// </summary>
    public bool isDebugBuild = App.Options.IsDebugBuild;

    /// <summary>What happens before is not told later.</summary>
    public bool analyticsIsInitialized { get; private set; }

    public bool CanLog => !isDebugBuild && analyticsIsInitialized;

    public void Initialize() => analyticsIsInitialized = true;

    public void LogEvent(string eventName) => Write(eventName);

    public void LogCompleteTutorialEvent() => Write("tutorial_complete");

    public void LogRavenholdRealMoneyPurchaseEvent(float purchaseAmount, string currencyCode, string productId) =>
        Write("purchase", ("value", purchaseAmount), ("currency", currencyCode), ("item_id", productId));

    /// <summary>
    /// CurrencyManager hands over the amount without a minus sign; the event name alone says that
    /// it was spent.
    /// </summary>
    public void LogRavenholdVirtualCurrencySinkEvent(string productId, string currencyType, int value) =>
        Write("spend_virtual_currency", ("value", value), ("virtual_currency_name", currencyType), ("item_id", productId));

    /// <summary>
    /// Picked-up coins do not come here one by one: CurrencyManager sums them and reports the total
    /// with the origin "world_drop".
    /// </summary>
    public void LogRavenholdVirtualCurrencySourceEvent(string origin, string currencyType, int value) =>
        Write("earn_virtual_currency", ("value", value), ("virtual_currency_name", currencyType), ("virtual_currency_source_origin", origin));

    /// <summary>An operation was completed for the first time.</summary>
    public void LogRavenholdOperationCompletedEvent(int playerClassLevel, int playerSeasonLevel, int averageLevelOfGear, int operationLevel) =>
        WriteLevelEnd($"{operationLevel}", 1, playerClassLevel, playerSeasonLevel, averageLevelOfGear);

    /// <summary>A run was left, by its door or before.</summary>
    public void LogRavenholdOperationFinishedEvent(int playerClassLevel, int playerSeasonLevel, int operationLevel, int averageLevelOfGear,
        string operationRoomName) =>
        WriteLevelEnd(operationRoomName.ToLowerInvariant(), 0, playerClassLevel, playerSeasonLevel, averageLevelOfGear);

    public void LogRavenholdAdWatchedEvent(string origin) => Write("ad_impression", ("ad_source", origin));

    public void LogRavenholdLootCollectedEvent(string itemId, string rarity) => Write("loot_collected", ("item_id", itemId), ("loot_rarity", rarity));

    public void LogRavenholdResourceCollectedEvent(string itemId) => Write("resource_collected", ("item_id", itemId));

    public void LogRavenholdItemCraftedEvent(string craftedItemId, int numberCrafted) =>
        Write("item_crafted", ("item_id", craftedItemId), ("quantity", numberCrafted));

    public void LogRavenholdLootFusedEvent(string itemId, string rarity) => Write("loot_fused", ("item_id", itemId), ("loot_rarity", rarity));

    /// <summary>
    /// Both counts are integers, so swapped arguments would still compile: completed comes first
    /// here, while the line names the available ones first.
    /// </summary>
    public void LogRavenholdDailyTimedQuestsExpiredEvent(int dailyQuestsCompleted, int availableToComplete) =>
        Write("timed_quests_expired", ("timed_quests_daily_available", availableToComplete), ("timed_quests_daily_completed", dailyQuestsCompleted));

    public void LogRavenholdDailyEnergyRewardClaimedEvent(int energyAmount) => Write("daily_energy_reward_claimed");

    protected override void OnStart() => Initialize();

    /// <summary>
    /// Both endings share one event name, and success tells them apart: 1 with the operation's
    /// level as the name, 0 with the room's name in lower case.
    /// </summary>
    void WriteLevelEnd(string name, int success, int classLevel, int seasonLevel, int gearLevel) => Write("level_end",
        ("level_name", name), ("success", success), ("player_class_level", classLevel), ("player_season_level", seasonLevel),
        ("player_average_gear_level", gearLevel));

    void Write(string name, params ReadOnlySpan<(string Name, object Value)> parameters)
    {
        if (!CanLog) return;
        var line = $"Event {name}";
        // The invariant culture keeps a decimal point on every device: a purchase of 4.99 gives
        // "Event purchase value=4.99 ...", never "4,99". Parameters appear in the order they are
        // passed.
        foreach (var (key, value) in parameters) line += string.Create(CultureInfo.InvariantCulture, $" {key}={value}");
        Log.Info(line);
    }
}
