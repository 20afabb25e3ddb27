/*
 * Lays out the offers as cards and leaves once one is taken. Deal makes blank cards for
 * PortalList, which the room has written by then, and fills them one after another. A pressed card
 * uses its item and calls Select, whose event reaches both this panel and the shop room. The
 * static list modules holds the cards on the table; it is emptied at opening and after the closing
 * animation.
 */
using Corvane.UI;

/// <summary>The shop of a run: three things are laid out, and the hero may take one of them.</summary>
public sealed class OperationShop : UIPanel
{
    const float SecondsToDeal = 0.4f, SecondsBetweenCards = 0.7f, SecondsToLeave = 0.8f;
    const float RaisedView = 0.4f, ViewTime = 1.2f;

    static readonly ViewPart Part = new(() => new OperationShop().Build(), viewName.riftShopView);

    public static readonly List<RiftShopModule> modules = [];

    /// <summary>What is offered, in the order of the cards.</summary>
    public static List<RiftItemData> PortalList = [];

    /// <summary>Something was taken.</summary>
    public static event Action<RiftShopModule>? SE_OnItemSelected;

    public SceneObject contentParent = new("cards", new Element { Size = new(0, OfferCard.Height), FitsWidth = true, Flow = new Row { Gap = 44 } });

    Routine? dealing;

    internal static void Select(RiftShopModule card) => SE_OnItemSelected.Raise(card);

    public void OnItemSelected(RiftShopModule chosen)
    {
        foreach (var card in modules)
            if (card == chosen) card.OnSelected();
            else card.OnRejected();
        // Counted in real time, because the shop room slows the game's time on the same event and
        // would stretch the delay.
        this.PerformActionAfterRealtimeDelay(Leave, SecondsToLeave);
    }

    /// <summary>
    /// The event is static and outlives the panel, so OnDestroyed must take the handler off, or a
    /// destroyed panel would still be called.
    /// </summary>
    protected override void OnCreated() => SE_OnItemSelected += OnItemSelected;
    protected override void OnDestroyed() => SE_OnItemSelected -= OnItemSelected;

    protected override void OnPanelOpen()
    {
        MainFollowCamera.Instance.OrNone()?.SetScreenY(RaisedView, ViewTime);
        Clear();
        dealing = StartRoutine(Deal());
        base.OnPanelOpen();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        MainFollowCamera.Instance.OrNone()?.SetDefaultScreenY();
    }

    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        // The cards stay until now, so they can still be seen while the panel leaves.
        Clear();
    }

    SceneObject Build() =>
        OfferCard.BuildTable("Shop", this, Style.Legendary, Parts.Words("ChooseSupplies", Style.Title, weight: TypeWeight.Bold), contentParent);

    IEnumerator<Wait> Deal()
    {
        // The room writes its offer in the moment in which it opens the shop.
        yield return Wait.NextFrame;
        // All cards are made before the first is filled, so the row has its full width from the
        // start, and card i belongs to offer i.
        for (var i = 0; i < PortalList.Count; i++)
        {
            var card = new RiftShopModule();
            contentParent.With(card.Build());
            card.Clean();
            modules.Add(card);
        }
        yield return Wait.Seconds(SecondsToDeal);
        for (var i = 0; i < modules.Count; i++)
        {
            modules[i].Setup(PortalList[i]);
            yield return Wait.Seconds(SecondsBetweenCards);
        }
        // Card 0 listens to Digit1 and card 2 to Digit3, but only after the last card was filled.
        for (var i = 0; i < modules.Count; i++) modules[i].ListenTo(Key.Digit1 + i);
    }

    void Clear()
    {
        // A deal still under way is stopped first, or it could put new cards into the emptied
        // list.
        dealing?.Stop();
        foreach (var card in modules) card.Object.Destroy();
        modules.Clear();
    }

    static void Leave() => ViewManager.instance.ChangeViewWhenFree(Game.CurrentGameMode.ToView(), addCurrentToStack: false);
}
