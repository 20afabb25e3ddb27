using System.Diagnostics.CodeAnalysis;

/// <summary>A sound of the game: the cues it is chosen from, and how it is heard. One without cues is silent.</summary>
public sealed class SoundData : Definition
{
    /// <summary>Variations, of which a sound in the world takes any and one without a place the first. For music, the songs in their order.</summary>
    public Cue[] Clips = [];

    public float Volume = 1;
    public float Pitch = 1;

    /// <summary>What follows counts for sounds in the world; see <see cref="SoundSource"/>.</summary>
    public float MinDistance;

    public float MaxDistance = 100;
    public float DopplerLevel;
    public float SpatialBlend;
    public SoundGroup mixerGroup;

    public void PlaySound() => SoundManager.Instance.OrNone()?.PlaySound(this);
    public void PlaySound(float pitch) => SoundManager.Instance.OrNone()?.PlaySound(this, pitch);

    /// <summary>At a point of the world.</summary>
    public void PlaySound(Vector3 position) => SoundManager.Instance.OrNone()?.Play3DSound(this, position);

    public bool TryGetFirstClip([NotNullWhen(true)] out Cue? clip)
    {
        clip = Clips.FirstOrDefault();
        return clip is not null;
    }
}
