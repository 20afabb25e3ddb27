namespace Corvane;

/// <summary>
/// The one switch of all screens. Each is a view with a name; a change hides what the next view does not share, and remembers where "back" leads.
/// One change runs at a time, on real time: what is asked for meanwhile is dropped, and its callback still runs, so that whoever goes on from there always
/// does.
/// </summary>
public sealed partial class ViewManager : Component
{
    const float SecondsBetweenLooks = 0.1f;

    /// <summary>What greets the player at the start, in this order.</summary>
    static readonly viewName[] welcomeViews = [viewName.newSeasonView, viewName.dailyLoginRewardsView, viewName.purchaseHelperView, viewName.newsView];

    public static ViewManager instance = null!;

    /// <summary>A change runs. Whoever ends one early clears it.</summary>
    public static bool IS_IN_TRANSITION;

    public List<View> views = [];

    /// <summary>Where "back" leads, the next on top.</summary>
    public readonly Stack<View> viewStack = [];

    /// <summary>Swallows every touch while it is active.</summary>
    public SceneObject? viewBlocker;

    int changes;

    /// <summary>Raised with the name of each view that becomes the current one.</summary>
    public event Action<viewName>? ViewBecameCurrentView;

    /// <summary>What opens by itself may do so: no view changes, nobody is on the way to another place, and no line is being typed.</summary>
    public static bool IsAtRest => !IS_IN_TRANSITION && !IsLoading && !TransitionScreen.IsCovering && App.Canvas.Focus is null;

    /// <summary>The view that was shown last; none before the first.</summary>
    public View? CurrentView { get; private set; }

    /// <summary>
    /// For what the player touches, and can touch again: while another change runs, or a loading screen holds, nothing changes, and the callback runs at once
    /// all the same. What must come about is for <see cref="ChangeViewWhenFree"/>; what opens by itself waits for <see cref="IsAtRest"/> first.
    /// </summary>
    public void ChangeView(viewName viewName, bool addCurrentToStack = true, bool hideCurrent = true, Action? viewChangedCallback = null,
        bool hideInstantly = false)
    {
        if (CurrentView?.name == viewName || IsHeld(viewName)) viewChangedCallback?.Invoke();
        else StartRoutine(ChangeViewRoutine(viewName, addCurrentToStack, hideCurrent, viewChangedCallback));
    }

    /// <summary>Changes the view as soon as no other change runs: for what must come about, whatever the player has just opened.</summary>
    public void ChangeViewWhenFree(viewName viewName, bool addCurrentToStack = true, bool hideCurrent = true, Action? viewChangedCallback = null) =>
        StartRoutine(ChangeWhenFree(viewName, addCurrentToStack, hideCurrent, viewChangedCallback));

    public void GoToPreviousView(Action? viewChangedCallback = null, bool hideInstantly = false)
    {
        if (IS_IN_TRANSITION || IsLoading)
        {
            viewChangedCallback?.Invoke();
            return;
        }
        // "Back" never leads to where one is.
        while (viewStack.TryPeek(out var top) && top == CurrentView) viewStack.Pop();
        if (viewStack.TryPop(out var previous)) ChangeView(previous.name, addCurrentToStack: false, viewChangedCallback: viewChangedCallback);
        // Prizes are shown once: whoever came back to them would find an empty screen.
        else ChangeView(Game.CurrentGameMode == GameMode.Operation ? viewName.riftView : viewName.mainView, CurrentView?.name != viewName.prizeView,
            viewChangedCallback: viewChangedCallback);
    }

    /// <summary>Closes whatever is open over play.</summary>
    public void ResetToMainView()
    {
        if (IS_IN_TRANSITION || IsLoading || CurrentView is null
            or { name: viewName.mainView or viewName.riftView or viewName.buffSelectView or viewName.PvPView or viewName.arenaView }) return;
        ClearViewStack();
        ChangeView(Game.CurrentGameMode.ToView(), addCurrentToStack: false);
    }

    public void ClearViewStack()
    {
        while (viewStack.TryPop(out var view))
            if (view != CurrentView) HideView(view, hideInstantly: true);
        App.Cameras.IsOn = true;
    }

