/// <summary>The main camera: whom it follows, how it shakes, and whom it shows.</summary>
public sealed class MainCameraManager : Singleton<MainCameraManager>
{
    public void ShakeCamera(float duration, float amplitude, float frequency) => throw new NotImplementedException();
    public void SetTarget(SceneObject target) => throw new NotImplementedException();
}
