/// <summary>A beam drawn as a stream of particles. It takes them some time to get to its end, and it hurts no farther than they have come.</summary>
public sealed class FlameLaser : LaserBeamBase
{
    Particles stream = null!;
    float age;

    protected override float Range => MathF.Min(MaxLength, Speed * age);

    float Speed => stream.Main.Speed.High;

    protected override void OnCreated() => stream = Get<Particles>()!;

    protected override void OnEnabled() => age = 0;

    protected override void OnFrame()
    {
        age += App.Time.Delta;
        base.OnFrame();
    }

    /// <summary>The particles live just as long as it takes them to get there.</summary>
    protected override void Show(float length)
    {
        foreach (var emitter in stream.Emitters) emitter.Life = MathF.Max(0.05f, length / emitter.Speed.High);
    }
}
