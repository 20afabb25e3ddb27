/// <summary>Blows up wide and hard.</summary>
public sealed class ExplosiveBarrel : ExplosiveProp
{
    protected override void Explode(Vector3 position) => Burst(position, damageMultiplier: 7);
}
