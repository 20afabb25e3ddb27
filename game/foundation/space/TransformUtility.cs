/// <summary>Scatters points over the plane.</summary>
public static class TransformUtility
{
    const int MostTries = 500;

    /// <summary>Up to so many points around another, each at least so far from the rest. Where it is too crowded there are fewer.</summary>
    public static List<Vector3> GetPositions(Vector3 startPosition, int numberOfPositions, float range, float minDistanceBetweenPositions)
    {
        var positions = new List<Vector3>(Math.Max(0, numberOfPositions));
        for (var tries = 0; tries < MostTries && positions.Count < numberOfPositions; tries++)
        {
            var candidate = startPosition + (App.Chance.InSphere() * range) with { Y = 0 };
            if (IsDistanceFromPositions(candidate, positions, minDistanceBetweenPositions)) positions.Add(candidate);
        }
        return positions;
    }

    public static bool IsDistanceFromPositions(Vector3 position, List<Vector3> positions, float minDistance)
    {
        foreach (var other in positions)
            if (Vector3.Distance(position, other) < minDistance) return false;
        return true;
    }
}
