using Corvane.UI;

/// <summary>Says that a friend has come online.</summary>
public sealed class SocialNotification : UIPanel
{
    static readonly ViewPart Part = new(() => new SocialNotification().Build(), ViewPart.OverPlay);

    public readonly Label text = new() { IsPlain = true, TypeSize = Style.Small, Weight = TypeWeight.SemiBold, FitsWidth = true, Size = new(0, 36) };
    public readonly TweenAnimation tween = new() { way = Entrance.Grow };
    public float hideTime = 2;

    /// <summary>Friends tell more than once that they are there, and only the first time is news.</summary>
    readonly HashSet<string> online = [];

    protected override void OnCreated() => ChatManager.E_OnStatusUpdated += OnStatusUpdated;
    protected override void OnDestroyed() => ChatManager.E_OnStatusUpdated -= OnStatusUpdated;

    SceneObject toast = null!;

    SceneObject Build()
    {
        useTweenAnimations = false;
        var ground = Parts.Panel(30);
        (ground.Spot, ground.Size, ground.FitsWidth, ground.Flow, ground.TakesTouch) =
            (Spot.All, new(0), true, new Row { Gap = 14, Padding = new(24, 0) }, false);
        toast = new SceneObject("toast", ground, tween) { IsActive = false }
            .With(new SceneObject("dot", new Panel { Size = new(18), Corner = 9, Color = Style.Good }), new SceneObject("text", text));
        return Screens.Display(this, Spot.Top, new(0, 256), new(600, 60), null, toast);
    }

    void OnStatusUpdated(string user, bool isOnline)
    {
        if (!isOnline) online.Remove(user);
        // The chat still tells of somebody who was a friend until a moment ago.
        else if (FriendsManager.GetFriendByID(user) is { } friend && online.Add(user)) Show(friend.TitleDisplayName ?? user);
    }

    void Show(string name)
    {
        (text.Text, toast.IsActive) = (name + " Online", true);
        tween.Restart();
        this.PerformActionAfterDelay(tween.PlayBackwards, hideTime);
    }
}
