/// <summary>Wanders about and hurts all who are near, at even intervals of real time. It stands still while the game does.</summary>
public sealed class Tornado : Component
{
    /// <summary>How far it goes in a second, at most.</summary>
    const float Step = 10;

    public float baseDamage, damageRadius = 6, totalTime = 6, damageFrequency = 0.5f;
    public DamageTarget damageTarget = DamageTarget.ENEMY;

    float time, sinceStep;

    protected override void OnStart() => Wander();

    protected override void OnFrame()
    {
        if (App.Time.Scale == 0) return;
        sinceStep += App.Time.RealDelta;
        if (sinceStep < damageFrequency) return;
        sinceStep -= damageFrequency;
        time += damageFrequency;
        if (time < totalTime) Wander();
        else Object.Destroy();
    }

    void Wander()
    {
        var way = App.Chance.InSphere() * Step;
        Place.MoveTo(new(Place.Position.X + way.X, 0, Place.Position.Z + way.Z), 1);
        Explosion.ExplosionDamage(damageTarget, damageRadius, new Damage(baseDamage, damageTarget), Place.Position);
    }
}
