/// <summary>
/// A ring grows around the hero for as long as the finger holds it, while the game runs slowly. Whoever is inside is marked, and struck when it is let go.
/// It plays on the caster's device alone.
/// </summary>
public abstract class RingAbility : Ability
{
    public float radius = 20;

    /// <summary>The growth in a sixtieth of a second, of real time.</summary>
    public float expansionTime = 0.35f;

    /// <summary>How many it takes; those whom the ring reached first.</summary>
    public int mostTargets = int.MaxValue;

    /// <summary>What is seen at each who is struck.</summary>
    public Template? explosionFX;

    static readonly Template flash = new("Ring Flash", () => new SceneObject("Flash", new Particles(
        new Emitter { Burst = 1, Life = 0.35f, Middle = new(0, 0.01f, 0), Size = 2, Shape = SpriteShape.Disc, IsFlat = true,
            Colors = [Color.White.WithAlpha(0.7f), Color.White.WithAlpha(0)] },
        new Emitter { Burst = 40, Life = (0.3f, 0.6f), From = EmitFrom.Rim, Radius = 0.97f, Speed = (0.3f, 0.9f), Drag = 2, Size = (0.03f, 0.06f),
            Sizes = [1, 0], Streak = 0.08f }).AndEnd()));

    protected readonly List<Unit> unitsInRadius = [];

    readonly Collider?[] found = new Collider?[64];
    SceneObject? ring;
    float reach;

    protected RingAbility() => (networkSync, heldTimeScale) = (false, 0.2f);

    protected abstract void Strike(Unit unit);

    protected override void OnPressed()
    {
        unitsInRadius.Clear();
        reach = 0;
        ring = AimMarks.Target.Create(Object);
        ring.Get<Marker>()!.Color = data.Color;
        OnHeld();
    }

    protected override void OnHeld() => ReachTo(MathF.Min(radius, reach + expansionTime * 60 * App.Time.RealDelta));

    /// <summary>Makes the ring so large, and marks who is inside.</summary>
    protected void ReachTo(float distance)
    {
        reach = distance;
        ring!.Place.LocalScale = new Vector3(reach);
        var inside = found.AsSpan(0, App.Physics.Overlap(Place.Position, reach, found, UnitManager.EnemyMask));
        for (var i = unitsInRadius.Count - 1; i >= 0; i--)
            if (!IsAmong(inside, unitsInRadius[i])) Leave(i);
        foreach (var collider in inside)
        {
            if (unitsInRadius.Count >= mostTargets || collider!.Get<Unit>() is not { } unit || unitsInRadius.Contains(unit)) continue;
            unitsInRadius.Add(unit);
            Mark(unit, true);
        }
    }

    protected override void OnLetGo()
    {
        ring!.Destroy();
        foreach (var unit in unitsInRadius) Mark(unit, false);
    }

    protected override void Perform(string dataPacket)
    {
        Shake(0.4f, 2, 2);
        flash.Create(Place.Position, reach).Get<Particles>()!.Tint = data.Color;
        foreach (var unit in unitsInRadius)
        {
            // One death may have taken others along.
            if (unit is not { IsOn: true }) continue;
            explosionFX?.Create(unit.Place.Position + Vector3.UnitY);
            Strike(unit);
        }
        unitsInRadius.Clear();
    }

    void Leave(int index)
    {
        Mark(unitsInRadius[index], false);
        unitsInRadius.RemoveAt(index);
    }

    static bool IsAmong(ReadOnlySpan<Collider?> colliders, Unit unit)
    {
        foreach (var collider in colliders)
            if (collider!.Object == unit.Object) return true;
        return false;
    }
}
