/// <summary>Plays one sound at a point of the world, and waits in <see cref="SoundManager.AudioPool"/> for the next.</summary>
public sealed class EntityAudio : PoolableObject
{
    public static readonly Template Template =
        new("Entity Audio", () => new SceneObject("Entity Audio", new SoundSource(), new EntityAudio()) { IsActive = false });

    /// <summary>How far volume and pitch may differ from play to play, if wanted.</summary>
    public float randomVolume = 0.1f, randomPitch = 0.1f;

    public SoundSource source { get => field ??= Get<SoundSource>()!; set; } = null!;

    public void Initialise(SoundData data)
    {
        if (!data.TryGetFirstClip(out _)) return;
        source.Cue = App.Chance.Pick(data.Clips);
        source.Group = data.mixerGroup;
        (source.Volume, source.Pitch) = (data.Volume, data.Pitch);
        (source.MinDistance, source.MaxDistance) = (data.MinDistance, data.MaxDistance);
        (source.DopplerLevel, source.SpatialBlend) = (data.DopplerLevel, data.SpatialBlend);
        source.IsLooping = false;
    }

    /// <summary>Plays the sound that it was set up with, to its end.</summary>
    public override void Activate()
    {
        Object.IsActive = true;
        source.Play();
        co = this.PerformActionAfterDelay(ReturnToPool, source.Cue!.Length / source.Pitch);
    }

    public override void ReturnToPool()
    {
        Object.IsActive = false;
        SoundManager.Instance.AudioPool.Add(this);
    }

    /// <summary>Plays a sound from wherever this object is.</summary>
    public void PlaySound(SoundData soundData, bool hasRandomVolume, bool hasRandomPitch, float volume, float pitch, bool loop)
    {
        if (!soundData.TryGetFirstClip(out var clip)) return;
        source.Cue = clip;
        source.Volume = SoundManager.Vary(soundData.Volume * volume, hasRandomVolume ? randomVolume : 0);
        source.Pitch = SoundManager.Vary(pitch, hasRandomPitch ? randomPitch : 0);
        source.IsLooping = loop;
        source.Play();
    }
}
