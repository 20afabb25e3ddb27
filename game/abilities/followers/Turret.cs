/// <summary>A gun that stands near its hero, packs up when it is left behind, and sets up again beside it. It does not outlive its hero.</summary>
public sealed class Turret : ProjectileShooter
{
    /// <summary>
    /// AwayTime counts from the start of the shrinking: 0.1 s to shrink, 0.9 s out of sight, then
    /// 0.2 s to grow, so a jump takes 1.2 s.
    /// </summary>
    const float ShrinkTime = 0.1f, AwayTime = 1, GrowTime = 0.2f;

    public TurretData data = null!;

    public override float FinalAttacksPerSecond => AttacksPerSecond * (1 + AttributeManager.GetAdditiveAttributeValue<TurretAttackSpeedItemAttribute>(data));
    public override float FinalRange => targetRange * (1 + AttributeManager.GetAdditiveAttributeValue<TurretRangeItemAttribute>(data));

    protected override void OnCreated()
    {
        base.OnCreated();
        // With Jump set, TeleportToPlayer no longer sets the position itself but leaves it to
        // Move. The component must sit on the same object; TurretLooks adds it.
        Get<TeleportToPlayer>()!.Jump = point => StartRoutine(Move(point));
    }

    protected override void OnFrame()
    {
        if (owner.Exists()) base.OnFrame();
        else Object.Destroy();
    }

    protected override void OnDestroyed() => TurretManager.ActiveTurrets.Remove(this);

    IEnumerator<Wait> Move(Vector3 point)
    {
        // TeleportToPlayer looks again after about a second, sooner than a jump ends, so a second
        // call while one runs is dropped.
        if (!IsActive) yield break;
        IsActive = false;
        TurretLooks.Dust.Create(Place.Position);
        Place.ScaleTo(0, ShrinkTime);
        yield return Wait.Seconds(ShrinkTime);
        Place.Position = point;
        yield return Wait.Seconds(AwayTime - ShrinkTime);
        TurretLooks.Dust.Create(point);
        yield return Wait.For(Place.ScaleTo(1, GrowTime).Ease(Ease.OutBack));
        IsActive = true;
    }
}
