/*
 * Shows the paragon slots in a grid and the number of points still to spend. Opening the panel or
 * a change of season runs ShowPoints, which sets up each module from the hero's current
 * allocation. After that the modules change the allocation themselves and raise PointsChanged, to
 * which the panel answers by renewing the spare count alone. Closing marks the points as dirty and
 * saves.
 */
using Corvane.UI;

/// <summary>Where the points of the season go: six slots, each of which takes them while an artifact lies in it.</summary>
public sealed class ParagonPanel : UIPanel
{
    const int Columns = 2;

    static readonly ViewPart Part = new(() => new ParagonPanel().Build(), viewName.paragonView);

    /// <summary>
    /// Sorted by slot index, because Build cuts this array into rows in the order it has.
    /// </summary>
    public readonly ParagonPointModule[] modules =
        [.. App.Definitions.All<ParagonPointData>().OrderBy(slot => slot.slotIndex).Select(slot => new ParagonPointModule(slot))];
    public readonly Label unspentPointsText = new() { Size = new(0, 60), FitsWidth = true, TypeSize = Style.Title, Weight = TypeWeight.Bold,
        Color = Style.Accent };

    static CurrentParagonPoints? Points => HeroManager.localHero.OrNone()?.currentParagonPoints;

    /// <summary>
    /// Without a hero the interpolated null gives an empty text.
    /// </summary>
    public void UpdateUnspentText() => unspentPointsText.Text = $"{Points?.SparePoints()}";

    protected override void OnCreated()
    {
        foreach (var module in modules) module.PointsChanged += UpdateUnspentText;
        PlayfabManager.E_PlayerChangedSeason += ShowPoints;
    }

    /// <summary>
    /// The season event is static and would keep a destroyed panel reachable, so the handler has to
    /// be taken off again.
    /// </summary>
    protected override void OnDestroyed() => PlayfabManager.E_PlayerChangedSeason -= ShowPoints;

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        ShowPoints();
    }

    /// <summary>The next save writes the record of the class.</summary>
    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        Points?.IsDirty = true;
        ArtifactSelectionPanel.Save();
    }

    void ShowPoints()
    {
        foreach (var module in modules) module.Setup();
        UpdateUnspentText();
    }

    SceneObject Build()
    {
        var grid = new SceneObject("slots", new Element { Share = 1, Flow = new Column { Gap = 24 } });
        foreach (var row in modules.Chunk(Columns))
        {
            var line = new SceneObject("row", new Element { Share = 1, Flow = new Row { Gap = 24, Across = Align.Stretch } });
            foreach (var module in row) line.With(module.Build());
            grid.With(line);
        }
        return Screens.Full(viewName.paragonView, this,
            Parts.Row(Parts.Words("ParagonHint", Style.Body, Style.Quiet).Wide(), Parts.Words("SparePoints", Style.Body, Style.Text, TypeWeight.SemiBold),
            new SceneObject("points", unspentPointsText)), grid);
    }
}
