/*
 * Builds a crab-like body with a house on its back, and joins it in Template with a graph of one
 * looping clip, a wind-up, a claw attack and a fall. The loop covers both walking and hiding:
 * Crawl reads isWalking from the pose and slides head and house together as it falls to 0. Clips
 * and Crawl reach the joints by the names given in the model.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>Carries a house with a spire, and one claw that is as large as the rest of it. While it does not walk it sits inside.</summary>
static class HermitLook
{
    static readonly Surface skin = Paint.Lined("#1AA3C8");
    static readonly Surface pale = Paint.Lined("#BDEBFA");
    static readonly Surface house = Paint.Lined("#FFE3B0");
    static readonly Surface band = Paint.Lined("#E07B39");
    /// <summary>
    /// Two pairs with the default lengths and upward knees. No Foot is given, so the shins become
    /// cones in Paint.Shell, and the pale surface shows only on the balls at the knees.
    /// </summary>
    static readonly Legs legs = new(2, skin, pale) { Hip = new(0.9f, -0.1f, 0.9f), Gap = 1, Stand = new(2.1f, 0, 1.6f), StandGap = 1.7f, Girth = 0.24f };

    static readonly Model model = new("Hermit")
    {
        new Model("Body", 0, 1.5f, 0)
        {
            Capsule(0.9f, 2.4f, 10).At(0, -0.1f, 0.6f).Turned(90, 0, 0).In(skin),
            new Model("Head", 0, 0.3f, 1.5f) { Both(Capsule(0.11f, 1).At(0.36f, 0.4f, 0.1f).Turned(0, 0, -10).In(skin),
                Sphere(0.27f, 8).At(0.44f, 0.95f, 0.12f).In(Paint.Shell), Sphere(0.15f, 8).At(0.44f, 0.97f, 0.34f).In(Paint.Dark)) },
            new Model("House", 0, 0.6f, -0.5f)
            {
                Sphere(1.75f, 12).At(0, 0.5f, -0.2f).In(house),
                Ring(1.84f, 0.5f, 0.85f, 12).At(0, 0.5f, -0.1f).Turned(66, 0, 0).In(band),
                Sphere(1.25f, 12).At(0.3f, 1.8f, -1.1f).In(house),
                Ring(1.3f, 0.4f, 0.85f, 12).At(0.25f, 1.7f, -1).Turned(50, 0, -10).In(band),
                Sphere(0.8f, 10).At(0.5f, 2.7f, -1.7f).In(house),
                Cone(0.5f, 1.3f, 7).At(0.6f, 3.5f, -2.1f).Turned(-30, 0, -8).In(band),
            },
            Claws.Claw("Left", new(-0.9f, 0, 1.2f), skin, skin, pale, 0.8f),
            Claws.Claw("Right", new(0.9f, 0, 1.2f), skin, skin, pale, 2),
            legs.Models,
        },
    };

    static readonly Clip windUp = new Clip(0.4f).Shift("Body", (0, 0, 0, 0), (0.4f, 0, -0.3f, -0.4f));
    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.2f, Crawl) { IsLoop = true }, windUp, EnemyMoves.Topple(0.3f),
        ("Claw Attack", Claws.Snap(1.2f)));

    public static readonly Template Template = new("Hermit Look", () => new SceneObject("Hermit", new Figure(model), new Animator(moves)));

    static void Crawl(Pose pose)
    {
        legs.Crawl(pose);
        // Runs from 0 when walking to 1 when still, and values between give a pose partway:
        // isWalking at 0.25 makes it 0.75. The clamp keeps the offsets below within their range.
        var hidden = 1 - Math.Clamp(pose["isWalking"], 0, 1);
        pose.Shift("Body", 0, -0.5f * hidden, 0);
        // Fully hidden, the head goes from z 1.5 to 0.6 while the house comes forward from -0.5 to
        // 0.2, which closes the distance between them from 2 to 0.4.
        pose.Shift("Head", 0, -0.3f * hidden, -0.9f * hidden);
        pose.Shift("House", 0, -0.2f * hidden, 0.7f * hidden);
        // The house sways by 5 degrees only while it walks; hidden, the sway fades out and a fixed
        // tilt of -6 takes its place.
        pose.Turn("House", -6 * hidden, 5 * MathF.Sin(MathF.Tau * pose.Part) * (1 - hidden), 0);
    }
}
