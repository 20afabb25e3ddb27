/// <summary>A health bar with marks where something happens. It follows one target at a time.</summary>
public sealed class DamageableHealthBar : Component
{
    public IDamageable? damageable;
    public TwinBar bars = new();
    public SoundData? breakPointSFX;
    public bool showMarkers = true;
    public List<HealthBreakpoint> markers = [];

    /// <summary>Off for a second bar of a target that has its own: one hit is one number.</summary>
    public bool showNumbers = true;

    /// <summary>A number has been shown.</summary>
    public bool takenDamage;

    public SceneObject Build(Vector2 size, int mostMarkers)
    {
        var health = bars.Build(default);
        health.Get<Element>()!.Spot = Spot.All;
        var built = new SceneObject("bar", new Element { Size = size }, this).With(health);
        for (var i = 0; i < mostMarkers; i++)
        {
            var marker = new HealthBreakpoint();
            markers.Add(marker);
            built.With(new SceneObject("marker", marker.image, marker));
        }
        return built;
    }

    /// <summary>Follows a target from now on; without one it follows nobody.</summary>
    public void Initialise(IDamageable? damageable)
    {
        CleanUp();
        if (damageable is null) return;
        this.damageable = damageable;
        damageable.E_AddHP += OnHeal;
        damageable.E_TakeDamage += OnHit;
        damageable.E_HitBreakPoint += OnBreakpoint;
        bars.Begin(damageable);
        PlaceMarkers(damageable);
    }

    public void CleanUp()
    {
        if (damageable is null) return;
        damageable.E_AddHP -= OnHeal;
        damageable.E_TakeDamage -= OnHit;
        damageable.E_HitBreakPoint -= OnBreakpoint;
        damageable = null;
    }

    /// <summary>Shows a wound as the first one.</summary>
    public void DropFromFull()
    {
        bars.hpBar.Value = bars.hitBar.Value = 1;
        bars.Hit(damageable!);
        PlaceMarkers(damageable!);
    }

    protected override void OnDestroyed() => CleanUp();

    /// <summary>Each stands where its health is; those above the health that is left are passed.</summary>
    void PlaceMarkers(IDamageable target)
    {
        var left = target.HealthBreakpoints.Length - HealthUtility.QuantityOfBreakPointsHit(target.HealthBreakpoints, target.CurrentHp);
        for (var i = 0; i < markers.Count; i++)
        {
            var marker = markers[i];
            marker.Clean();
            marker.Object.IsActive = showMarkers && i < target.HealthBreakpoints.Length;
            if (i >= target.HealthBreakpoints.Length) continue;
            marker.image.Spot = Spot.Left
                with { From = new(target.HealthBreakpoints[i] / target.InitialHp, 0.5f), To = new(target.HealthBreakpoints[i] / target.InitialHp, 0.5f),
                Pivot = new(0.5f) };
            if (i >= left) marker.SetState(false);
        }
    }

    void OnBreakpoint(int index)
    {
        breakPointSFX?.PlaySound();
        if (index < markers.Count) markers[index].SetState(false);
    }

    void OnHit(Damage damage)
    {
        bars.Hit(damageable!);
        if (showNumbers) takenDamage |= TwinBar.ShowNumber(damageable!, damage);
    }

    void OnHeal(float amount) => bars.Heal(damageable!);
}
