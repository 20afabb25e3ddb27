/// <summary>Hunts in packs, and pounces.</summary>
public sealed class Wolf : Mauler
{
    public static readonly Template Template = EnemyBody.Make("Wolf", WolfLook.Template, height: 4, girth: 1.6f, () => new Wolf { hasDeathAnimation = true });
}
