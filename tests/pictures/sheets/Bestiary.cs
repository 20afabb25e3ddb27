/*
 * Sets up the animated look templates in rows and draws them on the figure stage, first the small
 * ones and then the large ones. Each group is destroyed before the next is made, because the stage
 * gathers whatever stands in the world.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>All enemies beside each other, as large as they are: to see whether one can tell them apart.</summary>
sealed class Bestiary : Sheet
{
    const int Columns = 7;
    const float Gap = 10;

    public override IEnumerable<Picture> Draw()
    {
        foreach (var isLarge in new[] { false, true })
        {
            var looks = App.Templates.All.Where(t => t.Name.EndsWith(" Look") && t.Prototype.Get<Animator>() is not null && IsLarge(t) == isLarge).ToList();
            var (columns, gap) = isLarge ? (3, Gap * 2) : (Columns, Gap);
            // Large looks stand 3 to a row and 20 apart, so number 4 is at (20, 0, -20). The list
            // is needed: a lazy query would create the figures again each time it is walked.
            var shown = looks.Select((look, i) => look.Create(new Vector3(i % columns * gap, 0, -(i / columns) * gap), Turn.Yaw(165))).ToList();
            App.RunFor(0.4f);
            if (Next(isLarge ? "large" : "small"))
                yield return FigureStage.Draw((columns - 1) * gap, (looks.Count - 1) / columns * gap,
                    shown.Select(o => (o.Template!.Name[..^5], o.Place.Position)));
            foreach (var thing in shown) thing.Destroy();
            App.RunFrame(0);
        }
    }

    static bool IsLarge(Template look) => look.Prototype.Get<Figure>()!.Reach.Radius > 9;
}
