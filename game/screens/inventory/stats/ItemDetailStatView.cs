/*
 * Lists the rolled stats of an item with their ranges, and its attribute below them. Build creates
 * a line for each stat once, and Setup then fills or hides these same lines for every new item, so
 * Build has to come first.
 */
using Corvane.UI;
using Stat = ModifierStatType;

/// <summary>All that an item was rolled to, with the ranges.</summary>
public sealed class ItemDetailStatView : Component
{
    public readonly RollStatView[] statViews =
    [
        .. new[] { Stat.Damage, Stat.Fire_Rate, Stat.Health, Stat.Attack_Speed, Stat.Crit_Chance, Stat.Range, Stat.Reload_Time, Stat.Clip_Size }
            .Select(stat => new RollStatView { modifierStatType = stat }),
    ];

    /// <summary>
    /// ShowIn destroys the old row and leaves at most one here.
    /// </summary>
    public readonly List<AttributeStatView> attributeViews = [];

    public SceneObject Build()
    {
        var list = new SceneObject("rolls", new Element { FitsHeight = true, Flow = new Column { Gap = 8 } }, this)
            .With(Parts.Words("Rolled", Style.Small, Style.Quiet, TypeWeight.Bold));
        foreach (var line in statViews) list.With(line.Build());
        return list;
    }

    public void Setup(EquippableItem? item)
    {
        // Null leaves the lines as they were.
        if (item is null) return;
        foreach (var line in statViews)
        {
            // A stat that the item lacks, or whose total is 0 or less, has its line hidden.
            if (item.StatModifiers.Find(stat => stat.modifierStatType == line.modifierStatType) is { modifierResults.TotalCalculatedModifierValue: > 0 } stat)
                line.CalculateOverall(stat);
            else line.Hide();
        }
        AttributeStatView.ShowIn(Object, attributeViews, item, withMinMax: true);
    }
}
