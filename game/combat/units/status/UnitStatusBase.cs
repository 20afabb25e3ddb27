/// <summary>
/// Something that has befallen a unit: it lies on the unit as a child, ticks once a second beginning at once, and ends itself.
/// When the unit is hidden or goes, it goes too.
/// </summary>
public abstract class UnitStatusBase : Component
{
    public UnitStatus status;

    /// <summary>Seconds left. In the template: how long it is shown on a hero of another player, whose own device counts for real.</summary>
    public float time;

    /// <summary>The damage of each tick.</summary>
    public float damagePerSecondMultiplier = 1;

    public Unit unit = null!;

    /// <summary>What is seen of it, made for a unit of size 1.</summary>
    public SceneObject visualFX = null!;

    /// <summary>What a tick is to those whom it hits.</summary>
    protected virtual DamageSource Source => DamageSource.NONE;

    public virtual void SetState(Unit u, float time, float dmgPerSecond)
    {
        (unit, this.time, damagePerSecondMultiplier) = (u, time, dmgPerSecond);
        Show(u);
        StartRoutine(OverTime());
    }

    /// <summary>Shows it without any effect on play, on a hero that another device controls.</summary>
    public void SetVisuals(Unit u)
    {
        Show(u);
        this.PerformActionAfterDelay(Object.Destroy, time);
    }

    public virtual IEnumerator<Wait> OverTime()
    {
        for (; time >= 0; time--)
        {
            Tick();
            yield return Wait.Seconds(1);
        }
        OnTimeOut();
    }

    public virtual void OnTimeOut()
    {
        unit.RemoveStatus(status);
        Object.Destroy();
    }

    protected virtual void Tick()
    {
        var target = unit is EnemyUnit ? DamageTarget.ENEMY : DamageTarget.PLAYER;
        unit.TakeDamage(new Damage(damagePerSecondMultiplier, target, source: Source));
    }

    /// <summary>For those whose particles need time to fade: lets go of the unit now, and of itself later.</summary>
    protected void FadeOut()
    {
        unit.RemoveStatus(status);
        visualFX.Get<Particles>()?.StopEmitting();
        this.PerformActionAfterDelay(Object.Destroy, 3);
    }

    protected override void OnDisabled()
    {
        if (unit is not null && unit.currentStatusDictionary.GetValueOrDefault(status) == this) unit.RemoveStatus(status);
        Object.Destroy();
    }

    /// <summary>The object of a status template: the effect, and below it what is seen and heard.</summary>
    protected static SceneObject Build(UnitStatusBase effect, Cue sound, params ReadOnlySpan<Component> looks)
    {
        effect.visualFX = new SceneObject("Looks", looks);
        effect.visualFX.Add(new SoundSource { Cue = sound, SpatialBlend = 1, PlaysAtOnce = true });
        return new SceneObject(effect.status.ToString(), effect).With(effect.visualFX);
    }

    protected virtual void Show(Unit u)
    {
        var size = visualFX.Place.LocalScale * u.Size;
        visualFX.Place.LocalScale = size;
        visualFX.Get<Particles>()?.Play();
        visualFX.Place.LocalScale = size * 0.3f;
        visualFX.Place.ScaleTo(size, 0.2f).Ease(Ease.OutBack);
    }
}
