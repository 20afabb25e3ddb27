namespace Corvane.Engine;

/// <summary>
/// A model that has burst: its parts fly apart, bounce on what lies below and shrink away. The object goes with the last of them.
/// It begins as soon as its object is active, from where the model's parts sit.
/// </summary>
public sealed class Debris(Model model) : Visual
{
    /// <summary>A slower piece stays where it has fallen.</summary>
    const float SlowestBounce = 5;

    const float Bounce = 0.38f, Grip = 0.6f;
    const float ShrinkTime = 0.3f;

    /// <summary>Chance of its own: what is seen must not change what is played.</summary>
    static readonly Chance chance = new(1);

    readonly List<Piece> pieces = [];
    float age, lasts, ground, reach;

    /// <summary>Away from the middle of the model.</summary>
    public Spread Speed { get; init; } = (7, 16);

    /// <summary>Upwards, on top of that.</summary>
    public Spread Lift { get; init; } = (10, 24);

    /// <summary>Degrees that a piece turns in a second.</summary>
    public Spread Spin { get; init; } = (200, 900);

    /// <summary>Seconds until a piece is gone.</summary>
    public Spread Life { get; init; } = (1, 1.9f);

    public float Gravity { get; init; } = 60;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, reach);

    public override void Draw(DrawList list)
    {
        foreach (var piece in pieces)
        {
            var left = piece.Life - age;
            if (left <= 0) continue;
            var size = Matrix4x4.CreateScale(piece.Part.Size * Place.Scale * MathF.Min(1, left / ShrinkTime));
            list.Add(piece.Part.Mesh, size * Matrix4x4.CreateFromQuaternion(piece.Rotation) * Matrix4x4.CreateTranslation(piece.Position), piece.Part.Surface);
        }
    }

    protected override void OnEnabled()
    {
        pieces.Clear();
        (age, lasts, reach) = (0, 0, 1);
        ground = App.Physics.Ray(Place.Position + new Vector3(0, 0.5f, 0), -Vector3.UnitY, out var hit) ? hit.Point.Y : Place.Position.Y;
        Collect(model, Vector3.Zero, Quaternion.Identity);
        var middle = Vector3.Zero;
        foreach (var piece in pieces) middle += piece.Position / pieces.Count;
        foreach (var piece in pieces) Throw(piece, middle);
    }

    protected override void OnFrame()
    {
        var seconds = App.Time.Delta;
        age += seconds;
        foreach (var piece in pieces)
            if (age < piece.Life && !piece.IsLying) Fly(piece, seconds);
        if (age >= lasts) Object.Destroy();
    }

    void Collect(Model joint, Vector3 position, Quaternion rotation)
    {
        position += Vector3.Transform(joint.Position, rotation);
        rotation *= Turn.Euler(joint.Angles);
        foreach (var part in joint.Parts)
            pieces.Add(new Piece(part, Place.ToWorld(position + Vector3.Transform(part.Position, rotation)), Place.Rotation * rotation * part.Rotation));
        foreach (var below in joint.Models) Collect(below, position, rotation);
    }

    void Throw(Piece piece, Vector3 middle)
    {
        var scale = Place.Scale.X;
        var away = piece.Position - middle + chance.InSphere() * 0.6f * scale;
        away = away.LengthSquared() > 1e-6f ? Vector3.Normalize(away) : Vector3.UnitY;
        piece.Velocity = (away * Pick(Speed) + new Vector3(0, Pick(Lift), 0)) * scale;
        piece.Axis = chance.OnSphere();
        piece.Spin = Pick(Spin) * MathF.PI / 180;
        piece.Life = Pick(Life);
        lasts = MathF.Max(lasts, piece.Life);
        reach = MathF.Max(reach, Vector3.Distance(piece.Position, Place.Position) + piece.Velocity.Length() * piece.Life);
    }

    void Fly(Piece piece, float seconds)
    {
        piece.Velocity.Y -= Gravity * seconds;
        piece.Position += piece.Velocity * seconds;
        piece.Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(piece.Axis, piece.Spin * seconds) * piece.Rotation);
        var floor = ground + piece.Thickness * Place.Scale.Y;
        if (piece.Position.Y > floor || piece.Velocity.Y > 0) return;
        piece.Position.Y = floor;
        piece.IsLying = piece.Velocity.Y > -SlowestBounce;
        piece.Velocity *= new Vector3(Grip, -Bounce, Grip);
        piece.Spin *= Grip;
    }

    static float Pick(Spread spread) => chance.Between(spread.Low, spread.High);

    sealed class Piece(Part part, Vector3 position, Quaternion rotation)
    {
        public readonly Part Part = part;

        /// <summary>How far its middle lies above the ground.</summary>
        public readonly float Thickness = MathF.Min(part.Size.X, MathF.Min(part.Size.Y, part.Size.Z)) / 2;

        public Vector3 Position = position, Velocity, Axis;
        public Quaternion Rotation = rotation;
        public float Spin, Life;
        public bool IsLying;
    }
}
