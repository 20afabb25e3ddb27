/// <summary>What the run drops for a met bonus objective. It holds either coins or something useful.</summary>
public sealed class BonusCrate : DamageableRewardObject
{
    public Particles? ps;

    /// <summary>One of them falls out when <see cref="setBonusIndex"/> is set; otherwise it is coins.</summary>
    public List<ConsumableItemData> itemData = [];

    public Place itemSpawnTransform { get => field ?? centralBodyTransform; set; } = null!;
    public int setBonusIndex;

    /// <summary>How a hit turns the box, axis by axis.</summary>
    public Vector3 rotationMultiplierVector;

    public float punchRotationMultiplier = 1, punchRotationTime = 1, punchRotationElasticity = 1, punchRotationVibrato = 1;

    protected override void OnZeroHealth()
    {
        DestroyDamageableObject();
        if (setBonusIndex == 0) DropCoins();
        else App.Chance.Pick(itemData).SpawnItem(itemSpawnTransform.Position);
        RaiseDestroyed();
    }

    protected override void OnHitEffects(Projectile? projectile)
    {
        base.OnHitEffects(projectile);
        var turn = GetWay(projectile) * rotationMultiplierVector;
        if (turn.LengthSquared() < 1e-10f) return;
        modelObjectRef?.Place.PunchRotation(Vector3.Normalize(turn) * punchRotationMultiplier, punchRotationTime, punchRotationVibrato,
            punchRotationElasticity);
    }
}
