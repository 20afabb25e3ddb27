/// <summary>Turns its object the way that the camera looks, so that what lies flat on it is always read from the front.</summary>
public sealed class LookAtCamera : Component
{
    protected override void OnLateFrame() => Place.LookAt(Place.Position + App.Cameras.Main.Forward);
}
