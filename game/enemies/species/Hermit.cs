/// <summary>Slow and well housed. Its one large claw sweeps half of what is around it.</summary>
public sealed class Hermit() : Biter("Claw Attack")
{
    static readonly Handle isWalking = "isWalking";

    public static readonly Template Template =
        EnemyBody.Make("Hermit", HermitLook.Template, height: 5, girth: 2.2f, () => new Hermit { hasDeathAnimation = true });

    public void SetWalking(bool walking) => Anim!.Set(isWalking, walking);

    protected override void Behave(BehaviourGraph graph)
    {
        var hunt = Fight(graph);
        hunt.Chase.OnEnter(() => SetWalking(true)).OnExit(() => SetWalking(false));
        hunt.Wander.OnEnter(() => SetWalking(true)).OnExit(() => SetWalking(false));
    }
}
