/*
 * Compares the hero's present stats with those it would have after swapping one slot for a given
 * item. Setup writes truncated numbers into the large views through ShowMain, while the lines get
 * a percentage through GetPercentageDifference and EvaulateDifference or fall back to ShowCurrent.
 * Stats are read from the local hero on each call and not kept, so Setup has to run again when the
 * hero or the item changes.
 */
using Corvane.UI;
using Stat = ModifierStatType;

/// <summary>
/// What would become of the hero's stats if it wore an item in the place of what is there now. Where nothing changes, the stat itself stands.
/// </summary>
public sealed class ShipStatView : Component
{
    /// <summary>Only larger differences count.</summary>
    const float Least = 0.01f;

    public static readonly Color positiveUIColor = Style.Good, negativeUIColor = Style.Danger, neutralUIColor = Style.Quiet;

    /// <summary>What matters most stands there in numbers, and everything below it in percent.</summary>
    public readonly MainStatView[] mainStats = [new() { modifierStatType = Stat.Health }, new() { modifierStatType = Stat.Damage }];

    public readonly SelectedItemStat[] statViews =
        [.. new[] { Stat.Health, Stat.Damage, Stat.Attack_Speed, Stat.Crit_Chance }.Select(stat => new SelectedItemStat { modifierStatType = stat })];

    public SceneObject Build()
    {
        var list = new SceneObject("hero", new Element { FitsHeight = true, Flow = new Column { Gap = 8 } }, this)
            .With(Parts.Words("Your hero with it", Style.Small, Style.Quiet, TypeWeight.Bold),
            Parts.Pair([.. mainStats.Select(stat => stat.Build())]));
        foreach (var line in statViews) list.With(line.Build());
        return list;
    }

    public void Setup(EquippableItem? data, EquippableSlotType equippableType)
    {
        foreach (var stat in mainStats) ShowMain(stat, data, equippableType);
        foreach (var line in statViews)
        {
            if (data is null) ShowCurrent(line);
            else if (data.CustomItemData.State == ItemState.unidentified) line.SetAsUnknown();
            else EvaulateDifference(GetPercentageDifference(data.GetStatModifier(line.modifierStatType), line.modifierStatType, [equippableType]), line);
        }
    }

    public void ShowNoItem()
    {
        foreach (var stat in mainStats) stat.ShowNone();
        foreach (var line in statViews) line.ShowNone();
    }

    /// <summary>In percent of the whole stat, or in percentage points where the stat is a percentage.</summary>
    public static float GetPercentageDifference(float modifier, Stat type, EquippableSlotType[] exceptions)
    {
        // The slot in exceptions is left out of the first sum, so that the item worn there does
        // not count beside the new one. With 200 now, 150 without the slot and a modifier of 80,
        // after is 230 and the result 15 percent.
        var (after, now) = (Base(type, exceptions) + modifier, Base(type, null));
        // A stat of zero has no percentage, so it yields 0, which EvaulateDifference treats as no
        // change.
        return MathF.Round(type.ShowDifferenceAsPercentage() ? after - now : now == 0 ? 0 : (after - now) / now * 100, 3);
    }

    public static void EvaulateDifference(float difference, SelectedItemStat line)
    {
        if (MathF.Abs(difference) <= Least)
        {
            ShowCurrent(line);
            return;
        }
        line.DisplayDifferenceValue(difference);
        line.ShowColorOnShipValue(difference > 0 ? StatColor.Positive : StatColor.Negative);
    }

    static void ShowMain(MainStatView view, EquippableItem? item, EquippableSlotType slot)
    {
        var stat = view.modifierStatType;
        // Both sides are truncated before subtracting, so the difference fits the whole numbers on
        // screen: 120.9 now and 125.2 after give 120 and +5, not +4.3.
        var now = MathF.Truncate(Base(stat, null));
        view.DisplayCurrentValue(now);
        if (item is null or { CustomItemData.State: ItemState.unidentified }) view.HideDifference();
        else view.DisplayDifferenceValue(MathF.Truncate(Base(stat, [slot]) + item.GetStatModifier(stat)) - now);
    }

    static void ShowCurrent(SelectedItemStat line)
    {
        line.DisplayStatValue(Base(line.modifierStatType, null));
        // The lines are reused from item to item, so the colour of an earlier comparison has to be
        // reset.
        line.ShowColorOnShipValue(StatColor.Neutral);
    }

    /// <summary>
    /// Without a local hero the stat counts as 0.
    /// </summary>
    static float Base(Stat type, EquippableSlotType[]? exceptions) => HeroManager.localHero.OrNone()?.GetBaseModifiedStat(type, exceptions) ?? 0;
}
