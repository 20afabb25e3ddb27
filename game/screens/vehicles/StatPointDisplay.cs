using Corvane.UI;

/// <summary>A value as a row of points; those that the next rank would add stand behind them in another colour.</summary>
public sealed class StatPointDisplay : Component
{
    const int Points = 10;

    static readonly Color defaultColor = Style.Accent, upgradeColor = Style.Legendary;

    readonly Panel[] starList = [.. Enumerable.Range(0, Points).Select(_ => new Panel { Size = new(24, 16), Corner = 5, TakesTouch = false })];

    public SceneObject Build()
    {
        var row = new SceneObject("points", new Element { Size = new(0, 16), FitsWidth = true, Flow = new Row { Gap = 5 } }, this);
        foreach (var point in starList) row.With(new SceneObject("point", point));
        return row;
    }

    public void Setup(int numberToDisplay, int numberForUpgrade)
    {
        for (var i = 0; i < starList.Length; i++) starList[i].Color = i < numberToDisplay ? defaultColor : i < numberToDisplay + numberForUpgrade ? upgradeColor : Style.Line;
    }
}
