/*
 * Turns two points into a list of corners in three steps. A best-first search over neighbouring
 * triangles records where each was entered from, the chain is walked back to collect the sides
 * crossed as doors, and a funnel through these doors leaves only the corners where the way bends.
 * The steps hand over their results in shared fields, so they must run in this order, and one
 * instance can serve only one search at a time.
 */
namespace Corvane.Engine;

/// <summary>Finds the way over the triangles of the ground and pulls it tight around the corners. Its memory is used again for each search.</summary>
sealed class PathFinder
{
    readonly PriorityQueue<int, float> open = new();
    readonly List<(Vector2 Left, Vector2 Right)> doors = [];
    float[] costs = [];
    int[] cameFrom = [];
    Vector2[] entries = [];
    /// <summary>
    /// An array slot counts only while its stamp here equals the current search, which spares
    /// clearing the arrays. Counting starts at 1, so fresh zeros never match.
    /// </summary>
    int[] searches = [];
    int search;

    /// <summary>Fills <paramref name="corners"/> with the points to walk to, the last being the end; the start is not among them.</summary>
    public PathKind Find(GroundMesh mesh, Vector2 from, Vector2 to, List<Vector2> corners)
    {
        corners.Clear();
        var start = mesh.Nearest(from, out var first);
        var goal = mesh.Nearest(to, out var last);
        if (start < 0 || goal < 0) return PathKind.None;

        var reached = Search(mesh, start, goal, first, last);
        // With the goal out of reach, the end moves to the nearest point of the closest triangle
        // reached.
        if (reached != goal) last = mesh.Triangles[reached].Closest(last);
        CollectDoors(mesh, start, reached, last);
        PullTight(first, corners);
        return reached == goal ? PathKind.Complete : PathKind.Partial;
    }

    /// <summary>The goal, or the triangle closest to it of all that can be reached.</summary>
    int Search(GroundMesh mesh, int start, int goal, Vector2 first, Vector2 last)
    {
        Prepare(mesh.Triangles.Length);
        var closest = start;
        var closestDistance = float.PositiveInfinity;
        Visit(start, -1, first, 0);
        open.Enqueue(start, 0);
        while (open.TryDequeue(out var at, out var promised))
        {
            if (at == goal) return goal;
            // A triangle reached again more cheaply is queued a second time; its older, dearer
            // entry is dropped here. The margin absorbs rounding.
            if (promised > costs[at] + Vector2.Distance(entries[at], last) + 1e-3f) continue;
            var distance = Vector2.DistanceSquared(mesh.Triangles[at].Closest(last), last);
            if (distance < closestDistance) (closest, closestDistance) = (at, distance);
            for (var side = 0; side < 3; side++)
            {
                var (a, b, next) = mesh.Triangles[at].Side(side);
                if (next < 0) continue;
                // Each side is crossed at its point nearest to halfway between the last entry and
                // the end. Costs are therefore estimates, and the tightened path can be shorter.
                var entry = Outlines.ClosestOnEdge((entries[at] + last) / 2, a, b);
                var cost = costs[at] + Vector2.Distance(entries[at], entry);
                if (searches[next] == search && cost >= costs[next]) continue;
                Visit(next, at, entry, cost);
                open.Enqueue(next, cost + Vector2.Distance(entry, last));
            }
        }
        return closest;
    }

    void Prepare(int count)
    {
        if (costs.Length < count)
        {
            costs = new float[count];
            cameFrom = new int[count];
            entries = new Vector2[count];
            searches = new int[count];
        }
        search++;
        open.Clear();
    }

    void Visit(int triangle, int from, Vector2 entry, float cost) =>
        (searches[triangle], cameFrom[triangle], entries[triangle], costs[triangle]) = (search, from, entry, cost);

    void CollectDoors(GroundMesh mesh, int start, int end, Vector2 last)
    {
        doors.Clear();
        doors.Add((last, last));
        // The start costs 0, which no other way can undercut, so its -1 is never replaced and the
        // chain ends there.
        for (var at = end; at != start; at = cameFrom[at])
            for (var side = 0; side < 3; side++)
            {
                var (a, b, behind) = mesh.Triangles[cameFrom[at]].Side(side);
                if (behind != at) continue;
                // Corners run counter-clockwise, so whoever leaves through a side has its second
                // end on the left.
                doors.Add((b, a));
                break;
            }
        doors.Reverse();
    }

    /// <summary>Walks a funnel through the doors: it narrows at each, and where it would turn inside out, there is a corner of the path.</summary>
    void PullTight(Vector2 first, List<Vector2> corners)
    {
        var (apex, left, right) = (first, first, first);
        var (leftDoor, rightDoor) = (-1, -1);
        for (var i = 0; i < doors.Count; i++)
        {
            var (nextLeft, nextRight) = doors[i];
            if (Outlines.Cross(right - apex, nextRight - apex) >= 0)
            {
                // A funnel just begun at a corner has no width yet and takes any door; otherwise
                // the right side may only close in until it meets the left.
                if (apex == right || Outlines.Cross(left - apex, nextRight - apex) < 0) (right, rightDoor) = (nextRight, i);
                else
                {
                    // The right side has crossed the left: from apex (0, 0) with left (-1, 2), a
                    // next right of (-2, 2) gives a cross product of 2, so the path bends at (-1,
                    // 2).
                    Turn(left, leftDoor);
                    continue;
                }
            }
            if (Outlines.Cross(left - apex, nextLeft - apex) <= 0)
            {
                if (apex == left || Outlines.Cross(right - apex, nextLeft - apex) > 0) (left, leftDoor) = (nextLeft, i);
                else Turn(right, rightDoor);
            }

            void Turn(Vector2 corner, int door)
            {
                corners.Add(corner);
                (apex, left, right) = (corner, corner, corner);
                (leftDoor, rightDoor) = (door, door);
                // The loop goes on with the door after the corner, since later doors were judged
                // from the old apex.
                i = door;
            }
        }
        var last = doors[^1].Left;
        if (corners.Count == 0 || corners[^1] != last) corners.Add(last);
    }
}
