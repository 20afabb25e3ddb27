/*
 * Lays the catalogue out in pages of up to fifty slots, one picture a page. Draw puts a page of
 * slots made by Show into the scenes, runs a frame, draws the canvas and takes the page away
 * before the next.
 */
using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>The icon of everything in the catalogue, as slots of a bag show it.</summary>
sealed class ItemIcons : Sheet
{
    /// <summary>
    /// Ten columns end at 20 + 9 * 190 + 184 = 1914 of 1920, and five rows at 16 + 4 * 212 + 184 =
    /// 1048 of 1080, so a larger slot would run off the picture.
    /// </summary>
    const int Columns = 10;
    const int Rows = 5;
    const int Slot = 184;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        // Show reads the rarity's colour and the icon, so items lacking either are dropped before
        // paging.
        foreach (var page in App.Definitions.All<VisualizableObject>().Where(item => item.rarityData is not null && item.icon is not null)
            .Chunk(Columns * Rows))
        {
            var grid = new SceneObject("page", new Panel { Spot = Spot.All, Color = Style.Ground });
            for (var i = 0; i < page.Length; i++) grid.With(Show(page[i], new Vector2(20 + i % Columns * (Slot + 6), 16 + i / Columns * (Slot + 28))));
            App.Scenes.Add(grid);
            App.RunFrame(0.1f);
            var picture = new Picture(1920, 1080);
            picture.DrawCanvas();
            Next(page[0].Id);
            yield return picture;
            // Runs once the caller asks for more, and keeps pages from piling up.
            grid.Destroy();
            App.RunFrame(0.1f);
        }
    }

    static SceneObject Show(VisualizableObject item, Vector2 at)
    {
        var color = item.rarityData.color;
        return new SceneObject(item.Id,
            new Panel { Spot = Spot.TopLeft, Position = at, Size = new(Slot), Corner = 24, Color = Color.Lerp(Style.Ground, color, 0.45f),
            LowerColor = Color.Lerp(Style.Ground, color, 0.14f), Border = color, BorderWidth = 4 }).With(
            new SceneObject("icon", new ImageBox { Size = new(Slot - 24), Image = item.icon }),
            new SceneObject("name",
                new Label { Spot = Spot.Bottom, Position = new(0, 24), Size = new(Slot, 22), Text = (item as ServerObject)?.displayName ?? item.Id,
                TypeSize = 16 }));
    }
}
