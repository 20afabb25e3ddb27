/// <summary>Comes quickly to where it was put, from a height or a side, stays there for a while, and is gone.</summary>
sealed class Plunge(Vector3 from, float seconds, float stays = 0) : Component
{
    public Ease ease = Ease.InQuad;

    /// <summary>What is made where it lands.</summary>
    public Template? landing;

    protected override void OnCreated()
    {
        var point = Place.LocalPosition;
        Place.LocalPosition = point + from;
        Place.LocalMoveTo(point, seconds).Ease(ease).Then(() =>
        {
            landing?.Create(Place.Position);
            this.PerformActionAfterDelay(Object.Destroy, stays);
        });
    }
}
