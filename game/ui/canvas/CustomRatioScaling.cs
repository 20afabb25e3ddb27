/// <summary>Gives an element another size on tablets.</summary>
public sealed class CustomRatioScaling : Component
{
    const float TabletRatio = 1.35f;

    public Vector3 tabletScale = Vector3.One;

    protected override void OnCreated()
    {
        if (ViewManager.CurrentRatio < TabletRatio) Place.LocalScale = tabletScale;
    }
}
