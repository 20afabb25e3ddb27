using Slot = EquippableSlotType;
using Stat = ModifierStatType;

/// <summary>
/// The stats of an item, each compared with the item that the hero wears in the same slot. Many screens show one: build it into their layout and call
/// <see cref="Setup"/>.
/// </summary>
public sealed class ItemDetailsPopupStatView : Component
{
    /// <summary>Smaller differences are none.</summary>
    const float LeastDifference = 0.01f;

    /// <summary>In the order in which they are listed.</summary>
    public readonly ItemStatView[] statViews =
    [
        .. new[] { Stat.Damage, Stat.Fire_Rate, Stat.Health, Stat.Attack_Speed, Stat.Crit_Chance, Stat.Range, Stat.Reload_Time, Stat.Clip_Size }
            .Select(stat => new ItemStatView { modifierStatType = stat }),
    ];

    public readonly ItemStatView dpsStatView = new() { modifierStatType = Stat.Damage, customStatTitle = "DPS" };
    public readonly List<AttributeStatView> attributeViews = [];

    public EquippableItem? item;

    public SceneObject Build()
    {
        var list = new SceneObject("stats", new Element { FitsHeight = true, Flow = new Column { Gap = 4 } }, this).With(dpsStatView.Build());
        foreach (var line in statViews) list.With(line.Build());
        return list;
    }

    public void Setup(EquippableItem item)
    {
        this.item = item;
        var equipped = HeroManager.localHero.OrNone()?.shipEquippedItems.GetEquippedItemOfType(item.Type);
        foreach (var line in statViews) Show(line, item, equipped);
        ShowGun(item, equipped);
        AttributeStatView.ShowIn(Object, attributeViews, item, withMinMax: false);
    }

    /// <summary>Every line stays, and says nothing.</summary>
    public void Clear()
    {
        foreach (var line in statViews) line.ShowNone();
    }

    public void ClearAndDisable()
    {
        Clear();
        foreach (var line in statViews) line.Hide();
        dpsStatView.Hide();
        AttributeStatView.ShowIn(Object, attributeViews, null, withMinMax: false);
    }

    /// <summary>
    /// What another item would change: for some stats the hero's own stat, in its unit, for all others the relation between the two items in percent.
    /// </summary>
    public static float GetPercentageDifference(float incomingValue, float equippedValue, Stat statType, Slot[] exceptions)
    {
        if (!statType.ShowDifferenceAsPercentage()) return MathF.Round(ItemStatView.GetPercentageDifference(incomingValue, equippedValue), 3);
        var hero = HeroManager.localHero.OrNone();
        var (without, with) = (hero?.GetBaseModifiedStat(statType, exceptions) ?? 0, hero?.GetBaseModifiedStat(statType, null) ?? 0);
        return MathF.Round(without + incomingValue - with, 3);
    }

    public static void ShowStatOnly(ItemStatView line, ItemStatModifier stat)
    {
        line.Object.IsActive = true;
        line.DisplayStatValue(stat);
    }

    public static void ShowUnidentified(ItemStatView line)
    {
        line.Object.IsActive = true;
        line.SetAsUnknown();
    }

    public static void ShowStatWithComparison(ItemStatView line, ItemStatModifier stat, ItemStatModifier? equipped, Slot slot)
    {
        ShowStatOnly(line, stat);
        if (equipped is null) return;
        var difference = GetPercentageDifference(stat.modifierResults.TotalCalculatedModifierValue, equipped.modifierResults.TotalCalculatedModifierValue,
            stat.modifierStatType, [slot]);
        if (MathF.Abs(difference) < LeastDifference) return;
        line.DisplayStatWithComparsion(stat, difference);
        line.ShowColorOnShipValue(ItemStatView.GetStatComparisonColor(difference));
    }

    static void Show(ItemStatView line, EquippableItem item, EquippableItem? equipped)
    {
        if (Find(item) is not { } stat) line.Hide();
        else if (item.CustomItemData.State == ItemState.unidentified) ShowUnidentified(line);
        else ShowStatWithComparison(line, stat, equipped is null ? null : Find(equipped), item.Type);

        ItemStatModifier? Find(EquippableItem rolled) => rolled.StatModifiers.Find(stat => stat.modifierStatType == line.modifierStatType);
    }

    /// <summary>Of a gun counts what it does in a second, and not how often and how hard it hits.</summary>
    void ShowGun(EquippableItem item, EquippableItem? equipped)
    {
        dpsStatView.Object.IsActive = item.Type == Slot.Weapon;
        if (item.Type != Slot.Weapon) return;
        foreach (var line in statViews)
            if (line.modifierStatType is Stat.Damage or Stat.Fire_Rate) line.Hide();
        if (item.CustomItemData.State == ItemState.unidentified) dpsStatView.SetAsUnknown();
        else dpsStatView.ShowDPS(item, item == equipped ? null : equipped);
    }
}
