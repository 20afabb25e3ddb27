/// <summary>A sound of the game: the cues it is chosen from, and how it is played.</summary>
public sealed class SoundData : Definition
{
    public void PlaySound() => throw new NotImplementedException();
    public void PlaySound(float pitch) => throw new NotImplementedException();
    public void PlaySound(Vector3 position) => throw new NotImplementedException();
}
