using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Corvane.Engine;

/// <summary>
/// The one shape behind all colliders: a turned box, made thicker by a radius. Without size it is a sphere, with height alone a capsule.
/// Every question about touching, sweeping and pushing apart comes down to the gap between two of them.
/// </summary>
readonly record struct Form(Vector3 Centre, Quaternion Rotation, Vector3 Half, float Radius) : ISupportMappable
{
    /// <summary>Things that are this close touch. Resting things stay in touch although their places are rounded.</summary>
    public const float Skin = 0.01f;

    const float Exact = 0.0005f;
    const float Nothing = 1e-6f;

    public static Form Sphere(Vector3 centre, float radius) => new(centre, Quaternion.Identity, default, radius);

    /// <summary>A point or an upright line inside its radius.</summary>
    bool IsThin => Half is { X: 0, Z: 0 };

    Vector3 Arm => Half.Y == 0 ? default : Vector3.Transform(new Vector3(0, Half.Y, 0), Rotation);

    public Bounds Bounds
    {
        get
        {
            var reach = new Vector3(Radius);
            if (IsThin) reach += Vector3.Abs(Arm);
            else
                reach += Vector3.Abs(Vector3.Transform(new Vector3(Half.X, 0, 0), Rotation))
                    + Vector3.Abs(Vector3.Transform(new Vector3(0, Half.Y, 0), Rotation))
                    + Vector3.Abs(Vector3.Transform(new Vector3(0, 0, Half.Z), Rotation));
            return new Bounds(Centre - reach, Centre + reach);
        }
    }

    public bool Touches(in Form other) => GapTo(other, out _) <= Skin;

    /// <summary>The distance between the surfaces, negative when they overlap, and the direction that leads away from the other.</summary>
    public float GapTo(in Form other, out Vector3 away)
    {
        float gap;
        if (IsThin && other.IsThin) gap = BetweenLines(this, other, out away);
        else if (IsThin) gap = FromLineToBox(this, other, out away);
        else if (other.IsThin)
        {
            gap = FromLineToBox(other, this, out away);
            away = -away;
        }
        else gap = BetweenBoxes(this, other, out away);
        return gap - Radius - other.Radius;
    }

    /// <summary>
    /// Moves along a path until it touches the other; <paramref name="part"/> is the part of the path that was left behind.
    /// The other lies wholly behind the plane at its nearest point, so each round may go as far as that plane.
    /// </summary>
    public bool Sweep(Vector3 path, in Form other, out float part, out Vector3 away)
    {
        part = 0;
        for (var round = 0; round < 32; round++)
        {
            var gap = (this with { Centre = Centre + path * part }).GapTo(other, out away);
            if (gap <= Exact) return true;
            var approach = -Vector3.Dot(path, away);
            if (approach < Nothing) return false;
            part += gap / approach;
            if (part > 1) return false;
        }
        away = default;
        return false;
    }

    static float BetweenLines(in Form one, in Form other, out Vector3 away)
    {
        Vector3 arm = one.Arm, otherArm = other.Arm, between = one.Centre - other.Centre;
        float a = arm.LengthSquared(), b = otherArm.LengthSquared(), c = Vector3.Dot(arm, otherArm);
        float d = Vector3.Dot(arm, between), e = Vector3.Dot(otherArm, between);
        var spread = a * b - c * c;
        var along = spread > Nothing ? Math.Clamp((c * e - b * d) / spread, -1, 1) : 0;
        var otherAlong = b > Nothing ? Math.Clamp((c * along + e) / b, -1, 1) : 0;
        if (a > Nothing) along = Math.Clamp((c * otherAlong - d) / a, -1, 1);

        var way = between + arm * along - otherArm * otherAlong;
        var distance = way.Length();
        away = distance > Nothing ? way / distance : Vector3.UnitY;
        return distance;
    }

    static float FromLineToBox(in Form line, in Form box, out Vector3 away)
    {
        var toBox = Quaternion.Conjugate(box.Rotation);
        var middle = Vector3.Transform(line.Centre - box.Centre, toBox);
        var arm = line.Half.Y == 0 ? default : Vector3.Transform(line.Arm, toBox);
        var nearest = middle + arm * NearestAlong(middle, arm, box.Half);
        var way = nearest - Vector3.Clamp(nearest, -box.Half, box.Half);
        var distance = way.Length();
        if (distance > Nothing)
        {
            away = Vector3.Transform(way / distance, box.Rotation);
            return distance;
        }

        // The line cuts the box: out through the side that is the shortest way.
        var depth = box.Half + Vector3.Abs(arm) - Vector3.Abs(middle);
        var side = depth.Y <= depth.X && depth.Y <= depth.Z ? 1 : depth.X <= depth.Z ? 0 : 2;
        var axis = Vector3.Zero;
        axis[side] = middle[side] < 0 ? -1 : 1;
        away = Vector3.Transform(axis, box.Rotation);
        return -depth[side];
    }

    /// <summary>Where on a line, from -1 to 1, a box is nearest. The slope of the squared distance only ever rises, so its zero can be closed in on.</summary>
    static float NearestAlong(Vector3 middle, Vector3 arm, Vector3 half)
    {
        if (arm == default) return 0;
        float low = -1, high = 1, at = 0;
        if (Slope(low) >= 0) return low;
        if (Slope(high) <= 0) return high;
        for (var round = 0; round < 16 && high - low > 1e-5f; round++)
        {
            var slope = Slope(at);
            if (MathF.Abs(slope) < Nothing) return at;
            if (slope > 0) high = at; else low = at;
            float lowSlope = Slope(low), highSlope = Slope(high);
            at = round % 3 == 2 ? (low + high) / 2 : low - lowSlope * (high - low) / (highSlope - lowSlope);
        }
        return at;

        float Slope(float along)
        {
            var point = middle + arm * along;
            return Vector3.Dot(arm, point - Vector3.Clamp(point, -half, half));
        }
    }

    static float BetweenBoxes(in Form one, in Form other, out Vector3 away)
    {
        JQuaternion turn = one.Rotation, otherTurn = other.Rotation;
        JVector centre = one.Centre, otherCentre = other.Centre;
        if (NarrowPhase.Distance(one, other, turn, otherTurn, centre, otherCentre, out _, out _, out var normal, out var distance))
        {
            away = -(Vector3)normal;
            return distance;
        }
        NarrowPhase.Collision(one, other, turn, otherTurn, centre, otherCentre, out _, out _, out normal, out var depth);
        away = -(Vector3)normal;
        return -depth;
    }

    void ISupportMappable.SupportMap(in JVector direction, out JVector result) =>
        result = new JVector(MathF.CopySign(Half.X, direction.X), MathF.CopySign(Half.Y, direction.Y), MathF.CopySign(Half.Z, direction.Z));

    void ISupportMappable.GetCenter(out JVector point) => point = default;
}
