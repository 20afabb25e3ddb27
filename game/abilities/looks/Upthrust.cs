/// <summary>Shoots up out of the ground, stands for a while, sinks back and is gone.</summary>
sealed class Upthrust(float delay, float stays) : Component
{
    const float Rise = 0.1f, Sink = 0.4f;

    protected override void OnCreated()
    {
        Place.LocalScale = new Vector3(1, 0.01f, 1);
        Place.ScaleTo(1, Rise).Delay(delay).Ease(Ease.OutBack).Then(() =>
            Place.ScaleTo(new Vector3(0.6f, 0.01f, 0.6f), Sink).Delay(stays).Ease(Ease.InQuad).Then(Object.Destroy));
    }
}
