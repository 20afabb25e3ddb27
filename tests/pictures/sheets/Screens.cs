/*
 * Draws a small toy scene with the game's canvas on top, once without and twice with a screen
 * open. The canvas is built once and shared by the three pictures, so each one sets the visibility
 * of the veil anew.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The display and a screen over the world, on screens of several shapes.</summary>
sealed class Screens : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        App.Load(Assembly.Load("Corvane"));
        CanvasScene.Build();
        // The first two sizes are both 16:9, the third is 4:3.
        yield return Draw(1280, 720, withScreen: false);
        yield return Draw(1920, 1080, withScreen: true);
        yield return Draw(1024, 768, withScreen: true);
    }

    static Picture Draw(int width, int height, bool withScreen)
    {
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") }, castsShadow: false);
        Toys.AddRobot(list, default, 100, Color.Hex("#F2F5FF"), Color.Hex("#00FFFD"));
        Toys.AddRobot(list, new(14, 0, 9), 235, Color.Hex("#FF4D5E"), Color.Hex("#FFE14D"));
        Toys.AddCrate(list, new(-12, 0, -3), 20, 1.8f, Color.Hex("#3FA9FF"));
        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        view.Position = -view.Forward * 62;
        var picture = new Picture(width, height);
        picture.Draw(list, view, new Atmosphere());

        App.Scenes.Find("veil")!.Get<Element>()!.IsHidden = !withScreen;
        // A frame has to run between changing the veil and drawing the canvas, which goes on last,
        // over the finished world.
        App.RunFrame(1 / 60f);
        picture.DrawCanvas();
        return picture;
    }
}
