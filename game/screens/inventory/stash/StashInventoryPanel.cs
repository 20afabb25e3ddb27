/*
 * Ties the stash screen to the view system: opening it has the controller subscribe and fill both
 * grids, and closing it has the controller unsubscribe and empty them again.
 */
using Corvane.UI;

/// <summary>The stash beside the bag, and the way between them.</summary>
public sealed class StashInventoryPanel : UIPanel
{
    /// <summary>
    /// Holds a recipe: the panel is created when the function runs.
    /// </summary>
    static readonly ViewPart Part = new(() => new StashInventoryPanel().Build(), viewName.stashView);

    public readonly StashInventoryViewController _stashInventoryViewController = new();

    public void ClosePanel() => ViewManager.instance.ChangeView(viewName.mainView);

    public void SetupPanel() => _stashInventoryViewController.Setup();

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        SetupPanel();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        _stashInventoryViewController.Cleanup();
    }

    SceneObject Build() => Screens.Full(viewName.stashView, this, _stashInventoryViewController.Build());
}
