/*
 * Lays out the icons of two classes in a grid, each above its field name. They are found by
 * reflection, so a new public field of type Icon appears without a change here. The fields have to
 * be static, because their values are read without an instance.
 */
using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>Every sign by its name. Whoever needs one finds here whether it is there, or what it must not look like.</summary>
sealed class SignSheet : Sheet
{
    const int Columns = 14, Slot = 132;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        var grid = new SceneObject("page", new Panel { Spot = Spot.All, Color = Style.Ground });
        var signs = new[] { typeof(Icons), typeof(StatIcons) }.SelectMany(type => type.GetFields()).Where(field => field.FieldType == typeof(Icon));
        // The index fills rows from the left: sign 13 starts at x 1752 and ends at 1884, and sign
        // 14 begins the second row at x 36, y 156.
        foreach (var (i, field) in signs.Index())
            grid.With(new SceneObject(field.Name,
                new Element { Spot = Spot.TopLeft, Position = new(36 + i % Columns * Slot, 24 + i / Columns * Slot), Size = new(Slot) }).With(
                new SceneObject("sign",
                    new ImageBox { Spot = Spot.Top, Position = new(0, 10), Size = new(72), Image = (Icon)field.GetValue(null)!, Color = Style.Text }),
                new SceneObject("name",
                    new Label { Spot = Spot.BottomEdge, Position = new(0, -12), Size = new(-8, 26), Text = field.Name, TypeSize = Style.Tiny,
                    Color = Style.Quiet })));
        App.Scenes.Add(grid);
        App.RunFrame(0.1f);
        var picture = new Picture(1920, 1080);
        picture.DrawCanvas();
        yield return picture;
    }
}
