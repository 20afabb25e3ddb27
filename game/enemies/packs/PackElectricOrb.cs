namespace Corvane;

/// <summary>Balls of lightning that circle about their places.</summary>
public sealed class PackElectricOrb : SpawnerPackAbility
{
    /// <summary>Of an <see cref="AreaDamage"/>.</summary>
    public Template iceObject = ZoneTemplates.ElectricBall;

    public Template warningFX = EnemyMark.Template;

    /// <summary>Holds an orb, and turns.</summary>
    public Template rotationParent = PackHazards.OrbHolder;

    public float warningDelayTime = 2, warningScale = 4;

    /// <summary>From the middle of its circle.</summary>
    public Vector3 orbOffset = new(5, ZoneTemplates.OrbHeight, 0);

    /// <summary>Where the orbs of this wave circle.</summary>
    public List<Vector3> positions = [];

    protected override void Spawn(List<Vector3> points)
    {
        if (pack.TryGetFirstUnit(out _) is null) return;
        positions = points;
        foreach (var point in points) EnemyMark.Show(warningFX, point + orbOffset with { Y = 0 }, warningScale, growTime: 0.2f, warningDelayTime);
        this.PerformActionAfterDelay(SpawnOrbs, warningDelayTime);
    }

    void SpawnOrbs()
    {
        foreach (var point in positions)
        {
            if (pack.TryGetFirstUnit(out _) is not { } member) return;
            var holder = rotationParent.Create(point);
            var orb = iceObject.Create(holder);
            orb.Place.LocalPosition = orbOffset;
            orb.Get<AreaDamage>()!.Initialise(member.RollDamage().value * damageMultiplier, 0, 0, UnitStatus.STUNNED);
        }
    }
}
