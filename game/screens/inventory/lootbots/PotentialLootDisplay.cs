/*
 * Shows up to twelve sample items for the selected loot bot and unfolds the stats of a tapped one
 * beside them. Build lays out the tiles and connects their clicks, so it has to run once, before
 * anything else. Setup turns the rarity of the bot into a list of items, which Show spreads over
 * the tiles. A tap goes through ShowStatsView, which fills and measures the stats, to
 * ToggleStatsView, which animates them and tells the listeners.
 */
using Corvane.UI;
using static Rarity;

/// <summary>A sample of what the selected loot bot can give, and the stats of whatever the player taps in it.</summary>
public sealed class PotentialLootDisplay : Component
{
    /// <summary>
    /// The upper limit of a sample, as Show drops whatever goes beyond it. The largest one below,
    /// for the legendary bot, asks for 1 + 1 + 1 + 1 + 7 = 11.
    /// </summary>
    const int Tiles = 12, Columns = 4;
    const float Gap = 12, StatsWidth = 500;

    public readonly List<PotentialLootModule> moduleList = [.. Enumerable.Range(0, Tiles).Select(_ => new PotentialLootModule())];
    public readonly ItemDetailsPopupStatView statsView = new();
    /// <summary>
    /// Pinned by its right edge 16 to the left of the sample, so it grows leftwards. It clips its
    /// children, which lets a change of its width uncover the stats.
    /// </summary>
    public readonly Element statsRect = new() { Spot = Spot.TopLeft with { Pivot = new(1, 0) }, Position = new(-16, 0), IsFree = true, ClipsChildren = true };
    public readonly Label showingText = new() { Size = new(0, 34), TypeSize = Style.Small, Color = Style.Quiet, Across = Align.Start };
    /// <summary>
    /// Both are zero until a tile is tapped, so closing before that leaves the stats without any
    /// size.
    /// </summary>
    public Vector2 openSize, closeSize;

