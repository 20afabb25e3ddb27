using System.Globalization;

/// <summary>Asks for a review after a moment of success, when the player is back where that does not disturb, and at most once in some days.</summary>
public sealed class InAppReviewProvider : Singleton<InAppReviewProvider>
{
    /// <summary>The player reads nothing else there, and fights nobody.</summary>
    static readonly viewName[] quietViews = [viewName.mainView, viewName.lootBotView, viewName.questView];

    public int minimumDaysBetweenPrompts = 5;
    public string playerPrefKey = "lastReviewPromptDateTime";

    Routine? prompt;

    /// <summary>A robot, or the guide who comes after operations and leads through the menu.</summary>
    static bool IsSomebodySpeaking => NPCManager.Instance.OrNone() is { NPCTextViewBusy: true } || OnboardingManager.Instance.OrNone() is { IsGuiding: true };

    public InAppReviewProvider() => DontDestroyOnLoadEnabled = false;

    /// <summary>Whoever has only just come through the tutorial has seen too little to be asked.</summary>
    public void StartDisplayReview()
    {
        if (OnboardingManager.Instance.OrNone() is { isTutorialSession: true } || !CanAskForReview(GetLastAskedForReview(), out _)) return;
        prompt?.Stop();
        prompt = StartRoutine(DisplayReview());
    }

    /// <summary>For moments that take a while to be enjoyed.</summary>
    public void StartDisplayReviewWithDelay(int delayInMilliseconds) => this.PerformActionAfterDelay(StartDisplayReview, delayInMilliseconds / 1000f);

    /// <summary>The player wants to be asked: at once, and whatever it has answered before.</summary>
    public void ForceStartDisplayReview()
    {
        ViewManager.instance.ChangeView(viewName.rateUsView);
        SetLastAskedForReview();
    }

    /// <summary>Without a time, or one that cannot be read, the player was never asked.</summary>
    public DateTime GetLastAskedForReview() =>
        DateTime.TryParse(App.Preferences.Text(playerPrefKey), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal,
            out var asked) ? asked : DateTime.MinValue;

    public bool CanAskForReview(DateTime lastAsked, out TimeSpan difference)
    {
        difference = App.Time.Utc - lastAsked;
        return difference > TimeSpan.FromDays(minimumDaysBetweenPrompts);
    }

    public void SetLastAskedForReview() => App.Preferences.Set(playerPrefKey, App.Time.Utc.ToString("u", CultureInfo.InvariantCulture));

    /// <summary>A good find is worth a question once the player has seen it all.</summary>
    public void OnRolledLootbotItems(List<ItemData> itemDatas)
    {
        if (itemDatas.Exists(item => item.rarityData.rarity is Rarity.RarityKey.epic or Rarity.RarityKey.legendary)) AskAfterPrizes();
    }

    /// <summary>The reward of quests that count quests has been taken and seen.</summary>
    public void OnQuestRewardCollected(QuestBase quest)
    {
        if (quest is TimedQuestMilestoneDailys or TimedQuestMilestoneAllDailys or TimedQuestMilestoneWeeklys or TimedQuestMilestoneAllWeeklys)
            StartDisplayReview();
    }

    /// <summary>Somebody who does not want to be asked is not, and that is no answer either.</summary>
    public IEnumerator<Wait> DisplayReview()
    {
        yield return Wait.Until(() => ViewManager.IsAtRest && ViewManager.instance.OrNone()?.CurrentView is { } view && quietViews.Contains(view.name)
            && !IsSomebodySpeaking);
        if (!RateUsPanel.Instance.CanShowPanel) yield break;
        RateUsPanel.Instance.Show();
        SetLastAskedForReview();
    }

    protected override void OnStart()
    {
        LootPortalManager.Instance.OrNone()?.E_RolledItems += OnRolledLootbotItems;
        QuestBase.SE_QuestRewardCollected += OnQuestRewardCollected;
    }

    protected override void OnDestroyed()
    {
        QuestBase.SE_QuestRewardCollected -= OnQuestRewardCollected;
        base.OnDestroyed();
    }

    /// <summary>Once, after the reveal that follows.</summary>
    void AskAfterPrizes()
    {
        if (PrizeManager.Instance.PrizeViewController.OrNone()?.E_FinishedShowingPrizes is not { } finished) return;
        finished.Remove(AskOnce);
        finished.Add(AskOnce);
    }

    void AskOnce()
    {
        PrizeManager.Instance.PrizeViewController!.E_FinishedShowingPrizes.Remove(AskOnce);
        StartDisplayReview();
    }
}
