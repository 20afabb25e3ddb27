/*
 * Pages through the templates that hold a figure, 24 to a picture, creating copies on a grid,
 * drawing them with their names and destroying them before the next page.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every template that shows a figure, seen as the player sees it, with its name.</summary>
sealed class Models : Sheet
{
    const int Columns = 6;
    const int Rows = 4;
    const float Gap = 11;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        App.Scenes.Add(new SceneObject("operations", new RiftManager()));
        foreach (var page in App.Templates.All.Where(t => t.Prototype.GetBelow<Figure>() is not null).Chunk(Columns * Rows))
        {
            // ToList creates the copies now and once; a lazy query would create new ones at each
            // pass over it.
            var shown = page.Select((template, i) => template.Create(Spot(i % Columns, i / Columns), Turn.Yaw(200))).ToList();
            App.RunFor(0.2f);
            // Integer division gives the last row in use: 8 figures make 7 / 6 = 1, a depth of 11.
            if (Next(page[0].Name))
                yield return FigureStage.Draw((Columns - 1) * Gap, (shown.Count - 1) / Columns * Gap, shown.Select(o => (o.Template!.Name, o.Place.Position)));
            foreach (var thing in shown) thing.Destroy();
            App.RunFrame(0);
        }
    }

    static Vector3 Spot(int column, int row) => new(column * Gap, 0, -row * Gap);
}
