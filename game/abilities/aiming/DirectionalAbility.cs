/// <summary>
/// An ability that goes out from the hero in one direction, or in several at right angles to each other. A line on the ground covers exactly what it will
/// strike.
/// </summary>
public abstract class DirectionalAbility : AimedAbility
{
    /// <summary>A shorter drag, in units of the canvas, does not turn it.</summary>
    const float ShortestDrag = 1;

    /// <summary>How far and how broadly it strikes.</summary>
    public float length = 24, width = 6;

    /// <summary>How quickly the line turns to the finger.</summary>
    public float smoothingTime = 20;

    /// <summary>Seconds of the hero's movement until it strikes.</summary>
    public float animationDelay;

    /// <summary>Where the line points, in degrees.</summary>
    public float yaw;

    readonly List<SceneObject> lines = [];

    protected sealed override Vector3 Aim => new(0, yaw, 0);

    public override Vector2 GetDragTo(Vector3 point) => Vector2.Normalize(ToDrag(point - owner.Place.Position) + new Vector2(1e-4f)) * 100;

    /// <summary>The hero has made its move: the strike itself, from where the hero is now.</summary>
    protected abstract void PostAnimation(Quaternion direction, int quantity);

    protected override void OnPressed()
    {
        base.OnPressed();
        yaw = owner.heroShooting.currentTarget.OrNone() is { } target ? Turn.YawOf(target.transform.Position - Place.Position) : owner.cc.Place.Yaw;
        for (var i = 0; i < Math.Min(Count, 4); i++)
        {
            var line = AimMarks.Line.Create(Place.Position);
            var marker = line.Get<Marker>()!;
            (marker.Radius, marker.Width, marker.Color) = (length, width, data.Color);
            lines.Add(line);
        }
        OnHeld();
    }

    protected override void OnHeld()
    {
        base.OnHeld();
        if (dir.Length() > ShortestDrag) yaw += Turn.Difference(yaw, Turn.YawOf(Way)) * (1 - MathF.Exp(-smoothingTime * App.Time.RealDelta));
        for (var i = 0; i < lines.Count; i++)
        {
            lines[i].Place.Position = Place.Position;
            lines[i].Place.Yaw = yaw + 90 * i;
        }
    }

    protected override void OnLetGo()
    {
        foreach (var line in lines) line.Destroy();
        lines.Clear();
    }

    protected sealed override void Strike(Vector3 aim, int count)
    {
        owner.cc.Place.Yaw = aim.Y;
        this.PerformActionAfterDelay(() => PostAnimation(Turn.Euler(aim), count), animationDelay);
    }
}
