/// <summary>Keeps its object turning, at a speed that may change.</summary>
public sealed class AutoMoveAndRotate : Component
{
    /// <summary>Degrees in a second, about its own axes.</summary>
    public Vector3 rotation;

    protected override void OnFrame() => Place.LocalRotation = Quaternion.Normalize(Place.LocalRotation * Turn.Euler(rotation * App.Time.Delta));
}
