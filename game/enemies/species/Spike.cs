/// <summary>Hops up to the hero, bows, and hits with its head whatever lies before it.</summary>
public sealed class Spike() : Biter("headAttack")
{
    static readonly Handle isHopping = "isHopping";

    public static readonly Template Template =
        EnemyBody.Make("Spike", SpikeLook.Template, height: 5, girth: 1.6f, () => new Spike { hasDeathAnimation = true });

    public void SetHopping(bool hopping) => Anim!.Set(isHopping, hopping);

    protected override void Behave(BehaviourGraph graph) => Fight(graph).Chase.OnEnter(() => SetHopping(true)).OnExit(() => SetHopping(false));
}
