namespace Corvane.Engine;

/// <summary>Shapes, movers and loose bodies: steps them, reports who touches whom, and answers questions about space as it is at that moment.</summary>
public sealed class Physics
{
    /// <summary>Rays go no farther than this, which is many rooms.</summary>
    const float Farthest = 1000;

    readonly ColliderGrid grid = new();
    readonly List<Collider> stale = [];
    readonly List<Collider> moved = [];
    readonly List<Collider> near = [];
    readonly List<Hit> hits = [];
    readonly Contacts contacts = new();
    readonly LooseBodies looseBodies = new();
    readonly Shots shots;
    int lastNumber;

    internal Physics() => shots = new Shots(contacts);

    /// <summary>What loose bodies fall with.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>The nearest collider on a ray. One that holds the starting point is not hit.</summary>
    public bool Ray(Vector3 from, Vector3 direction, out Hit hit, float length = Farthest, int layers = Layers.All, bool withTriggers = false) =>
        SweepSphere(from, 0, direction, out hit, length, layers, withTriggers);

    /// <summary>All colliders on a ray, nearest first, as many as there is room for. Returns their number.</summary>
    public int Ray(Vector3 from, Vector3 direction, Span<Hit> found, float length = Farthest, int layers = Layers.All, bool withTriggers = false)
    {
        FindHits(from, 0, direction, length, layers, withTriggers);
        var count = Math.Min(found.Length, hits.Count);
        for (var i = 0; i < count; i++) found[i] = hits[i];
        return count;
    }

    /// <summary>The first collider that a ball would touch on its way; one that it touches from the beginning counts, at distance 0.</summary>
    public bool SweepSphere(Vector3 from, float radius, Vector3 direction, out Hit hit, float length = Farthest, int layers = Layers.All,
        bool withTriggers = false)
    {
        FindHits(from, radius, direction, length, layers, withTriggers);
        hit = hits.Count > 0 ? hits[0] : default;
        return hits.Count > 0;
    }

    /// <summary>
    /// The colliders that a ball touches, in the order in which they came into the world. If there is no room for all, the nearest are taken;
    /// the rest of the buffer is emptied. Returns their number.
    /// </summary>
    public int Overlap(Vector3 centre, float radius, Span<Collider?> found, int layers = Layers.All, bool withTriggers = false)
    {
        var ball = Form.Sphere(centre, radius);
        Find(ball.Bounds, default, layers, withTriggers);
        hits.Clear();
        foreach (var collider in near)
        {
            var gap = ball.GapTo(collider.Form, out _);
            if (gap <= 0) hits.Add(new Hit(collider, default, default, gap));
        }
        if (hits.Count > found.Length)
        {
            hits.Sort(CompareDistances);
            hits.RemoveRange(found.Length, hits.Count - found.Length);
        }
        hits.Sort(CompareNumbers);
        for (var i = 0; i < hits.Count; i++) found[i] = hits[i].Collider;
        found[hits.Count..].Clear();
        return hits.Count;
    }

    /// <summary>One step: movement, then contacts, then the flight of the shots with theirs.</summary>
    internal void Step(float seconds)
    {
        Refresh();
        looseBodies.Step(seconds, Gravity);
        Refresh();
        shots.SetCourses();
        contacts.Compare(moved);
        shots.Fly(seconds);
    }

    /// <summary>Puts everything that moves in steps to where it is at the moment of a picture.</summary>
    internal void ShowBetweenSteps(float share)
    {
        looseBodies.ShowBetweenSteps(share);
        shots.ShowBetweenSteps(share);
    }

    /// <summary>Puts it back to where the rules have it.</summary>
    internal void ShowSteps()
    {
        looseBodies.ShowSteps();
        shots.ShowSteps();
    }

    internal void Add(Collider collider)
    {
        collider.Number = ++lastNumber;
        Shape(collider);
        grid.Add(collider);
        Note(collider);
    }

    internal void Remove(Collider collider)
    {
        if (collider.Number == 0) return;
        collider.Number = 0;
        grid.Remove(collider);
        looseBodies.Place(collider);
    }

    internal void Add(Body body)
    {
        if (body.IsShot) shots.Add(body); else looseBodies.Add(body);
    }

    internal void Remove(Body body)
    {
        if (!body.IsShot) looseBodies.Remove(body);
    }

    /// <summary>Takes note that a collider is no longer where or what it was. It is looked at when somebody next asks.</summary>
    internal void Note(Collider collider)
    {
        if (collider.IsStale) return;
        collider.IsStale = true;
        stale.Add(collider);
    }

    internal void Refresh()
    {
        foreach (var collider in stale)
        {
            collider.IsStale = false;
            if (collider.Number == 0) continue;
            Shape(collider);
            grid.Move(collider);
            looseBodies.Place(collider);
            if (collider.HasMoved) continue;
            collider.HasMoved = true;
            moved.Add(collider);
        }
        stale.Clear();
    }

    /// <summary>Adds all colliders whose boxes a box meets on its way along a path.</summary>
    internal void Gather(in Bounds box, Vector3 path, List<Collider> found) => grid.Gather(box, path, found);

    static void Shape(Collider collider)
    {
        collider.Form = collider.MakeForm();
        var (min, max) = collider.Form.Bounds;
        var margin = new Vector3(Form.Skin / 2);
        collider.Box = new Bounds(min - margin, max + margin);
    }

    void Find(in Bounds box, Vector3 path, int layers, bool withTriggers)
    {
        Refresh();
        near.Clear();
        grid.Gather(box, path, near);
        var kept = 0;
        for (var i = 0; i < near.Count; i++)
        {
            var collider = near[i];
            if ((layers & (1 << collider.Object.Layer)) != 0 && (withTriggers || !collider.IsTrigger) && !collider.IsSpared) near[kept++] = collider;
        }
        near.RemoveRange(kept, near.Count - kept);
    }

    void FindHits(Vector3 from, float radius, Vector3 direction, float length, int layers, bool withTriggers)
    {
        hits.Clear();
        if (direction == default) return;
        length = MathF.Min(length, Farthest);
        var path = Vector3.Normalize(direction) * length;
        var ball = Form.Sphere(from, radius);
        Find(ball.Bounds, path, layers, withTriggers);
        foreach (var collider in near)
        {
            if (!ball.Sweep(path, collider.Form, out var part, out var away) || (radius == 0 && part == 0)) continue;
            hits.Add(new Hit(collider, from + path * part - away * radius, away, length * part));
        }
        hits.Sort(CompareDistances);
    }

    static int CompareDistances(Hit a, Hit b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : CompareNumbers(a, b);

    static int CompareNumbers(Hit a, Hit b) => a.Collider.Number.CompareTo(b.Collider.Number);
}
