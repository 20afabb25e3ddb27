using Corvane.UI;

/// <summary>A value as a row of points; those that the next rank would add stand behind them in another colour.</summary>
public sealed class StatPointDisplay : Component
{
    const int Points = 10;
    const float GrowTime = 0.2f;

    static readonly Color defaultColor = Style.Accent, upgradeColor = Style.Legendary;

    public Vector3 startScale = new(3);
    public float timeBetweenStars = 1;

    readonly Panel[] starList = [.. Enumerable.Range(0, Points).Select(_ => new Panel { Size = new(24, 16), Corner = 5, ShadowSize = 14, TakesTouch = false })];

    public SceneObject Build()
    {
        var row = new SceneObject("points", new Element { Size = new(0, 16), FitsWidth = true, Flow = new Row { Gap = 5 } }, this);
        foreach (var point in starList) row.With(new SceneObject("point", point));
        return row;
    }

    public void Setup(int numberToDisplay, int numberForUpgrade)
    {
        Clean();
        for (var i = 0; i < Math.Min(numberToDisplay + numberForUpgrade, Points); i++) starList[i].Color = i < numberToDisplay ? defaultColor : upgradeColor;
    }

    /// <summary>Only the sockets remain.</summary>
    public void Clean()
    {
        StopRoutines();
        foreach (var point in starList)
        {
            point.Place.StopTweens();
            (point.Color, point.Shadow, point.Place.LocalScale) = (Style.Line, Color.Clear, Vector3.One);
        }
    }

    /// <summary>Lets the new points come in one by one, and then shows what the next rank would add.</summary>
    public void AnimateDisplayButton(int startRank, int endRank, int numberForUpgrade = 0)
    {
        Setup(startRank, 0);
        StartRoutine(Animate(startRank, Math.Min(endRank, Points), numberForUpgrade));
    }

    IEnumerator<Wait> Animate(int from, int to, int numberForUpgrade)
    {
        yield return Wait.RealSeconds(1);
        for (var i = from; i < to; i++)
        {
            var point = starList[i];
            (point.Color, point.Shadow, point.Place.LocalScale) = (defaultColor, defaultColor.WithAlpha(0.8f), startScale);
            point.Place.ScaleTo(1, GrowTime).RealTime();
            yield return Wait.RealSeconds(timeBetweenStars);
        }
        Setup(to, numberForUpgrade);
    }
}
