/// <summary>
/// Leads a new player through the first minutes, one thing after another: each step opens the one control that it is about and waits until the player has done
/// what it asks for.
/// Whatever goes wrong on the way, the step stays and can be done again. After the first operation it shows the player around the base, and ends.
/// </summary>
public sealed partial class TutorialController : Component
{
    /// <summary>The places that the hero is brought back to, each when it leaves the bounds of the same name.</summary>
    public enum TutorialBoundsType { none = 0, killarea1 = 1, killarea2 = 2, killarea3 = 3, moveToArea2 = 4, moveToArea3 = 5, enterRift = 6, openLootBot = 7 }

    /// <summary>What the new player may touch only when a step says so.</summary>
    static readonly viewName[] lockedViews = [viewName.mainView, viewName.TutorialView, viewName.inventoryView, viewName.lootBotView, viewName.riftEntryView,
        viewName.riftDetailScreen];

    /// <summary>Who speaks.</summary>
    public string npcName = "Bingo";

    /// <summary>What the dummy has to take.</summary>
    public float dummyBoyDamageRequired = 150;

    public int abilityStepKills = 2;

    readonly List<InteractiveItem> quietPads = [];
    bool isLocked;

    /// <summary>The player stands before the first operation, and knows everything that it takes.</summary>
    public Signal E_TutorialFinished { get; } = new();

    static ViewManager Views => ViewManager.instance;

    protected override void OnCreated() => BuildPlaces();

    protected override void OnStart()
    {
        Views.InitialView();
        killArea1Bounds.Object.IsActive = true;
        StartRoutine(StartSteps());
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(false);
    }

    protected override void OnFrame()
    {
        if (isLocked) HeroManager.KeepSafe();
    }

    /// <summary>The screens outlive the scene.</summary>
    protected override void OnDestroyed()
    {
        RiftManager.E_RiftEnded -= OnFirstOperationEnded;
        if (isLocked && !App.IsQuitting) Unlock();
    }

    void Lock()
    {
        isLocked = true;
        foreach (var view in lockedViews) ViewInteractionHelper.ToggleViewTouchEnabled(view, false);
        Inventory.ToggleSlotsAndItemSelectionEnabled(false);
    }

    void Unlock()
    {
        isLocked = false;
        foreach (var view in lockedViews) ViewInteractionHelper.ToggleViewTouchEnabled(view, true);
        Inventory.ToggleSlotsAndItemSelectionEnabled(true);
        Inventory.SetActionablePopupSpecialState(ActionableInventoryItemDetailsPopup.SpecialState.none);
        Inventory.ToggleFuseActionButton(true);
        foreach (var pad in quietPads)
            if (pad.Exists()) pad.InteractionIsEnabled = true;
        MainCameraManager.Instance.OrNone()?.SetOtherPlayerVisibility(true);
    }

    /// <summary>No robot of the base interrupts the lessons.</summary>
    void QuietPads()
    {
        foreach (var pad in App.Scenes.FindAll<InteractiveItem>())
        {
            pad.InteractionIsEnabled = false;
            ActionManager.RemoveItem(pad);
            quietPads.Add(pad);
        }
    }

    static void ToggleMovement(bool enabled) => ViewInteractionHelper.ToggleMovement(enabled);

    /// <summary>The player has to be able to pay for the first loot bot. Nothing is ever taken away.</summary>
    static void TopUpCoins()
    {
        if (PlayfabManager.GetCatalogItemById(LootBotId)?.CustomData is not { } data || !Json.TryRead<Dictionary<string, string>>(data, out var values)
            || !int.TryParse(values.GetValueOrDefault("openingCost"), out var cost)) return;
        var missing = cost - CurrencyManager.Instance.LocalCoins;
        if (missing > 0) CurrencyManager.Instance.AddCurrency(CurrencyManager.COIN_ID, missing, "", instantPush: true, logAnalytics: true);
    }

    static bool IsOpen(viewName view) => Views.CurrentView?.name == view;

    Wait Say(params string[] terms) =>
        Wait.For(StartRoutine(NPCManager.Instance.ShowMessagesRoutine(new(npcName, Array.ConvertAll(terms, CVLocalization.GetTranslation)))));

    Wait Do(IEnumerator<Wait> step) => Wait.For(StartRoutine(step));
}
