/*
 * Checks the sound tables, stored volumes, the pool of emitters and the choice of music against
 * the game's real content. The constructor loads that content and starts a manager; the volume
 * test replaces both the game and the manager to show that the setting was stored. Begin also
 * resets the static music context, which would otherwise carry over from test to test.
 */
using Corvane.Engine.Tests;
using static SoundManager;

namespace Corvane.Tests;

public sealed class SoundTests : HeadlessTest
{
    SoundManager manager;

    public SoundTests()
    {
        App.Load(typeof(SoundManager).Assembly);
        manager = Begin();
        App.RunFrame(0.02f);
    }

    [Fact]
    public void Every_sound_that_code_asks_for_by_name_can_be_heard()
    {
        AllHeard(manager.uiSounds);
        AllHeard(manager.inventorySounds);
        AllHeard(manager.battleSounds);
        AllHeard(manager.miscSounds);
        AllHeard(manager.rewardSounds);
        AllHeard(manager.abilitySounds);
        AllHeard(manager.musicTracks);
        // Snapshots need only an entry; the tables above must also lead to a clip.
        Assert.All(Enum.GetValues<AUDIO_SNAPSHOTS>(), key => Assert.True(manager.audioSnapshots.ContainsKey(key)));
    }

    /// <summary>
    /// Each halving costs 6 decibels. 0.04 is low enough to count as silence: it is set to -80 and
    /// reads back as 0, not 0.04.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0.5, -6, 0.5)]
    [InlineData(0.25, -12, 0.25)]
    [InlineData(0.04, -80, 0)]
    public void A_volume_outlives_the_program(float set, float decibels, float shown)
    {
        manager.SetVolume(SFX_VOL, set);
        App.Start(new AppOptions { DataFolder = DataFolder });
        manager = Begin();
        App.RunFrame(0.02f);
        Assert.Equal(decibels, App.Sound.Volume(SoundGroup.Effects), 0.01f);
        Assert.Equal(shown, manager.GetAmplitude(SFX_VOL), 0.001f);
        // Only the effects were changed, so the music must still be at full volume.
        Assert.Equal(0, App.Sound.Volume(SoundGroup.Music));
    }

    [Fact]
    public void Sounds_of_the_world_share_their_emitters_and_make_more_when_all_are_busy()
    {
        var sound = App.Definitions.Find<SoundData>("rifle_fire")!;
        // The bound is inclusive on purpose: this plays one sound more than the pool holds, which
        // forces an extra emitter.
        for (var i = 0; i <= manager.poolSize; i++) sound.PlaySound(new Vector3(i, 0, 0));
        Assert.Empty(manager.AudioPool);
        App.RunFor(2);
        // The extra emitter joins the pool once its sound has ended and is not thrown away.
        Assert.Equal(manager.poolSize + 1, manager.AudioPool.Count);

        // Without clips there is nothing to play, so no emitter is taken from the pool.
        new SoundData().PlaySound(Vector3.Zero);
        Assert.Equal(manager.poolSize + 1, manager.AudioPool.Count);
    }

    [Fact]
    public void What_played_before_the_ride_comes_back_after_it()
    {
        // True as the last argument makes the track the one to come back to; false, as for SUPER
        // below, plays it without being remembered.
        manager.PlayMusic(MUSIC_TRACKS.BOSS, AUDIO_SNAPSHOTS.BOSS_ROOM, true);
        manager.TransitionToSnapshot(AUDIO_SNAPSHOTS.OPERATION, 1, true);
        manager.PlayMusic(MUSIC_TRACKS.SUPER, AUDIO_SNAPSHOTS.BOSS_ROOM, false);
        Assert.Equal("music super", manager.musicSource.Cue!.Name);
        manager.PlayContextualMusic();
        // The track comes from the first call and the snapshot from the transition, which was
        // remembered separately.
        Assert.Equal(("music boss", AUDIO_SNAPSHOTS.OPERATION), (manager.musicSource.Cue.Name, manager.CurrentSnapshot));

        manager.musicTracks.Remove(MUSIC_TRACKS.BACKGROUND);
        // A track missing from the table changes nothing, although it asks to be remembered: both
        // the context and the snapshot stay.
        manager.PlayMusic(MUSIC_TRACKS.BACKGROUND, AUDIO_SNAPSHOTS.DEFAULT, true);
        Assert.Equal((MUSIC_TRACKS.BOSS, AUDIO_SNAPSHOTS.OPERATION), (CONTEXT_BACKING_TRACK, manager.CurrentSnapshot));
    }

    [Fact]
    public void A_playlist_goes_round()
    {
        Cue[] songs = [App.Sound.Find("level up")!, App.Sound.Find("portal")!, App.Sound.Find("explosion")!];
        manager.musicTracks[MUSIC_TRACKS.OPERATION] = new SoundData { Clips = songs };
        manager.PlayMusic(MUSIC_TRACKS.OPERATION, AUDIO_SNAPSHOTS.OPERATION, false);
        var heard = new List<string>();
        // Three songs and four turns, so the last turn shows the wrap to the first song.
        for (var turn = 0; turn < 4; turn++)
        {
            heard.Add(manager.musicSource.Cue!.Name);
            Assert.True(manager.musicSource.IsPlaying);
            // Slightly longer than the song, so that the next one has begun when the loop looks
            // again.
            App.RunFor(manager.musicSource.Cue.Length + 0.05f);
        }
        Assert.Equal(["level up", "portal", "explosion", "level up"], heard);
    }

    /// <summary>
    /// The context is static and outlives a manager, so it is reset before the new one is created
    /// and added.
    /// </summary>
    static SoundManager Begin()
    {
        (CONTEXT_BACKING_TRACK, CONTEXT_BACKING_SNAPSHOT) = (MUSIC_TRACKS.BACKGROUND, AUDIO_SNAPSHOTS.DEFAULT);
        var manager = new SoundManager();
        App.Scenes.Add(new SceneObject("Sounds", manager));
        return manager;
    }

    /// <summary>
    /// Goes through the enum rather than the table, so a key without an entry fails just like one
    /// without a clip, and the message names it.
    /// </summary>
    static void AllHeard<T>(Dictionary<T, SoundData> table) where T : struct, Enum =>
        Assert.All(Enum.GetValues<T>(), key => Assert.True(table.TryGetValue(key, out var sound) && sound.TryGetFirstClip(out _), $"{key} is silent"));
}
