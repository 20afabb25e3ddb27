using Corvane.Models.Playfab;
using Corvane.UI;

/// <summary>
/// The base of whatever pays out once a day. A full day after the last time, by the server's clock, it is ready again; until then it shows how long that takes.
/// </summary>
public abstract class DailyRewardBase : Component
{
    /// <summary>The names are those that the server knows.</summary>
    public enum DailyRewardType { DailyReward, DailyEnergyReward, DailyEnergyShopReward, DailyLoginReward }

    public Label countdownText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };

    /// <summary>A collection is under way.</summary>
    public bool rewardSpawned;

    /// <summary>The countdown runs.</summary>
    public bool showRemainingTime;

    public float remainingTimeUpdateIntervalInSeconds = 60;
    public float remainingTimeTimer;

    /// <summary>The last collection in Unix milliseconds; nothing as long as the server has not told, and then nothing is paid.</summary>
    public long? timestampUtc;

    /// <summary>It hangs over a station, and says nothing to those who cannot have anything yet.</summary>
    Element? sign;

    /// <summary>What it says when it can be collected.</summary>
    protected virtual string ReadyTerm => "Reward Ready";

    /// <summary>What the player cannot take along today is still there tomorrow.</summary>
    protected virtual bool HasRoom => true;

    public virtual bool IsCollectable => IsRewardCollectable(timestampUtc);

    public static bool IsRewardCollectable(long? rewardTimestampUtc) =>
        TimeSpanHelper.IsWithinDays(PlayfabManager.GetReliableTime(), rewardTimestampUtc, 1);

    public virtual void UpdateCountdownText()
    {
        if (IsCollectable) ShowReady();
        else (showRemainingTime, remainingTimeTimer) = (true, remainingTimeUpdateIntervalInSeconds);
    }

    public virtual void DisplayRemainingTime()
    {
        if (GetRemainingTime() is not { } left) return;
        if (left <= TimeSpan.Zero) ShowReady();
        else countdownText.Text = NumberDisplay.LeftToday(left);
    }

    /// <summary>Reads again when the reward was collected last.</summary>
    public virtual void CheckReward() { }

    public virtual TimeSpan? GetRemainingTime() =>
        timestampUtc is { } last ? TimeSpanHelper.GetRemainingTime(PlayfabManager.GetReliableTime(), last, 1) : null;

    public void SetData(DailyRewardResult? result) => SetData(result?.TimeStampUtc);

    public void SetData(long? timestamp) => timestampUtc = timestamp ?? timestampUtc;

    public virtual void SpawnReward()
    {
        rewardSpawned = true;
        countdownText.Text = "";
    }

    protected void PayEnergy(DailyRewardType reward, int amount)
    {
        var energy = PlayerPrizeReward.BuildPrize(CurrencyManager.ENERGY_ID, amount);
        Pay(reward, energy, isPaid =>
        {
            if (isPaid) PrizeManager.Instance.ShowPrizes([energy]);
        });
    }

    /// <summary>The server grants it and notes the day at one stroke, so that neither is lost alone. It may refuse, and tells the callback.</summary>
    protected void Pay(DailyRewardType reward, PlayerPrizeReward prize, Action<bool> settled)
    {
        var exchange = new Exchange { daily = $"{reward}" };
        exchange.Give(prize);
        PlayfabManager.Instance.Settle(exchange, granted =>
        {
            settled(granted is not null);
            if (granted is not null) GoOn();
            // Another device may have been first.
            else PlayfabManager.Instance.CheckDailyReward(GoOn);
        });

        void GoOn()
        {
            if (IsGone) return;
            rewardSpawned = false;
            CheckReward();
        }
    }

    protected override void OnCreated()
    {
        CheckReward();
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(Translate) });
    }

    /// <summary>What a player gets in the tutorial would be gone when it begins anew.</summary>
    static bool IsWithheld => PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: false };

    protected override void OnFrame()
    {
        sign?.IsHidden = IsWithheld;
        if (!showRemainingTime || (remainingTimeTimer += App.Time.Delta) < remainingTimeUpdateIntervalInSeconds) return;
        DisplayRemainingTime();
        remainingTimeTimer = 0;
    }

    protected override void OnContactEnter(Collider other) => Collect(other, hasJustCome: true);
    protected override void OnContactStay(Collider other) => Collect(other, hasJustCome: false);

    /// <summary>Hangs the label over a station.</summary>
    protected SceneObject Sign(float height, Icon icon, Color color) =>
        new SceneObject("sign",
            sign = new Panel { Size = new(0, 60), FitsWidth = true, Corner = 30, Color = Style.Panel.WithAlpha(0.8f), Border = color.WithAlpha(0.8f),
            BorderWidth = 3, Flow = new Row { Gap = 12, Padding = new(18, 0, 22, 0) }, Order = -1, IsTouchable = false },
            new WorldAnchor { Offset = new(0, height, 0) }, new ReadableSign()).With(
                new SceneObject("icon", new ImageBox { Image = icon, Size = new(34), Color = color }), new SceneObject("text", countdownText));

    void Translate()
    {
        if (!rewardSpawned) UpdateCountdownText();
    }

    void ShowReady()
    {
        countdownText.Text = CVLocalization.GetTranslation(ReadyTerm);
        showRemainingTime = false;
    }

    void Collect(Collider other, bool hasJustCome)
    {
        if (rewardSpawned || other.Object.Layer != WorldLayers.LocalPlayer || !IsCollectable || IsWithheld) return;
        if (HasRoom) SpawnReward();
        else if (hasJustCome) ViewManager.instance.OrNone()?.ShowNotificationPopup(notificationViewName.inventoryFull);
    }
}
