/*
 * Shows the artifact collection by type, with a detail card beside the grid. Opening the panel
 * picks a first type and raises OnArtifactTypeSelected, and SetModules answers by filling the
 * container and selecting its first element. The card follows the selected artifact through its
 * own static event. ArtifactSelectionPanel's slot fields decide which tabs are open and whether
 * the slot can be emptied; closing saves the loadouts and clears those fields.
 */
using Corvane.UI;

/// <summary>The collection of artifacts. Whoever comes from a slot of a loadout chooses what goes there; everybody else only looks.</summary>
public sealed class ArtifactPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new ArtifactPanel().Build(), viewName.ArtifactView);

    public readonly InventoryArtifactContainer container = new();
    public readonly ArtifactModule card = new() { updateOnSelected = true };
    public readonly SceneObject emptyButton;

    public readonly ArtifactTabButton[] tabButtons =
        [.. new[] { ArtifactTags.ABILITY, ArtifactTags.FOLLOWER, ArtifactTags.STAT, ArtifactTags.UNITS, ArtifactTags.EXPLOSIVE,
            ArtifactTags.COMBO }.Select(tag => new ArtifactTabButton(tag))];

    public ArtifactPanel() => emptyButton = Parts.Button("Empty the slot", AssignEmpty);

    public static event Action<ArtifactTags>? OnArtifactTypeSelected;

    public static ArtifactTags selectedTagType { get; private set; } = ArtifactTags.ABILITY;

    /// <summary>
    /// The type is stored before the event is raised, so listeners that read selectedTagType
    /// already see the new one.
    /// </summary>
    public static void SetSelectedTagType(ArtifactTags t)
    {
        selectedTagType = t;
        OnArtifactTypeSelected.Raise(t);
    }

    public void SetModules(ArtifactTags t)
    {
        container.Setup(t);
        container.SelectFirstElement();
    }

    static bool IsOnlyLooking => ArtifactSelectionPanel.chooseForSlotIndex == -1;
    static bool IsForAbility => ArtifactManager.TakesAbilities(ArtifactSelectionPanel.chooseForSlotType, ArtifactSelectionPanel.chooseForSlotIndex);

    public void UpdateTabs()
    {
        // The pattern binds tighter than ==, so the slot's kind is compared with whether the tab
        // is ABILITY or FOLLOWER. A STAT tab gives false == false for an ordinary slot and is on;
        // for an ability slot it is off.
        foreach (var tab in tabButtons) tab.SetObjectState(IsOnlyLooking || IsForAbility == tab.ArtifactTags is ArtifactTags.ABILITY or ArtifactTags.FOLLOWER);
    }

    /// <summary>
    /// Covers a panel destroyed while open; after a normal close there is nothing left to remove.
    /// </summary>
    protected override void OnDestroyed() => OnArtifactTypeSelected -= SetModules;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // Must come before SetSelectedTagType below, whose event fills the grid for the first
        // time.
        OnArtifactTypeSelected += SetModules;
        emptyButton.IsActive =
            ArtifactManager.GetArtifactIDInSlot(ArtifactSelectionPanel.chooseForSlotType, ArtifactSelectionPanel.chooseForSlotIndex).Length > 0;
        UpdateTabs();
        // Starts on a type whose tab UpdateTabs has left on.
        SetSelectedTagType(IsOnlyLooking || IsForAbility ? ArtifactTags.ABILITY : ArtifactTags.STAT);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        OnArtifactTypeSelected -= SetModules;
        ArtifactSelectionPanel.Save();
        (ArtifactSelectionPanel.chooseForSlotIndex, ArtifactSelectionPanel.chooseForSlotType) = (-1, ArtifactManager.ArtifactSlotType.NONE);
    }

    SceneObject Build()
    {
        var tabs = Parts.Row();
        foreach (var tab in tabButtons) tabs.With(tab.Build());
        var grid = container.Build();
        // The arrow keys start from the tile whose artifact is on the card; FindIndex gives -1 if
        // no tile matches. The chosen tile is selected as by a tap and scrolled into view.
        grid.Add(new ArrowKeys(() => container.Columns, () => container.items.FindIndex(tile => tile.vo == card.data), () => container.items.Count,
            index =>
            {
                container.items[index].OnSelected();
                grid.Get<ScrollView>()!.Centre(container.items[index].Get<Element>()!);
            }));
        return Screens.Full(viewName.ArtifactView, this,
            new SceneObject("halves", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(
            new SceneObject("collection", new Element { Share = 1, Flow = new Column { Gap = 20 } }).With(tabs, grid, emptyButton), card.Build()));
    }

    /// <summary>
    /// Emptying comes first, since going back closes this panel and clears the chosen slot.
    /// </summary>
    static void AssignEmpty()
    {
        ArtifactManager.AssignEmptyArtifact(ArtifactSelectionPanel.chooseForSlotType, ArtifactSelectionPanel.chooseForSlotIndex);
        ViewManager.instance.GoToPreviousView();
    }
}
