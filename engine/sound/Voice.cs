namespace Corvane.Engine;

/// <summary>A cue that is sounding: how loud it is on both sides, and where it is to go from there.</summary>
sealed class Voice(SoundSource source, Cue cue, Playback playback, float volume)
{
    const float SpeedOfSound = 343;
    const float FullSide = 45;
    const float SeamTime = 1.5f;

    float left, right, wantedLeft, wantedRight, rate = 1, fade = 1;
    float? distance;
    bool hasSounded;

    public SoundSource Source => source;
    public Cue Cue => cue;
    public Playback Playback => playback;
    public bool IsEnding { get; private set; }
    public bool IsOver { get; private set; }
    public float Loudness => IsEnding ? 0 : wantedLeft + wantedRight;

    /// <summary>A song close to where its end meets its beginning.</summary>
    public bool IsBeginningAgain => cue is Song && MathF.Min(playback.Position, cue.Length - playback.Position) < SeamTime;

    /// <summary>A run that only rings out is left to do so.</summary>
    public void End() => IsEnding = playback.IsLooping || playback.Position < cue.Length;

    /// <summary>Takes over what the source and the mix say now.</summary>
    public void Follow(View ear, Vector3 earPlace, float groupVolume, float seconds)
    {
        var way = source.SpatialBlend > 0 ? source.Place.Position - earPlace : default;
        var away = way.Length();
        var part = Math.Clamp((away - source.MinDistance) / MathF.Max(0.01f, source.MaxDistance - source.MinDistance), 0, 1);
        var near = float.Lerp(1, (1 - part) * (1 - part), source.SpatialBlend);
        var side = Math.Clamp(Vector3.Dot(way, ear.Right) / FullSide, -0.75f, 0.75f) * source.SpatialBlend;
        var loud = volume * source.Volume * near * groupVolume;
        wantedLeft = loud * MathF.Min(1, 1 - side);
        wantedRight = loud * MathF.Min(1, 1 + side);

        rate = Math.Clamp(source.Pitch, 0.05f, 8);
        if (source.DopplerLevel > 0 && distance is { } before && seconds > 0)
            rate *= Math.Clamp(SpeedOfSound / (SpeedOfSound + (away - before) / seconds * source.DopplerLevel), 0.5f, 2);
        distance = away;
    }

    public void Skip(float seconds)
    {
        if (!playback.Skip(seconds * rate) || IsEnding) IsOver = true;
    }

    /// <summary>Adds the next samples to the mix. Loudness moves evenly over the stretch, since a jump would click.</summary>
    public void AddTo(Span<float> mixLeft, Span<float> mixRight, Span<float> echo, Span<float> ownLeft, Span<float> ownRight)
    {
        if (!playback.Read(ownLeft, ownRight, rate)) IsOver = true;
        var count = ownLeft.Length;
        if (!hasSounded) (left, right, hasSounded) = (wantedLeft, wantedRight, true);
        if (IsEnding) fade -= count / (playback.FadeTime * Sound.Rate);
        if (fade <= 0) IsOver = true;
        var height = MathF.Max(0, fade);

        var (stepLeft, stepRight) = ((wantedLeft * height - left) / count, (wantedRight * height - right) / count);
        for (var i = 0; i < count; i++)
        {
            left += stepLeft;
            right += stepRight;
            var (l, r) = (ownLeft[i] * left, ownRight[i] * right);
            mixLeft[i] += l;
            mixRight[i] += r;
            echo[i] += (l + r) * cue.Echo;
        }
    }
}
