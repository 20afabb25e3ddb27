/// <summary>What several beams turn about. They all hurt alike.</summary>
public sealed class LaserParent : Component
{
    public List<LaserBeamBase> laserList = [];

    public void SetDamage(float damage)
    {
        foreach (var laser in laserList) laser.Damage = damage;
    }
}
