using Corvane.UI;

namespace Corvane;

/// <summary>A robot that runs a screen: it stands beside what it offers, looks at what is pointed at, and has one line to say.</summary>
sealed class RobotHost(RobotLook look) : Component
{
    /// <summary>How far before it the things lie that it looks at, and how large a unit of the canvas is there.</summary>
    const float Before = 9, UnitSize = 0.014f;

    const float Width = 380;

    /// <summary>How far the camera stands back: the more, the wider the robot.</summary>
    public float Distance { get; init; } = 21;

    readonly SceneObject pointed = new("Pointed At");
    readonly Label line = new() { TypeSize = Style.Small, Weight = TypeWeight.Medium, Wraps = true, FitsHeight = true };
    readonly Panel bubble = Parts.Panel();
    readonly ModelBox stage = new() { Spot = Spot.All };
    Animator animator = null!;

    public SceneObject Build(Element room)
    {
        var robot = look.BuildForScreen(pointed.Place);
        animator = robot.Get<Animator>()!;
        (bubble.Spot, bubble.Position, bubble.Size, bubble.FitsHeight, bubble.Flow) =
            (Spot.BottomEdge, new(0, -8), new(-12, 0), true, new Column { Padding = new(24, 18) });
        return new SceneObject("host", room, this)
            .With(new SceneObject("stage", stage, new StageCamera(Distance, middle: 3.1f, pitch: 4)).With(robot, pointed),
            new SceneObject("bubble", bubble).With(new SceneObject("line", line)));
    }

    /// <summary>The robot beside a stage that takes the rest of the room.</summary>
    public SceneObject BuildBeside(params ReadOnlySpan<SceneObject> stage) =>
        new SceneObject("content", new Element { Share = 1, Flow = new Row { Gap = 28, Across = Align.Stretch } }).With(
        Build(new Element { Size = new(Width, 0) }),
        new SceneObject("stage",
            new Panel { Share = 1, Corner = Style.WideCorner, ClipsChildren = true, Color = Style.Ground, Border = Style.Line, BorderWidth = 3 }).With(stage));

    public void Say(string term)
    {
        line.Text = CVLocalization.GetTranslation(term);
        bubble.Place.StopTweens();
        bubble.Place.LocalScale = Vector3.One;
        bubble.Place.PunchScale(new(0.06f, 0.06f, 0), 0.4f, vibrato: 2, elasticity: 0.2f).RealTime();
    }

    /// <summary>Plays one of the things that the robot does.</summary>
    public void Do(Handle manner) => animator.Fire(manner);

    protected override void OnFrame()
    {
        if (!stage.IsShown) return;
        var way = (App.Touches.Keys.Cursor - stage.MiddlePixel) / App.Canvas.Scale * UnitSize;
        pointed.Place.LocalPosition = new(-way.X, 4 - way.Y, Before);
    }
}
