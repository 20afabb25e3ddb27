/// <summary>A vein of a material for crafting. It takes so many hits, however strong they are.</summary>
public sealed class CraftingResource : DamageableRewardObject
{
    public required CraftingObject resourceData;

    /// <summary>Between which amounts it gives, of which a fraction is lost.</summary>
    public Vector2 baseAmountRange = new(0, 2);

    /// <summary>So much of a material was mined.</summary>
    public static Action<CraftingObject, int>? E_OnResourceMined;

    public override void TakeDamage(Damage damage) => base.TakeDamage(new Damage(1, DamageTarget.ENEMY));

    public override void Simulate() => OnFinishedMining();

    public void OnFinishedMining()
    {
        var amount = (int)RandomHelper.GetInRange(baseAmountRange.X, baseAmountRange.Y);
        if (amount > 0) PlayfabManager.Instance.OrNone()?.GrantResource(resourceData.localItemID, amount);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(0.2f, 1, 1);
        E_OnResourceMined.Raise(resourceData, amount);
        Object.Destroy();
    }

    protected override void OnStart() => Place.Rotation = Turn.Yaw(RandomHelper.GetInRange(0, 360));

    protected override void OnZeroHealth()
    {
        base.OnZeroHealth();
        OnFinishedMining();
    }

    /// <summary>Rock does not give way.</summary>
    protected override void OnHitEffects(Projectile? projectile)
    {
        damageTakenSFX?.PlaySound(Place.Position);
        damageTakenFX?.Play();
    }
}
