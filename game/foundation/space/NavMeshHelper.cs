namespace Corvane;

/// <summary>Chooses points on which one can walk.</summary>
public static class NavMeshHelper
{
    const float SearchRadius = 20;

    /// <summary>
    /// A walkable point about as far from a position as the radius says, or within it. Out over water or depth, where a rider may be, the nearest ground takes
    /// the position's place. Where there is no ground at all it is the position itself, or the point that chance chose.
    /// </summary>
    public static Vector3 GetPositionOnNavMesh(Vector3 position, float randomRadius, bool returnInitialPositionOnFail, bool insideUnitSphere)
    {
        if (App.Ground.TryNearest(position, out var ground)) position = ground;
        var candidate = position + randomRadius * (insideUnitSphere ? App.Chance.InSphere() : App.Chance.OnSphere());
        if (App.Ground.TryNearest(candidate, out var point, SearchRadius)) return point;
        return returnInitialPositionOnFail ? position : candidate;
    }
}
