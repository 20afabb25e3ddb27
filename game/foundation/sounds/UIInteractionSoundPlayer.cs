/// <summary>Gives the button on its object one of the common sounds.</summary>
public sealed class UIInteractionSoundPlayer : Component
{
    /// <summary>
    /// Read at each click, so it can be switched while the button lives.
    /// </summary>
    public bool playOnClickSound = true;
    public bool hasRandomVolume, hasRandomPitch;
    public float pitch = 1;
    public float volume = 1;
    public SoundManager.UI_SOUNDS onClickSound;
    public Button uiButton = null!;

    public void OnUIButtonClick()
    {
        if (playOnClickSound) SoundManager.Instance.OrNone()?.PlaySound(onClickSound, hasRandomVolume, hasRandomPitch, volume, pitch);
    }

    /// <summary>
    /// Needs a Button on the same object, since OnStart uses it unchecked.
    /// </summary>
    protected override void OnCreated() => uiButton = Get<Button>()!;
    protected override void OnStart() => uiButton.Clicked.Add(OnUIButtonClick);
    /// <summary>
    /// Takes back the handler added in OnStart, so the button no longer calls a destroyed
    /// component.
    /// </summary>
    protected override void OnDestroyed() => uiButton.Clicked.Remove(OnUIButtonClick);
}
