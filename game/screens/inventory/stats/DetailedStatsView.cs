using Stat = ModifierStatType;

/// <summary>What the hero can do, as it is whenever the list comes into view.</summary>
public sealed class DetailedStatsView : Component
{
    public readonly StatView[] statViews =
    [
        .. new[] { Stat.Health, Stat.Damage, Stat.Fire_Rate, Stat.Attack_Speed, Stat.Crit_Chance, Stat.Range, Stat.Reload_Time, Stat.Clip_Size }
            .Select(stat => new StatView { modifierStatType = stat }),
    ];

    public SceneObject Build()
    {
        var list = new SceneObject("hero stats", new Element { FitsHeight = true, Flow = new Column { Gap = 5 } }, this);
        foreach (var line in statViews) list.With(line.Build(height: 50));
        return list;
    }

    protected override void OnEnabled()
    {
        foreach (var line in statViews) line.DisplayStatValue();
    }
}
