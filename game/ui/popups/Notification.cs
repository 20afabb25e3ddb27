namespace Corvane;

/// <summary>The base of the box that shows short messages, one after the other.</summary>
public abstract class Notification : Component
{
    public ViewElement uiElement = null!;

    public virtual void Setup(notificationViewName type) { }

    /// <summary>Called when it comes into view.</summary>
    public virtual void ShowAppearedEffects() { }

    protected override void OnCreated()
    {
        uiElement = Get<ViewElement>()!;
        uiElement.InStarted += ShowAppearedEffects;
    }
}
