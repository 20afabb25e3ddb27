/// <summary>The places that a spawner brings its enemies to.</summary>
static class SpawnPositions
{
    /// <summary>The index of the one farthest from the local hero, the first of equals.</summary>
    public static int IndexOfFurthest(this List<Place> positions)
    {
        if (HeroManager.localHero.OrNone() is not { } hero) return 0;
        var (furthest, index) = (0f, 0);
        for (var i = 0; i < positions.Count; i++)
            if (Vector3.Distance(positions[i].Position, hero.Place.Position) is var distance && distance > furthest) (furthest, index) = (distance, i);
        return index;
    }
}
