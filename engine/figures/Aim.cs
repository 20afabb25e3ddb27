namespace Corvane.Engine;

/// <summary>Turns a chain of joints, each by its share, until the last of them or the pointer looks at a target. The weight is followed softly.</summary>
public sealed class Aim(params Handle[] chain)
{
    const float Sharpness = 16;

    float strength;

    /// <summary>The joint whose front shall point at the target, such as a muzzle; without one the last of the chain.</summary>
    public Handle Pointer { get; init; }

    /// <summary>The furthest that the chain turns, in degrees.</summary>
    public float Limit { get; init; } = 100;

    public Place? Target { get; set; }

    /// <summary>0 is off, 1 is on.</summary>
    public float Weight { get; set; }

    internal void Reset() => (Target, Weight, strength) = (null, 0, 0);

    internal void Apply(Figure figure, float seconds)
    {
        var wanted = Target is null ? 0 : Weight;
        strength += (wanted - strength) * (1 - MathF.Exp(-Sharpness * seconds));
        if (strength < 0.001f || Target is null) return;

        var pointer = Pointer != default && figure.Has(Pointer) ? Pointer : chain[^1];
        for (var i = 0; i < chain.Length; i++)
        {
            if (!figure.Has(chain[i])) continue;
            var way = Target.Position - figure.PositionOf(pointer);
            if (way.LengthSquared() < 0.01f) return;
            var front = Vector3.Transform(Vector3.UnitZ, figure.RotationOf(pointer));
            var turn = Between(front, Vector3.Normalize(way), strength / (chain.Length - i));
            figure.SetRotation(chain[i], turn * figure.RotationOf(chain[i]));
        }
    }

    Quaternion Between(Vector3 from, Vector3 to, float part)
    {
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-8f) return Quaternion.Identity;
        var angle = MathF.Min(MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1)), Limit * MathF.PI / 180);
        return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), angle * part);
    }
}
