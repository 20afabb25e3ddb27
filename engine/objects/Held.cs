namespace Corvane.Engine;

/// <summary>
/// A reference kept across frames to something pooled: it leads to nothing once that life of the object is over, though the object may live again.
/// </summary>
public readonly struct Held<T>(T? thing) where T : Component
{
    readonly int life = thing?.Object.Life ?? 0;

    public T? Value => thing is { IsGone: false } && thing.Object.Life == life && thing.Object.IsActiveInScene ? thing : null;
}
