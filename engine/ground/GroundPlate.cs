namespace Corvane.Engine;

/// <summary>A flat piece of walkable ground: an outline around its object, at the object's height.</summary>
public sealed class GroundPlate : Component
{
    /// <summary>Corners as x and z against the object.</summary>
    public required Vector2[] Outline { get; init; }

    public static GroundPlate Rectangle(float width, float depth) => new() { Outline = Outlines.Rectangle(width, depth) };

    public static GroundPlate Round(float radius) => new() { Outline = Outlines.Round(radius) };

    /// <summary>Whether a point of the world, as x and z, lies on this floor.</summary>
    internal bool Covers(Vector2 point)
    {
        var local = Place.ToLocal(new Vector3(point.X, 0, point.Y)).Flat();
        var isInside = false;
        for (int i = 0, j = Outline.Length - 1; i < Outline.Length; j = i++)
        {
            var (a, b) = (Outline[i], Outline[j]);
            if (a.Y > local.Y != b.Y > local.Y && local.X < (b.X - a.X) * (local.Y - a.Y) / (b.Y - a.Y) + a.X) isInside = !isInside;
        }
        return isInside;
    }

    internal override void EnterWorld() => App.Ground.Add(this);
    internal override void LeaveWorld() => App.Ground.Remove(this);
}
