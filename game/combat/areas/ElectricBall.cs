/// <summary>A zone that bursts on its first hit.</summary>
public sealed class ElectricBall : AreaDamage
{
    public Template explosionFX = ZoneTemplates.ElectricBurst;

    protected override void OnEntered(IDamageable target)
    {
        explosionFX.Create(Place.Position, Quaternion.Identity);
        Object.Destroy();
    }
}