    /// <summary>Lets "back" lead to one view, and from there nowhere else.</summary>
    public void SetWayBack(viewName viewName)
    {
        ClearViewStack();
        if (Find(viewName) is { } view) viewStack.Push(view);
    }

    public void ResetViews() => ClearViewStack();
    public View? TryGetPreviousView() => viewStack.TryPeek(out var view) ? view : null;

    /// <summary>The first view of a run of the game, and after it whatever there is to tell.</summary>
    public void InitialView() =>
        ChangeView(OnboardingManager.Instance.OrNone() is { isTutorialSession: true } ? viewName.TutorialView : viewName.mainView,
            addCurrentToStack: false, hideCurrent: false, ShowWelcomeStack);

    public void ShowWelcomeStack()
    {
        if (PlayfabManager.Instance.OrNone() is not { HasCompletedTutorial: true }) return;
        var welcome = new List<View>();
        foreach (var name in welcomeViews)
            if (Find(name) is { } view && view.IsWelcome?.Invoke() == true) welcome.Insert(0, view);
        if (welcome.Count > 0) ShowViewStack(welcome);
    }

    /// <summary>Shows the last of some views; each "back" leads to the one before it, and in the end to where the player is now.</summary>
    public void ShowViewStack(IReadOnlyList<View> views)
    {
        if (CurrentView is not null) viewStack.Push(CurrentView);
        foreach (var view in views) viewStack.Push(view);
        if (viewStack.TryPop(out var first)) ChangeView(first.name, addCurrentToStack: false);
    }

    /// <summary>Changes the view as soon as the player is on one where that does not disturb.</summary>
    public void ShowSeasonChangeoverViews(viewName viewName, List<viewName> acceptableViews, bool addCurrentToStack = true, bool hideCurrent = true,
        Action? viewChangedCallback = null)
    {
        if (acceptableViews.Count > 0)
            StartRoutine(ChangeViewOnAcceptableCurrentView(viewName, acceptableViews, addCurrentToStack, hideCurrent, viewChangedCallback));
    }

    public void ShowView(View view, bool showInstantly = false)
    {
        foreach (var element in view.elements) Show(element, showInstantly);
        CurrentView = view;
        AdjustCanvas();
        view.isCurrentlyDisplayed = true;
        ViewBecameCurrentView.Raise(view.name);
    }

    public void HideView(View view, bool hideInstantly = false)
    {
        foreach (var element in view.elements) Hide(element, hideInstantly);
        view.isCurrentlyDisplayed = false;
    }

    /// <summary>Hides what the next view does not share.</summary>
    public void HideView(View view, View nextView, bool hideInstantly = false)
    {
        foreach (var element in view.elements)
            if (!nextView.elements.Contains(element)) Hide(element, hideInstantly);
        view.isCurrentlyDisplayed = false;
    }

    public void HideView(viewName viewName, bool hideInstantly = false)
    {
        if (Find(viewName) is { } view) HideView(view, hideInstantly);
    }

    public void ShowCurrentView()
    {
        if (CurrentView is not null) ShowView(CurrentView);
    }

    public void HideCurrentView(bool hideInstantly = false)
    {
        if (CurrentView is not null) HideView(CurrentView, hideInstantly);
    }

    public static float GetInAnimationTime(View view) => Longest(view.elements, element => element.InTime);
    public static float GetOutAnimationTime(View view) => Longest(view.elements, element => element.OutTime);

    // These two lie over whatever is current, and are never current themselves.
    public void ShowReconnectingView() => ShowOver(viewName.photonReconnectView);
    public void HideReconnectingView() => HideView(viewName.photonReconnectView);
    public bool IsReconnecting => Find(viewName.photonReconnectView)?.elements.Exists(element => element.IsShown) == true;
    public void ShowMatchinggView() => ShowOver(viewName.MatchingView);
    public void HideMatchingView() => HideView(viewName.MatchingView);

    public void SetViewBlocker(bool enabled) => viewBlocker?.IsActive = enabled;

