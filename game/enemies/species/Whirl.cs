/// <summary>Turns and turns, and lets go of something now and then.</summary>
public sealed class Whirl() : Thrower("Cast Spell")
{
    public static readonly Template Template =
        EnemyBody.Make("Whirl", WhirlLook.Template, height: 4.6f, girth: 1.8f, () => new Whirl { hasDeathAnimation = true });
}
