using Corvane;

/// <summary>Falls to where it was put, from a height or a side, stays there for a while, and is gone.</summary>
sealed class Plunge(Vector3 from, float seconds, float stays = 0) : Component
{
    /// <summary>What is made where it lands, and where it has been at its end.</summary>
    public Template? landing, end;

    /// <summary>Seconds before it falls. Until then it is out of sight.</summary>
    public float delay;

    protected override void OnCreated()
    {
        var point = Place.Position;
        Place.Position = point + from;
        Place.MoveTo(point, seconds).Delay(delay).Ease(Ease.InQuad).Then(() =>
        {
            landing?.Create(point);
            this.PerformActionAfterDelay(() =>
            {
                end?.Create(point);
                Object.Destroy();
            }, stays);
        });
    }
}
