namespace Corvane.Engine;

/// <summary>
/// Declares the key that presses the element on this object, as a finger in its middle would. An element that is hidden or covered is out of reach for keys
/// too.
/// </summary>
public class KeyTouch : Component
{
    Finger? finger;
    int holds;

    public Key Key { get; init; }

    /// <summary>Says nothing while another one of this kind and key is in reach too: nobody could tell which of them is meant.</summary>
    public bool WantsToBeAlone { get; init; }

    /// <summary>Whatever key nobody else wants will do.</summary>
    public bool TakesAnyKey { get; init; }

    /// <summary>Also pressed by the mouse while there is nothing but the world under it.</summary>
    public bool TakesWorldClicks { get; init; }

    /// <summary>A key that is already down presses the element as soon as it comes into reach: for what goes on as long as one holds it.</summary>
    public bool TakesHeldKey { get; init; }

    /// <summary>
    /// Where the finger goes while it is held, from its first pixel and the mouse's: how a marker is brought under the cursor. Without it, or while the mouse
    /// lies untouched, the finger stays.
    /// </summary>
    public Func<Vector2, Vector2, Vector2>? Aim { get; set; }

    /// <summary>The higher is asked first.</summary>
    internal virtual int Rank => 0;

    internal override void EnterWorld() => App.Touches.Keys.Add(this);

    internal override void LeaveWorld()
    {
        App.Touches.Keys.Remove(this);
        finger?.Lift();
        (finger, holds) = (null, 0);
    }

    internal virtual bool Press(Key key)
    {
        if (key != Key && !TakesAnyKey) return false;
        // One may well hold a key from before: the one that is pressed now is meant.
        if (TakesAnyKey && finger is not null)
        {
            finger.IsCancelled = true;
            finger.Lift();
            (finger, holds) = (null, 0);
        }
        return Hold();
    }

    internal virtual void Lift(Key key)
    {
        if (key == Key || TakesAnyKey) Release();
    }

    /// <summary>Puts the finger down, or holds it together with whatever holds it already.</summary>
    internal bool Hold()
    {
        if (finger is null && (!IsInReach || WantsToBeAlone && App.Touches.Keys.HasOther(this))) return false;
        return Hold(Object.Element!);
    }

    private protected bool Hold(Element element)
    {
        finger ??= App.Touches.Put(element.MiddlePixel);
        holds++;
        return true;
    }

    internal void Release()
    {
        if (holds == 0 || --holds > 0) return;
        finger?.Lift();
        finger = null;
    }

    internal virtual void Follow(Keys keys)
    {
        if (TakesHeldKey && finger is null && keys.IsHeld(Key)) Hold();
        if (finger is not null && Aim is not null && keys.IsMouseInHand) finger.MoveTo(Aim(finger.PressedAt, keys.Cursor));
    }

    /// <summary>Whether a finger in the element's middle would reach it, and nothing around it is still coming or going.</summary>
    internal bool IsInReach => Object.Element is { } element && CanReach(element);

    private protected static bool CanReach(Element element)
    {
        if (!element.IsShown || element.GetAbove<ViewElement>() is { IsMoving: true }) return false;
        for (var at = App.Canvas.Under(element.MiddlePixel); at is not null; at = at.Parent)
            if (at == element) return true;
        return false;
    }
}