    readonly Label nameOfItem = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Wraps = true, FitsHeight = true, Across = Align.Start };
    readonly Panel stats = Parts.Panel();

    /// <summary>Raised when the stats open beside the sample, and when they close.</summary>
    public event Action<bool>? StatsToggled;

    public SceneObject Build(params ReadOnlySpan<SceneObject> below)
    {
        var ground = Parts.Panel();
        (ground.FitsHeight, ground.Flow) = (true, new Column { Padding = new(24, 22), Gap = 16 });
        // Four cells have only three gaps between them, hence the one taken off, and 48 is the
        // side padding of 24 twice. Cells of 100 would give 4 * 112 - 12 + 48 = 484.
        ground.Size = new(Columns * (ShipInventoryItemSlot.Size + Gap) - Gap + 48, 0);
        var grid = new SceneObject("tiles",
            new Element { FitsHeight = true, Flow = new Grid { Cell = new(ShipInventoryItemSlot.Size), Columns = Columns, Gap = Gap } }, new NameUnderMouse());
        foreach (var tile in moduleList)
        {
            grid.With(tile.Build());
            // A second Build would add the handler again, and one tap would then open and close
            // the stats at once.
            tile.onClickAction += ShowStatsView;
        }
        (stats.Spot, stats.Size, stats.FitsHeight, stats.Color, stats.LowerColor, stats.Flow) =
            (Spot.TopRight, new(StatsWidth, 0), true, Color.Lerp(Style.Ground, Style.Line, 0.4f), Style.Ground, new Column { Padding = new(24, 22), Gap = 14 });
        return new SceneObject("potential", ground, this).With(new SceneObject("showing", showingText), grid).With(below).With(
            new SceneObject("stats", statsRect).With(new SceneObject("ground", stats).With(new SceneObject("name", nameOfItem), statsView.Build())));
    }

    /// <summary>Nothing is shown of a rarity that the bot never gives.</summary>
    public void Setup(Rarity rarity)
    {
        var odds = LootManager.Instance.OrNone()?.GetLootBotPercentages(rarity.rarity);
        (RarityKey Rarity, int Amount, List<ItemType>? Exceptions)[] sample = rarity.rarity switch
        {
            RarityKey.common => [(RarityKey.rare, 2, null), (RarityKey.common, 8, null)],
            RarityKey.rare => [(RarityKey.epic, 1, null), (RarityKey.rare, 3, null), (RarityKey.common, 6, null)],
            RarityKey.epic => [(RarityKey.epic, 4, null), (RarityKey.rare, 6, null), (RarityKey.legendary, 0, null)],
            RarityKey.legendary => [(RarityKey.mythic, 1, null), (RarityKey.legendary, 1, null), (RarityKey.legendary, 1, [ItemType.Pet]),
                (RarityKey.legendary, 1, [ItemType.Pet, ItemType.Artifact]), (RarityKey.epic, 7, null)],
            _ => [],
        };
        // A part goes only if its entry has a chance of zero or less. Without a loot manager there
        // are no odds, and the whole sample is kept.
        sample = Array.FindAll(sample, part => odds?.Find(entry => entry.rarity == part.Rarity) is not { percentage: <= 0 });
        // Each rarity counts once, though legendary can stand in the sample three times. A part
        // with the amount 0 adds no tile but still counts here, as legendary does for the epic
        // bot.
        var total = sample.Select(part => part.Rarity).Distinct().Sum(DataStore.GetNumberOfItemsByRarity);
        showingText.Text = CVLocalization.GetTranslation("ShowingPotential").Replace("{[ITEM_COUNT]}", $"{total}");
        var shown = new List<ItemData>();
        // Each part is added before the next is picked, so later picks can avoid what is already
        // shown.
        foreach (var part in sample) shown.AddRange(Pick(part.Rarity, part.Amount, part.Exceptions, shown));
        Show(shown);
    }

    /// <summary>Mostly something that is not shown yet.</summary>
    static List<ItemData> Pick(RarityKey rarity, int amount, List<ItemType>? exceptions, List<ItemData> shown)
    {
        const int MostTries = 8;
        var found = DataStore.GetRandomItems(rarity, amount, exceptions);
        // One shared item has the whole part drawn again, up to eight times. After that a repeat
        // is accepted, so a rarity with few items can't hold the loop forever.
        for (var i = 0; i < MostTries && found.Exists(shown.Contains); i++) found = DataStore.GetRandomItems(rarity, amount, exceptions);
        return found;
    }

    public void ToggleStatsView(bool enable)
    {
        // Raised at each call, also when closed stats are closed again, so listeners have to bear
        // repeats.
        StatsToggled.Raise(enable);
        statsRect.StopTweens();
        statsRect.SizeTo(enable ? openSize : closeSize, 0.2f).Ease(Ease.OutBack).RealTime();
        if (enable) return;
        // Forgetting the item matters: otherwise the next tap on the same tile would count as the
        // second one and close what is already closed.
        statsView.item = null;
        moduleList.ForEach(tile => tile.SetHighlighted(false));
    }

    /// <summary>The same tile again closes the stats.</summary>
    public void ShowStatsView(PotentialLootModule mod)
    {
        // Tiles raise their click only while they hold an item, so it isn't null here. On a first
        // tap the stats have no item, the comparison fails and they open.
        if (statsView.item?.ItemData == mod.item!.ItemData)
        {
            ToggleStatsView(false);
            return;
        }
        SetHighlighted(mod);
        statsView.Setup(mod.item);
        (nameOfItem.Text, nameOfItem.Color) = (CVLocalization.GetTranslation(mod.item.ItemData.displayName), mod.item.ItemData.rarityData.color);
        // As high as what they tell.
        (openSize, closeSize) = (stats.ActualSize, stats.ActualSize with { X = 0 });
        ToggleStatsView(true);
    }

    public void SetHighlighted(PotentialLootModule mod) => moduleList.ForEach(tile => tile.SetHighlighted(tile == mod));

    void Show(List<ItemData> samples)
    {
        for (var i = 0; i < moduleList.Count; i++)
        {
            // With 10 samples the tiles at index 10 and 11 are hidden.
            moduleList[i].Object.IsActive = i < samples.Count;
            if (i >= samples.Count) continue;
            // Only equipment gets an item and can thus be tapped. Anything else goes to the other
            // Setup, which empties the slot and paints the icon.
            if (samples[i] is EquippableItemData equipment)
            {
                var item = new EquippableItem(equipment);
                item.PredeterminedRollAtLevelForGacha(true);
                // A sample is known, whatever its rarity.
                item.CustomItemData.SetState(ItemState.none);
                moduleList[i].Setup(item, ShipInventoryItemSlot.ParentType.lootbotopening);
            }
            else moduleList[i].Setup(samples[i]);
        }
    }
}
