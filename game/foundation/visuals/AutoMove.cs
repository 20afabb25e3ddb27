/// <summary>Turns its object, from the start.</summary>
public sealed class AutoMove : Component
{
    /// <summary>By how many degrees, about its own axes.</summary>
    public Vector3 endValue;

    public float duration = 1;
    public Ease ease = Ease.Linear;
    public int numberOfLoops = 1;

    protected override void OnStart() => Place.TurnBy(endValue, duration).Ease(ease).Repeat(numberOfLoops);
}
