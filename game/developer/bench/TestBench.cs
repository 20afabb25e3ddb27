/*
 * Builds a scene in which each development component has its own spot on one island. Build hands
 * out the objects one by one, and the scene needs no other setup code. One Walker is shared: it
 * carries the drone, and TestNavMesh sends it to the clicked point. BuildButtons adds a row whose
 * buttons call the Controller and DebugController that sit on the row itself.
 */
namespace Corvane;

/// <summary>
/// For development: a small island to try things on that are no part of the game. A click sends the drone there, and the buttons lead on to the other scenes.
/// </summary>
static class TestBench
{
    /// <summary>
    /// The farthest object, the angle at (-14, -6), stands about 15.2 from the origin, so a much
    /// smaller island would leave it over the sea.
    /// </summary>
    const float Radius = 24;

    public static readonly SceneTemplate Scene = new("TestBench", 94, Build);

    static readonly Model pointer = new("Pointer") { Shapes.Cone(0.5f, 2).In(Paint.Orange) };

    static IEnumerable<SceneObject> Build()
    {
        yield return new SceneObject("Pools", new PoolManager());
        yield return new SceneObject("Camera", new CameraRig { IgnoresTimeScale = true, Lag = 0 });
        yield return Land.Sea(400);
        yield return Land.Island(Radius, Soil.Deck);
        // Collider and obstacle share the radius 2.2; change them together, or what a ray hits and
        // what a walker avoids will differ.
        foreach (var (x, z) in new (float, float)[] { (-8, 5), (6, 8), (9, -7) })
            yield return new SceneObject("Rock", new CapsuleCollider { Radius = 2.2f, Height = 5 }, Obstacle.Round(2.2f)).With(Scenery.Rocks.Build())
                .At(new(x, 0, z));

        var walker = new Walker();
        yield return new SceneObject("Walker", walker).With(GuardDrone.Template.Build().At(new(0, 2, 0)));
        // As this is an iterator, App.Cameras.Main is read only when the enumeration gets here,
        // after the camera's object has been handed out.
        yield return new SceneObject("Click", new TestNavMesh { cam = App.Cameras.Main, agent = walker });
        yield return new SceneObject("Angle", new Figure(pointer), new Trig { angleInDegrees = 30 }).At(new(-14, 1, -6));
        yield return new SceneObject("Explosions", new explosionTest { explosion = ZoneTemplates.ElectricBurst }).At(new(14, 0, 4));
        yield return new SceneObject("Spawn Point", new DebugSpawnPoint()).At(new(0, 0, -14));
        yield return BuildButtons();
    }

    static SceneObject BuildButtons()
    {
        var (look, scenes) = (new Controller(), new DebugController());
        var row = new SceneObject("Buttons",
            new Element { Spot = Spot.TopLeft, Position = new(15), Size = new(0, 30), FitsWidth = true, Flow = new Row { Gap = 8 } }, look, scenes);
        Add("One material", look.MaterialChanger);
        // Each pass has its own rate, so each button keeps the number it shows. The same holds for
        // the scenes below.
        foreach (var rate in (ReadOnlySpan<int>)[30, 60]) Add($"{rate} fps", () => look.SetTargetFrameRate(rate));
        foreach (var scene in (ReadOnlySpan<SceneTemplate>)[TrainingGround.Scene, EnemyTestingHelper.Scene, OpenWorld.Scene, OperationScenes.Rift])
            Add(scene.Name, () => scenes.LoadScene(scene.Index));
        return row;

        void Add(string text, Action pressed) => row.With(DeveloperButton.Build(new Label { Text = text }, pressed));
    }
}
