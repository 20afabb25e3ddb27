using Corvane.UI;

/// <summary>What burns on where an enemy has died. Nobody sets it up: it hurts other enemies by itself, as a part of what the local hero does.</summary>
sealed class Embers : Component
{
    const float Radius = 5, Seconds = 4;

    /// <summary>Of a hit of the hero, for whoever walks in and again each second.</summary>
    const float Share = 0.5f;

    public static readonly Template Template = new("Embers", () =>
    {
        var flames = Effects.Fire(Radius).AndEnd();
        foreach (var emitter in flames.Emitters) emitter.Length = Seconds;
        return new SceneObject("Embers", new Embers(),
            new AreaDamage { damageTarget = DamageTarget.ENEMY, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = Seconds },
            new SphereCollider { Radius = Radius, IsTrigger = true }, flames,
            new SoundSource { Cue = ZoneCues.Fire, SpatialBlend = 1, Volume = 0.6f, PlaysAtOnce = true })
            { Layer = WorldLayers.Zones }.With(new SceneObject("Ground", ZoneTemplates.Patch(Color.Hex("#3A1A14"), Radius, Seconds, Style.Accent)));
    });

    protected override void OnStart()
    {
        if (HeroManager.localHero.OrNone() is { heroStats: not null } hero)
            Get<AreaDamage>()!.Initialise(hero.RollDamage(Share, DamageTarget.ENEMY).value, 0, 0, UnitStatus.NONE);
    }
}
