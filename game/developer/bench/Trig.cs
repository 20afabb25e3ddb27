/// <summary>For development: shows which way an angle stands for, and turns its object by it.</summary>
public sealed class Trig : Visual
{
    const float Length = 3;

    public float angleInDegrees;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Length);

    Vector3 Way
    {
        get
        {
            var (sin, cos) = MathF.SinCos(angleInDegrees * MathF.PI / 180);
            return new Vector3(sin, 0, cos);
        }
    }

    public override void Draw(DrawList list) => list.AddLine(Place.Position, Place.Position + Way * Length, Color.Hex("#00FF00"));

    protected override void OnFrame() => Place.Rotation = Turn.Euler(90 - MathF.Atan2(Way.Z, Way.X) * 180 / MathF.PI, 0, 0);
}
