/*
 * Builds the golden gate out of a run, with a pad whose one action is bound to the door made along
 * with it. Taking that action starts the review prompt, if there is a provider, and then exits the
 * run.
 */
using Corvane.UI;

/// <summary>Stands at the end of a floor and leads out of the run.</summary>
public sealed class Door : Component
{
    const float PadRadius = 5.5f;
    const float Yaw = 225;

    public static readonly Template Template = new("Exit Door", Build);

    public void OnEnterAction()
    {
        InAppReviewProvider.Instance.OrNone()?.StartDisplayReview();
        RiftManager.Instance.ExitRift();
    }

    static SceneObject Build()
    {
        var door = new Door();
        var leave = new InteractiveAction { title = "LeaveOperation", icon = Icons.Exit };
        leave.action.Bind(door.OnEnterAction);
        return new SceneObject("Exit Door", door).With(PortalLooks.Door().At(default, Yaw), InteractiveItem.Build(PadRadius, leave));
    }
}
