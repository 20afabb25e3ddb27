namespace Corvane.Engine;

/// <summary>
/// Walks an object with a <see cref="CapsuleCollider"/> through the world: it slides along walls, climbs small edges and stands on what is below it.
/// Its place may also be written directly. Switched off it does not move and nothing hits it, but zones still feel it.
/// </summary>
public sealed class CharacterMover : Component
{
    /// <summary>How far a surface must face up to be stood on rather than bumped into.</summary>
    const float GroundFacing = 0.7f;

    readonly List<Collider> near = [];
    readonly Predicate<Collider> isNoObstacle;
    CapsuleCollider? post;
    Vector3 velocity;
    long movedInFrame = -1;

    public CharacterMover() => isNoObstacle = IsNoObstacle;

    /// <summary>Edges up to this height are climbed.</summary>
    public float StepHeight { get; set; } = 0.5f;

    /// <summary>How fast the last move really went; nothing once the moves have ceased.</summary>
    public Vector3 Velocity => IsOn && App.Time.Frame - movedInFrame <= 1 ? velocity : default;

    public void Move(Vector3 way)
    {
        if (!IsOn || post is null) return;
        var start = post.MakeForm();
        FindObstacles(start, way);

        // Short parts, so that the middle of the body never gets through a wall.
        var parts = Math.Clamp((int)MathF.Ceiling(way.Length() / (start.Radius / 2)), 1, 100);
        var body = start;
        for (var i = 0; i < parts; i++) body = Fall(Slide(body, way / parts), way.Y / parts);

        var moved = body.Centre - start.Centre;
        if (moved != default) Place.Position += moved;
        velocity = App.Time.Delta > 0 ? moved / App.Time.Delta : default;
        movedInFrame = App.Time.Frame;
    }

    internal override void EnterWorld()
    {
        post = Get<CapsuleCollider>();
        if (post is null)
        {
            Log.Error($"{this} needs a {nameof(CapsuleCollider)} beside it");
            return;
        }
        post.Mover = this;
        post.Change();
    }

    internal override void LeaveWorld() => post?.Change();

    void FindObstacles(in Form body, Vector3 way)
    {
        var margin = new Vector3(StepHeight + way.Length());
        var (min, max) = body.Bounds;
        near.Clear();
        App.Physics.Refresh();
        App.Physics.Gather(new Bounds(min - margin, max + margin), default, near);
        near.RemoveAll(isNoObstacle);
    }

    /// <summary>Loose things do not stop anybody: they are pushed away.</summary>
    bool IsNoObstacle(Collider other) => other.IsTrigger || other.IsShot || other.Body is { IsKinematic: false } || !Contacts.MayTouch(post!, other);

    /// <summary>Goes sideways, and back out of every wall.</summary>
    Form Slide(in Form start, Vector3 way)
    {
        var body = start with { Centre = start.Centre + way with { Y = 0 } };
        for (var round = 0; round < 4; round++)
        {
            var isFree = true;
            foreach (var wall in near)
            {
                if (IsStep(wall, body)) continue;
                var gap = body.GapTo(wall.Form, out var away);
                var side = away with { Y = 0 };
                var share = side.Length();
                if (gap >= 0 || away.Y > GroundFacing || share < 0.1f) continue;
                body = body with { Centre = body.Centre - side * (gap / (share * share)) };
                isFree = false;
            }
            if (isFree) break;
        }
        return body;
    }

    /// <summary>Goes up or down, but not below the ground. The way down begins a step higher, so that small edges lift the body.</summary>
    Form Fall(in Form start, float height)
    {
        var drop = StepHeight - height;
        if (drop <= 0) return start with { Centre = start.Centre + new Vector3(0, height, 0) };
        var lifted = start with { Centre = start.Centre + new Vector3(0, StepHeight, 0) };
        var nearest = 1f;
        foreach (var ground in near)
        {
            if (!lifted.Sweep(new Vector3(0, -drop, 0), ground.Form, out var part, out var away)) continue;
            if (part < nearest && away.Y > (IsStep(ground, start) ? 0.05f : GroundFacing)) nearest = part;
        }
        return lifted with { Centre = lifted.Centre - new Vector3(0, drop * nearest, 0) };
    }

    bool IsStep(Collider other, in Form body) => other.Box.Max.Y <= body.Centre.Y - body.Half.Y - body.Radius + StepHeight + Form.Skin;
}
