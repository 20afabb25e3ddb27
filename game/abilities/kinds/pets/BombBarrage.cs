/// <summary>The pet coughs up bombs that bounce all over the mark.</summary>
public sealed class BombBarrage : PetAbility
{
    const float BombRadius = 5, SecondsBetween = 0.3f;

    /// <summary>How far back towards the pet a bomb bounces first, as a part of its way.</summary>
    const float BounceBack = 0.2f;

    const float GroundHeight = 0.1f;

    static readonly Handle spits = "Defend";

    static readonly Template bomb = Bomb.Make("Barrage Bomb", BombRadius, Color.Hex("#FF5A26"));

    /// <summary>A bomb may land anywhere in its range, so the mark reaches as far as those at the edge do.</summary>
    public static readonly Template Template =
        Make("Bomb Barrage", () => { var barrage = new BombBarrage(); barrage.targetRadius = barrage.randomRange + BombRadius; return barrage; });

    public Template bombPrefab = bomb;
    public float randomRange = 7;

    protected override IEnumerator<Wait> Act(Pet pet, Vector3 aim)
    {
        pet.Place.TurnTowards(aim, 0.2f);
        yield return Wait.Seconds(0.1f);
        pet.Anim!.Set(spits, true);
        yield return Wait.Seconds(0.2f);
        for (var i = 0; i < Quantity; i++)
        {
            var end = (aim + App.Chance.InSphere() * randomRange) with { Y = aim.Y + GroundHeight };
            var bounce = (end + (pet.Place.Position - end) * BounceBack) with { Y = aim.Y + GroundHeight };
            bombPrefab.Create<Bomb>(pet.Place.Position + Vector3.UnitY, Quaternion.Identity).Initialise(this, end, bounce);
            yield return Wait.Seconds(SecondsBetween);
        }
    }
}
