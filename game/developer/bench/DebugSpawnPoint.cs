/// <summary>For development: shows how far a place reaches at which something may appear, while the mouse is on it.</summary>
public sealed class DebugSpawnPoint : Visual
{
    const float Radius = 30, Grip = 3;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Radius);

    bool IsSelected => App.Cameras.Main.ToGround(App.Touches.Keys.Cursor, Place.Position.Y) is { } point && Vector3.Distance(point, Place.Position) < Grip;

    public override void Draw(DrawList list)
    {
        if (IsSelected) list.AddSphere(Place.Position, Radius, Color.Hex("#FFE14D"));
    }
}
