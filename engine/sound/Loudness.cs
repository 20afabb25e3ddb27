namespace Corvane.Engine;

/// <summary>Brings sounds to the same loudness, as an ear takes it: by their loudest twentieth of a second, and with less weight on the deep.</summary>
static class Loudness
{
    const float Wanted = 0.11f;
    const float Highest = 0.6f;
    const int Window = Sound.Rate / 20;

    public static void Level(Span<float> sound)
    {
        var ear = new Filter();
        ear.Set(180, 0);
        float peak = 1e-6f, loudest = 1e-6f, sum = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            peak = MathF.Max(peak, MathF.Abs(sound[i]));
            var heard = sound[i] * 0.35f + ear.High(sound[i]) * 0.65f;
            sum += heard * heard;
            if ((i + 1) % Window != 0 && i != sound.Length - 1) continue;
            loudest = MathF.Max(loudest, MathF.Sqrt(sum / Window));
            sum = 0;
        }
        var gain = MathF.Min(Wanted / loudest, Highest / peak);
        foreach (ref var sample in sound) sample *= gain;
    }
}
