/// <summary>Bites before one has seen it. There is a larger one.</summary>
public sealed class Snake : Mauler
{
    public static readonly Template Template = EnemyBody.Make("Snake", SerpentLook.Snake, height: 4, girth: 1.2f, () => new Snake { hasDeathAnimation = true });
    public static readonly Template Great =
        EnemyBody.Make("Great Snake", SerpentLook.Boss, height: 9, girth: 2.8f, () => new Snake { hasDeathAnimation = true });
}
