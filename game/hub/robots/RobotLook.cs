using Corvane.UI;
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// What a robot is like, and how one is put together: a body that moves by itself, a face that turns to whoever comes near, a pad to step on, and a sign over
/// its head. Models stand on the ground and look along +z; "Body" hops when it greets somebody, and "Arm_Right" waves if there is one.
/// </summary>
sealed class RobotLook(Model model, Clip idle)
{
    const float BodyRadius = 1.9f;

    static readonly Clip greeting = new Clip(0.9f)
        .Shift("Body", (0, 0, 0, 0), (0.12f, 0, -0.16f, 0), (0.32f, 0, 0.7f, 0), (0.5f, 0, 0, 0), (0.58f, 0, -0.1f, 0), (0.7f, 0, 0, 0))
        .Turn("Arm_Right", (0, 0, 0, 0), (0.2f, 0, 0, 130), (0.38f, 0, 0, 95), (0.55f, 0, 0, 135), (0.9f, 0, 0, 0));

    readonly Model model = model.Merge();

    /// <summary>What shines on its pad.</summary>
    public Surface Light { get; init; } = Paint.CyanLight;

    /// <summary>What it says hello with.</summary>
    public string Voice { get; init; } = "";

    /// <summary>Where its sign hangs.</summary>
    public float Height { get; init; } = 8.4f;

    public float Size { get; init; } = 1.25f;
    public float Yaw { get; init; }

    /// <summary>What a hit does to it.</summary>
    public Clip? Hit { get; init; }

    /// <summary>What it does when somebody has bought something, and when somebody walks away.</summary>
    public Clip? Thanks { get; init; }
    public Clip? Farewell { get; init; }

    /// <summary>The joint that looks at the hero.</summary>
    public Handle Face { get; init; } = "Head";

    /// <summary>How far it turns, in degrees. A face that lies in its body can do so only a little.</summary>
    public float FaceLimit { get; init; } = 50;

    public float PadRadius { get; init; } = 3.1f;

    /// <summary>How far the middle of the pad lies before the robot. Without a distance the pad is all around it, and not to be seen.</summary>
    public float PadAhead { get; init; } = Vendor.PadAhead;

    public SceneObject Build(Component robot, string name, out InteractiveItem pad, out WorldSign sign, params ReadOnlySpan<InteractiveAction> actions)
    {
        var animator = new Animator(Moves());
        var figure = new SceneObject("Model", new Figure(model), animator, new Gaze(animator, Face, FaceLimit));
        figure.Place.LocalScale = new(Size);
        var ground = InteractiveItem.Build(PadRadius, actions[0]).At(Turn.Direction(Yaw) * PadAhead, Yaw);
        pad = ground.Get<InteractiveItem>()!;
        (pad.Actions, pad.UsesInteractiveButton, pad.Greets) = ([.. actions], actions.Length == 1, true);
        if (PadAhead > 0) ground.With(new SceneObject("Light", new Figure(Rings(Light, PadRadius)) { CastsShadow = false }));

        var voice = App.Definitions.Find<SoundData>(Voice);
        pad.E_shipEntered += () =>
        {
            animator.Fire("Greet");
            voice?.PlaySound(robot.Place.Position);
        };
        if (Farewell is not null) pad.E_shipLeft += () => animator.Fire("Leave");
        var built = new SceneObject(name, new CapsuleCollider { Radius = BodyRadius, Height = 8, Centre = new(0, 3, 0) }, Obstacle.Round(BodyRadius), robot)
            { Layer = WorldLayers.Helpers }.With(figure.At(default, Yaw), ground);
        sign = WorldSign.Over(built, Height, Icons.Talk, Style.Accent);
        return built;
    }

    /// <summary>The robot alone, for a screen that it runs.</summary>
    public SceneObject BuildForScreen(Place looksAt)
    {
        var animator = new Animator(Moves()) { IsRealTime = true };
        animator.Aims.Add(new Aim(Face) { Limit = FaceLimit, Target = looksAt, Weight = 1 });
        return new SceneObject("Robot", new Figure(model), animator);
    }

    ClipGraph Moves()
    {
        var manners = new ClipLayer("Manners").State("None").Once("Greet", greeting);
        if (Thanks is not null) manners.Once("Thank", Thanks);
        if (Farewell is not null) manners.Once("Leave", Farewell);
        if (Hit is not null) manners.Once("Take Damage", Hit, blend: 0.02f);
        return new ClipGraph(new ClipLayer("Body").State("Idle", idle), manners);
    }

    static Model Rings(Surface light, float radius) => new Model("Pad")
    {
        Ring(radius, 0.1f, 0.93f, 28).At(0, 0.2f, 0).In(light),
        Ring(radius * 0.82f, 0.08f, 0.95f, 28).At(0, 0.2f, 0).In(Paint.Shell),
        Enumerable.Range(0, 4).Select(i => Box(0.9f, 0.1f, 0.3f)
            .At(MathF.Sin(i * MathF.PI / 2) * radius * 0.6f, 0.2f, MathF.Cos(i * MathF.PI / 2) * radius * 0.6f).Turned(0, i * 90, 0).In(light)),
    }.Merge();
}
