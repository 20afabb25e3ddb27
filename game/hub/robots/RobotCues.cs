using static Corvane.Engine.Waveform;

/// <summary>How each robot of the base says hello. None of them says a word, and one can tell them apart all the same.</summary>
static class RobotCues
{
    static readonly Cue stash = Speak("stash hello", Square, 0.09f, 392, 392, 523);
    static readonly Cue upgrade = Speak("upgrade hello", Saw, 0.16f, 131, 98, 147);
    static readonly Cue arena = Speak("arena hello", Saw, 0.2f, 196, 262, 392);
    static readonly Cue crafting = Speak("crafting hello", Triangle, 0.07f, 523, 659, 587, 784, 698);
    static readonly Cue dummy = Speak("dummy hello", Triangle, 0.2f, 220, 147);
    static readonly Cue energy = Speak("energy hello", Square, 0.05f, 784, 988, 784, 1175, 988, 1319);
    static readonly Cue mechanic = Speak("mechanic hello", Saw, 0.09f, 262, 330, 247, 330);
    static readonly Cue merchant = Speak("merchant hello", Sine, 0.22f, 440, 415, 554);
    static readonly Cue pets = Speak("pets hello", Sine, 0.14f, 784, 1047, 880);
    static readonly Cue rift = Speak("rift hello", Sine, 0.3f, 294, 440);
    static readonly Cue sales = Speak("sales hello", Square, 0.08f, 523, 659, 784, 1047);
    static readonly Cue vehicles = Speak("vehicles hello", Saw, 0.13f, 82, 110, 98, 123);
    static readonly Cue quest = Speak("quest hello", Triangle, 0.12f, 587, 880, 740);

    /// <summary>A syllable for each pitch; the last one goes up, as in a question.</summary>
    static Synth Speak(string name, Waveform voice, float syllable, params float[] pitches) => new(name, [.. pitches.Select((pitch, i) => new Tone(voice)
    {
        Start = i * (syllable + 0.02f), Length = syllable * 1.3f, Pitch = pitch, PitchTo = pitch * (i == pitches.Length - 1 ? 1.25f : 0.94f),
        Attack = 0.012f, Fall = 1.4f, Vibrato = 0.4f, VibratoSpeed = 14, LowPass = 2600, Volume = 0.6f,
    })]) { Echo = 0.1f };
}
