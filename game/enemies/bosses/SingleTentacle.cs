/// <summary>An arm that has come up through the ground. After a while it goes back.</summary>
public sealed class SingleTentacle : Component
{
    const float TimeToHide = 5, TimeToGo = 3;

    static readonly Handle hide = "Hide";

    public Animator anim = null!;

    protected override void OnCreated() => anim ??= GetBelow<Animator>()!;

    protected override void OnStart() => StartRoutine(Live());

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(TimeToHide);
        anim.Fire(hide);
        yield return Wait.Seconds(TimeToGo);
        Object.Destroy();
    }
}
