using Corvane.UI;

namespace Corvane.Audio;

/// <summary>Gives a game button a sound of its own, heard when a click counts.</summary>
public sealed class CVInteractionSoundPlayer : Component
{
    public bool playOnClickSound = true;
    public SoundData? data;

    CVButton button = null!;

    public void OnUIButtonClick()
    {
        if (playOnClickSound) data?.PlaySound();
    }

    protected override void OnCreated() => button = Get<CVButton>()!;
    protected override void OnStart() => button.OnButtonClickEvent.Add(OnUIButtonClick);
    protected override void OnDestroyed() => button.OnButtonClickEvent.Remove(OnUIButtonClick);
}
