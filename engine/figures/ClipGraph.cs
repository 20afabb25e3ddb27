namespace Corvane.Engine;

/// <summary>All that a kind of figure can do, in layers. It is made once and shared; an <see cref="Animator"/> plays it.</summary>
public sealed class ClipGraph(params ReadOnlySpan<ClipLayer> layers)
{
    internal ClipLayer[] Layers { get; } = layers.ToArray();

    /// <summary>What the animator's values are at the start and after a reset; all others are 0.</summary>
    public Dictionary<Handle, float> Defaults { get; } = [];
}
