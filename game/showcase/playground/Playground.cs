/*
 * Builds a small test scene and its touch controls. Build hands over the objects one by one, and
 * from then on the components find each other: PlaygroundStick publishes a push, PlaygroundRobot
 * reads it and fires PlaygroundShot bolts, and a bolt that meets the dummy calls its Hit. The
 * robot looks the dummy up by the name "Dummy", so the two names must stay equal.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>A yard to try the engine in: a robot that walks and shoots, and a dummy that takes it.</summary>
static class Playground
{
    public static readonly SceneTemplate Scene = new("Playground", 90, Build);

    static IEnumerable<SceneObject> Build()
    {
        // Made ahead of its turn, because the camera below needs this same object as its target.
        var robot = new SceneObject("Robot", new CapsuleCollider { Radius = 1.1f, Height = 5, Centre = new(0, 2.5f, 0) }, new CharacterMover(), new PlaygroundRobot());
        // Collider and drawn slab both end at y = 0: -1 + 2/2 and -0.5 + 1/2.
        yield return new SceneObject("Ground", Floor.Rectangle(90, 90), new BoxCollider { Size = new(90, 2, 90), Centre = new(0, -1, 0) },
            new Figure(new Model("Ground") { Shapes.Box(90, 1, 90, 0).At(0, -0.5f, 0).In(new Surface(Color.Hex("#A9B9D8")) { Pattern = SurfacePattern.Tiles }) }));
        yield return robot;
        yield return new SceneObject("Camera", new CameraRig { Target = robot });
        yield return new SceneObject("Dummy", new CapsuleCollider { Radius = 1.2f, Height = 5, Centre = new(0, 2.5f, 0) }, new PlaygroundDummy()).At(new(10, 0, 12), 225);
        foreach (var (template, x, z) in new[] { (Scenery.Crate, 14f, -8f), (Scenery.Crate, 17f, -4f), (Scenery.Barrel, -9f, 14f), (Scenery.Rocks, -16f, -4f), (Scenery.Lamp, 3f, 20f), (Scenery.Plant, -6f, -14f) })
            yield return new SceneObject(template.Name, new PlaygroundThing(template), new BoxCollider { Size = new(3, 3, 3), Centre = new(0, 1.5f, 0) }).At(new(x, 0, z));
        // The button reads Instance only when pressed, by which time the robot has set it in
        // OnCreated.
        yield return new SceneObject("Display", new Element { Spot = Spot.All }).With(
            new SceneObject("stick", new Panel { Spot = Spot.BottomLeft with { Pivot = new(0.5f) }, Position = new(230, -220), Size = new(280), Corner = 140, Color = Style.Panel.WithAlpha(0.35f), Border = Style.Quiet.WithAlpha(0.4f) }, new KeyStick(), new PlaygroundStick()),
            Parts.Round("fire", Icons.Fire, Spot.BottomRight, new(-220, -200), 200, new KeyTouch { Key = Key.Space, TakesWorldClicks = true }, Style.Accent).With(),
            Parts.Button("Wave", () => PlaygroundRobot.Instance.Jump(), isMain: true));
    }
}
