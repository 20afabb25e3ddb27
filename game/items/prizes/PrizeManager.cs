/// <summary>The way to every reward: grants a list of prizes, and shows them to the player once they have arrived.</summary>
public sealed class PrizeManager : OdinSerializedSingleton<PrizeManager>
{
    const float SecondsBeforeReveal = 0.5f;

    /// <summary>Without it, prizes are granted and not shown.</summary>
    public PrizeViewController? PrizeViewController;

    /// <summary>Grants prizes of which one kind may stand in the list several times. The source says what they are for.</summary>
    public void GivePrizes(List<Prize> prizes, string source, bool combinedPrizes, bool addCurrentViewToStack, bool hideCurrentView) =>
        Give(BuildRewards(prizes, combinedPrizes), addCurrentViewToStack, hideCurrentView);

    /// <summary>
    /// Grants the prizes of a record that was marked for it just before, and shows them. When nothing was granted the mark is taken back, and the player hears
    /// that it can try again.
    /// </summary>
    public void Claim(SaveSlot slot, List<Prize> prizes, bool combinedPrizes, Action takeBack, Action? onComplete = null,
        DailyRewardBase.DailyRewardType? daily = null) => slot.Claim(prizes, isGranted =>
    {
        if (isGranted)
        {
            // The calendar has nothing more to give that day, and the way leads on from there.
            ShowPrizePanelWithPrizes(prizes, "", combinedPrizes, addCurrentViewToStack: daily is null, hideCurrentView: true, onComplete);
            return;
        }
        takeBack();
        AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("ClaimFailed"), AlertType.ERROR);
    }, daily);

    /// <summary>Grants rewards that were put together before, with their rolled items.</summary>
    public void GivePrizes(List<PlayerPrizeReward> prizes) => Give(prizes, addCurrentViewToStack: true, hideCurrentView: true);

    /// <summary>Grants a prize in its own quantity; the second one is not looked at.</summary>
    public void GivePrize(Prize prize, int quantity) => GivePrizes(BuildRewards([prize], isCombined: false));

    /// <summary>Grants prizes that the run shows by itself.</summary>
    public void GiveRiftPrizes(List<Prize> prizesToDistribute, Action<List<PlayerPrizeReward>, bool>? prizesGrantedCallback)
    {
        var rewards = BuildRewards(prizesToDistribute, isCombined: false);
        PlayfabManager.Instance.GivePlayerPrizesStaggered(rewards, isGranted => prizesGrantedCallback?.Invoke(rewards, isGranted));
    }

    /// <summary>Shows what was granted elsewhere.</summary>
    public void ShowPrizePanelWithPrizes(List<Prize> prizes, string source, bool combinedPrizes, bool addCurrentViewToStack, bool hideCurrentView,
        Action? onComplete) =>
        ShowPrizes(BuildRewards(prizes, combinedPrizes), addCurrentViewToStack, hideCurrentView, onComplete);

    /// <summary>Shows rewards that were granted elsewhere, with their rolled items.</summary>
    public void ShowPrizes(List<PlayerPrizeReward> rewards, bool addCurrentViewToStack = true, bool hideCurrentView = true, Action? onComplete = null)
    {
        if (PrizeViewController.OrNone() is { } reveal) StartRoutine(Reveal(reveal, rewards, addCurrentViewToStack, hideCurrentView, onComplete));
        else onComplete?.Invoke();
    }

    /// <summary>
    /// One prize for each kind, in the order in which the kinds first come. The given ones, which mostly belong to a definition, stay as they are.
    /// </summary>
    public static List<Prize> CombinePrizes(List<Prize> prizes) =>
        [.. prizes.GroupBy(prize => prize.serverObject?.serverID).Select(kind => new Prize(kind.First().serverObject, kind.Sum(prize => prize.quantity)))];

    public static PlayerPrizeReward CreateItemPlayerPrize(EquippableItem i, int quantity) => new(i.ItemData, quantity) { item = i };

    /// <summary>A prize whose id the game does not know cannot be granted.</summary>
    static List<PlayerPrizeReward> BuildRewards(List<Prize> prizes, bool isCombined) =>
        [.. (isCombined ? CombinePrizes(prizes) : prizes).Where(prize => prize.serverObject is not null)
            .Select(prize => new PlayerPrizeReward(prize.serverObject, prize.quantity))];

    /// <summary>Prizes that come while others are shown join them: the view must not lie below itself, or one comes back to it empty.</summary>
    static IEnumerator<Wait> Reveal(PrizeViewController reveal, List<PlayerPrizeReward> rewards, bool addCurrentViewToStack, bool hideCurrentView,
        Action? onComplete)
    {
        if (!ViewManager.IsAtRest) yield return Wait.Until(() => ViewManager.IsAtRest);
        if (ViewManager.instance.CurrentView?.name == viewName.prizeView) reveal.ShowPrizes(rewards, onComplete);
        else ViewManager.instance.ChangeView(viewName.prizeView, addCurrentViewToStack, hideCurrentView, () => reveal.ShowPrizes(rewards, onComplete));
    }

    void Give(List<PlayerPrizeReward> rewards, bool addCurrentViewToStack, bool hideCurrentView) =>
        PlayfabManager.Instance.GivePlayerPrizesStaggered(rewards, isGranted =>
    {
        if (!isGranted)
        {
            // Whoever hid the view for a show counted on the reveal to end it.
            ViewManager.instance.OrNone()?.ShowCurrentView();
            return;
        }
        if (!PrizeViewController.Exists()) return;
        if (ViewManager.IsAtRest && ViewManager.instance.CurrentView?.name != viewName.prizeView)
            ViewManager.instance.ChangeView(viewName.prizeView, addCurrentViewToStack, hideCurrentView);
        this.PerformActionAfterRealtimeDelay(() => ShowPrizes(rewards, addCurrentViewToStack, hideCurrentView), SecondsBeforeReveal);
    });
}
