namespace Corvane;

/// <summary>Chooses points on which one can walk.</summary>
public static class NavMeshHelper
{
    const float SearchRadius = 20;

    /// <summary>
    /// A walkable point about as far from a position as the radius says, or within it. Where there is none it is the position itself, or the point that chance
    /// chose.
    /// </summary>
    public static Vector3 GetPositionOnNavMesh(Vector3 position, float randomRadius, bool returnInitialPositionOnFail, bool insideUnitSphere)
    {
        var candidate = position + randomRadius * (insideUnitSphere ? App.Chance.InSphere() : App.Chance.OnSphere());
        if (App.Ground.TryNearest(candidate, out var point, SearchRadius)) return point;
        return returnInitialPositionOnFail ? position : candidate;
    }
}
