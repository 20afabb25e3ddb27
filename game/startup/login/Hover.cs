namespace Corvane;

/// <summary>Rises and sinks for ever.</summary>
sealed class Hover : Component
{
    public Vector3 way;
    public float seconds;

    protected override void OnStart() => Place.MoveBy(way, seconds).Ease(Ease.InOutSine).BackAndForth().RealTime();
}
