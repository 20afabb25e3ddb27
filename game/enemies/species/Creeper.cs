/// <summary>Looks like something that grows there.</summary>
public sealed class Creeper : Mauler
{
    public static readonly Template Template =
        EnemyBody.Make("Creeper", CreeperLook.Template, height: 3.2f, girth: 1.7f, () => new Creeper { hasDeathAnimation = true });
}
