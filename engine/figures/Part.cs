namespace Corvane.Engine;

/// <summary>A piece of a <see cref="Model"/>: a mesh, where it sits on its joint, and how it looks.</summary>
public readonly record struct Part(Mesh Mesh, Vector3 Size)
{
    public Vector3 Position { get; init; }
    public Quaternion Rotation { get; init; } = Quaternion.Identity;
    public Surface Surface { get; init; } = new(Color.White);

    public Matrix4x4 Matrix => Matrix4x4.CreateScale(Size) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public Part At(float x, float y, float z) => this with { Position = new Vector3(x, y, z) };

    /// <summary>Turns the part about its own middle, in degrees.</summary>
    public Part Turned(float x, float y, float z) => this with { Rotation = Turn.Euler(x, y, z) };

    /// <summary>The same part on the other side of a body.</summary>
    public Part Mirrored() =>
        this with { Position = Position with { X = -Position.X }, Rotation = new Quaternion(Rotation.X, -Rotation.Y, -Rotation.Z, Rotation.W) };

    public Part In(Surface surface) => this with { Surface = surface };
}
