/*
 * Draws one arrangement of robots, rocks, crates and effects under four kinds of ground and air.
 * The overload of Draw that takes a surface puts everything straight into a draw list and needs no
 * scenes, so the places differ only in the surface, stone colour and atmosphere handed to it.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The light and ground of the game's places, seen as the player sees them.</summary>
sealed class Places : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        if (Next("tiles")) yield return Draw(new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") },
            Color.Hex("#8E9BBB"), new Atmosphere());
        // The initializer changes only the named parts of the atmosphere; the others keep the
        // values of a new one, as tiles does throughout.
        if (Next("plates")) yield return Draw(new Surface(Color.Hex("#39357A")) { Pattern = SurfacePattern.Plates, Accent = Color.Hex("#B46BFF") },
            Color.Hex("#5A4FB0"), new Atmosphere
        {
            SunLight = Color.Hex("#C9B8FF"), Ambient = Color.Hex("#6A63B5"), Sky = Color.Hex("#1A1440"), Fog = Color.Hex("#1A1440"),
            Vignette = Color.Hex("#0A0624").WithAlpha(0.6f),
        });
        if (Next("ice")) yield return Draw(new Surface(Color.Hex("#DCEBF7")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#7FE3FF"), PatternSize = 14 },
            Color.Hex("#A9D3EC"), new Atmosphere
        {
            Sky = Color.Hex("#D8EEFA"), Fog = Color.Hex("#D8EEFA"), Vignette = Color.Hex("#2A6A9A").WithAlpha(0.35f),
        });
        if (Next("lava")) yield return Draw(new Surface(Color.Hex("#3A333C")) { Pattern = SurfacePattern.Lava, Accent = Color.Hex("#FF7A22"),
            PatternSize = 12 }, Color.Hex("#57484C"), new Atmosphere
        {
            SunLight = Color.Hex("#FFD0A0"), Ambient = Color.Hex("#7A5A6A"), Sky = Color.Hex("#2A1618"), Fog = Color.Hex("#2A1618"),
            Vignette = Color.Hex("#1A0505").WithAlpha(0.6f),
        });
    }

    public static Picture Draw(in Surface ground, Color stone, Atmosphere air)
    {
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), ground, castsShadow: false);
        Toys.AddRobot(list, new(0, 0, 0), 100, Color.Hex("#F2F5FF"), Color.Hex("#00FFFD"));
        Toys.AddRobot(list, new(14, 0, 9), 235, Color.Hex("#FF4D5E"), Color.Hex("#FFE14D"));
        Toys.AddRobot(list, new(18, 0, -4), 270, Color.Hex("#FF9F43"), Color.Hex("#FF4D5E"), 0.7f);
        Toys.AddRobot(list, new(-4, 0, 20), 170, Color.Hex("#9B5CFF"), Color.Hex("#4CE0A0"), 1.5f);
        for (var i = 0; i < 14; i++)
        {
            // Turning 137.5 degrees a step scatters the rocks without lining them up in spokes,
            // while the distance grows from 22 to 62.3.
            var way = Turn.Yaw(i * 137.5f);
            // The size is read from left to right: i = 1 gives 37 % 5 = 2 and so 1 + 2 * 0.7 =
            // 2.4. It stays between 1 and 3.8.
            Toys.AddRock(list, Vector3.Transform(Vector3.UnitZ, way) * (22 + i * 3.1f), 1 + i * 37 % 5 * 0.7f, stone);
        }
        Toys.AddCrate(list, new(-12, 0, -3), 20, 1.8f, Color.Hex("#3FA9FF"));
        Toys.AddCrate(list, new(-15, 0, 1), 50, 1.4f, Color.Hex("#4CE0A0"));
        AddEffects(list);

        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        // Stepping back 62 along the view's own direction keeps (2, 0, 4) in the middle, so the
        // rotation must be set first.
        view.Position = new Vector3(2, 0, 4) - view.Forward * 62;
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, air);
        return picture;
    }

    static void AddEffects(DrawList list)
    {
        var cyan = Color.Hex("#00FFFD");
        for (var i = 0; i < 3; i++)
        {
            var at = new Vector3(3.5f + i * 3, 2.4f, -0.6f + i * 1.9f);
            // Each ribbon widens from a transparent tail to a bright tip, and the soft sprite sits
            // on that same tip. Change the offset in both places or the glow leaves its shot.
            list.AddRibbon([new(at, 0.1f, cyan.WithAlpha(0)), new(at + new Vector3(1.6f, 0, 1), 0.7f, cyan.Times(2))]);
            list.Add(new Sprite(at + new Vector3(1.6f, 0, 1), new(2.4f), cyan.Times(1.3f), SpriteShape.Soft) { IsLight = true });
        }
        // Ring and faint disc share the spot of the robot at (14, 0, 9). The height of 0.05 lifts
        // them just off the ground, so they don't coincide with it.
        list.Add(new Sprite(new(14, 0.05f, 9), new(12), Color.Hex("#FF4D5E").Times(1.4f), SpriteShape.Ring) { Lies = Quaternion.Identity });
        list.Add(new Sprite(new(14, 0.05f, 9), new(12), Color.Hex("#FF4D5E").WithAlpha(0.2f), SpriteShape.Disc) { Lies = Quaternion.Identity });
        // Place and yaw match the large robot at (-4, 0, 20), so the sector opens the way it
        // faces.
        list.Add(new Sprite(new(-4, 0.05f, 20), new(26), Color.Hex("#FF9F43").WithAlpha(0.6f), SpriteShape.Sector) { Lies = Turn.Yaw(170), Fill = 0.2f });
    }
}
