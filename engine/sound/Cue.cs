namespace Corvane.Engine;

/// <summary>
/// Something that can be heard. Cues are static fields of this type, found by name through <see cref="Sound"/>; they are made by code and kept in memory.
/// </summary>
public abstract class Cue(string name)
{
    readonly Lock gate = new();
    volatile bool isReady;

    public string Name { get; } = name;

    /// <summary>Seconds from beginning to end at normal pitch.</summary>
    public abstract float Length { get; }

    /// <summary>How much of it the hall throws back, from 0 to 1.</summary>
    public float Echo { get; init; } = 0.1f;

    internal bool IsReady => isReady;

    /// <summary>Computes the samples, once. It happens by itself when the cue is to be heard; a program that writes files calls it first.</summary>
    public void Prepare()
    {
        lock (gate)
        {
            if (isReady) return;
            Render();
            isReady = true;
        }
    }

    protected abstract void Render();

    internal abstract Playback Begin();

    public override string ToString() => Name;
}
