/// <summary>A thrown bomb that freezes. Nobody's ability need stand behind it: the definition of one says how it hurts.</summary>
public sealed class IceBomb : Component
{
    static readonly Template ball = Bomb.Make("Ice Ball", 6, Color.Hex("#7FE3FF"));

    public static readonly Template Template = new("Thrown Ice Bomb", () =>
    {
        var thrown = ball.Build();
        var bomb = thrown.Get<Bomb>()!;
        (bomb.shake, bomb.spawnSFX) = ((0.8f, 3), null);
        thrown.Add(new IceBomb());
        return thrown;
    });

    /// <summary>Lets it bounce at a point and land at another.</summary>
    public void Initialise(AbilityData data, Vector3 endPosition, Vector3 bouncePos) => Get<Bomb>()!.Initialise(data, endPosition, bouncePos);
}
