/// <summary>The main camera: whom it follows, how it shakes, and whom it shows.</summary>
public sealed class MainCameraManager : Singleton<MainCameraManager>
{
    /// <summary>The camera of all scenes that are played: it looks from the south-west, so that the stick's up is the screen's.</summary>
    public static readonly Template Template = new("Main Camera", () =>
    {
        var hitShake = new CameraShake { ShakeDuration = 0.2f, ShakeAmplitude = 0.8f };
        return new SceneObject("Main Camera",
            new CameraRig { Lead = 0.26f, IgnoresTimeScale = true }, new MainFollowCamera(), new MainCameraManager { DontDestroyOnLoadEnabled = false },
            hitShake, new TakeDamageScreenEffect { camShake = hitShake }, new InteractionHolder());
    });

    public float ShakeDuration = 0.3f;
    public float ShakeAmplitude = 1.2f;
    public float ShakeFrequency = 2;

    /// <summary>Seconds left of the shake.</summary>
    public float ShakeElapsedTime;

    /// <summary>The one that follows the hero.</summary>
    public CameraRig? VirtualCamera;

    /// <summary>What the player sees through it.</summary>
    public View mainCamera => App.Cameras.Main;

    /// <summary>Goes on while the game's time is slowed or stands still.</summary>
    public bool IgnoreTimeScale
    {
        get => VirtualCamera is { IgnoresTimeScale: true };
        set => VirtualCamera?.IgnoresTimeScale = value;
    }

    public void SetTarget(SceneObject target) => VirtualCamera?.Target = target;

    /// <summary>Shakes in place of whatever shake is under way.</summary>
    public void ShakeCamera(float duration, float amplitude, float frequency)
    {
        (ShakeDuration, ShakeAmplitude, ShakeFrequency) = (duration, amplitude, frequency);
        ShakeCamera();
    }

    public void ShakeCamera() => ShakeElapsedTime = CameraShake.Begin(ShakeDuration);

    /// <summary>Switched off, the picture stands still, or another camera takes over.</summary>
    public void SetMainCameraEnabled(bool enable) => VirtualCamera?.IsEnabled = enable;

    public void SetOtherPlayerVisibility(bool visible)
    {
        const int others = 1 << WorldLayers.OtherPlayers;
        mainCamera.Mask = visible ? mainCamera.Mask | others : mainCamera.Mask & ~others;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        VirtualCamera ??= Get<CameraRig>();
    }

    protected override void OnFrame() => ShakeElapsedTime = CameraShake.Shake(VirtualCamera, ShakeElapsedTime, ShakeAmplitude, ShakeFrequency);
}
