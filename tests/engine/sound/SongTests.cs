/*
 * Checks songs by listening to the samples they yield. Play sets the heat of the mix, prepares the
 * song, loops it on a new source and returns the left side of what App.Sound.Mix writes.
 * Beginnings turns these samples into the times at which beats start, and the pitch test counts
 * waves instead. Echo is 0 in the songs that are heard, so that nothing fills the silence between
 * beats.
 */
namespace Corvane.Engine.Tests;

public class SongTests : HeadlessTest
{
    /// <summary>
    /// A click lasts 0.02 s, far less than the gap between beats, so each beat can be found by the
    /// silence before it.
    /// </summary>
    static readonly Instrument click = new((_, _) => [new(Waveform.Noise) { Length = 0.02f, Attack = 0.001f }]);
    static readonly Instrument pipe = new((pitch, seconds) => [new(Waveform.Sine) { Pitch = pitch, Length = seconds, Fall = 0 }]);

    static float[] Play(Song song, float heat, float seconds)
    {
        App.Sound.BlendTo(new SoundMood("test") { Heat = heat }, 0);
        App.RunFrame(0.01f);
        song.Prepare();
        var source = new SoundSource { Cue = song, IsLooping = true };
        App.Scenes.Add(new SceneObject("music", source));
        source.Play();
        var mix = new float[(int)(seconds * Sound.Rate) * 2];
        App.Sound.Mix(mix);
        // Samples alternate between left and right, and the even ones are the left side.
        return mix.Where((_, i) => i % 2 == 0).ToArray();
    }

    /// <summary>The seconds at which silence ends.</summary>
    static List<float> Beginnings(float[] sound)
    {
        var found = new List<float>();
        // Starts with a full second of silence, so that a beat on the very first sample counts.
        var quiet = Sound.Rate;
        for (var i = 0; i < sound.Length; i++)
        {
            if (MathF.Abs(sound[i]) < 0.001f) { quiet++; continue; }
            // More than 1/20 s of quiet must come before a beginning, so the moments near zero
            // inside a click do not split it.
            if (quiet > Sound.Rate / 20) found.Add((float)i / Sound.Rate);
            quiet = 0;
        }
        return found;
    }

    [Fact]
    public void Beats_come_in_time_also_when_the_song_begins_again()
    {
        // 120 beats a minute: a bar is two seconds, this song two bars.
        var song = new Song("beat", 120, "C C", new SongPart(click, "x . o . | x . . .")) { Echo = 0 };
        Assert.Equal(4, song.Length);
        // Four signs share a bar, half a second each, so "o" sounds at 1. The song begins again at
        // 4, and 7.9 s ends just before a third round.
        float[] expected = [0, 1, 2, 4, 5, 6];
        var heard = Beginnings(Play(song, 1, 7.9f));
        Assert.Equal(expected.Length, heard.Count);
        Assert.All(expected.Zip(heard), pair => Assert.Equal(pair.First, pair.Second, 0.002f));
    }

    [Fact]
    public void A_song_that_is_played_again_as_it_ends_stays_in_time()
    {
        var song = new Song("beat", 120, "C C", new SongPart(click, "x . x .")) { Echo = 0 };
        var sound = Play(song, 1, 3.9f).ToList();
        var source = App.Scenes.FindAll<SoundSource>().Single();
        source.Play();
        // Two values make one sample for both sides, so this is one second, from 3.9 to 4.9. The
        // new start has to wait for the song's end at 4 and not sound at 3.9.
        var rest = new float[Sound.Rate * 2];
        App.Sound.Mix(rest);
        sound.AddRange(rest.Where((_, i) => i % 2 == 0));
        Assert.Equal([0, 1, 2, 3, 4], Beginnings([.. sound]).Select(beat => MathF.Round(beat, 2)));
    }

    [Fact]
    public void A_part_joins_in_only_when_the_mix_is_hot_enough()
    {
        var song = new Song("layers", 120, "C", new SongPart(click, "x . . ."), new SongPart(click, ". . x .") { Heat = 0.5f }) { Echo = 0 };
        Assert.Single(Beginnings(Play(song, 0.4f, 1.9f)));
        // Starts the engine again so that the second count is made afresh. Equal heat is enough
        // for a part to join in.
        App.Start(App.Options);
        Assert.Equal(2, Beginnings(Play(song, 0.5f, 1.9f)).Count);
    }

    /// <summary>
    /// Numbers count the tones of the chord upwards: 2 in Am is C. When they run out it goes on an
    /// octave higher, so 4 in C is the root again, while in F#m7 it is the seventh, E.
    /// </summary>
    [Theory]
    [InlineData("A", "1", 4, 220)]
    [InlineData("Am", "2", 4, 261.6f)]
    [InlineData("C", "4", 4, 523.3f)]
    [InlineData("F#m7", "4", 3, 329.6f)]
    public void A_number_is_a_tone_of_the_chord(string chord, string sign, int octave, float pitch)
    {
        var sound = Play(new Song("note", 60, chord, new SongPart(pipe, sign) { Octave = octave }) { Echo = 0 }, 1, 2);
        // Counts upward crossings of zero over exactly one second, which gives the pitch in hertz.
        var rises = Enumerable.Range(Sound.Rate / 2, Sound.Rate).Count(i => sound[i] < 0 && sound[i + 1] >= 0);
        Assert.Equal(pitch, rises, 1.5f);
    }

    [Fact]
    public void An_unknown_chord_is_refused()
    {
        // The chords are read in the constructor, so the mistake shows before anything is prepared
        // or played.
        Assert.Throws<FormatException>(() => new Song("wrong", 60, "C Hm", new SongPart(pipe, "1")));
    }
}
