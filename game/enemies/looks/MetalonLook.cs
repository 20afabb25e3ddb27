/*
 * Builds the beetle and its movements, and offers them as three templates that differ in name and
 * paint. Make puts a tree of named models together once per template. Each object made from that
 * template then gets a new figure of the tree and a new animator over the shared moves. Clips find
 * models by name, so "Body", "Head" and the wings must be called the same in both places. Static
 * fields are set from top to bottom, so the meshes and legs that Make reads have to stand above
 * the templates.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

namespace Corvane;

/// <summary>A beetle made of plates, with a horn that it beats the ground with. It comes in steel, in embers and in ice.</summary>
static class MetalonLook
{
    static readonly Mesh cover = Meshes.Slab(0.1f, (1.2f, 0), (1.1f, 0.9f), (0.1f, 1.6f), (-1.4f, 1.4f), (-2.4f, 0.5f), (-2.5f, 0));
    static readonly Mesh horn = Meshes.Slab(0.08f, (0, -0.3f), (0.8f, -0.2f), (1.7f, 0.5f), (2.1f, 1.8f), (1.5f, 1), (0.7f, 0.5f), (0, 0.5f));
    static readonly Legs legs = new(3, Paint.Frame, Paint.Steel) { Hip = new(1.2f, -0.2f, 0.9f), Gap = 0.95f, Stand = new(2.6f, 0, 1.7f), StandGap = 1.6f,
        Length = new(1.2f, 1.7f), Girth = 0.26f };

    /// <summary>Raises its horn.</summary>
    static readonly Clip windUp = new Clip(0.7f).Turn("Body", (0, 0, 0, 0), (0.6f, -28, 0, 0), (0.7f, -30, 0, 0))
        .Shift("Body", (0, 0, 0, 0), (0.6f, 0, 0.8f, -0.4f))
        .Turn("Head", (0, 0, 0, 0), (0.6f, -20, 0, 0));

    /// <summary>
    /// Starts where windUp ends, with the body at -30 degrees and 0.8 up and the head at -20, so
    /// the two join without a jump. The blow lands at 0.07 seconds: the head hangs inside the body,
    /// so the horn tips by 20 + 40 = 60 degrees. The keys at 0.3 keep it low for a moment before it
    /// rises.
    /// </summary>
    static readonly Clip smash = new Clip(0.8f)
        .Turn("Body", (0, -30, 0, 0), (0.07f, 20, 0, 0), (0.3f, 16, 0, 0), (0.8f, 0, 0, 0))
            .Shift("Body", (0, 0, 0.8f, -0.4f), (0.07f, 0, -0.5f, 0.8f), (0.3f, 0, -0.4f, 0.6f), (0.8f, 0, 0, 0))
        .Turn("Head", (0, -20, 0, 0), (0.07f, 40, 0, 0), (0.3f, 36, 0, 0), (0.8f, 0, 0, 0));

    /// <summary>Its covers open, and what is below them shines.</summary>
    static readonly Clip cast = new Clip(0.9f)
        .Turn("Wing_Left", (0, 0, 0, 0), (0.12f, 0, -20, -34), (0.5f, 0, -18, -30), (0.9f, 0, 0, 0))
            .Turn("Wing_Right", (0, 0, 0, 0), (0.12f, 0, 20, 34), (0.5f, 0, 18, 30), (0.9f, 0, 0, 0))
        .Turn("Head", (0, -20, 0, 0), (0.08f, 22, 0, 0), (0.9f, 0, 0, 0));

    static readonly ClipGraph moves = EnemyMoves.Graph(new Clip(1.1f, legs.Crawl) { IsLoop = true }, windUp, EnemyMoves.Overturn(legs, 0.6f),
        ("Smash Attack", smash), ("Cast Spell", cast));

    public static readonly Template Steel = Make("Metalon Look", Paint.Lined("#5B6070"), Paint.Lined("#D8DCE6"), Paint.Light("#C6F23A"));
    public static readonly Template Ember = Make("Firelon Look", Paint.Lined("#C92A2A"), Paint.Lined("#FFB347"), Paint.OrangeLight);
    public static readonly Template Ice = Make("Icelon Look", Paint.Lined("#1F5FA8"), Paint.Lined("#BFEFFF"), Paint.Light("#3F8CFF"));

    static Template Make(string name, Surface plate, Surface edge, Surface light)
    {
        // The sphere in the light paint lies under the covers, which is what shows when cast opens
        // them. Each wing has its pivot near the middle line and its plate set outward from there,
        // so a turn of the wing lifts it like a lid.
        var model = new Model("Metalon")
        {
            new Model("Body", 0, 1.9f, 0)
            {
                Capsule(1.25f, 4, 10).At(0, -0.2f, -0.4f).Turned(90, 0, 0).In(Paint.Frame),
                Sphere(1.1f, 10).At(0, 0.3f, -0.8f).In(light),
                Dome(1.5f, 1.3f, 10).At(0, 0.05f, 1).In(edge),
                new Model("Wing_Left", -0.06f, 0.1f, -0.2f) { Of(cover, 1.45f, 1, 1).At(-0.74f, 0, 0).In(plate) },
                new Model("Wing_Right", 0.06f, 0.1f, -0.2f) { Of(cover, 1.45f, 1, 1).At(0.74f, 0, 0).In(plate) },
                new Model("Head", 0, 0.1f, 2)
                {
                    Box(1.5f, 1, 1.2f, 0.3f).At(0, 0, 0.2f).In(plate),
                    Of(horn, 0.5f, 1.2f, 1.2f).At(0, 0.2f, 0.5f).In(edge),
                    Both(Sphere(0.24f, 8).At(0.66f, 0.2f, 0.6f).In(light), Cone(0.18f, 1, 4).At(0.5f, -0.3f, 1).Turned(90, -20, 0).In(edge)),
                    new Model("Muzzle", 0, 1.2f, 2.4f),
                },
                legs.Models,
            },
        };
        return new(name, () => new SceneObject("Metalon", new Figure(model), new Animator(moves)));
    }
}
