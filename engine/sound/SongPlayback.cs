/*
 * Plays a song's prepared notes in stretches, mixing them into both sides. Read cuts the output
 * where a looping song ends; Strike then takes up the notes that begin within the stretch, moves
 * the parts' heights and lets Add mix each ringing note. The song's position and each note's own
 * position count in samples and advance by the rate.
 */
namespace Corvane.Engine;

/// <summary>A run through a song: it strikes the notes as their time comes and lets them ring out.</summary>
sealed class SongPlayback(Song song) : Playback
{
    const float JoinTime = 1.5f;

    readonly List<(SongNote Note, double At)> ringing = [];
    readonly float[] heights = new float[song.Parts.Count];
    double at;
    int next;
    bool hasBegun;

    public override float FadeTime => 1.2f;
    public override float Position => (float)(at / Sound.Rate);

    double End => (double)song.Length * Sound.Rate;

    public override bool Read(Span<float> left, Span<float> right, float rate)
    {
        left.Clear();
        right.Clear();
        if (!song.IsReady) return true;
        var done = 0;
        while (done < left.Length)
        {
            // Only the overshoot is kept: with an end at 100, position 97 and rate 2, two samples
            // lead to 101 and the song goes on at 1. Ringing notes stay, so their tails sound over
            // the new beginning.
            if (at >= End && IsLooping) (at, next) = (at - End, 0);
            // A stretch ends where the song does, so that its first beat comes in time again.
            var toEnd = IsLooping ? (int)Math.Ceiling((End - at) / rate) : int.MaxValue;
            var count = Math.Min(left.Length - done, toEnd);
            Strike(left.Slice(done, count), right.Slice(done, count), rate);
            done += count;
        }
        return at < End || ringing.Count > 0;
    }

    public override bool Skip(float seconds)
    {
        at += seconds * Sound.Rate;
        if (IsLooping) at %= End;
        return at < End;
    }

    void Strike(Span<float> left, Span<float> right, float rate)
    {
        var until = at + left.Length * (double)rate;
        // A note that begins inside the stretch gets a negative position: at 1000 with a start of
        // 1100 it is -100, and Add stays silent until it reaches 0.
        for (; next < song.Notes.Length && song.Notes[next].Start < until; next++) ringing.Add((song.Notes[next], at - song.Notes[next].Start));
        at = until;

        // The first stretch takes a full step, so parts start at their target height; later a
        // whole fade takes 1.5 seconds of output.
        MoveHeights(hasBegun ? left.Length / (JoinTime * Sound.Rate) : 1);
        hasBegun = true;
        // Going backwards lets RemoveAt shift only entries that are already done.
        for (var i = ringing.Count - 1; i >= 0; i--)
        {
            var (note, from) = ringing[i];
            if (Add(note, ref from, left, right, rate)) ringing[i] = (note, from);
            else ringing.RemoveAt(i);
        }
    }

    void MoveHeights(float step)
    {
        for (var i = 0; i < heights.Length; i++) heights[i] = Math.Clamp(heights[i] + (song.Parts[i].Heat <= Heat ? step : -step), 0, 1);
    }

    bool Add(SongNote note, ref double from, Span<float> left, Span<float> right, float rate)
    {
        var samples = note.Samples;
        // A silent part's notes still advance at height 0, so it joins in on time.
        var height = heights[note.Part];
        for (var i = 0; i < left.Length; i++, from += rate)
        {
            if (from < 0) continue;
            var index = (int)from;
            // Blending needs a following sample, so the note ends at its last one.
            if (index >= samples.Length - 1) return false;
            var value = (samples[index] + (samples[index + 1] - samples[index]) * (float)(from - index)) * height;
            left[i] += value * note.Left;
            right[i] += value * note.Right;
        }
        return true;
    }
}
