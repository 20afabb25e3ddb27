/// <summary>Blows up close by: half as wide as a barrel.</summary>
public sealed class ExplosiveExplodePlant : ExplosiveProp
{
    public ExplosiveExplodePlant() => radius = 10;

    protected override void Explode(Vector3 position) => Burst(position, damageMultiplier: 3);
}
