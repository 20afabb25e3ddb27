namespace Corvane.Engine;

/// <summary>
/// Where one can walk: built from the floors and obstacles of the scene, asked for points, edges and paths, and walked by all <see cref="Walker"/>s.
/// </summary>
public sealed class WalkableGround
{
    readonly List<GroundPlate> floors = [];
    readonly List<Obstacle> obstacles = [];
    readonly List<Walker> walkers = [];
    readonly PathFinder finder = new();
    readonly List<Vector2> corners = [];
    GroundMesh mesh = new([]);
    bool isCurrent;
    Task<GroundMesh>? coming;
    int plannedVersion;
    bool hasOpened;

    /// <summary>Rises whenever floors or obstacles came, went or moved.</summary>
    internal int Version { get; private set; }

    GroundMesh Mesh => isCurrent ? mesh : Build();

    /// <summary>Takes in that floors or obstacles have moved. Their coming and going is noticed by itself.</summary>
    public void Rebuild()
    {
        isCurrent = false;
        hasOpened = false;
        Version++;
    }

    public bool IsWalkable(Vector3 point) => Mesh.Find(point.Flat()) >= 0;

    /// <summary>The nearest walkable point, when there is one within a distance over the ground.</summary>
    public bool TryNearest(Vector3 point, out Vector3 nearest, float within = float.PositiveInfinity)
    {
        nearest = point;
        if (Mesh.Nearest(point.Flat(), out var flat) < 0 || Vector2.Distance(flat, point.Flat()) > within) return false;
        nearest = Lift(flat, point.Y);
        return true;
    }

    /// <summary>
    /// The nearest walkable point with so much room around it. Where the ground nearest to the point has none within a distance, it is the roomiest there.
    /// </summary>
    public bool TryNearestWithRoom(Vector3 point, float room, out Vector3 nearest, float within)
    {
        if (!TryNearest(point, out nearest)) return false;
        nearest = Lift(Mesh.NearestWithRoom(nearest.Flat(), room, within), point.Y);
        return true;
    }

    /// <summary>How far it is from a point to where the ground ends; 0 beside the ground.</summary>
    public float RoomAround(Vector3 point) => Mesh.RoomAround(point.Flat());

    /// <summary>Fills a list with the corners of the way, the end included. A partial path ends as near as one can walk.</summary>
    public PathKind FindPath(Vector3 from, Vector3 to, List<Vector3> path)
    {
        path.Clear();
        var kind = finder.Find(Mesh, from.Flat(), to.Flat(), corners);
        foreach (var corner in corners) path.Add(Lift(corner, from.Y));
        return kind;
    }

    /// <summary>A walkable point somewhere in a circle, or the middle's nearest one when chance finds none.</summary>
    public Vector3 RandomPoint(Vector3 middle, float radius)
    {
        for (var tries = 0; tries < 20; tries++)
        {
            var offset = App.Chance.InCircle() * radius;
            var point = middle + new Vector3(offset.X, 0, offset.Y);
            if (IsWalkable(point)) return Lift(point.Flat(), middle.Y);
        }
        return TryNearest(middle, out var nearest) ? nearest : middle;
    }

    internal void Add(GroundPlate floor) { floors.Add(floor); Rebuild(); }
    internal void Remove(GroundPlate floor) { floors.Remove(floor); Rebuild(); }
    internal void Add(Obstacle obstacle) { obstacles.Add(obstacle); Rebuild(); }

    /// <summary>A way that opens can wait a moment, so a crate that breaks does not hold up the picture: the new ground is built beside the game.</summary>
    internal void Remove(Obstacle obstacle)
    {
        obstacles.Remove(obstacle);
        if (App.Options.HasWindow && isCurrent) hasOpened = true;
        else Rebuild();
    }

    internal void Add(Walker walker) => walkers.Add(walker);
    internal void Remove(Walker walker) => walkers.Remove(walker);

    internal void Advance(Clock time)
    {
        if (coming is { IsCompleted: true }) TakeComing(coming);
        if (hasOpened && coming is null)
        {
            hasOpened = false;
            plannedVersion = Version;
            coming = Task.Run(GroundBuilder.Plan(floors, obstacles));
        }
        if (time.Delta <= 0) return;
        foreach (var walker in walkers) walker.Advance(time.Delta, walkers);
    }

    /// <summary>Whoever asks gets an answer in any case: ground that cannot be built leaves the last one in its place.</summary>
    GroundMesh Build()
    {
        isCurrent = true;
        try
        {
            mesh = GroundBuilder.Plan(floors, obstacles)();
        }
        catch (InvalidOperationException error)
        {
            Log.Error(error, this);
        }
        return mesh;
    }

    void TakeComing(Task<GroundMesh> built)
    {
        coming = null;
        if (built.Exception is { } error) Log.Error(error, this);
        else if (plannedVersion == Version) (mesh, Version) = (built.Result, Version + 1);
    }

    /// <summary>Gives a flat point the height of the floor there, of several the one nearest to a height.</summary>
    Vector3 Lift(Vector2 point, float height)
    {
        var best = height;
        var bestDistance = float.PositiveInfinity;
        foreach (var floor in floors)
        {
            var y = floor.Place.Position.Y;
            if (MathF.Abs(y - height) >= bestDistance || !floor.Covers(point)) continue;
            (best, bestDistance) = (y, MathF.Abs(y - height));
        }
        return new Vector3(point.X, best, point.Y);
    }
}
