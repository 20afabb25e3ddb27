using Stat = ModifierStatType;

/// <summary>What the hero can do, as it is whenever the list comes into view.</summary>
public sealed class DetailedStatsView : Component
{
    /// <summary>Smaller differences are none.</summary>
    const float LeastDifference = 0.01f;

    public readonly StatView[] statViews =
    [
        .. new[] { Stat.Health, Stat.Damage, Stat.Fire_Rate, Stat.Attack_Speed, Stat.Crit_Chance, Stat.Range, Stat.Reload_Time, Stat.Clip_Size }
            .Select(stat => new StatView { modifierStatType = stat }),
    ];

    public SceneObject Build()
    {
        var list = new SceneObject("hero stats", new Element { FitsHeight = true, Flow = new Column { Gap = 5 } }, this);
        foreach (var line in statViews) list.With(line.Build(height: 58));
        return list;
    }

    /// <summary>What an item would change if the hero put it on.</summary>
    public void Compare(EquippableItem? item)
    {
        foreach (var line in statViews)
        {
            var difference = item is null or { CustomItemData.State: ItemState.unidentified }
                ? 0 : ShipStatView.GetPercentageDifference(item.GetStatModifier(line.modifierStatType), line.modifierStatType, [item.Type]);
            if (MathF.Abs(difference) < LeastDifference) line.DisplayStatValue();
            else line.DisplayStatWithComparsion(difference);
        }
    }

    protected override void OnEnabled() => Compare(null);
}
