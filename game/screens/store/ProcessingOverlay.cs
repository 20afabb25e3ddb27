/*
 * Runs from Show, when a purchase begins, through OnFinishedProcessing, when its result is known,
 * to a routine that shows the message and clears up. Show has to come first, because it records
 * whether the bonus was still open, and ViewItems compares that with the state afterwards. A
 * success goes on to the prize panel, a failure back to the view before. Both raise
 * E_AfterPurchaseComplete, the success only through the callback given to the prize panel.
 */
using Corvane.UI;

/// <summary>Covers the screen while a purchase is under way, then tells how it went and shows what it brought.</summary>
public sealed class ProcessingOverlay : UIPanel
{
    const float TurnTime = 0.5f, PopTime = 0.1f, SecondsOfResult = 1;

    static readonly ViewPart Part = new(() => new ProcessingOverlay().Build(), viewName.ProcessingView);

    public readonly Element background = new() { Spot = Spot.All, Order = 3 };
    public readonly ImageBox icon = new() { Size = new(132), Image = new Icon().Bow(12, 12, 9, 2.6f, 30, 290), Color = Style.Accent };
    public readonly Label resultMessageText = new() { Size = new(1200, 80), TypeSize = Style.Title, Weight = TypeWeight.Bold,
        Outline = Style.Ground.WithAlpha(0.7f) };

    /// <summary>How long the sign turns at least.</summary>
    public float minimumTimeShown = 1;

    /// <summary>What is being bought.</summary>
    string itemId = "";

    /// <summary>When the purchase began, the first gems were still on offer, which come with a bonus. Buying them ends that.</summary>
    bool wasBonusOpen;

    public static ProcessingOverlay Instance { get; private set; } = null!;

    static bool IsBonusOpen => PlayfabManager.Instance.OrNone() is { CanAdvertiseForFirstPurchaseExtras: true };

    public void Show()
    {
        // Clears what an earlier purchase left: a waiting routine, running tweens and the scales.
        // Both pop-ups grow from zero, so this must come before the tweens below are started.
        Hide();
        wasBonusOpen = IsBonusOpen;
        icon.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        icon.Place.TurnBy(new(0, 0, 360), TurnTime).Ease(Ease.Linear).RealTime().Repeat();
        background.TakesTouch = true;
        ViewManager.instance.ChangeView(viewName.ProcessingView, hideCurrent: false);
    }

    public void Hide()
    {
        // Also ends a result routine that is still waiting, so its message and its event do not
        // come.
        StopRoutines();
        icon.Place.StopTweens();
        (icon.Place.LocalScale, resultMessageText.Place.LocalScale) = (default, default);
        background.TakesTouch = false;
    }

    public void OnFinishedProcessing(string itemId, bool result, bool useConfirmationButton)
    {
        this.itemId = itemId;
        StartRoutine(OnFinishedProcessingCo(result));
    }

    protected override void OnCreated()
    {
        Instance = this;
        Hide();
    }

    IEnumerator<Wait> OnFinishedProcessingCo(bool isBought)
    {
        // Counted from the moment the result arrives, so the sign turns for as long as the
        // purchase took and this time on top.
        yield return Wait.RealSeconds(minimumTimeShown);
        // Nobody reads what lies under the box of a lost connection.
        yield return Wait.Until(() => !ViewManager.instance.IsReconnecting);
        icon.Place.StopTweens();
        icon.Place.LocalScale = default;
        (resultMessageText.Text, resultMessageText.Color) =
            (CVLocalization.GetTranslation(isBought ? "Purchase Successful" : "Purchase Failed. Please try again."), isBought ? Style.Text : Style.Warm);
        resultMessageText.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        yield return Wait.RealSeconds(SecondsOfResult);
        // The steps below change the view, so a change already under way is allowed to end first.
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        // This stops the very routine it is called from. The rest still runs because no yield
        // follows; keep it that way.
        Hide();
        if (isBought) ViewItems();
        else
        {
            // Goes back only while this view is the current one; otherwise the step back would
            // leave some other view.
            if (ViewManager.instance.CurrentView?.name == viewName.ProcessingView) ViewManager.instance.GoToPreviousView();
            PlayfabManager.E_AfterPurchaseComplete?.Invoke();
        }
    }

    /// <summary>Everything was granted with the purchase; this only shows it.</summary>
    void ViewItems()
    {
        var bundle = PlayfabManager.GetCatalogItemById(itemId)?.Bundle;
        // The bonus counts only if it was open at the start and is closed now, which marks this
        // purchase as the one that used it up. With a bonus of 20 the percentage is 120, and 1000
        // of a currency is shown as 1200. Items in the bundle are not raised.
        var percentage = wasBonusOpen && !IsBonusOpen ? 100 + PlayfabManager.FirstTimePurchaseBonus : 100;
        // Something that is no bundle is shown as one piece of itself.
        var prizes = bundle is null ? [Prize.BuildPrize(itemId, 1)]
            : BundleHelper.GetBundleDictionary(bundle).Select(item => Prize.BuildPrize(item.Key, item.Value))
                .Concat(BundleHelper.GetBundleCurrencyDictionary(bundle).Select(money => Prize.BuildPrize(money.Key, money.Value * percentage / 100))).ToList();
        PrizeManager.Instance.ShowPrizePanelWithPrizes(prizes, "store_purchase", combinedPrizes: false, addCurrentViewToStack: false, hideCurrentView: true,
            () => PlayfabManager.E_AfterPurchaseComplete?.Invoke());
    }

    SceneObject Build() => new SceneObject("Processing", background, new ViewElement { In = Entrance.Fade with { Seconds = 0.1f } }, this).With(
        new SceneObject("veil", new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.75f) }), new SceneObject("icon", icon),
        new SceneObject("result", resultMessageText));
}
