/// <summary>Draws an ellipse about its object.</summary>
public sealed class DrawCircle : Visual
{
    /// <summary>Which way the ellipse faces.</summary>
    public enum Axis { X, Y, Z }

    public int _segments = 60;
    public float _horizRadius = 10, _vertRadius = 10;

    /// <summary>How far it lies from the object, along its axis.</summary>
    public float _offset;

    public Axis _axis = Axis.Z;

    /// <summary>A value that changes while the ellipse is seen counts at once. Otherwise it stays as it began.</summary>
    public bool _checkValuesChanged = true;

    public float width = 0.2f;
    public Color color = Color.White;

    Vector3[] points = [];
    RibbonPoint[] line = [];
    (int, float, float, float, Axis) drawn;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, MathF.Max(_horizRadius, _vertRadius) + MathF.Abs(_offset) + width);

    /// <summary>Against its object. The last point is the first again.</summary>
    public IReadOnlyList<Vector3> Points => points;

    (int, float, float, float, Axis) Values => (_segments, _horizRadius, _vertRadius, _offset, _axis);

    /// <summary>Lets the values pass for those that are drawn.</summary>
    public void UpdateValuesChanged() => drawn = Values;

    public override void Draw(DrawList list)
    {
        for (var i = 0; i < line.Length; i++) line[i] = new RibbonPoint(Place.ToWorld(points[i]), width, color);
        list.AddRibbon(line, isLight: false);
    }

    protected override void OnStart() => CreatePoints();

    protected override void OnFrame()
    {
        if (_checkValuesChanged && drawn != Values) CreatePoints();
    }

    void CreatePoints()
    {
        UpdateValuesChanged();
        if (points.Length != _segments + 1) (points, line) = (new Vector3[_segments + 1], new RibbonPoint[_segments + 1]);
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / _segments);
            var (s, c) = (sin * _horizRadius, cos * _vertRadius);
            points[i] = _axis switch
            {
                Axis.X => new Vector3(_offset, c, s),
                Axis.Y => new Vector3(c, _offset, s),
                _ => new Vector3(s, c, _offset),
            };
        }
    }
}
