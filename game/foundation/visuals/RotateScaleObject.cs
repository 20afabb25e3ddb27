/// <summary>Turns something that is shown, one way or the other, for as long as somebody asks for it in each frame.</summary>
public sealed class RotateScaleObject : Component
{
    const float DegreesPerSecond = 200;

    public required Place m_objecttorotate;

    public void _Rotating(bool m_right) => m_objecttorotate.LocalRotation *= Turn.Yaw((m_right ? -1 : 1) * DegreesPerSecond * App.Time.Delta);
}
