namespace Corvane.Engine;

/// <summary>A run through a cue that is one stretch of samples.</summary>
sealed class SamplePlayback(Synth cue) : Playback
{
    double at;

    public override float FadeTime => 0.012f;
    public override float Position => (float)(at / Sound.Rate);

    public override bool Read(Span<float> left, Span<float> right, float rate)
    {
        left.Clear();
        right.Clear();
        // A cue that is still being made begins as soon as it is there.
        if (!cue.IsReady) return true;
        var sound = cue.Samples;
        for (var i = 0; i < left.Length; i++, at += rate)
        {
            if (at >= sound.Length)
            {
                if (!IsLooping) return false;
                at -= sound.Length;
            }
            var index = (int)at;
            var next = index + 1 < sound.Length ? sound[index + 1] : IsLooping ? sound[0] : 0;
            left[i] = right[i] = sound[index] + (next - sound[index]) * (float)(at - index);
        }
        return true;
    }

    public override bool Skip(float seconds)
    {
        at += seconds * Sound.Rate;
        if (IsLooping) at %= cue.Length * Sound.Rate;
        return Position < cue.Length;
    }
}
