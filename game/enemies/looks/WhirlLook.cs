/*
 * Stacks five turning rings into a funnel, with a rotor on top and a pair of eyes in front. Layer
 * builds the rings when the model is made; Spin and Turning later move the same rings through
 * shared handles, so the handles must be set before the model. Turning is the everyday loop, while
 * Spin drives the wind-up and the death, where Body is stretched as well. The eyes are in "Head",
 * which is shifted but not turned, so they keep looking ahead.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A waterspout with a grudge: wide above, thin below, and all of it turning but the eyes.</summary>
static class WhirlLook
{
    /// <summary>
    /// Handles, layers and both loops count by this. The top ring stands at 3.6 and the rotor at
    /// 4.1; a sixth ring would stand at 4.4, so rotor and head would have to go up too.
    /// </summary>
    const int Rings = 5;

    static readonly Surface water = Paint.Lined("#2B3FC4");
    static readonly Surface foam = Paint.Lined("#EAF2FF");
    static readonly Handle[] rings = [.. Enumerable.Range(0, Rings).Select(i => new Handle("Ring_" + i))];

    static readonly Model model = new("Whirl")
    {
        new Model("Body")
        {
            Enumerable.Range(0, Rings).Select(Layer),
            new Model("Rotor", 0, 4.1f, 0)
            {
                Cylinder(2.1f, 0.24f, sides: 12).In(Paint.Dark),
                Ring(2.5f, 0.5f, 0.75f, 12).In(foam),
                Enumerable.Range(0, 3).Select(i => Capsule(0.3f, 2.2f).At(Turn.Direction(i * 120).X * 1.1f, 0.14f, Turn.Direction(i * 120).Z * 1.1f)
                    .Turned(90, i * 120 + 50, 0).In(water)),
            },
            new Model("Head", 0, 4.8f, 1.7f)
            {
                Both(Capsule(0.2f, 1.1f).At(0.6f, -0.4f, 0).In(water), Sphere(0.55f, 10).At(0.6f, 0.3f, 0.1f).In(foam),
                    Sphere(0.3f, 8).At(0.58f, 0.34f, 0.5f).In(Paint.RedLight), Capsule(0.17f, 1.1f).At(0.62f, 0.84f, 0.3f).Turned(0, 0, 66).In(Paint.Dark)),
            },
        },
    };

    /// <summary>
    /// Ends with Body 1.3 wide and 0.76 high, which are the first keys of toss.
    /// </summary>
    static readonly Clip windUp = new(1, pose =>
    {
        Spin(pose, 3);
        pose.Stretch("Body", 1 + 0.3f * pose.Part, 1 - 0.24f * pose.Part, 1 + 0.3f * pose.Part);
    });

    static readonly Clip toss = new Clip(0.6f).Stretch("Body", (0, 1.3f, 0.76f, 1.3f), (0.1f, 0.7f, 1.4f, 0.7f), (0.3f, 1.1f, 0.9f, 1.1f), (0.6f, 1, 1, 1));

    /// <summary>
    /// Body sinks to 0.08 of its height while it widens to 1.3 and turns twice.
    /// </summary>
    static readonly Clip die = new(0.9f, pose =>
    {
        Spin(pose, 2);
        pose.Stretch("Body", 1 + 0.3f * pose.Part, 1 - 0.92f * pose.Part, 1 + 0.3f * pose.Part);
    });

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1, Turning) { IsLoop = true }, windUp, die, ("Cast Spell", toss));

    public static readonly Template Template = new("Whirl Look", () => new SceneObject("Whirl", new Figure(model), new Animator(moves)));

    static Model Layer(int index)
    {
        // Radii run from 0.6 at the bottom to 2.04 at the top. Each cylinder is 0.95 high but the
        // next starts 0.8 further up, so no gap shows between them.
        var radius = 0.6f + index * 0.36f;
        return new(rings[index], 0, 0.4f + index * 0.8f, 0)
        {
            Cylinder(radius, 0.95f, 1.3f, 0.3f, 10).In(index % 2 == 0 ? water : foam),
            Enumerable.Range(0, 3).Select(i => Box(0.3f, 0.5f, 0.8f, 0.3f).At(Turn.Direction(i * 120).X * radius * 1.24f, 0.16f,
                Turn.Direction(i * 120).Z * radius * 1.24f).Turned(0, i * 120 + 90, 0).In(index % 2 == 0 ? foam : water)),
        };
    }

    /// <summary>
    /// turns is a whole number, so the rings end at the angle at which they began. The 40 degrees
    /// per ring keep the boxes from lining up, and match the offsets in Turning.
    /// </summary>
    static void Spin(Pose pose, int turns)
    {
        for (var i = 0; i < Rings; i++) pose.Turn(rings[i], 0, 360 * turns * pose.Part + i * 40, 0);
        pose.Turn("Rotor", 0, 360 * turns * pose.Part, 0);
    }

    static void Turning(Pose pose)
    {
        var (going, way) = EnemyMoves.Going(pose);
        var beat = MathF.Tau * pose.Part;
        for (var i = 0; i < Rings; i++)
        {
            pose.Turn(rings[i], 0, 360 * pose.Part + i * 40, 0);
            // Each ring circles at 0.16, one radian behind the ring below. On top of that the
            // funnel leans the way it goes: with going at 1, ring 0 stays and ring 4 moves 0.64.
            // The rotor's 0.8 is the next step in that row. With going at 0 only the circling is
            // left.
            pose.Shift(rings[i], 0.16f * MathF.Sin(beat - i) + way.X * going * i * 0.16f, 0, 0.16f * MathF.Cos(beat - i) + way.Z * going * i * 0.16f);
        }
        pose.Turn("Rotor", 0, 360 * pose.Part, 0);
        pose.Shift("Rotor", way.X * going * 0.8f, 0, way.Z * going * 0.8f);
        pose.Shift("Head", way.X * going * 0.5f, 0.1f * MathF.Sin(beat), way.Z * going * 0.5f);
    }
}
