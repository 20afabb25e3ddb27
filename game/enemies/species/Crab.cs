/// <summary>Runs up on six legs and snaps with both claws at whatever is before it.</summary>
public sealed class Crab() : Biter("Bite Attack")
{
    public static readonly Template Template =
        EnemyBody.Make("Crab", CrabLook.Template, height: 3.2f, girth: 2.3f, () => new Crab { hasDeathAnimation = true });
}
