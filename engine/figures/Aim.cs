namespace Corvane.Engine;

/// <summary>Turns a chain of joints, each by its share, until the last of them or the pointer looks at a target. The weight is followed softly.</summary>
public sealed class Aim(params Handle[] chain)
{
    const float Sharpness = 16;

    /// <summary>The pointer moves when the chain turns, so that one turn alone would miss what is near.</summary>
    const int Passes = 3;

    float strength;
    Vector3 point;

    /// <summary>The joint whose front shall point at the target, such as a muzzle; without one the last of the chain.</summary>
    public Handle Pointer { get; init; }

    /// <summary>The furthest that the pointer turns away from where the clips have it, in degrees.</summary>
    public float Limit { get; init; } = 100;

    public Place? Target { get; set; }

    /// <summary>0 is off, 1 is on.</summary>
    public float Weight { get; set; }

    internal void Reset() => (Target, Weight, strength) = (null, 0, 0);

    internal void Apply(Figure figure, float seconds)
    {
        if (Target is not null) point = Target.Position;
        var wanted = Target is null ? 0 : Weight;
        strength += (wanted - strength) * (1 - MathF.Exp(-Sharpness * seconds));
        if (strength < 0.001f) return;

        var pointer = Pointer != default && figure.Has(Pointer) ? Pointer : chain[^1];
        var rest = Front(figure, pointer);
        var share = 1 - MathF.Pow(1 - strength, 1f / Passes);
        for (var pass = 0; pass < Passes; pass++)
            for (var i = 0; i < chain.Length; i++)
            {
                var way = point - figure.PositionOf(pointer);
                if (way.LengthSquared() < 0.01f || !figure.Has(chain[i])) continue;
                var turn = Between(Front(figure, pointer), Within(rest, Vector3.Normalize(way)), share / (chain.Length - i));
                figure.SetRotation(chain[i], turn * figure.RotationOf(chain[i]));
            }
    }

    static Vector3 Front(Figure figure, Handle joint) => Vector3.Transform(Vector3.UnitZ, figure.RotationOf(joint));

    /// <summary>The way itself, or the nearest to it that the limit allows.</summary>
    Vector3 Within(Vector3 rest, Vector3 way)
    {
        var angle = Angle(rest, way);
        return angle <= Limit ? way : Vector3.Transform(rest, Between(rest, way, Limit / angle));
    }

    static float Angle(Vector3 from, Vector3 to) => MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1)) * 180 / MathF.PI;

    static Quaternion Between(Vector3 from, Vector3 to, float part)
    {
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-8f) return Quaternion.Identity;
        return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Angle(from, to) * part * MathF.PI / 180);
    }
}
