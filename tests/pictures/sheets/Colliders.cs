/*
 * Builds a small scene of fixed shapes, triggers and loose bodies, runs the engine so that the
 * bodies can fall and settle, and draws it once. Put makes each object and adds it to the scenes
 * straight away. The whole scene, ColliderView included, has to be in place before App.RunFor, and
 * the picture is gathered only after it.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The shapes that things are felt by, among loose bodies that have come to rest.</summary>
sealed class Colliders : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Put(new(0, -1, 0), new BoxCollider { Size = new(40, 2, 40) });
        Put(new(0, 0, 0), new CapsuleCollider { Radius = 1, Height = 5, Centre = new(0, 2.5f, 0) }, new CharacterMover());
        Put(new(0, 0, 0), new SphereCollider { Radius = 6, IsTrigger = true });
        Put(new(8, 2, 2), new SphereCollider { Radius = 0.4f, IsTrigger = true }, new Body { IsShot = true });
        Put(new(-9, 1.5f, 6), new BoxCollider { Size = new(6, 3, 2) }).Place.Yaw = 30;
        // i % 3 picks the column and i % 2 the depth, so each body starts a little off the one
        // below it: i = 5 gives a sphere at (8.8, 8.5, -6.5).
        for (var i = 0; i < 12; i++)
            Put(new(8 + i % 3 * 0.4f, 1 + i * 1.5f, -7 + i % 2 * 0.5f), i % 3 == 2
                ? new SphereCollider { Radius = 0.7f } : new BoxCollider { Size = new(1.4f) }, new Body());
        Put(default, new ColliderView());
        App.RunFor(8);

        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(Color.Hex("#2A3460")), castsShadow: false);
        var view = new View { Rotation = Turn.Euler(40, 45, 0) };
        view.Position = -view.Forward * 50;
        App.Visuals.Gather(list, view);
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, new Atmosphere());
        yield return picture;
    }

    static SceneObject Put(Vector3 at, params ReadOnlySpan<Component> parts)
    {
        var made = new SceneObject("thing", parts).At(at);
        App.Scenes.Add(made);
        return made;
    }
}
