/// <summary>Keeps what the player chose for the picture on this device, and sees to it that it holds from the start.</summary>
public sealed class SettingsManager : Singleton<SettingsManager>
{
    /// <summary>The numbers are stored; they are those of <see cref="PictureQuality"/>.</summary>
    public enum QualitySetting { LOW, MEDIUM, HIGH }

    /// <summary>How finely the world is drawn, as a part of the window's size. The numbers are stored.</summary>
    public enum ResolutionSetting { FIFTY, SEVENTY_FIVE, ONE_HUNDRED }

    public const string TARGET_FPS = "TARGET_FPS", QUALITY_SETTING = "QUALITY_SETTING", RESOLUTION_SETTING = "RESOLUTION_SETTING";

    const int Smooth = 60, Sparing = 30;

    public QualitySetting qualitySetting;
    public ResolutionSetting resolutionSetting;
    public int targetFPS = Smooth;

    public void ChangeFrameRate() => SetTargetFrameRate(targetFPS == Smooth ? Sparing : Smooth);
    public void ChangeQualitySetting() => SetQualitySettings(qualitySetting + 1);
    public void ChangeResolutionSetting() => SetResolutionSettings(resolutionSetting + 1);

    public void SetTargetFrameRate(int frameRate)
    {
        targetFPS = App.Display.FrameRate = frameRate;
        App.Preferences.Set(TARGET_FPS, frameRate);
    }

    /// <summary>After the highest comes the lowest.</summary>
    public void SetQualitySettings(QualitySetting qualitySetting)
    {
        this.qualitySetting = qualitySetting > QualitySetting.HIGH ? QualitySetting.LOW : qualitySetting;
        App.Display.Quality = (PictureQuality)this.qualitySetting;
        App.Preferences.Set(QUALITY_SETTING, (int)this.qualitySetting);
    }

    /// <summary>After the finest comes the coarsest.</summary>
    public void SetResolutionSettings(ResolutionSetting resolutionSetting)
    {
        this.resolutionSetting = resolutionSetting > ResolutionSetting.ONE_HUNDRED ? ResolutionSetting.FIFTY : resolutionSetting;
        App.Display.RenderScale = GetPercent() / 100f;
        App.Preferences.Set(RESOLUTION_SETTING, (int)this.resolutionSetting);
    }

    public string GetResolutionString() => $"{GetPercent()}%";

    protected override void OnStart()
    {
        SetTargetFrameRate(App.Preferences.Whole(TARGET_FPS, Smooth));
        SetResolutionSettings((ResolutionSetting)App.Preferences.Whole(RESOLUTION_SETTING, (int)ResolutionSetting.ONE_HUNDRED));
        SetQualitySettings((QualitySetting)App.Preferences.Whole(QUALITY_SETTING, (int)QualitySetting.HIGH));
    }

    int GetPercent() => resolutionSetting switch
    {
        ResolutionSetting.FIFTY => 50,
        ResolutionSetting.SEVENTY_FIVE => 75,
        _ => 100,
    };
}