    protected override void OnCreated()
    {
        instance = this;
        IS_IN_TRANSITION = false;
        App.Cameras.IsOn = true;
        SafeArea.SafeAreaAdjusted += AdjustCanvas;
    }

    protected override void OnDestroyed() => SafeArea.SafeAreaAdjusted -= AdjustCanvas;

    protected override void OnFrame() => ServeQueues();

    static float Longest(List<ViewElement> elements, Func<ViewElement, float> time)
    {
        var longest = 0f;
        foreach (var element in elements) longest = MathF.Max(longest, time(element));
        return longest;
    }

    /// <summary>Of the screens and boxes over each other, the one that opened last is in front. The parts of the display lie beside each other.</summary>
    static void Show(ViewElement element, bool instantly = false)
    {
        if (element.Get<Element>() is { Order: > 0 and var order } && element.Object.Parent is { } area)
        {
            var front = area.Children.Length - 1;
            while (area.Children[front].Get<Element>()?.Order != order) front--;
            if (area.Children[front] != element.Object) element.Object.SetSiblingIndex(front);
        }
        element.Show(instantly);
    }

    /// <summary>An element that vanishes at once still closes: its panel hears of it.</summary>
    static void Hide(ViewElement element, bool instantly)
    {
        element.Hide(instantly);
        if (instantly) element.RaiseOutStarted();
    }

    static bool IsLoading => LoadingScreen.Instance.OrNone() is { IsHolding: true };

    static bool IsHeld(viewName next) => IS_IN_TRANSITION || IsLoading && next != viewName.loadingView;

    View? Find(viewName name) => views.Find(view => view.name == name);

    void ShowOver(viewName name)
    {
        foreach (var element in Find(name)?.elements ?? []) Show(element);
    }

    IEnumerator<Wait> ChangeWhenFree(viewName name, bool addCurrentToStack, bool hideCurrent, Action? callback)
    {
        yield return Wait.Until(() => !IsHeld(name));
        ChangeView(name, addCurrentToStack, hideCurrent, callback);
    }

    /// <summary>Whatever fails on the way, the switch is free again in the end.</summary>
    IEnumerator<Wait> ChangeViewRoutine(viewName name, bool addCurrentToStack, bool hideCurrent, Action? callback)
    {
        var change = ++changes;
        IS_IN_TRANSITION = true;
        try
        {
            if (Find(name) is not { } next)
            {
                Log.Error($"There is no view {name}");
                yield break;
            }
            AdjustCanvas(name);
            if (CurrentView is { } current)
            {
                var isOffer = hideCurrent && current.name == viewName.purchaseHelperView;
                if (addCurrentToStack)
                {
                    // What is over has nothing to show to whoever comes back.
                    if (!isOffer && current.name is not (viewName.ProcessingView or viewName.craftingEffectView)) viewStack.Push(current);
                    // Who comes back to a screen finds the arrow keys where they were; who opens it begins anew.
                    foreach (var element in next.elements) element.Get<ButtonKeys>()?.Forget();
                }
                if (hideCurrent)
                {
                    HideView(current, next);
                    // An offer lies over another view, and both go together.
                    if (isOffer && !next.isCurrentlyDisplayed && TryGetPreviousView() is { } below) HideView(below, next);
                    if (GetOutAnimationTime(current) is > 0 and var outTime) yield return Wait.RealSeconds(outTime);
                }
            }
            ShowView(next);
            if (GetInAnimationTime(next) is > 0 and var inTime) yield return Wait.RealSeconds(inTime);
        }
        finally
        {
            // Somebody may have cleared the flag and begun another change.
            if (change == changes) IS_IN_TRANSITION = false;
            if (!IsGone) callback?.Invoke();
        }
    }

    IEnumerator<Wait> ChangeViewOnAcceptableCurrentView(viewName name, List<viewName> acceptableViews, bool addCurrentToStack, bool hideCurrent,
        Action? callback)
    {
        while (!IsAtRest || CurrentView is null || !acceptableViews.Contains(CurrentView.name)) yield return Wait.RealSeconds(SecondsBetweenLooks);
        ChangeView(name, addCurrentToStack, hideCurrent, callback);
    }
}
