using Corvane.UI;

/// <summary>A scrolling grid of items, of which one can be selected. It never moves an item: it announces what is selected, and its screen acts.</summary>
public abstract class ItemGrid : Component
{
    const int Columns = 4, EmptyCells = 4;
    const float Gap = 12;

    readonly NameUnderMouse names = new();
    readonly SceneObject grid;
    readonly Label count = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };

    readonly SceneObject hint = new("hint", new Label { TypeSize = Style.Small, Color = Style.Quiet, Wraps = true, FitsHeight = true, IsFree = true,
        Spot = Spot.Middle, Size = new(Columns * ShipInventoryItemSlot.Size - 80, 0), TakesTouch = false });

    /// <summary>In the order of the list that they show.</summary>
    public readonly List<InventoryItemSlot> items = [];

    protected ItemGrid()
    {
        grid = new("grid", new Element { Flow = new Grid { Cell = new(ShipInventoryItemSlot.Size), Columns = Columns, Gap = Gap, Padding = new(6) } }, names);
        names.Pointed += tile => Pointed.Raise(tile?.Get<InventoryItemSlot>()?.item);
    }

    /// <summary>Another item is under the mouse, or none.</summary>
    public event Action<EquippableItem?>? Pointed;

    /// <summary>What is said where nothing is.</summary>
    public required string Advice { get; init; }

    protected InventoryItemSlot? Selected { get; private set; }

    protected abstract ShipInventoryItemSlot.ParentType Kind { get; }

    /// <summary>Whether the arrow keys come to it while nothing in it is selected.</summary>
    protected virtual bool BeginsByKeys => true;

    /// <summary>How much there is, and how much there can be.</summary>
    protected abstract (int Count, int Capacity) Room { get; }

    public SceneObject Build(string term, Icon icon)
    {
        var ground = Parts.Panel();
        (ground.Size, ground.Flow) = (new(Columns * (ShipInventoryItemSlot.Size + Gap) + 44, 0), new Column { Padding = new(20, 20, 20, 8), Gap = 14 });
        hint.Add(new Wording(Advice));
        return new SceneObject(term, ground, this,
            new ArrowKeys(() => Columns, () => Selected is null ? -1 : items.IndexOf(Selected),
                () => Selected is null && !BeginsByKeys ? 0 : items.Count, GoTo))
            .With(
            hint,
            Parts.Row(new SceneObject("icon", new ImageBox { Image = icon, Size = new(34), Color = Style.Accent }), Parts.Words(term, weight: TypeWeight.Bold),
                new SceneObject("space", new Element { Share = 1 }), new SceneObject("count", count)),
            Parts.Scroll(grid));
    }

    /// <summary>Shows these items, none of them selected.</summary>
    public virtual void Setup(List<EquippableItem>? list)
    {
        RemoveAllSlots();
        if (list is null) SetupEmpty();
        else grid.Fill(list, MakeCell);
        grid.GetAbove<ScrollView>()!.MoveTo(default);
        UpdateItemCount();
    }

    /// <summary>Cells that only hold the place of items.</summary>
    public void SetupEmpty()
    {
        for (var i = 0; i < EmptyCells; i++)
        {
            var cell = new InventoryItemSlot();
            grid.With(cell.Build());
            cell.Setup(null, ShipInventoryItemSlot.ParentType.unknown);
        }
    }

    public void RemoveAllSlots()
    {
        foreach (var cell in grid.Children.ToArray()) cell.Destroy();
        items.Clear();
        Selected = null;
    }

    public void AddSlot(EquippableItem item)
    {
        grid.With(MakeCell(item));
        UpdateItemCount();
    }

    public void UpdateItemCount()
    {
        count.Text = $"{Room.Count}/{Room.Capacity}";
        hint.IsActive = items.Count == 0;
    }

    public int GetSlotIndex(InventoryItemSlot slot) => items.IndexOf(slot);

    /// <summary>The cell that takes the place of one that is gone: the next, or the one before.</summary>
    public InventoryItemSlot? TryGetNewSlot(int index) => items.ElementAtOrDefault(index) ?? items.ElementAtOrDefault(index - 1);

    public void SetNewSelectedSlot(int desiredIndex)
    {
        Select(TryGetNewSlot(desiredIndex));
        Announce(Selected);
    }

    /// <summary>The player's choice. Whoever hears of it may drop the selection at once.</summary>
    public virtual void SelectSlot(InventoryItemSlot slot)
    {
        Selected?.IsSelected = false;
        Selected = slot;
        Announce(slot);
        Selected?.IsSelected = true;
    }

    protected abstract void Announce(InventoryItemSlot? slot);

    protected abstract void OnCellClicked(InventoryItemSlot slot);

    protected virtual InventoryItemSlot MakeSlot() => new();

    protected void Select(InventoryItemSlot? slot)
    {
        Selected?.IsSelected = false;
        Selected = slot;
        slot?.IsSelected = true;
    }

    protected void Remove(InventoryItemSlot slot)
    {
        if (slot == Selected) Select(null);
        items.Remove(slot);
        slot.Object.Destroy();
        UpdateItemCount();
    }

    protected override void OnCreated() => UpdateItemCount();

    void GoTo(int index)
    {
        OnCellClicked(items[index]);
        grid.GetAbove<ScrollView>()!.Centre(items[index].Get<Element>()!);
    }

    SceneObject MakeCell(EquippableItem item)
    {
        var cell = MakeSlot();
        var made = cell.Build();
        cell.Setup(item, Kind);
        cell.SlotSelected += OnCellClicked;
        items.Add(cell);
        return made;
    }
}
