/*
 * Provides the scenery behind a vehicle in two separate pieces: a still image of the hall and a
 * live turntable in front of it. Build merges the hall model, turns it into an image and adds a
 * camera for the room; BuildTable makes a 3D view with the table and gives back the spot where a
 * vehicle is put. Both pieces use the same look and are modelled around the same origin, which is
 * why the live table seems to stand on the painted floor.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>The hall where the vehicles stand: a turntable before large doors.</summary>
static class Hangar
{
    /// <summary>
    /// Both the lamp holders and the lamps count with this; with 7 the offset is 3, so (i - 3) * 8
    /// runs from -24 to 24 and the row stays centred for other counts too.
    /// </summary>
    const int Ribs = 7;

    static readonly Vector3 middle = new(-5.6f, 2.6f, 0);

    static readonly Surface wall = new(Color.Hex("#34406E")), otherWall = new(Color.Hex("#2D3862")), floor = new(Color.Hex("#4B5787")),
        seam = new(Color.Hex("#3C4772")), door = Paint.Lined("#5A69A0"), warning = Paint.Lined("#FFB02E"), lamp = Paint.Light("#BFE9FF");

    /// <summary>
    /// The floor's upper side lies at y = -0.5 (centre -0.7, half height 0.2), and whatever stands
    /// on it is placed from there. Wall boxes are 5 wide at steps of 5.05, which leaves a thin
    /// joint. A door 8 wide around x = 4.5 begins at 0.5, so the light strip 1 wide at x = 0 just
    /// fills the opening.
    /// </summary>
    static readonly Model hall = new("Hangar")
    {
        Enumerable.Range(0, 12).Select(i => Box(5, 20, 0.4f, 0.04f).At((i - 5.5f) * 5.05f, 9, -13).In(i % 2 == 0 ? wall : otherWall)),
        Box(64, 0.4f, 40, 0).At(0, -0.7f, 4).In(floor), Enumerable.Range(-5, 11).Select(i => Box(0.1f, 0.02f, 40, 0).At(i * 5.6f, -0.48f, 4).In(seam)),
        // The doors, a hand's breadth open.
        Both(Box(8, 12.4f, 0.8f, 0.08f).At(4.5f, 5.8f, -12.4f).In(door), Box(7, 0.5f, 0.3f).At(4.5f, 3, -11.9f).In(Paint.Frame),
            Box(7, 0.5f, 0.3f).At(4.5f, 8.6f, -11.9f).In(Paint.Frame), Box(0.7f, 13.4f, 1.2f).At(9, 6, -12.2f).In(Paint.Frame)),
        Box(1, 12.2f, 0.2f, 0).At(0, 5.8f, -12.5f).In(Paint.Light("#FFD9A0")), Box(18.8f, 1, 1.4f).At(0, 12.6f, -12.1f).In(Paint.Frame),
        Enumerable.Range(-4, 9).Select(i => Box(0.9f, 0.5f, 0.2f).At(i * 2, 12.6f, -11.3f).Turned(0, 0, 24).In(warning)),
        Enumerable.Range(0, Ribs).Select(i => Cylinder(0.5f, 1.1f, 0.6f).At((i - (Ribs - 1) / 2f) * 8, 16, -6).In(Paint.Frame)),
        Enumerable.Range(0, Ribs).Select(i => Sphere(0.5f, 8).At((i - (Ribs - 1) / 2f) * 8, 15.3f, -6).In(lamp)),
        // What every workshop has too much of.
        Box(3, 2.4f, 2.4f, 0.08f).At(14.6f, 0.7f, -9).In(Paint.Orange), Box(2.2f, 1.8f, 2, 0.08f).At(14.3f, 2.8f, -9.2f).Turned(0, 18, 0).In(Paint.Steel),
        Enumerable.Range(0, 3).Select(i => Ring(1.3f, 0.8f, 0.5f, 16).At(-14.4f, -0.1f + i * 0.82f, -8.6f).In(Paint.Frame)),
        Cylinder(0.9f, 2.4f).At(-17.4f, 0.7f, -9).In(Paint.Red), Cylinder(0.9f, 2.4f).At(-19.6f, 0.7f, -8.4f).In(Paint.Teal),
    };

    /// <summary>
    /// The base is 0.4 high around y = -0.3, so it rests on the hall floor at -0.5. The eight steel
    /// plates lie 3.6 from the centre at steps of 45 degrees, each turned by the angle of its own
    /// direction so that it points outwards.
    /// </summary>
    static readonly Model table = new("Turntable")
    {
        Cylinder(5.6f, 0.4f, sides: 40).At(0, -0.3f, 0).In(Paint.Frame), Ring(5.7f, 0.3f, 0.94f, 40).At(0, -0.2f, 0).In(warning),
        Ring(4.6f, 0.06f, 0.96f, 40).At(0, -0.08f, 0).In(Paint.CyanLight),
        Enumerable.Range(0, 8).Select(i => Box(0.3f, 0.06f, 1.2f).In(Paint.Steel).Turned(0, i * 45, 0)
            with { Position = Turn.Direction(i * 45) * 3.6f + new Vector3(0, -0.08f, 0) }),
    };

    /// <summary>Everybody looks at the hall from the same place, so that vehicles stand in it that were drawn by themselves.</summary>
    static readonly View look = new() { FieldOfView = 24 };

    public static SceneObject Build() => new("hangar", new ImageBox { Spot = Spot.All, Image = ModelImage.Of(hall.Merge(), look) },
        new RoomCamera(look, 12, (middle, 38), (middle, 48)));

    /// <summary>The turntable, on which something stands and goes round.</summary>
    public static SceneObject BuildTable(out SceneObject place)
    {
        place = new SceneObject("place");
        // The place hangs below the turntable, so whatever is put into it turns along.
        // VehicleModule takes the turntable as the first child of the returned view, so it must
        // stay first.
        var turning = new SceneObject("turntable", new Figure(table)).With(place);
        return new SceneObject("view", new ModelBox { Spot = Spot.All, View = look }).With(turning);
    }
}
