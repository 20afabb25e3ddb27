namespace Corvane.Engine;

/// <summary>A component that can be seen. It adds itself to the picture; what is out of view is not asked.</summary>
public abstract class Visual : Component
{
    /// <summary>The world, or the box of the interface that shows this visual instead.</summary>
    Visuals? home;

    /// <summary>Not drawn, though everything else about the object goes on.</summary>
    public bool IsHidden { get; set; }

    /// <summary>In the view of the main camera in this frame.</summary>
    public bool IsSeen { get; internal set; }

    /// <summary>The sphere around all that this visual draws, for the question whether it is in view.</summary>
    public abstract (Vector3 Centre, float Radius) Reach { get; }

    public abstract void Draw(DrawList list);

    internal override void EnterWorld()
    {
        home = GetAbove<ModelBox>()?.Visuals ?? App.Visuals;
        home.Add(this);
    }

    internal override void LeaveWorld() => home?.Remove(this);
}
