namespace Corvane.Engine;

/// <summary>
/// One finger from its touch to its lift, whatever moves it: a hand, the mouse, a key or a test. Elements get it with their touch hooks.
/// Whoever put it down moves and lifts it; the game sees that in the next frame, one phase at a time.
/// </summary>
public sealed class Finger
{
    Vector2 target;
    bool isLifted;

    internal Finger(Vector2 position) => target = Position = PressedAt = position;

    /// <summary>The lowest number that was free; the same as in <see cref="Touches.All"/>.</summary>
    public int Id { get; internal set; } = Touches.None;

    /// <summary>In pixels from the top left.</summary>
    public Vector2 Position { get; private set; }

    public Vector2 PressedAt { get; }
    public TouchPhase Phase { get; private set; } = TouchPhase.Began;

    /// <summary>Has moved further than a tap does.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>What lies under the finger now, also while another element keeps it.</summary>
    public Element? Under => App.Canvas.Under(Position);

    /// <summary>The object that keeps the finger until it is lifted.</summary>
    public SceneObject? Owner { get; internal set; }

    /// <summary>The object whose element the finger is over, as the last enter and exit told it.</summary>
    internal SceneObject? Over { get; set; }

    /// <summary>A scroll view has taken the drag over; the element that was pressed has its release already.</summary>
    public bool IsTaken { get; internal set; }

    /// <summary>Lifted by the system, so that it clicks nothing.</summary>
    internal bool IsCancelled { get; set; }

    public void MoveTo(Vector2 position) => target = position;

    public void Lift() => isLifted = true;

    /// <summary>The next phase. A move and a lift between two frames are two phases, and so two frames.</summary>
    internal void Advance()
    {
        Phase = target != Position ? TouchPhase.Moved : isLifted ? TouchPhase.Ended : TouchPhase.Still;
        Position = target;
    }
}
