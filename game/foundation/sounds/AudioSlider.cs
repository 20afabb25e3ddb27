/// <summary>Lets the slider on its object set one of the two volumes.</summary>
public sealed class AudioSlider : Component
{
    /// <summary><see cref="SoundManager.MUSIC_VOL"/> or <see cref="SoundManager.SFX_VOL"/>.</summary>
    public required string mixerString;

    public Slider slider { get => field ??= Get<Slider>()!; set; } = null!;

    public void OnSliderChanged(float val) => SoundManager.Instance.SetVolume(mixerString, val);

    protected override void OnStart()
    {
        if (SoundManager.Instance.OrNone() is not { } sounds) return;
        slider.Value = sounds.GetAmplitude(mixerString);
        slider.Changed += OnSliderChanged;
    }
}
