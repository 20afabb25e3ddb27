namespace Corvane;

/// <summary>Plates in the ground out of which spikes come when one steps on them.</summary>
public sealed class PackMotionTrap : SpawnerPackAbility
{
    /// <summary>Of a <see cref="MotionTrap"/>.</summary>
    public Template iceObject = PackHazards.SpikeTrap;

    protected override void Spawn(List<Vector3> points)
    {
        if (pack.TryGetFirstUnit(out _) is not { } member) return;
        foreach (var point in points)
        {
            var trap = iceObject.Create<AreaDamage>(point, Quaternion.Identity);
            trap.Initialise(member.RollDamage().value * damageMultiplier, 0, 0, UnitStatus.NONE);
            // It may lie under the hero. When the mark is full, the trap is armed.
            trap.Get<Marker>()?.FillUp(trap.setActiveDelay);
        }
    }
}
