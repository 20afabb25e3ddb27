/// <summary>Shakes a camera with settings of its own, for screens and effects.</summary>
public sealed class CameraShake : Component
{
    public float ShakeDuration = 0.3f;
    public float ShakeAmplitude = 1.2f;
    public float ShakeFrequency = 2;

    /// <summary>Seconds left of the shake.</summary>
    public float ShakeElapsedTime;

    /// <summary>The main one, unless another is set.</summary>
    public CameraRig? VirtualCamera;

    public void ShakeCamera(float duration, float amplitude, float frequency)
    {
        (ShakeDuration, ShakeAmplitude, ShakeFrequency) = (duration, amplitude, frequency);
        ShakeCamera();
    }

    public void ShakeCamera() => ShakeElapsedTime = Begin(ShakeDuration);
    public void LootBoxLandShake() => ShakeCamera(1, 3, 3);
    public void LootBoxExplodeShake() => ShakeCamera(1, 4, 4);

    /// <summary>A shake of no length still ends the one before it.</summary>
    internal static float Begin(float duration) => MathF.Max(duration, float.Epsilon);

    /// <summary>
    /// One frame of a shake; gives back the seconds that are left. Several may share a camera, so that only the frame in which a shake ends calms it,
    /// and one that has nothing to do leaves the others alone.
    /// </summary>
    internal static float Shake(CameraRig? camera, float left, float amplitude, float frequency)
    {
        if (camera is null || left <= 0 || App.Time.Delta == 0) return left;
        left -= App.Time.Delta;
        (camera.ShakeAmplitude, camera.ShakeFrequency) = (left > 0 ? amplitude : 0, frequency);
        return MathF.Max(0, left);
    }

    protected override void OnStart() => VirtualCamera ??= MainCameraManager.Instance.OrNone()?.VirtualCamera;

    protected override void OnFrame() => ShakeElapsedTime = Shake(VirtualCamera, ShakeElapsedTime, ShakeAmplitude, ShakeFrequency);
}
