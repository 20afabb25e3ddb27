using Corvane.UI;

/// <summary>
/// The pick of a buff. The game stands still, and cards are dealt from the player's own artifacts; one may be taken. Whoever has several picks open is dealt
/// again. A pick after death also revives the hero.
/// </summary>
public sealed class RiftBuffSelect : UIPanel
{
    const float SecondsToDeal = 0.4f, SecondsBetweenCards = 0.7f, SecondsToLeave = 1, SecondsToSimulatedPick = 1;
    const float RaisedView = 0.4f, ViewTime = 1.2f, SafeTime = 3;

    static readonly ViewPart Part = new(() => new RiftBuffSelect().Build(), viewName.buffSelectView);

    public static readonly List<RiftBuffModule> modules = [];

    /// <summary>What is offered, in the order of the cards.</summary>
    public static List<StatPortal> PortalList = [];

    /// <summary>Picks that are still to be taken.</summary>
    public static int levelCount;

    /// <summary>The next offer revives the hero.</summary>
    public static bool reviveBuff;

    /// <summary>From the moment that it was asked for until it is closed.</summary>
    public static bool isShowing;

    public static event Action<RiftBuffModule>? SE_OnBuffSelected;

    public SceneObject contentParent = new("cards", new Element { Size = new(0, OfferCard.Height), FitsWidth = true, Flow = new Row { Gap = 44 } });

    /// <summary>Seconds after it has closed in which the camera follows a slowed game.</summary>
    public float timeDelayOnClose = 1.5f;

    /// <summary>What is picked now would help nobody, and cover the results.</summary>
    static bool IsFightOver => Game.CurrentGameMode == GameMode.FreeRoam || ArenaManager.Instance.OrNone() is { IsLeaving: true }
        || RiftManager.Instance.OrNone() is { IsLeaving: true } or { current_room: FinalRoom { IsWon: true } };

    readonly SceneObject title = Parts.Words("ChooseUpgrade", Style.Title, weight: TypeWeight.Bold),
        reviveTitle = Parts.Words("ChooseRevive", Style.Title, Style.Good, TypeWeight.Bold);
    Routine? dealing;

    /// <summary>Opens as soon as no other screen is on its way, if there is anything to offer. Otherwise the pick stays open.</summary>
    public static bool TryShow(bool revives = false)
    {
        if (ArtifactManager.GetPossibleArtifacts().Count == 0 || ViewManager.instance.OrNone() is not { } views || IsFightOver) return false;
        reviveBuff |= revives;
        isShowing = true;
        views.StartRoutine(Open(views));
        return true;
    }

    /// <summary>What a run has left open is not paid in the next.</summary>
    public static void ForgetPicks() => (levelCount, reviveBuff) = (0, false);

    /// <summary>Tells all that a card was applied.</summary>
    internal static void Select(RiftBuffModule card) => SE_OnBuffSelected.Raise(card);

    public void OnBuffSelected(RiftBuffModule chosen)
    {
        foreach (var card in modules)
            if (card == chosen) card.OnSelected();
            else card.OnRejected();
        // A revive is no level's pick.
        if (!chosen.reviveBuff) levelCount--;
        if (levelCount > 0 && ArtifactManager.GetPossibleArtifacts().Count > 0) Deal(SecondsToLeave);
        else this.PerformActionAfterRealtimeDelay(Leave, SecondsToLeave);
    }

    public void ClearDisplay()
    {
        foreach (var card in modules) card.Object.Destroy();
        modules.Clear();
    }

    protected override void OnCreated()
    {
        modules.Clear();
        isShowing = reviveBuff = false;
        SE_OnBuffSelected += OnBuffSelected;
    }

    protected override void OnDestroyed() => SE_OnBuffSelected -= OnBuffSelected;

