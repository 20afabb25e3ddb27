/*
 * Shows a tile for each crafting item in the player's inventory and rebuilds them all when
 * PlayfabManager reports a change. Setup picks the items and hands them to Show, which replaces
 * the old tiles, fills the new ones and scrolls back to the start. Build must come first, because
 * Show looks for the ScrollView on the object that Build attaches this component to.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>A grid of the materials that the player has collected. It follows what the server says.</summary>
public class InventoryCollectableContainer(float tileSize = ItemModule.Size) : Component
{
    const float Gap = 14;

    public readonly List<ItemModule> items = [];

    /// <summary>Whether there is always something selected.</summary>
    public bool selectFirstElement = true;

    /// <summary>As many as fit.</summary>
    public int Columns => items.Count(tile => tile.Get<Element>()!.CanvasArea.Start.Y == items[0].Get<Element>()!.CanvasArea.Start.Y);

    readonly SceneObject grid = new("grid", new Element { Flow = new Grid { Cell = new(tileSize), Gap = Gap, Padding = new(6) } }, new NameUnderMouse());

    public SceneObject Build()
    {
        var scroll = Parts.Scroll(grid);
        scroll.Add(this);
        return scroll;
    }

    /// <summary>
    /// An owned item without a known definition drops out here, as a null type never equals
    /// CRAFTING_ITEM. That is why the definition can be taken as present when the tile is filled.
    /// </summary>
    public virtual void Setup() =>
        Show(PlayfabManager.InventoryItems.Select(owned => (Owned: owned, Definition: DataStore.GetServerObjectById(owned.ItemId)))
            .Where(found => found.Definition?.serverObjectType == ServerObjectType.CRAFTING_ITEM), found =>
        {
            var tile = new ItemModule(tileSize);
            return (tile, () => tile.Setup(found.Definition!, found.Owned.RemainingUses));
        });

    /// <summary>The whole inventory was read anew.</summary>
    public void Setup(List<ItemInstance> inventory)
    {
        Setup();
        SelectFirstElement();
    }

    public void Clean()
    {
        foreach (var tile in items) tile.Object.Destroy();
        items.Clear();
    }

    /// <summary>
    /// Does nothing when the grid is empty.
    /// </summary>
    public void SelectFirstElement()
    {
        if (items.Count > 0) items[0].OnSelected();
    }

    /// <summary>Makes a tile for each thing, and fills it once it stands.</summary>
    protected void Show<T>(IEnumerable<T> things, Func<T, (ItemModule Tile, Action Fill)> make)
    {
        Clean();
        grid.Fill(things, thing =>
        {
            var (tile, fill) = make(thing);
            var made = tile.Build();
            items.Add(tile);
            fill();
            return made;
        });
        Get<ScrollView>()!.MoveTo(default);
    }

    protected override void OnCreated()
    {
        Setup();
        if (selectFirstElement) SelectFirstElement();
        // The signature of each event decides which Setup overload it gets; the one that takes the
        // list also selects the first tile again.
        PlayfabManager.E_GetUserInventorySuccess += Setup;
        PlayfabManager.E_ModifyRemainingUsesSuccess += Setup;
    }

    /// <summary>
    /// The events belong to the PlayfabManager class and outlive this component. Without these
    /// lines they would keep it in memory and call Setup on a destroyed grid.
    /// </summary>
    protected override void OnDestroyed()
    {
        PlayfabManager.E_GetUserInventorySuccess -= Setup;
        PlayfabManager.E_ModifyRemainingUsesSuccess -= Setup;
    }
}
