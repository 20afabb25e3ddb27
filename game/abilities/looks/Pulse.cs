/// <summary>Swells and shrinks like something that can hardly hold itself any more, faster and faster.</summary>
sealed class Pulse : Component
{
    float time;

    protected override void OnFrame()
    {
        time += App.Time.Delta;
        var swell = 0.12f * MathF.Sin(time * time * 36 + time * 14);
        Place.LocalScale = new Vector3(1 + swell, 1 - swell * 0.6f, 1 + swell);
    }
}
