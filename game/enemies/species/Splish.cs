/// <summary>A large drop that hops about and throws of itself.</summary>
public sealed class Splish() : Thrower("Cast Spell")
{
    public static readonly Template Template =
        EnemyBody.Make("Splish", SplishLook.Template, height: 4, girth: 1.6f, () => new Splish { hasDeathAnimation = true });
}
