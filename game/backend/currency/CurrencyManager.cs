/// <summary>
/// The player's balances. Gains and local spends count at once and reach the server every two seconds; what must not overdraw asks the server first.
/// Coins won in an operation are held back until it is left.
/// </summary>
public sealed class CurrencyManager : Singleton<CurrencyManager>
{
    public const string COIN_ID = "CO";
    public const string GEM_ID = "SD";
    public const string ENERGY_ID = "EN";
    public const string TROHPIES_ID = "TR";
    public const string MOONSTONES_ID = "MS";
    public const string REAL_MONEY_ID = "RM";

    public const float ENERGY_RECHARGE_SECONDS = 216;
    public const float ENERGY_MAX = 60;

    const float SecondsBetweenPushes = 2, SecondsOfLootCoins = 2;

    readonly CurrencyBalance coins = new(COIN_ID);
    readonly CurrencyBalance gems = new(GEM_ID);
    readonly CurrencyBalance energy = new(ENERGY_ID);
    readonly CurrencyBalance trophies = new(TROHPIES_ID);
    readonly CurrencyBalance moonStones = new(MOONSTONES_ID);
    readonly CurrencyBalance[] all;
    static DateTime? nextEnergyPoint;
    bool _requiresPush;
    float _pushTimer, _lootCoinTimer;
    int runningLootCoinTotal;

    public CurrencyManager() => all = [coins, gems, energy, trophies, moonStones];

    public event Action E_coinsAdjusted { add => coins.Adjusted += value; remove => coins.Adjusted -= value; }
    public event Action E_gemsAdjusted { add => gems.Adjusted += value; remove => gems.Adjusted -= value; }
    public event Action E_energyAdjusted { add => energy.Adjusted += value; remove => energy.Adjusted -= value; }
    public event Action E_trohpiesAdjusted { add => trophies.Adjusted += value; remove => trophies.Adjusted -= value; }
    public event Action E_moonStonesAdjusted { add => moonStones.Adjusted += value; remove => moonStones.Adjusted -= value; }
    public Action? E_starDustAdjusted;

    /// <summary>Changes to be sent: coins, gems, energy, trophies and moonstones.</summary>
    public Action<int, int, int, int, int>? E_CurrencyPushRequest;

    public Action? E_setEnergyRechargeTime;
    public static Action<ServerObject, int>? SE_AddedLootCoins;

    public int Coins { get => coins.Server; set => coins.Server = value; }
    public int Gems { get => gems.Server; set => gems.Server = value; }
    public int Energy { get => energy.Server; set => energy.Server = value; }
    public int Trophies { get => trophies.Server; set => trophies.Server = value; }
    public int MoonStones { get => moonStones.Server; set => moonStones.Server = value; }

    public int UnpushedCoins => coins.Unpushed;
    public int UnpushedGems => gems.Unpushed;
    public int UnpushedEnergy => energy.Unpushed;
    public int UnpushedTrophies => trophies.Unpushed;
    public int UnpushedMoonStones => moonStones.Unpushed;

    public int LocalCoins => coins.Local;
    public int LocalGems => gems.Local;
    public int LocalEnergy => energy.Local;
    public int LocalTrophies => trophies.Local;
    public int LocalMoonStones => moonStones.Local;

    /// <summary>Rises with each balance that the server tells, so that an answer from before can be told.</summary>
    internal int BalancesTold { get; private set; }

    /// <summary>Until the next point of energy comes back.</summary>
    public static float secondsToRecharge =>
        nextEnergyPoint is { } next ? (float)(next - App.Time.Utc).TotalSeconds : ENERGY_RECHARGE_SECONDS;

    protected override void OnCreated()
    {
        base.OnCreated();
        nextEnergyPoint = null;
    }

    protected override void OnStart() => ParagonXPLevel.SE_PlayerParagonLeveledUp += RewardSeasonLevel;

    protected override void OnDestroyed()
    {
        ParagonXPLevel.SE_PlayerParagonLeveledUp -= RewardSeasonLevel;
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        CountDownEnergy();
        ReportLootCoins();
        if (!_requiresPush)
            return;
        _pushTimer += App.Time.Delta;
        if (_pushTimer < SecondsBetweenPushes)
            return;
        _pushTimer = 0;
        Push();
    }

    public void AddCurrency(string id, int amount, string source, bool instantPush, bool logAnalytics)
    {
        Change(id, amount);
        if (instantPush)
            _pushTimer = SecondsBetweenPushes;
        if (logAnalytics && source.Length > 0)
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySourceEvent(source, id, amount);
    }

    public void SubtractCurrency(string id, int amount, string sourceItem)
    {
        Change(id, -amount);
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySinkEvent(sourceItem, id, amount);
    }

    /// <summary>Spends only what the server says is there. It hears of all earlier gains first.</summary>
    public void SubtractCurrencyServer(PlayFabVirtualCurrency vcType, int amount, string sourceItem,
        Action<PlayfabManager.SubtractCurrencyAndSyncResult>? callback)
    {
        PushToPay($"{vcType}");
        PlayfabManager.Instance.SubtractCurrencyAndSync(vcType, amount, (result, _) =>
        {
            if (result == PlayfabManager.SubtractCurrencyAndSyncResult.Success)
                FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySinkEvent(sourceItem, vcType.ToString(), amount);
            callback?.Invoke(result);
        });
    }

