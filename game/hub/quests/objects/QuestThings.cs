/*
 * Declares the looks and templates of what quests place in the world: items to pick up, areas to
 * defend and groups of structures to destroy. Looks are put together from simple shapes, and the
 * small builders at the end wrap them into machines or structures. The templates for whole quests
 * then come from QuestItemSpawn, DefendQuestArea and DestroyStructures. Static fields are
 * initialized from top to bottom, and the templates take their looks at that moment, so each look
 * has to stand above the template that uses it.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What quests put into the world. The data files know these things by their names.</summary>
static class QuestThings
{
    static readonly Surface alien = Paint.Lined("#3A2A5E"), alienShell = Paint.Lined("#6B4BB8");

    /// <summary>
    /// The sheet is 0.16 deep, the two strips 0.2 and the round seal 0.28, so strips and seal stand
    /// out on both faces, by 0.02 and 0.06, instead of vanishing inside the paper.
    /// </summary>
    public static readonly Model LetterLook = new Model("Letter")
    {
        Box(2.2f, 1.4f, 0.16f, 0.1f).In(Paint.Paper), Box(1.3f, 0.1f, 0.2f, 0).At(-0.46f, 0.26f, 0).Turned(0, 0, -32).In(Paint.Shade),
        Box(1.3f, 0.1f, 0.2f, 0).At(0.46f, 0.26f, 0).Turned(0, 0, 32).In(Paint.Shade),
        Cylinder(0.3f, 0.28f, sides: 10).At(0, -0.04f, 0).Turned(90, 0, 0).In(Paint.Red),
    }.Merge();

    static readonly Model duck = new Model("Duck")
    {
        Sphere(0.9f, 12).At(0, -0.2f, 0).In(Paint.Yellow), Box(0.7f, 0.5f, 0.8f, 0.4f).At(0, 0.1f, -0.8f).Turned(40, 0, 0).In(Paint.Yellow),
        Sphere(0.58f, 12).At(0, 0.86f, 0.46f).In(Paint.Yellow),
        Box(0.5f, 0.18f, 0.5f, 0.3f).At(0, 0.76f, 1.06f).In(Paint.Orange), Sphere(0.12f, 8).At(0.3f, 1.02f, 0.88f).In(Paint.Dark),
        Sphere(0.12f, 8).At(-0.3f, 1.02f, 0.88f).In(Paint.Dark),
        Cylinder(0.2f, 0.3f, sides: 6).At(0.94f, 0, 0).Turned(0, 0, 90).In(Paint.Steel), Ring(0.36f, 0.12f, 0.5f, 8).At(1.2f, 0, 0).Turned(0, 0, 90)
            .In(Paint.Steel),
    }.Merge();

    static readonly Model bulb = new Model("Bulb")
    {
        Sphere(0.86f, 12).At(0, 0.4f, 0).In(Paint.SunLight), Cylinder(0.5f, 0.6f, 1.2f, sides: 10).At(0, -0.5f, 0).In(Paint.Glass),
        Cylinder(0.44f, 0.6f, sides: 10).At(0, -0.98f, 0).In(Paint.Steel), Cylinder(0.2f, 0.2f, sides: 8).At(0, -1.36f, 0).In(Paint.Dark),
    }.Merge();

    public static readonly Template Letter = QuestItemSpawn.MakeTemplate("Runaway Letter", LetterLook), Duck = QuestItemSpawn.MakeTemplate("Tin Duck", duck),
        Bulb = QuestItemSpawn.MakeTemplate("Spare Sun", bulb);

    /// <summary>
    /// Not merged, unlike the letter or the pylon: Head has to stay a part of its own, because the
    /// turning clip moves it by that name.
    /// </summary>
    static readonly Model dish = new("Dish")
    {
        Cylinder(2, 0.8f, 0.8f, sides: 8).At(0, 0.4f, 0).In(Paint.Frame), Cylinder(0.6f, 4, 0.8f).At(0, 2.6f, 0).In(Paint.Shell),
        Ring(0.9f, 0.4f, 0.6f, 10).At(0, 3.4f, 0).In(Paint.CyanLight),
        new Model("Head", 0, 4.8f, 0) { Cylinder(2.2f, 0.8f, 0.4f, sides: 14).Turned(-60, 0, 0).At(0, 0.4f, 0.3f).In(Paint.Shell),
            Cylinder(0.12f, 1.8f, sides: 6).Turned(30, 0, 0).At(0, 0.9f, 1.2f).In(Paint.Steel), Sphere(0.32f, 8).At(0, 1.6f, 1.7f).In(Paint.CyanLight) },
    };

    /// <summary>
    /// The three steel capsules stand at 0, 120 and 240 degrees, 1.6 from the axis, just outside
    /// the teal cylinder with its radius of 1.5. Head stays a separate part here, too, for the
    /// clip.
    /// </summary>
    static readonly Model well = new("Well")
    {
        Cylinder(2.4f, 0.9f, 0.85f, sides: 8).At(0, 0.45f, 0).In(Paint.Frame), Cylinder(1.5f, 2.4f, 0.8f, sides: 10).At(0, 1.9f, 0).In(Paint.Teal),
        Enumerable.Range(0, 3).Select(i => Capsule(0.2f, 2.6f).At(Turn.Direction(i * 120).X * 1.6f, 1.8f, Turn.Direction(i * 120).Z * 1.6f).In(Paint.Steel)),
        new Model("Head", 0, 4, 0) { Sphere(1.1f, 12).In(Paint.Glass), Ring(1.4f, 0.3f, 0.84f, 12).In(Paint.Shell),
            Box(0.5f, 0.4f, 0.5f).At(1.3f, 0, 0).In(Paint.OrangeLight), Box(0.5f, 0.4f, 0.5f).At(-1.3f, 0, 0).In(Paint.OrangeLight) },
    };

    /// <summary>
    /// Halfway through, at a Part of 0.5, the head has turned by 180 degrees. It ends at 360, which
    /// looks the same as 0, so the loop shows no jump.
    /// </summary>
    static readonly Clip turning = new Clip(9, pose => pose.Turn("Head", 0, 360 * pose.Part, 0)) { IsLoop = true };

    /// <summary>
    /// Has to stand above Dish, which takes it as its middle during initialization; further down it
    /// would still be null at that point.
    /// </summary>
    public static readonly Template ListeningPost = Machine("Dish", dish);

    public static readonly Template Dish = DefendQuestArea.MakeTemplate("Listening Dish", ListeningPost),
        Well = DefendQuestArea.MakeTemplate("Weather Still", Machine("Still", well));

    /// <summary>
    /// Merged into one, since no part of it has to move: Structure gives it no turning clip as
    /// Machine does.
    /// </summary>
    static readonly Model pylon = new Model("Pylon")
    {
        Cylinder(1.8f, 0.7f, 0.8f, sides: 6).At(0, 0.35f, 0).In(alien), Cone(1.1f, 5.4f, 5).At(0, 3.2f, 0).In(alienShell),
        Ring(1.3f, 0.34f, 0.7f, 6).At(0, 2.6f, 0).In(Paint.RedLight), Sphere(0.5f, 8).At(0, 5.9f, 0).In(Paint.RedLight),
    }.Merge();

    /// <summary>
    /// The four cones stand at 0, 90, 180 and 270 degrees, 1.4 from the middle, and each is turned
    /// by its own angle so that they sit alike around the shell.
    /// </summary>
    static readonly Model egg = new Model("Pod")
    {
        Enumerable.Range(0, 4).Select(i => Cone(0.5f, 2.4f, 5).At(Turn.Direction(i * 90).X * 1.4f, 1, Turn.Direction(i * 90).Z * 1.4f).Turned(0, i * 90, 0)
            .In(alien)),
        Of(Meshes.Sphere(12), 1.3f, 1.9f, 1.3f).At(0, 2.3f, 0).In(alienShell), Ring(1.34f, 0.3f, 0.86f, 12).At(0, 2.5f, 0).In(Paint.RedLight),
    }.Merge();

    /// <summary>
    /// Both kinds of group use this look, so a change here shows among the pylons and among the
    /// pods.
    /// </summary>
    static readonly Model core = new("Core")
    {
        Cylinder(2.6f, 0.8f, 0.8f, sides: 6).At(0, 0.4f, 0).In(alien),
        new Model("Head", 0, 3.4f, 0) { Sphere(1.3f, 12).In(Paint.RedLight), Ring(2.1f, 0.34f, 0.86f, 6).In(alienShell),
            Ring(1.9f, 0.3f, 0.86f, 6).Turned(70, 0, 0).In(alien) },
    };

    public static readonly Template Pylon = Structure("Alien Pylon", pylon);

    /// <summary>
    /// The 4 is the number of structures in a group, which MakeTemplate spreads evenly: 360 / 4
    /// puts them 90 degrees apart.
    /// </summary>
    public static readonly Template Pylons = DestroyStructures.MakeTemplate("Alien Pylons", 4, Pylon, Core("Pylon Core")),
        Pods = DestroyStructures.MakeTemplate("Alien Pods", 4, Structure("Alien Pod", egg), Core("Pod Core"));

    /// <summary>Guns aim at what stands around a core, and it cannot be hurt itself: shots go past it.</summary>
    static Template Core(string name) => Machine(name, core, catchesShots: false);

    /// <summary>
    /// Builds a standing thing whose head turns for as long as it is there. The look must have a
    /// part named Head, as the clip addresses it by name.
    /// </summary>
    static Template Machine(string name, Model look, bool catchesShots = true) => new(name, () =>
    {
        var machine = new SceneObject(name, Obstacle.Round(2), new Figure(look),
            new Animator(new ClipGraph(new ClipLayer("Body").State("Turning", turning))));
        // The capsule is 6 high around a centre at 3, so it reaches from the ground up to 6.
        // Without it the machine still has its round obstacle of 2.
        if (catchesShots) machine.Add(new CapsuleCollider { Radius = 2, Height = 6, Centre = new(0, 3, 0) });
        return machine;
    });

    /// <summary>
    /// The same look serves the whole prop and its broken one, named for example Alien Pylon Burst.
    /// The component comes from a function, so that structures need not share one health or one
    /// destroyed flag. DestroyStructures counts on finding a DestroyableStructure on what this
    /// builds.
    /// </summary>
    static Template Structure(string name, Model look) =>
        PropTemplates.Prop(name, look, 3.4f, () => new DestroyableStructure { healthMultiplier = 1.2f, showsInCurrentTargetUI = true }, "barrel",
        PropTemplates.Broken($"{name} Burst", look, () => Effects.Explosion(9, Color.Hex("#FF4D5E")), fling: 1.5f));
}
