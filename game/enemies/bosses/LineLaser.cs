/// <summary>A beam drawn as a line. It begins as a thread that shows where it will be, and only then becomes what hurts.</summary>
public sealed class LineLaser : LaserBeamBase
{
    const float ThreadWidth = 0.25f, FlareTime = 0.15f;

    /// <summary>Seconds for which it is only a thread.</summary>
    public float initalNoDamageTime = 1.2f;

    /// <summary>Seconds since it began.</summary>
    public float totalTimer;

    Beam beam = null!;

    public override float HarmlessTime => initalNoDamageTime;

    protected override bool IsHarmless => totalTimer < initalNoDamageTime;

    protected override void OnCreated() => beam = Get<Beam>()!;

    protected override void OnEnabled() => totalTimer = 0;

    protected override void OnFrame()
    {
        totalTimer += App.Time.Delta;
        base.OnFrame();
    }

    protected override void Show(float length)
    {
        beam[1] = new(0, 0, length);
        var flare = Math.Clamp((totalTimer - initalNoDamageTime) / FlareTime, 0, 1);
        beam.Width = float.Lerp(ThreadWidth, width * (1 + 0.12f * MathF.Sin(totalTimer * 50)), flare);
    }
}
