using Corvane.UI;

/// <summary>
/// The marker on a button, or over a robot, that says that something waits there. It asks the manager of all badges one question, and follows the answer:
/// <c>tab.With(new CustomUINotification(badges => badges.HasDailyQuestNotification).Build())</c>
/// </summary>
public sealed class CustomUINotification(Func<CustomUINotificationManager, bool> isWaiting) : Component
{
    const float Size = 34, SecondsPerTurn = 2, BelowSign = 1.4f;

    public readonly Panel icon = new() { Spot = Spot.All, Size = new(-12), Corner = Size / 2, Color = Style.Accent, Shadow = Style.Accent.WithAlpha(0.6f),
        ShadowSize = 14, TakesTouch = false };
    public readonly Dial ring = new() { Spot = Spot.All, Size = new(6), Width = 4, Value = 0.7f, Color = Style.Accent, TakesTouch = false };

    public bool isAnimated = true;

    SceneObject badge = null!;

    public bool isShown { get; private set; }

    /// <summary>For the upper right corner of a button.</summary>
    public SceneObject Build() =>
        Build(new Element { Spot = Spot.TopRight with { Pivot = new(0.5f) }, Position = new(-20, 20), Size = new(Size), IsFree = true, IsTouchable = false });

    /// <summary>For something in the world, so high over the ground.</summary>
    public SceneObject BuildOver(float height)
    {
        var built = Build(new Element { Size = new(Size * 1.3f), Order = -1, IsTouchable = false });
        built.Add(new WorldAnchor { Offset = new(0, height - BelowSign, 0) });
        return built;
    }

    public void Show()
    {
        if (isShown) return;
        isShown = badge.IsActive = true;
        if (isAnimated) Animate();
    }

    public void Animate()
    {
        ring.Object.IsActive = true;
        ring.Place.TurnBy(new(0, 0, 360), SecondsPerTurn).Ease(Ease.Linear).RealTime().Repeat();
    }

    public void Hide()
    {
        if (!isShown) return;
        ring.Place.StopTweens();
        isShown = badge.IsActive = false;
    }

    protected override void OnCreated()
    {
        CustomUINotificationManager.SE_Changed += Follow;
        Follow();
    }

    protected override void OnDestroyed() => CustomUINotificationManager.SE_Changed -= Follow;

    SceneObject Build(Element frame)
    {
        badge = new SceneObject("badge", new Element { Spot = Spot.All }) { IsActive = false }
            .With(new SceneObject("icon", icon), new SceneObject("ring", ring) { IsActive = false });
        return new SceneObject("notification", frame, this).With(badge);
    }

    void Follow()
    {
        if (CustomUINotificationManager.Instance.OrNone() is { } badges && isWaiting(badges)) Show();
        else Hide();
    }
}
