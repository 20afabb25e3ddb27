namespace Corvane.Engine;

/// <summary>A shape that others can touch. A trigger is only sensed; anything else also stops movers and loose bodies.</summary>
public abstract class Collider : Component
{
    public bool IsTrigger { get; set; }

    /// <summary>The middle of the shape, against its object.</summary>
    public Vector3 Centre { get; set; }
}
