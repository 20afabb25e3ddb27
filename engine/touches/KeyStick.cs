namespace Corvane.Engine;

/// <summary>
/// Lets WASD and the arrows push the stick on this object: a finger goes down in the middle of the element and out to the side that the keys point to.
/// </summary>
public sealed class KeyStick : KeyTouch
{
    static readonly (Key Key, Key Arrow, Vector2 Way)[] ways =
        [(Key.W, Key.Up, -Vector2.UnitY), (Key.S, Key.Down, Vector2.UnitY), (Key.A, Key.Left, -Vector2.UnitX), (Key.D, Key.Right, Vector2.UnitX)];

    Finger? thumb;

    /// <summary>How far the finger goes, in units of the canvas.</summary>
    public float Reach { get; init; } = 120;

    internal override bool Press(Key key) => Array.Exists(ways, way => key == way.Key || key == way.Arrow);

    internal override void Lift(Key key) { }

    internal override void LeaveWorld()
    {
        base.LeaveWorld();
        Drop();
    }

    internal override void Follow(Keys keys)
    {
        var wanted = Vector2.Zero;
        foreach (var (key, arrow, way) in ways)
            if (keys.IsHeld(key) || keys.IsHeld(arrow)) wanted += way;
        // A stick that was taken away and came back is pushed again by keys that are still held.
        if (wanted == default || !IsInReach) { Drop(); return; }
        if (thumb is null) thumb = App.Touches.Put(Object.Element!.MiddlePixel);
        thumb.MoveTo(thumb.PressedAt + Vector2.Normalize(wanted) * Reach * App.Canvas.Scale);
    }

    void Drop()
    {
        thumb?.Lift();
        thumb = null;
    }
}
