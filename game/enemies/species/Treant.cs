/// <summary>Takes its time, and then half the clearing.</summary>
public sealed class Treant : Mauler
{
    public static readonly Template Template =
        EnemyBody.Make("Treant", TreantLook.Template, height: 6.6f, girth: 1.9f, () => new Treant { hasDeathAnimation = true });
}
