namespace Corvane.Engine;

/// <summary>
/// Where an object is: position, rotation and scale, in the world and against its parent. Yaw 0 looks along +z, yaw a along (sin a, 0, cos a); right of it is
/// yaw a + 90.
/// </summary>
public sealed class Place : ILive
{
    readonly SceneObject owner;
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Vector3 position;
    Quaternion rotation;
    Vector3 scale;
    bool isStale = true;

    internal Place(SceneObject owner) => this.owner = owner;

    /// <summary>Called when the place has changed since somebody last read it in world terms, for those who must not ask in every frame.</summary>
    internal Action? Moved { get; set; }

    public bool IsGone => owner.IsGone;

    public SceneObject Object => owner;

    /// <summary>Rises when the place has changed since somebody last read it in world terms.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set { localPosition = value; Change(); }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { localRotation = value; Change(); }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { localScale = value; Change(); }
    }

    public Vector3 Position
    {
        get { Refresh(); return position; }
        set => LocalPosition = ParentPlace is { } parent ? parent.ToLocal(value) : value;
    }

    public Quaternion Rotation
    {
        get { Refresh(); return rotation; }
        set => LocalRotation = ParentPlace is { } parent ? Quaternion.Inverse(parent.Rotation) * value : value;
    }

    /// <summary>The scale in the world. Parents scale their children along the children's own axes.</summary>
    public Vector3 Scale
    {
        get { Refresh(); return scale; }
    }

    /// <summary>Degrees about x, y and z; see <see cref="Turn.Euler(float, float, float)"/>.</summary>
    public Vector3 Angles
    {
        get => Turn.ToEuler(Rotation);
        set => Rotation = Turn.Euler(value);
    }

    public float Yaw
    {
        get => Turn.YawOf(Forward);
        set => Rotation = Turn.Yaw(value);
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 Matrix
    {
        get
        {
            Refresh();
            return Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position);
        }
    }

    Place? ParentPlace => owner.Parent?.Place;

    public Vector3 ToWorld(Vector3 local)
    {
        Refresh();
        return position + Vector3.Transform(local * scale, rotation);
    }

    public Vector3 ToLocal(Vector3 world)
    {
        Refresh();
        return Vector3.Transform(world - position, Quaternion.Inverse(rotation)) / scale;
    }

    /// <summary>Turns to a point; a point at the very place changes nothing.</summary>
    public void LookAt(Vector3 point)
    {
        var way = point - Position;
        if (way.LengthSquared() > 1e-8f) Rotation = Turn.Towards(way);
    }

    /// <summary>An element looks different when its own place changes, or that of an element above it; where they stand in the world does not count.</summary>
    void Change()
    {
        owner.Element?.Repaint();
        Invalidate();
    }

    internal void Invalidate()
    {
        // A stale place has only stale places below it, so the rest of the tree need not be walked again.
        if (isStale) return;
        isStale = true;
        Version++;
        Moved?.Invoke();
        foreach (var child in owner.Children) child.Place.Invalidate();
    }

    void Refresh()
    {
        if (!isStale) return;
        isStale = false;
        if (ParentPlace is not { } parent)
        {
            (position, rotation, scale) = (localPosition, localRotation, localScale);
            return;
        }
        position = parent.ToWorld(localPosition);
        rotation = Quaternion.Normalize(parent.rotation * localRotation);
        scale = parent.scale * localScale;
    }
}
