using Corvane.UI;

/// <summary>Locks the tab of a reward track that has no steps.</summary>
public sealed class TimelineTabButton : Component
{
    public readonly ImageBox lockedIcon = new() { Image = Icons.Lock, Size = new(32), Color = Style.Quiet };

    public void Setup(bool locked)
    {
        lockedIcon.Object.IsActive = locked;
        Get<CVButton>()!.Switch(!locked);
    }

    protected override void OnCreated() => Object.With(new SceneObject("lock", lockedIcon));
}
