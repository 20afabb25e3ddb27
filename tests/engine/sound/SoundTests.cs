/*
 * Checks what sources, groups and moods do to the mixed sound, without a sound card. Source puts a
 * playing component into the scene, Mix pulls samples out of App.Sound, and Hear turns them into
 * one loudness for each side. Tests change a setting, let a short stretch pass unheard and then
 * compare loudness with an earlier reading. The two cues are shared by the whole class and
 * prepared in the constructor before each test.
 */
namespace Corvane.Engine.Tests;

public class SoundTests : HeadlessTest
{
    /// <summary>
    /// Half a second at 210 Hz holds 105 whole waves, so the end of the loop fits its beginning.
    /// </summary>
    static readonly Cue hum = new Synth("hum", new Tone(Waveform.Triangle) { Pitch = 210 }) { LoopLength = 0.5f, Echo = 0 };
    static readonly Cue hit = new Synth("hit", new Tone(Waveform.Sine) { Length = 0.4f, Fall = 0 }) { Echo = 0 };

    static SoundSource Source(Cue? cue = null, Vector3 position = default, SoundGroup group = SoundGroup.Effects)
    {
        var source = new SoundSource { Cue = cue, Group = group };
        App.Scenes.Add(new SceneObject("source", source).At(position));
        return source;
    }

    /// <summary>How loud both sides are over the next seconds.</summary>
    static (float Left, float Right) Hear(float seconds = 0.1f)
    {
        // The frame is so short that it hardly advances a blend that is under way.
        App.RunFrame(0.0001f);
        var mix = Mix(seconds);
        float left = 0, right = 0;
        for (var i = 0; i < mix.Length; i += 2) (left, right) = (left + mix[i] * mix[i], right + mix[i + 1] * mix[i + 1]);
        // The root of the mean square for each side. Half the values belong to a side, hence the
        // factor 2: a side that stays at 0.5 gives 0.5.
        return (MathF.Sqrt(left * 2 / mix.Length), MathF.Sqrt(right * 2 / mix.Length));
    }

    static float[] Mix(float seconds)
    {
        var mix = new float[(int)(seconds * Sound.Rate) * 2];
        App.Sound.Mix(mix);
        return mix;
    }

    public SoundTests()
    {
        hum.Prepare();
        hit.Prepare();
    }

    [Fact]
    public void Without_a_sound_card_a_cue_passes_in_its_time()
    {
        var source = Source(hit);
        source.Play();
        // Nothing is mixed here, so frames alone must carry the cue of 0.4 s to its end: it plays
        // at 0.3 and is over at 0.5.
        App.RunFor(0.3f);
        Assert.True(source.IsPlaying);
        App.RunFor(0.2f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_loop_goes_on_without_a_seam_until_it_is_stopped()
    {
        var source = Source(hum);
        source.IsLooping = true;
        source.Play();
        var mix = Mix(2.2f);
        // Differences between neighbouring samples on the left. The stretch crosses the loop's end
        // four times, and a click there would stand out against the first 5000 differences.
        var jumps = Enumerable.Range(0, mix.Length / 2 - 1).Select(i => MathF.Abs(mix[2 * i + 2] - mix[2 * i])).ToArray();
        Assert.True(jumps.Max() < 2 * jumps[..5000].Max(), $"A jump of {jumps.Max()}");
        Assert.True(Hear().Left > 0.01f);

        source.Stop();
        // Gives the sound time to die away before silence is measured.
        Mix(0.1f);
        Assert.True(Hear().Left < 1e-4f);
    }

    [Fact]
    public void A_placed_sound_comes_from_its_side_and_ends_at_its_farthest_distance()
    {
        var source = Source(hum, new Vector3(20, 0, 0));
        (source.IsLooping, source.MaxDistance) = (true, 60);
        source.Play();
        // Without spatial blend the place does not matter: both sides are equal although the
        // source is 20 to the right.
        var flat = Hear();
        Assert.Equal(flat.Left, flat.Right, 3);

        source.SpatialBlend = 1;
        // This reading is thrown away, so that the next one shows the settled volume and not the
        // change to it.
        Hear();
        var near = Hear();
        Assert.True(near.Right > near.Left * 1.3f && near.Right < flat.Right, $"{near} of {flat}");

        source.Place.Position = new Vector3(0, 0, 61);
        Hear();
        Assert.True(Hear().Right < 1e-4f);
    }

    [Fact]
    public void Volumes_count_for_what_is_already_sounding()
    {
        var source = Source();
        source.PlayOnce(hit);
        var full = Hear(0.05f).Left;
        // -6.02 decibels is a factor of 0.5. All readings together take 0.19 s, so the hit of 0.4
        // s sounds to the end of the test, and with Fall 0 it keeps its level.
        App.Sound.SetVolume(SoundGroup.Effects, -6.02f);
        Hear(0.02f);
        Assert.Equal(0.5f, Hear(0.05f).Left / full, 1);
        App.Sound.SetVolume(SoundGroup.Effects, 0);
        source.Volume = 0;
        Hear(0.02f);
        Assert.True(Hear(0.05f).Left < 1e-4f);
    }

    [Fact]
    public void A_mood_takes_over_in_real_time_also_in_a_pause()
    {
        var source = Source(hum, group: SoundGroup.Music);
        source.IsLooping = true;
        source.Play();
        var full = Hear().Left;
        App.Time.Request(0);
        // Effects are raised as Music is lowered, so a source that followed the wrong group would
        // get louder.
        App.Sound.BlendTo(new SoundMood("quiet") { Music = -20, Effects = 6 }, 1);
        App.RunFor(0.5f);
        Hear();
        // Halfway the blend stands at -10 decibels, a factor of 0.316. It runs evenly in decibels;
        // even steps in the factor would give 0.55.
        Assert.Equal(0.316f, Hear().Left / full, 1);
        App.RunFor(0.6f);
        Hear();
        Assert.Equal(0.1f, Hear().Left / full, 1);
    }

    [Fact]
    public void Much_at_once_stays_below_the_limit_and_never_displaces_the_music()
    {
        var music = Source(hum, group: SoundGroup.Music);
        (music.IsLooping, music.Volume) = (true, 0);
        music.Play();
        var source = Source();
        for (var i = 0; i < 120; i++)
        {
            // Each sound is a cue of its own, because repeats of one cue in a frame are held back,
            // as the next test shows.
            var cue = new Synth("shot", new Tone(Waveform.Square) { Pitch = 200 + i, Length = 1, Fall = 0 });
            cue.Prepare();
            source.PlayOnce(cue);
        }
        Assert.InRange(Mix(0.5f).Max(MathF.Abs), 0.5f, 1);
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void One_cue_begun_many_times_in_a_frame_is_not_a_roar()
    {
        var source = Source();
        for (var i = 0; i < 3; i++) source.PlayOnce(hit);
        var three = Hear(0.3f).Left;
        // Lets the first three end, as a hit lasts 0.4 s, so that they do not count in the second
        // reading.
        Mix(1);
        for (var i = 0; i < 30; i++) source.PlayOnce(hit);
        // Thirty are as loud as three, so starts beyond the first few in a frame add nothing.
        Assert.Equal(three, Hear(0.3f).Left, 3);
    }

    [Fact]
    public void A_hidden_object_falls_silent()
    {
        var source = Source(hum);
        source.IsLooping = true;
        source.Play();
        source.Object.IsActive = false;
        Mix(0.1f);
        Assert.True(Hear().Left < 1e-4f);
        // Play on an inactive object must not start anything.
        source.Play();
        Assert.False(source.IsPlaying);
    }
}
