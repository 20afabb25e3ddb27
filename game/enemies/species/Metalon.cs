/// <summary>Heavy and slow. It shakes the ground around itself, and throws what it is made of: steel, embers or ice.</summary>
public sealed class Metalon() : Shooter("Shot")
{
    /// <summary>
    /// These handles serve twice: the animation methods fire them directly, and Behave gives them
    /// to the attacks as their Move.
    /// </summary>
    static readonly Handle smashAttack = "Smash Attack", castSpell = "Cast Spell";

    public static readonly Template Steel = Make("Metalon", MetalonLook.Steel, EnemyZones.DustQuake);
    public static readonly Template Ember = Make("Firelon", MetalonLook.Ember, EnemyZones.FireQuake);
    public static readonly Template Ice = Make("Icelon", MetalonLook.Ice, EnemyZones.IceQuake);

    /// <summary>
    /// Make sets this for each kind when the body is built, so the value here holds only for a
    /// Metalon made without it.
    /// </summary>
    public Template earthQuakeFX = EnemyZones.DustQuake;

    /// <summary>
    /// The zone is turned after Leave has returned it, so that it faces the same way as the body.
    /// </summary>
    public void EarthquakeAttack() => Leave(earthQuakeFX, Place.Position, "Quake").Place.Yaw = Place.Yaw;

    public void SmashAnimation() => Anim!.Fire(smashAttack);
    public void SpellAnimation() => Anim!.Fire(castSpell);

    protected override void Behave(BehaviourGraph graph) => new Hunt(graph, this,
        new EnemyAttack("Quake", EarthquakeAttack) { Move = smashAttack },
        new EnemyAttack("Shot", RangeAttack) { Move = castSpell, WantsFreeLine = true });

    /// <summary>
    /// Size is the same for the three kinds; name, look and quake are what tells them apart.
    /// </summary>
    static Template Make(string name, Template look, Template quake) =>
        EnemyBody.Make(name, look, height: 4.2f, girth: 2.3f, () => new Metalon { hasDeathAnimation = true, earthQuakeFX = quake });
}