    protected override void OnPanelOpen()
    {
        HeroManager.localHero.OrNone()?.SetInvunerable(0);
        // A hero that has just died blocks every touch until it is asked what to do, and that waits for the pick.
        ViewManager.instance.SetViewBlocker(false);
        ViewManager.instance.HideNews();
        MainFollowCamera.Instance.OrNone()?.SetScreenY(RaisedView, ViewTime);
        ClearDisplay();
        Deal(0);
        base.OnPanelOpen();
        // Somebody has left the room while this was on its way: the pick comes again in the next one.
        if (TransitionScreen.IsCovering) ViewManager.instance.StartRoutine(Open(ViewManager.instance));
        else TimeScaler.SetTimeScale(0);
        MainCameraManager.Instance.OrNone()?.IgnoreTimeScale = false;
    }

    /// <summary>Time runs again, whatever has closed it.</summary>
    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        TimeScaler.ResetTime();
    }

    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        HeroManager.localHero.OrNone()?.SetInvunerable(SafeTime);
        MainFollowCamera.Instance.OrNone()?.SetDefaultScreenY();
        dealing?.Stop();
        ClearDisplay();
        this.PerformActionAfterDelay(() => MainCameraManager.Instance.OrNone()?.IgnoreTimeScale = true, timeDelayOnClose);
        isShowing = false;
    }

    SceneObject Build() => OfferCard.BuildTable("Buff Pick", this, Style.Epic, title, reviveTitle, contentParent);

    /// <summary>Time stands still while one picks. Doors that are closed then would never open again, so they come first.</summary>
    static IEnumerator<Wait> Open(ViewManager views)
    {
        if (!IsFree())
        {
            yield return Wait.Until(IsFree);
            isShowing = !IsFightOver;
            if (!isShowing) yield break;
        }
        views.ChangeView(viewName.buffSelectView);

        // The shop of a run opens once, and would be gone after the pick.
        bool IsFree() => ViewManager.IsAtRest && views.CurrentView?.name != viewName.riftShopView;
    }

    /// <summary>A new offer takes the place of the last one after a moment, in which one sees what was chosen.</summary>
    void Deal(float delay)
    {
        dealing?.Stop();
        dealing = StartRoutine(SetBuffs(delay));
    }

    IEnumerator<Wait> SetBuffs(float delay)
    {
        if (delay > 0) yield return Wait.RealSeconds(delay);
        ClearDisplay();
        (title.IsActive, reviveTitle.IsActive) = (!reviveBuff, reviveBuff);
        PortalList = ArtifactManager.GetRiftBuffRolls();
        for (var i = 0; i < PortalList.Count; i++)
        {
            var card = new RiftBuffModule();
            contentParent.With(card.Build());
            card.Clean();
            modules.Add(card);
        }
        yield return Wait.RealSeconds(SecondsToDeal);
        // The last pick may have taken the last thing to pick while this one was on its way.
        if (PortalList.Count == 0)
        {
            Leave();
            yield break;
        }
        var revives = reviveBuff;
        reviveBuff = false;
        for (var i = 0; i < PortalList.Count; i++)
        {
            modules[i].Setup(PortalList[i], revives);
            yield return Wait.RealSeconds(SecondsBetweenCards);
        }
        for (var i = 0; i < modules.Count; i++) modules[i].ListenTo(Key.Digit1 + i);
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation)
            this.PerformActionAfterRealtimeDelay(() => modules.FirstOrDefault()?.OnApplyButtonPress(), SecondsToSimulatedPick);
    }

    static void Leave() => ViewManager.instance.StartRoutine(GoOn(ViewManager.instance));

    /// <summary>Back to the fight, unless something else has taken the place of the cards meanwhile, such as the results of the run.</summary>
    static IEnumerator<Wait> GoOn(ViewManager views)
    {
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        if (views.CurrentView?.name != viewName.buffSelectView) yield break;
        // Nothing leads back to the screen of death, or to a map of the moment before.
        views.ClearViewStack();
        views.ChangeView(Game.CurrentGameMode.ToView(), addCurrentToStack: false);
    }
}
