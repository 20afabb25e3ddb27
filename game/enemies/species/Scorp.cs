/// <summary>Small, fast, and never alone. It darts straight ahead with its pincers open.</summary>
public sealed class Scorp() : Biter("Bite Attack")
{
    public static readonly Template Template =
        EnemyBody.Make("Scorp", ScorpLook.Template, height: 2.6f, girth: 1.5f, () => new Scorp { hasDeathAnimation = true });
}