    /// <summary>Coins picked up in the world.</summary>
    public void AddLootCoins(int amount)
    {
        AddCurrency(COIN_ID, amount, "", instantPush: false, logAnalytics: false);
        SE_AddedLootCoins.Raise(App.Definitions.Find<VirtualCurrencyData>(COIN_ID)!, amount);
        runningLootCoinTotal += amount;
    }

    /// <summary>Whether the player can pay; otherwise also how much is missing. What is paid with real money is not for the game to judge.</summary>
    public bool HasEnoughCurrency(string currencyCode, int amountNeeded, out int amountShort)
    {
        var difference = Find(currencyCode) is { } balance ? balance.Local - amountNeeded : 0;
        amountShort = Math.Abs(difference);
        return difference >= 0;
    }

    public int GetCurrencyByID(string currencyCode) => Find(currencyCode)?.Local ?? 0;

    public int GetLocalCurrency(PlayFabVirtualCurrency currencyCode) =>
        Find(currencyCode.ToString())?.Server ?? throw new ArgumentException($"no hanlding for currency case {currencyCode}");

    public void SetCurrency(PlayFabVirtualCurrency type, int amount) => SetCurrency(type.ToString(), amount);

    public void SetCurrency(string type, int amount)
    {
        BalancesTold++;
        if (Find(type) is { } balance)
            balance.Server = amount;
    }

    public void SetEnergyRechargeTimes(float initialSecondsToRecharge)
    {
        nextEnergyPoint = App.Time.Utc.AddSeconds(initialSecondsToRecharge);
        E_setEnergyRechargeTime.Raise();
    }

    /// <summary>Reads one balance from the server again.</summary>
    public void GetServerCurrency(PlayFabVirtualCurrency cc) => PlayfabManager.Instance.GetCurrency(cc, () =>
    {
        if (cc == PlayFabVirtualCurrency.DU)
            E_starDustAdjusted.Raise();
        else
            Find(cc.ToString())?.RaiseAdjusted();
    });

    /// <summary>Sends all changes but the coins of an operation that is still going on.</summary>
    public void Push()
    {
        var isInRun = Game.CurrentGameMode == GameMode.Operation;
        _requiresPush = isInRun && coins.Unpushed != 0;
        E_CurrencyPushRequest?.Invoke(
            isInRun ? 0 : coins.TakeUnpushed(), gems.TakeUnpushed(), energy.TakeUnpushed(), trophies.TakeUnpushed(), moonStones.TakeUnpushed());
    }

    /// <summary>Sends all changes that the server must know before it judges whether the player can pay, also the coins of an operation.</summary>
    public void PushToPay(string currencyCode)
    {
        Push();
        if (currencyCode == COIN_ID) PushCoins();
    }

    /// <summary>Sends the coins of an operation when it is left.</summary>
    public void PushCoins() => E_CurrencyPushRequest?.Invoke(coins.TakeUnpushed(), 0, 0, 0, 0);

    /// <summary>Keeps the trophies that were not sent for an exchange, which credits them together with the level that has brought them.</summary>
    internal int BeginTrophyExchange() => trophies.BeginExchange();

    internal void EndTrophyExchange(int amount, bool isSettled)
    {
        trophies.EndExchange(amount, isSettled);
        _requiresPush |= !isSettled;
    }

    /// <summary>Something sent was not answered: the next push takes care of it.</summary>
    internal void PushAgain() => _requiresPush = true;

    internal void SetUnconfirmed(string code, int amount) => Find(code)!.Unconfirmed = amount;

    /// <summary>Coins that are picked up one after the other are reported in one sum.</summary>
    void ReportLootCoins()
    {
        if (runningLootCoinTotal < 1 || (_lootCoinTimer += App.Time.Delta) < SecondsOfLootCoins)
            return;
        FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdVirtualCurrencySourceEvent("world_drop", COIN_ID, runningLootCoinTotal);
        (runningLootCoinTotal, _lootCoinTimer) = (0, 0);
    }

    void RewardSeasonLevel() =>
        AddCurrency(TROHPIES_ID, GameBalancer.Instance.gameplaySettings.trophiesGainedPerSeasonLevel, "season_level_up", instantPush: false,
            logAnalytics: true);

    CurrencyBalance? Find(string code) => Array.Find(all, balance => balance.Code == code);

    void Change(string id, int amount)
    {
        if (Find(id) is not { } balance)
            return;
        _requiresPush = true;
        balance.Change(amount);
    }

    /// <summary>The server gives back a point every 216 seconds up to the maximum; here only the time to the next one is kept, also over a pause.</summary>
    void CountDownEnergy()
    {
        if (nextEnergyPoint is not { } next)
            return;
        var now = App.Time.Utc;
        if (Energy >= ENERGY_MAX)
        {
            nextEnergyPoint = now.AddSeconds(ENERGY_RECHARGE_SECONDS);
        }
        else if (now >= next)
        {
            var points = Math.Floor((now - next).TotalSeconds / ENERGY_RECHARGE_SECONDS) + 1;
            nextEnergyPoint = next.AddSeconds(points * ENERGY_RECHARGE_SECONDS);
            GetServerCurrency(PlayFabVirtualCurrency.EN);
        }
    }
}
