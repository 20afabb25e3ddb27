using Corvane.UI;

/// <summary>
/// The base of every panel of a screen. It stands beside the <see cref="ViewElement"/> that shows and hides it, and fills itself when it opens: override
/// <see cref="OnPanelOpen"/>, and call the base. Touches reach it once it is shown in full.
/// </summary>
public class UIPanel : Component
{
    /// <summary>What comes after the panel itself, and goes before it.</summary>
    public TweenAnimation[] animatedElements = [];

    public bool useTweenAnimations = true;

    /// <summary>Runs <see cref="UpdateRoutine"/> for as long as the panel is open.</summary>
    public bool hasUpdateRoutine;

    /// <summary>The panel covers the world, which need not be drawn below it.</summary>
    public bool disableMainCamera;

    /// <summary>They are there while the panel is open.</summary>
    public List<SceneObject> ObjectsToEnableDisable = [];

    static readonly List<CVButton> buttons = [];

    Routine? updateRoutine;

    /// <summary>Lists may have been filled anew since the panel was built.</summary>
    IEnumerable<TweenAnimation> Animated => animatedElements.Where(element => element.Exists());

    protected override void OnStart()
    {
        if (Get<ViewElement>() is not { } view) return;
        Get<Element>()!.IsTouchable = view is { IsShown: true, IsMoving: false };
        view.InStarted += () =>
        {
            OnPanelOpen();
            OnInAnimationsStart();
        };
        view.InFinished += OnInAnimationsFinished;
        view.OutStarted += () =>
        {
            OnPanelClose();
            OnOutAnimationsStart();
        };
        view.OutFinished += OnOutAnimationsFinished;
        animatedElements = [.. All<TweenAnimation>()];
    }

    protected virtual void OnOutAnimationsFinished() { }

    protected virtual void OnInAnimationsFinished()
    {
        Get<Element>()!.IsTouchable = true;
        if (disableMainCamera) App.Cameras.IsOn = false;
    }

    protected virtual void OnInAnimationsStart() { }

    protected virtual void OnOutAnimationsStart()
    {
        if (disableMainCamera) App.Cameras.IsOn = true;
    }

    protected virtual IEnumerator<Wait> UpdateRoutine()
    {
        yield return Wait.NextFrame;
    }

    protected virtual void OnPanelClose()
    {
        if (hasUpdateRoutine) StopUpdateRoutine();
        if (useTweenAnimations)
            foreach (var element in Animated) element.PlayBackwards();
        foreach (var shown in ObjectsToEnableDisable) shown.IsActive = false;
    }

    protected virtual void OnPanelOpen()
    {
        if (hasUpdateRoutine) StartUpdateRoutine();
        foreach (var shown in ObjectsToEnableDisable) shown.IsActive = true;
        if (useTweenAnimations)
            foreach (var element in Animated) element.Restart();
        FreeButtons();
    }

    public void StartUpdateRoutine()
    {
        StopUpdateRoutine();
        updateRoutine = StartRoutine(UpdateRoutine());
    }

    public void StopUpdateRoutine()
    {
        updateRoutine?.Stop();
        updateRoutine = null;
    }

    public void AssignTweenElements() => animatedElements = GetAllTweenAnimations(Object);

    /// <summary>The first animation of every object below a root, parents before their children.</summary>
    public static TweenAnimation[] GetAllTweenAnimations(SceneObject root) =>
        [.. AllChildren(root).Select(node => node.Get<TweenAnimation>()).OfType<TweenAnimation>()];

    /// <summary>All that is below an object, each before its own children.</summary>
    public static List<SceneObject> AllChildren(SceneObject root)
    {
        var found = new List<SceneObject>();
        foreach (var child in root.Children) Searcher(found, child);
        return found;
    }

    static void Searcher(List<SceneObject> list, SceneObject node)
    {
        list.Add(node);
        foreach (var child in node.Children) Searcher(list, child);
    }

    public void SetAllTweenDurations(float newDuration = 0.15f)
    {
        foreach (var animation in All<TweenAnimation>()) animation.way = animation.way with { Seconds = newDuration };
    }

    public void EnableChildObjects() => SwitchChildren(true);
    public void DisableChildObjects() => SwitchChildren(false);

    List<T> All<T>() where T : class
    {
        var found = new List<T>();
        Object.CollectBelow(found, withInactive: true);
        return found;
    }

    void SwitchChildren(bool isOn)
    {
        foreach (var child in Object.Children) child.IsActive = isOn;
    }

    /// <summary>A box that asks again at once must not still be locked by the last answer.</summary>
    void FreeButtons()
    {
        buttons.Clear();
        Object.CollectBelow(buttons);
        foreach (var button in buttons) button.ComeIntoView();
    }
}
