/// <summary>The hero throws bombs, one after the other, that bounce once and burst where the mark lay.</summary>
public sealed class BombTrap : TargetAbility
{
    const float Radius = 6, SecondsBetween = 0.5f;

    /// <summary>How far back towards the hero a bomb bounces first, as a part of its way.</summary>
    const float BounceBack = 0.2f;

    public static readonly Template Template = Make("Bomb Trap", () => new BombTrap { targetRadius = Radius, initialSFX = Sound("ability_aim") });

    static readonly Template bomb = Bomb.Make("Trap Bomb", Radius, Color.Hex("#FF8A2B"), size: 2);

    public Template bombPrefab = bomb;

    protected override int Count => Quantity;

    protected override void Strike(Vector3 aim, int count)
    {
        owner.character.CharacterAnimation.Throw();
        for (var i = 0; i < count; i++) this.PerformActionAfterDelay(() => Throw(aim), SecondsBetween * (i + 1));
    }

    void Throw(Vector3 aim)
    {
        var bomb = bombPrefab.Create<Bomb>(Place.Position + new Vector3(0, 4, 0), Quaternion.Identity);
        bomb.Initialise(this, aim, aim - (aim - owner.Place.Position) * BounceBack);
    }
}
