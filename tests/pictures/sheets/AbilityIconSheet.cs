/*
 * Lays out a round button with icon and title for each ability on one page and draws only the
 * canvas, without a scene or a camera. Nothing calls Next, so the single picture is named after
 * the sheet alone.
 */
using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>The sign of every ability in its colour, as its button shows it.</summary>
sealed class AbilityIconSheet : Sheet
{
    const int Columns = 9, Slot = 130;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        var grid = new SceneObject("page", new Panel { Spot = Spot.All, Color = Style.Ground });
        // Places run from left to right, nine to a row, in steps of 210 across and 200 down:
        // number 10 stands in column 1 of row 1, at (230, 230). Titles are 200 wide, which leaves
        // 10 between neighbours.
        foreach (var (i, data) in App.Definitions.All<AbilityData>().Index())
            grid.With(new SceneObject(data.id,
                new Panel { Spot = Spot.TopLeft, Position = new(20 + i % Columns * (Slot + 80), 30 + i / Columns * (Slot + 70)), Size = new(Slot),
                Corner = Slot / 2, Color = Style.Panel, Border = data.Color }).With(
                new SceneObject("icon", new ImageBox { Size = new(Slot * 0.6f), Image = data.icon, Color = Color.Lerp(data.Color, Color.White, 0.35f) }),
                new SceneObject("name",
                    new Label { Spot = Spot.Bottom, Position = new(0, 28), Size = new(Slot + 70, 24), Text = data.GetTitle(), TypeSize = 18 })));
        App.Scenes.Add(grid);
        App.RunFrame(0.1f);
        var picture = new Picture(1920, 1080);
        picture.DrawCanvas();
        yield return picture;
    }
}
