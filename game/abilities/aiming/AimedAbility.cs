/// <summary>
/// An ability that is aimed by dragging the finger. A cast is a point or a direction, and a number where several objects, shots or cuts come of one.
/// </summary>
public abstract class AimedAbility : Ability
{
    /// <summary>No item makes more of anything, and no packet may.</summary>
    const int MostAtOnce = 12;

    /// <summary>The drag so far: to the right and upwards, in units of the canvas, so that a thumb goes equally far on every screen.</summary>
    public Vector2 dir;

    Vector2 touchStartPosition;

    /// <summary>The drag as a way over the ground. The camera looks along yaw 45.</summary>
    protected Vector3 Way => new Vector3(dir.X + dir.Y, 0, dir.Y - dir.X) / MathF.Sqrt(2);

    /// <summary>How many come of one cast.</summary>
    protected virtual int Count => 1;

    /// <summary>What the packet carries.</summary>
    protected abstract Vector3 Aim { get; }

    /// <summary>The drag that aims at a point of the ground: a mouse goes straight there.</summary>
    public abstract Vector2 GetDragTo(Vector3 point);

    protected abstract void Strike(Vector3 aim, int count);

    protected override void OnPressed()
    {
        dir = default;
        touchStartPosition = GetTouch(touchID) ?? default;
    }

    protected override void OnHeld()
    {
        if (GetTouch(touchID) is { } touch) dir = new Vector2(touch.X - touchStartPosition.X, touchStartPosition.Y - touch.Y) / App.Canvas.Scale;
    }

    protected sealed override string Pack()
    {
        var vector = new SerializableVector3(Aim);
        return Count == 1 ? new VectorAbilityPacket(vector).GetCustomPropertyString() : new VectorIntAbilityPacket(vector, Count).GetCustomPropertyString();
    }

    /// <summary>What does not make sense comes from no copy of the game, and is ignored.</summary>
    protected sealed override void Perform(string dataPacket)
    {
        if (!Json.TryRead<VectorIntAbilityPacket>(dataPacket, out var cast)) return;
        var aim = cast.vector.ToVector3();
        if (float.IsFinite(aim.LengthSquared())) Strike(aim, Math.Clamp(cast.value, 1, MostAtOnce));
    }

    protected static Vector2 ToDrag(Vector3 way) => new Vector2(way.X - way.Z, way.X + way.Z) / MathF.Sqrt(2);

    static Vector2? GetTouch(int id)
    {
        foreach (var touch in App.Touches.All)
            if (touch.Id == id) return touch.Position;
        return null;
    }
}
