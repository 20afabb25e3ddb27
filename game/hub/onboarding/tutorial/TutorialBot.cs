using Corvane.UI;
using static Corvane.Engine.Shapes;
using static Corvane.Suit;

/// <summary>
/// Bingo, who shows newcomers around: a guide with the heart of a dog, and the rest of one as well. It hovers, since it was told to keep off the deck.
/// </summary>
public sealed class TutorialBot : Component
{
    /// <summary>Towards whoever looks at the screen, and a little aside.</summary>
    const float Heading = -105;

    const float Height = 8, Size = 1.4f, FadeTime = 0.2f;

    /// <summary>Faster than anybody on foot, so that it leads.</summary>
    const float Speed = 34, Acceleration = 400;

    static readonly Surface fur = Paint.Lined("#FFC98A"), patch = Paint.Lined("#B4643A");

    static readonly Model model = new("Bingo")
    {
        new Model("Body", 0, 1.9f, 0)
        {
            Box(1.5f, 1.3f, 2.5f, 0.35f).At(0, 0, -0.2f).In(fur), Box(1.56f, 0.5f, 1, 0.3f).At(0, 0.46f, -0.7f).In(patch),
            Ring(0.86f, 0.24f, 0.8f, 12).At(0, 0.36f, 0.98f).Turned(64, 0, 0).In(Paint.Red),
            Cylinder(0.2f, 0.1f).At(0, -0.1f, 1.34f).Turned(74, 0, 0).In(Paint.Gold),
            Both(Cylinder(0.32f, 0.8f, 0.8f).At(0.56f, -0.8f, 0.6f).In(Paint.Frame), Cylinder(0.24f, 0.12f).At(0.56f, -1.24f, 0.6f).In(Paint.CyanLight)),
            Both(Cylinder(0.32f, 0.8f, 0.8f).At(0.56f, -0.8f, -1).In(Paint.Frame), Cylinder(0.24f, 0.12f).At(0.56f, -1.24f, -1).In(Paint.CyanLight)),
            new Model("Head", 0, 1.1f, 1.1f)
            {
                Box(1.5f, 1.3f, 1.3f, 0.35f).At(0, 0.2f, 0).In(fur), Box(1.2f, 0.56f, 0.2f, 0.3f).At(0, 0.4f, 0.62f).In(Paint.Dark),
                Both(Capsule(0.12f, 0.34f).At(0.3f, 0.42f, 0.74f).In(Paint.CyanLight)),
                Box(0.8f, 0.56f, 0.7f, 0.35f).At(0, -0.16f, 0.86f).In(Paint.Shell), Box(0.34f, 0.24f, 0.2f, 0.4f).At(0, 0.08f, 1.2f).In(Paint.Dark),
                Both(Box(0.24f, 1.1f, 0.7f, 0.35f).At(0.88f, 0.3f, 0).Turned(0, 0, 14).In(patch)),
            },
            new Model("Tail", 0, 0.5f, -1.4f) { Capsule(0.14f, 1).At(0, 0.4f, -0.1f).Turned(-20, 0, 0).In(Paint.Steel),
                Sphere(0.26f, 10).At(0, 0.94f, -0.28f).In(Paint.OrangeLight) },
        },
    };

    /// <summary>Nobody has ever seen the tail stand still.</summary>
    static readonly Clip idle = new(4, pose =>
    {
        var round = MathF.Tau * pose.Part;
        pose.Shift("Body", 0, 0.2f * MathF.Sin(round * 2), 0);
        pose.Turn("Head", 4 * MathF.Sin(round), 0, 9 * MathF.Sin(round));
        pose.Turn("Tail", 0, 0, 38 * MathF.Sin(round * 12));
    });

    static Model? merged;

    public static readonly Template Template = new("Tutorial Robot", () => new TutorialBot().Build());

    /// <summary>A line over the robot.</summary>
    public readonly Label botUI = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40),
        Outline = Style.Ground.WithAlpha(0.7f), Opacity = 0, Order = -1, IsTouchable = false };

    public readonly Walker navMeshAgent = new() { Speed = Speed, Acceleration = Acceleration, Radius = 1.4f, StoppingDistance = 1 };

    public float waitTimePerCharacter = 0.025f;

    public void LookAtPlayer() => Place.Rotation = Turn.Euler(0, Heading, 0);

    public void MoveToArea(Vector3 target) => navMeshAgent.GoTo(target);

    /// <summary>Says something on the way, which nobody has to answer.</summary>
    public IEnumerator<Wait> ShowDialog(string message)
    {
        botUI.Text = message;
        yield return Wait.For(botUI.FadeTo(1, FadeTime));
        yield return Wait.Seconds(CalculateWaitTime(message));
        botUI.Opacity = 0;
    }

    public float CalculateWaitTime(string message)
    {
        var seconds = 0f;
        foreach (var _ in message) seconds += waitTimePerCharacter;
        return seconds;
    }

    SceneObject Build()
    {
        var figure = new SceneObject("Model", new Figure(merged ??= model.Merge()), new SceneryMotion(idle));
        figure.Place.LocalScale = new(Size);
        return new SceneObject("Bingo", navMeshAgent, this).With(figure, new SceneObject("line", botUI, new WorldAnchor { Offset = new(0, Height, 0) }));
    }
}
