namespace Corvane.Engine;

/// <summary>A state of a <see cref="ClipLayer"/>: the clip that plays there, how fast, and the ways out.</summary>
sealed class ClipState(Handle name, Clip? clip, Func<Animator, float>? speed)
{
    public Handle Name { get; } = name;
    public Clip? Clip { get; } = clip;
    public Func<Animator, float>? Speed { get; } = speed;
    public List<ClipChange> Changes { get; } = [];

    /// <summary>Only the state's own ways lead out of it.</summary>
    public bool IsClosed { get; init; }
}
