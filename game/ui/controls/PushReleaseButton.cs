/// <summary>Answers the finger: the button gives way under it and comes back, with a sound each time if wanted.</summary>
public sealed class PushReleaseButton : Component
{
    const float DownTime = 0.2f;

    public SoundData? downSFX, upSFX;
    public float scaleTo = 0.9f;
    public float tweenTime = 0.3f;

    /// <summary>What gives way: the button itself, unless something else is set.</summary>
    public Place transformToScale { get => field ?? Place; set; } = null!;

    protected override void OnTouchDown(Finger finger)
    {
        downSFX?.PlaySound();
        transformToScale.StopTweens();
        transformToScale.LocalScale = Vector3.One;
        transformToScale.ScaleTo(scaleTo, DownTime);
    }

    protected override void OnTouchUp(Finger finger)
    {
        if (!finger.IsDragging) upSFX?.PlaySound();
        transformToScale.StopTweens();
        transformToScale.ScaleTo(1, tweenTime);
    }
}
