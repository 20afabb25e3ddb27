/// <summary>Freezes everybody around it.</summary>
public sealed class ExplosiveFreezePlant : ExplosiveProp
{
    protected override void Explode(Vector3 position) => Spread(position, UnitStatus.FROZEN, seconds: 1.5f);
}
