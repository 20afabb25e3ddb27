namespace Corvane.Engine;

/// <summary>One side of a straight line on the screen.</summary>
readonly record struct HalfPlane(Vector2 Normal, float Distance)
{
    public static readonly HalfPlane Nowhere = new(default, -1);

    /// <summary>The side to the right of somebody who walks from one point to another.</summary>
    public static HalfPlane RightOf(Vector2 from, Vector2 to)
    {
        var normal = new Vector2(from.Y - to.Y, to.X - from.X);
        return new HalfPlane(normal, -Vector2.Dot(normal, from));
    }

    /// <summary>0 or more on this side.</summary>
    public float Side(Vector2 point) => Vector2.Dot(Normal, point) + Distance;
}
