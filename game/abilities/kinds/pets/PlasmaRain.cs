/// <summary>The pet hangs sparks into the air over the mark. They burst after a while, or as soon as they are shot.</summary>
public sealed class PlasmaRain : PetAbility
{
    const float SparkRadius = 6, SecondsBetween = 0.1f, SecondsToRest = 2;

    /// <summary>What hangs lower is laid down, and nothing hangs higher than the gun reaches.</summary>
    const float Low = 2, Ground = 1, High = 5;

    static readonly Handle casts = "Cast Spell";

    static readonly Template spark = ShootableBomb.Make("Plasma Spark", SparkRadius, Color.Hex("#35D6FF"));

    public static readonly Template Template =
        Make("Plasma Rain", () => { var rain = new PlasmaRain(); rain.targetRadius = rain.randomRange + SparkRadius; return rain; });

    public Template bombPrefab = spark;
    public float randomRange = 7;
    public Vector3 verticalOffset = new(0, 3, 0);

    protected override IEnumerator<Wait> Act(Pet pet, Vector3 aim)
    {
        pet.Anim!.Set(casts, true);
        pet.Place.TurnTowards(aim + verticalOffset, 0.1f);
        yield return Wait.Seconds(0.2f);
        for (var i = 0; i < Quantity; i++)
        {
            var end = aim + verticalOffset + App.Chance.InSphere() * randomRange;
            end.Y = end.Y < Low ? Ground : MathF.Min(end.Y, High);
            bombPrefab.Create<ShootableBomb>(pet.Place.Position + Vector3.UnitY, Quaternion.Identity).Initialise(this, end);
            yield return Wait.Seconds(SecondsBetween);
        }
        yield return Wait.Seconds(SecondsToRest);
    }
}
