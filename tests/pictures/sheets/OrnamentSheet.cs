/*
 * Sets circles, a curve and two boards side by side in an otherwise bare world and draws them in
 * one picture. The components are added to the scenes, time runs briefly so that they can update,
 * and the gathered visuals are drawn over a floor that is added by hand.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// Small visual components that wait for a place in the world: circles, curves, boards that face the camera, and a backdrop that takes on colours.
/// </summary>
sealed class OrnamentSheet : Sheet
{
    static readonly Color cyan = Color.Hex("#00FFFD"), orange = Color.Hex("#FF8A2B"), violet = Color.Hex("#B46BFF");

    public override IEnumerable<Picture> Draw()
    {
        App.Start(new AppOptions { Seed = 1 });
        // The index picks the colour, so the three colours allow for at most three axes. The
        // circles stand at x = -18, -6 and 6.
        foreach (var (i, axis) in Enum.GetValues<DrawCircle.Axis>().Index())
            App.Scenes.Add(new SceneObject("circle",
                new DrawCircle { _axis = axis, _horizRadius = 5, _vertRadius = 3, color = new[] { cyan, orange, violet }[i] }).At(new(i * 12 - 18, 4, 0)));

        var curve = new CurvedLineRenderer { color = cyan, width = 0.5f };
        // Heights alternate between 1 and 6, which makes the curve bend at each station: i = 3
        // stands at (-1, 6, -10). Only the places are used; the stations are not added to the
        // scenes.
        var stations = Enumerable.Range(0, 7).Select(i => new SceneObject("station").At(new(i * 5 - 16, 1 + i % 2 * 5, -10))).ToArray();
        App.Scenes.Add(new SceneObject("line", curve));
        curve.SetPointsFromPositions([.. stations.Select(station => station.Place)], 5, stations.Length, 0.4f);

        var board = new Model("Board") { Corvane.Engine.Shapes.Box(5, 3, 0.2f).In(new Surface(orange)), Corvane.Engine.Shapes.Box(4, 0.4f, 0.3f).At(0, 0.4f, 0)
            .In(new Surface(Color.White)) };
        // The boards start a quarter turn apart, at z = -10 and 90 / 9 - 10 = 0, so the picture
        // tells whether LookAtCamera turned both.
        foreach (var yaw in (float[])[0, 90]) App.Scenes.Add(new SceneObject("board", new Figure(board), new LookAtCamera()).At(new(16, 4, yaw / 9 - 10), yaw));

        var view = App.Cameras.Main;
        view.Towards(new(0, 2, -2), 62, 45, 60);
        App.RunFor(0.2f);
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(Color.Hex("#2A2440")), castsShadow: false);
        App.Visuals.Gather(list, view);
        var picture = new Picture(900, 520);
        picture.Draw(list, view, App.Atmosphere);
        yield return picture;
    }
}
