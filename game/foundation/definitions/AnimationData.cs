/// <summary>A clip that the hero can be asked to play, and what it may do meanwhile.</summary>
public sealed class AnimationData : Definition
{
    public Clip clip = null!;
    public bool allowMovement = true;
    public float speed = 1;

    /// <summary>Seconds at speed 1.</summary>
    public float length => clip.Length;
}
