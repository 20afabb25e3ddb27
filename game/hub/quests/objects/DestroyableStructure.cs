/*
 * Makes a prop into a target that guns can pick and projectiles can wear down. Build adds the
 * outline and the target ring. A projectile's contact leads to TakeDamage, and at zero health the
 * structure marks itself destroyed and tells its listeners, such as the DestroyStructures group.
 */
using Corvane.UI;

/// <summary>One of the structures that a quest wants gone. Only the hero's own strength counts, whatever hits it.</summary>
public sealed class DestroyableStructure : DamageableObject
{
    public Action? E_DestroyableStructureDestroyed;
    public Figure unitRenderer = null!;
    public bool isTargetted, isDestroyed;

    /// <summary>Guns aim at it as they do at enemies.</summary>
    public static SceneObject Build(Template structure)
    {
        var built = PropTemplates.BuildTarget(structure, 4);
        var (made, ring) = (built.Get<DestroyableStructure>()!, TargetRing.Build(3.4f));
        made.unitRenderer = made.modelObjectRef!.Get<Figure>()!;
        made.unitRenderer.Outline = Style.Danger;
        made.E_Targetted += ring.Get<TargetRing>()!.Show;
        return built.With(ring);
    }

    public override void SetTargetStatus(bool setTarget)
    {
        if (isDestroyed) return;
        isTargetted = setTarget;
        unitRenderer.Outline = setTarget ? Color.Black : Style.Danger;
        base.SetTargetStatus(setTarget);
    }

    public override void TakeDamage(Damage damage)
    {
        if (isDestroyed) return;
        OnHitEffects(null);
        base.TakeDamage(damage);
    }

    protected override void OnContactEnter(Collider other)
    {
        // Without a local hero there is nobody to roll the damage, so the contact does nothing.
        if (other.Get<Projectile>() is not null && HeroManager.localHero.OrNone() is { } hero) TakeDamage(hero.RollDamage(1, DamageTarget.ENEMY));
    }

    protected override void OnZeroHealth()
    {
        // Set before the event and the base call, so that damage or targeting which they set off
        // is already ignored.
        isDestroyed = true;
        E_DestroyableStructureDestroyed.Raise();
        base.OnZeroHealth();
    }
}
