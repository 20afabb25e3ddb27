/// <summary>Draws an ellipse about its object. Its values may change while it is seen.</summary>
public sealed class DrawCircle : Visual
{
    /// <summary>Which way the ellipse faces.</summary>
    public enum Axis { X, Y, Z }

    public int _segments = 60;
    public float _horizRadius = 10, _vertRadius = 10;

    /// <summary>How far it lies from the object, along its axis.</summary>
    public float _offset;

    public Axis _axis = Axis.Z;
    public float width = 0.2f;
    public Color color = Color.White;

    RibbonPoint[] line = [];

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, MathF.Max(_horizRadius, _vertRadius) + MathF.Abs(_offset) + width);

    public override void Draw(DrawList list)
    {
        if (line.Length != _segments + 1) line = new RibbonPoint[_segments + 1];
        for (var i = 0; i < line.Length; i++) line[i] = new RibbonPoint(Place.ToWorld(GetPoint(i)), width, color);
        list.AddRibbon(line, isLight: false);
    }

    /// <summary>The last point is the first again.</summary>
    internal Vector3 GetPoint(int index)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / _segments);
        var (s, c) = (sin * _horizRadius, cos * _vertRadius);
        return _axis switch
        {
            Axis.X => new Vector3(_offset, c, s),
            Axis.Y => new Vector3(c, _offset, s),
            _ => new Vector3(s, c, _offset),
        };
    }
}
