/// <summary>Puts the hero where its mark lies.</summary>
public sealed class Teleport : TargetAbility
{
    const float Seconds = 0.1f;

    public static readonly Template Template =
        Make("Teleport", () => new Teleport { networkSync = false, targetRadius = 2, initialSFX = Sound("ability_aim"), releaseSFX = Sound("teleport") });

    /// <summary>
    /// The base check comes first, then the end point has to be walkable, because Strike moves the
    /// hero there without asking again.
    /// </summary>
    protected override bool CheckValid() => base.CheckValid() && App.Ground.IsWalkable(finalPositon);

    /// <summary>
    /// The height of the aim is dropped, so the hero arrives at Y = 0.
    /// </summary>
    protected override void Strike(Vector3 aim, int count) => owner.Teleport(aim with { Y = 0 }, Seconds, reviveOnFinish: false);
}
