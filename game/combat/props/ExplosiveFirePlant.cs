/// <summary>Sets everybody around it on fire.</summary>
public sealed class ExplosiveFirePlant : ExplosiveProp
{
    protected override void Explode(Vector3 position) => Spread(position, UnitStatus.BURNED, seconds: 5);
}
