using Corvane.UI;

/// <summary>The bag: what the hero wears and what it carries, with the hero between them.</summary>
public sealed class ShipInventoryPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new ShipInventoryPanel().Build(), viewName.inventoryView);

    public readonly ShipInventoryViewController _shipInventoryViewController = new();

    /// <summary>The hero, as it is dressed.</summary>
    public CharacterUI Character => _shipInventoryViewController.Character;

    public void ClosePanel() => ViewManager.instance.ChangeView(viewName.mainView);

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        Character.Object.IsActive = true;
        _shipInventoryViewController.Setup();
        _shipInventoryViewController.ToggleContentAreasVisibility(true);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        _shipInventoryViewController.Cleanup();
        HeroManager.localHero.OrNone()?.character.CharacterGear.PushGearState();
    }

    /// <summary>The hero and its stats stay until the screen has faded.</summary>
    protected override void OnOutAnimationsFinished()
    {
        base.OnOutAnimationsFinished();
        Character.Object.IsActive = false;
        _shipInventoryViewController.ToggleContentAreasVisibility(false);
    }

    SceneObject Build() => Screens.Full(viewName.inventoryView, this, _shipInventoryViewController.Build())
        .With(_shipInventoryViewController.playerLevelView.Build());
}
