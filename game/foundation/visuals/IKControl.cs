/*
 * Brings both hands of a figure to one shared grip and turns its head by an aim that the animator
 * receives once, with arms and gaze both renewed in each late frame.
 */
namespace Corvane;

/// <summary>Lets a figure hold something in both hands and look at something, whatever its clips do meanwhile.</summary>
public sealed class IKControl : Component
{
    static readonly HeroSide[] sides = [HeroSide.Right, HeroSide.Left];

    public Animator? animator;
    public bool ikActive;
    public Place? rightHandObj, lookObj;

    readonly Aim gaze = new("Head") { Limit = 60, Weight = 1 };
    Figure figure = null!;

    protected override void OnStart()
    {
        (animator, figure) = (Get<Animator>(), Get<Figure>()!);
        animator?.Aims.Add(gaze);
    }

    protected override void OnLateFrame()
    {
        // Cleared before the early return, so that the gaze lets go even when the arms are left
        // alone.
        gaze.Target = ikActive ? lookObj : null;
        if (!ikActive || animator is null || rightHandObj is null || !figure.IsSeen) return;
        var (grip, hand) = (figure.Place.ToLocal(rightHandObj.Position), Quaternion.Inverse(figure.Place.Rotation) * rightHandObj.Rotation);
        foreach (var side in sides) figure.Pose.Reach(side.Arm, side.Forearm, side.Hand, grip, new Vector3(side.X, -0.6f, -0.2f), hand);
        figure.Settle();
    }
}
