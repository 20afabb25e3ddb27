using System.Reflection;

namespace Corvane.Engine;

/// <summary>
/// The cues, and the one mix of all that sounds. The game's thread says how loud everything is; the sound card's thread takes the finished samples with
/// <see cref="Mix"/>.
/// </summary>
public sealed class Sound
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 44100;

    const int MostVoices = 48;
    const int Stretch = 256;

    /// <summary>So many of one cue may begin together: twenty shots that land in one frame are one loud hit, not a roar.</summary>
    const int MostAtOnce = 3;

    const float AtOnce = 0.03f;

    readonly Lock gate = new();
    readonly Dictionary<string, Cue> cues = [];
    readonly List<Voice> voices = [];
    readonly float[] volumes = new float[Enum.GetValues<SoundGroup>().Length];
    readonly float[][] stretches = Array.ConvertAll(new int[5], _ => new float[Stretch]);
    readonly Hall hall = new();
    readonly Limiter limiter = new();
    Filter lowLeft, lowRight;
    SoundMood from = new(""), mood = new(""), to = new("");
    float blended = 1, blendTime;

    public IEnumerable<Cue> Cues => cues.Values;

    /// <summary>The mood that the mix is in or on its way to.</summary>
    public SoundMood Mood => to;

    /// <summary>Whether a sound card takes the mix. Without one, cues pass in silence.</summary>
    public bool IsHeard { get; private set; }

    public Cue? Find(string name) => cues.GetValueOrDefault(name);

    /// <summary>Takes in every cue that an assembly declares in a static field.</summary>
    public void Collect(Assembly assembly)
    {
        foreach (var cue in StaticFields.Of<Cue>(assembly))
            if (!cues.TryAdd(cue.Name, cue) && cues[cue.Name] != cue) throw new InvalidOperationException($"Two cues are named \"{cue.Name}\"");
    }

    /// <summary>The volume of a group in decibels: 0 is full, -6 is half, -80 is silence.</summary>
    public float Volume(SoundGroup group) => volumes[(int)group];

    public void SetVolume(SoundGroup group, float decibels) => volumes[(int)group] = decibels;

    /// <summary>Leads the mix over to another mood in some seconds of real time.</summary>
    public void BlendTo(SoundMood next, float seconds) => (from, to, blended, blendTime) = (mood, next, 0, seconds);

    /// <summary>Begins to make the sounds of all short cues, so that none comes late. From now on <see cref="Mix"/> is called.</summary>
    internal void Open()
    {
        IsHeard = true;
        var synths = cues.Values.OfType<Synth>().ToArray();
        Task.Run(() => Parallel.ForEach(synths, synth => synth.Prepare()));
    }

    internal Voice? Begin(SoundSource source, Cue cue, float volume, bool isLooping)
    {
        if (!source.IsOn) return null;
        if (IsHeard && !cue.IsReady) Task.Run(cue.Prepare);
        var playback = cue.Begin();
        playback.IsLooping = isLooping;
        playback.Heat = mood.Heat;
        var voice = new Voice(source, cue, playback, volume);
        voice.Follow(App.Cameras.Main, Ear, GroupVolume(source.Group), 0);
        lock (gate)
        {
            if (!isLooping && CountAtOnce(cue) >= MostAtOnce) return null;
            if (voices.Count >= MostVoices && !EndQuietest()) return null;
            voices.Add(voice);
        }
        return voice;
    }

    internal void End(Voice voice)
    {
        lock (gate) voice.End();
    }

    internal void EndAll(SoundSource source)
    {
        lock (gate)
            foreach (var voice in voices)
                if (voice.Source == source) voice.End();
    }

    internal void Advance(Clock time)
    {
        Blend(time.RealDelta);
        var ear = Ear;
        lock (gate)
        {
            foreach (var voice in voices)
            {
                voice.Playback.Heat = mood.Heat;
                if (!voice.Source.IsGone) voice.Follow(App.Cameras.Main, ear, GroupVolume(voice.Source.Group), time.RealDelta);
                if (!IsHeard) voice.Skip(time.RealDelta);
            }
            if (!IsHeard) voices.RemoveAll(static voice => voice.IsOver);
        }
    }

    /// <summary>
    /// Writes the next samples of everything that sounds, left and right in turn. The sound card's thread calls it, or a program that writes a file.
    /// </summary>
    public void Mix(Span<float> output)
    {
        lock (gate)
            for (var done = 0; done < output.Length; done += Stretch * 2)
                MixStretch(output.Slice(done, Math.Min(Stretch * 2, output.Length - done)));
    }

    void MixStretch(Span<float> output)
    {
        var count = output.Length / 2;
        var left = stretches[0].AsSpan(0, count);
        var right = stretches[1].AsSpan(0, count);
        var echo = stretches[2].AsSpan(0, count);
        left.Clear();
        right.Clear();
        echo.Clear();
        foreach (var voice in voices) voice.AddTo(left, right, echo, stretches[3].AsSpan(0, count), stretches[4].AsSpan(0, count));
        voices.RemoveAll(static voice => voice.IsOver);

        hall.Add(echo, left, right);
        lowLeft.Set(mood.LowPass, 0);
        lowRight.Set(mood.LowPass, 0);
        for (var i = 0; i < count; i++) (left[i], right[i]) = (lowLeft.Low(left[i]), lowRight.Low(right[i]));
        limiter.Apply(left, right);
        for (var i = 0; i < count; i++) (output[2 * i], output[2 * i + 1]) = (left[i], right[i]);
    }

    /// <summary>The player hears from where the camera looks, not from the height at which it hangs.</summary>
    static Vector3 Ear => App.Cameras.Main.ToGround(App.Cameras.Main.ScreenSize / 2) ?? App.Cameras.Main.Position;

    float GroupVolume(SoundGroup group)
    {
        var decibels = volumes[(int)group] + (group == SoundGroup.Music ? mood.Music : mood.Effects);
        return decibels <= -80 ? 0 : MathF.Pow(10, decibels / 20);
    }

    void Blend(float seconds)
    {
        if (blended >= 1) return;
        blended = blendTime <= 0 ? 1 : MathF.Min(1, blended + seconds / blendTime);
        mood = SoundMood.Blend(from, to, blended);
    }

    int CountAtOnce(Cue cue)
    {
        var count = 0;
        foreach (var voice in voices)
            if (voice.Cue == cue && voice.Playback.Position < AtOnce) count++;
        return count;
    }

    /// <summary>Makes room for a new voice. Music and loops keep their place also while they are not heard, since nobody would start them again.</summary>
    bool EndQuietest()
    {
        Voice? quietest = null;
        foreach (var voice in voices)
        {
            var isFixed = voice.IsEnding || voice.Playback.IsLooping || voice.Source.Group == SoundGroup.Music;
            if (!isFixed && (quietest is null || voice.Loudness < quietest.Loudness)) quietest = voice;
        }
        quietest?.End();
        return quietest is not null;
    }
}
