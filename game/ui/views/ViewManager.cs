namespace Corvane;

/// <summary>The one switch of all screens.</summary>
public sealed class ViewManager : Component
{
    public static ViewManager? instance;

    /// <summary>Swallows every touch while it is active.</summary>
    public SceneObject? viewBlocker;

    viewName? current;

    public event Action<viewName>? ViewBecameCurrentView;

    protected override void OnCreated() => instance = this;

    public void ChangeView(viewName viewName, bool addCurrentToStack = true, bool hideCurrent = true, Action? viewChangedCallback = null, bool hideInstantly = false)
    {
        if (current != viewName)
        {
            current = viewName;
            ViewBecameCurrentView.Raise(viewName);
        }
        viewChangedCallback?.Invoke();
    }

    /// <summary>Closes a menu that is open over play.</summary>
    public void ResetToMainView()
    {
        if (current is null or viewName.mainView or viewName.riftView or viewName.buffSelectView or viewName.PvPView or viewName.arenaView) return;
        ChangeView(Game.CurrentGameMode switch
        {
            GameMode.Operation => viewName.riftView,
            GameMode.Pvp => viewName.PvPView,
            GameMode.Arena => viewName.arenaView,
            _ => viewName.mainView,
        }, addCurrentToStack: false);
    }

    public void SetViewBlocker(bool enabled)
    {
        if (viewBlocker is not null) viewBlocker.IsActive = enabled;
    }
}
