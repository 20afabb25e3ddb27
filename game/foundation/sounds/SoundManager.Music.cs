public sealed partial class SoundManager
{
    public enum MUSIC_TRACKS { BACKGROUND, BOSS, OPERATION, SUPER }
    public enum AUDIO_SNAPSHOTS { DEFAULT, BOSS_ROOM, OPERATION, SLOW_MOTION, NO_MUSIC, SUPER }

    const float BlendTime = 0.5f;

    /// <summary>What plays where the hero is, to come back to when something louder is over.</summary>
    public static MUSIC_TRACKS CONTEXT_BACKING_TRACK = MUSIC_TRACKS.BACKGROUND;

    public static AUDIO_SNAPSHOTS CONTEXT_BACKING_SNAPSHOT = AUDIO_SNAPSHOTS.DEFAULT;

    public Dictionary<MUSIC_TRACKS, SoundData> musicTracks = [];

    public Dictionary<AUDIO_SNAPSHOTS, SoundMood> audioSnapshots = new()
    {
        [AUDIO_SNAPSHOTS.DEFAULT] = SoundMoods.Default,
        [AUDIO_SNAPSHOTS.BOSS_ROOM] = SoundMoods.BossRoom,
        [AUDIO_SNAPSHOTS.OPERATION] = SoundMoods.Operation,
        [AUDIO_SNAPSHOTS.SLOW_MOTION] = SoundMoods.SlowMotion,
        [AUDIO_SNAPSHOTS.NO_MUSIC] = SoundMoods.NoMusic,
        [AUDIO_SNAPSHOTS.SUPER] = SoundMoods.Super,
    };

    public SoundSource musicSource = null!;
    public Routine? loopedMusicRoutine;

    public AUDIO_SNAPSHOTS CurrentSnapshot { get; private set; }

    /// <summary>Changes the music, and with it the mix. A track without songs leaves all as it is.</summary>
    public void PlayMusic(MUSIC_TRACKS track, AUDIO_SNAPSHOTS snapshot, bool setContextualBackingTrack)
    {
        if (!musicTracks.TryGetValue(track, out var data) || !data.TryGetFirstClip(out _)) return;
        if (setContextualBackingTrack) CONTEXT_BACKING_TRACK = track;
        loopedMusicRoutine?.Stop();
        loopedMusicRoutine = StartRoutine(PlayInTurn(data));
        TransitionToSnapshot(snapshot, BlendTime, setContextualBackingTrack);
    }

    /// <summary>Comes back to the music of where the hero is.</summary>
    public void PlayContextualMusic() => PlayMusic(CONTEXT_BACKING_TRACK, CONTEXT_BACKING_SNAPSHOT, setContextualBackingTrack: true);

    public void TransitionToSnapshot(AUDIO_SNAPSHOTS snapshot, float transitionTime, bool setContextualBackingSnapShot)
    {
        if (setContextualBackingSnapShot) CONTEXT_BACKING_SNAPSHOT = snapshot;
        App.Sound.BlendTo(audioSnapshots[snapshot], transitionTime);
        CurrentSnapshot = snapshot;
    }

    IEnumerator<Wait> PlayInTurn(SoundData data)
    {
        musicSource.Volume = data.Volume;
        // A song that is alone goes round by itself, which keeps it in time also when the game was slowed.
        musicSource.IsLooping = data.Clips.Length == 1;
        for (var index = 0; ; index = (index + 1) % data.Clips.Length)
        {
            musicSource.Cue = data.Clips[index];
            musicSource.Play();
            if (musicSource.IsLooping) yield break;
            yield return Wait.Seconds(data.Clips[index].Length);
        }
    }
}
