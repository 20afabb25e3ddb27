namespace Corvane;

/// <summary>Shoots up out of the ground, stands for a while, and sinks back into it.</summary>
sealed class MeltingWall : Component
{
    const float RiseTime = 0.25f, MeltTime = 1.2f;

    public float seconds;

    protected override void OnEnabled()
    {
        Place.LocalScale = new(1, 0.05f, 1);
        Place.ScaleTo(1, RiseTime).Ease(Ease.OutBack).Then(() => Place.ScaleTo(new Vector3(1, 0.02f, 1), MeltTime).Delay(seconds).Then(Object.Destroy));
    }
}
