namespace Corvane.Engine;

/// <summary>
/// The keyboard and the mouse. Both touch the screen: a key presses the element that declares it with a <see cref="KeyTouch"/>, the mouse what lies under it.
/// While a text field has the focus, keys only type.
/// </summary>
public sealed class Keys
{
    /// <summary>Seconds after which a mouse that lies still is in nobody's hand.</summary>
    const float Rest = 5;

    readonly Touches touches;
    readonly HashSet<Key> held = [];
    readonly List<KeyTouch> declared = [];
    Finger? mouse;
    KeyTouch? mouseTarget;
    double mouseUsedAt = double.NegativeInfinity;

    internal Keys(Touches touches) => this.touches = touches;

    /// <summary>The pixel under the mouse.</summary>
    public Vector2 Cursor { get; private set; }

    /// <summary>Whoever plays with keys alone does not aim at where the mouse was left.</summary>
    internal bool IsMouseInHand => mouse is not null || mouseTarget is not null || App.Time.RealNow - mouseUsedAt < Rest;

    /// <summary>Any key, or the mouse.</summary>
    public bool IsAnyHeld => held.Count > 0 || mouse is not null || mouseTarget is not null;

    /// <summary>The button that the arrow keys have come to, and that Enter presses.</summary>
    public Element? Chosen => FindChooser()?.Chosen;

    /// <summary>Gives Enter back to the main button: the mouse has taken over, or a question has come up.</summary>
    public void ForgetChosen()
    {
        foreach (var touch in declared) (touch as ButtonKeys)?.Forget();
    }

    public bool IsHeld(Key key) => held.Contains(key);

    public void Press(Key key)
    {
        touches.AreByKeys = true;
        if (App.Canvas.Focus is { } field)
        {
            field.Press(key);
            return;
        }
        if (!held.Add(key) || FindChooser()?.Press(key) == true) return;
        for (var i = declared.Count - 1; i >= 0; i--)
            if (declared[i].Press(key)) return;
    }

    public void Lift(Key key)
    {
        if (!held.Remove(key)) return;
        foreach (var touch in declared) touch.Lift(key);
    }

    /// <summary>Characters as the keyboard makes them, for the text field with the focus.</summary>
    public void Type(string text) => App.Canvas.Focus?.Type(text);

    public void MoveMouse(Vector2 pixel)
    {
        if (pixel != Cursor)
        {
            mouseUsedAt = App.Time.RealNow;
            ForgetChosen();
        }
        Cursor = pixel;
        mouse?.MoveTo(pixel);
    }

    /// <summary>Presses what lies under the mouse. Over the world it presses the element that wants such clicks, if there is one.</summary>
    public void PressMouse()
    {
        touches.AreByKeys = true;
        LiftMouse();
        if (App.Canvas.Under(Cursor, isMouse: true) is null) mouseTarget = declared.FindLast(touch => touch.TakesWorldClicks && touch.Hold());
        if (mouseTarget is null) mouse = touches.Put(Cursor);
    }

    public void LiftMouse()
    {
        mouse?.Lift();
        mouseTarget?.Release();
        if (mouse is not null || mouseTarget is not null) mouseUsedAt = App.Time.RealNow;
        (mouse, mouseTarget) = (null, null);
    }

    /// <summary>Turns the scroll view under the mouse, a step up being 1.</summary>
    public void TurnWheel(float steps) => App.Canvas.Under(Cursor)?.GetAbove<ScrollView>()?.Wheel(steps);

    /// <summary>Whether a second element that wants to be alone could be pressed by the same key.</summary>
    internal bool HasOther(KeyTouch touch) => declared.Exists(other => other != touch && other.WantsToBeAlone && other.Key == touch.Key && other.IsInReach);

    /// <summary>The last are asked first.</summary>
    internal void Add(KeyTouch touch) => declared.Insert(declared.FindLastIndex(other => other.Rank <= touch.Rank) + 1, touch);

    internal void Remove(KeyTouch touch) => declared.Remove(touch);

    /// <summary>Moves the fingers that keys hold, before the frame's touches are told.</summary>
    internal void Follow()
    {
        for (var i = 0; i < declared.Count; i++) declared[i].Follow(this);
    }

    ButtonKeys? FindChooser()
    {
        foreach (var touch in declared)
            if (touch is ButtonKeys { Chosen: not null } chooser) return chooser;
        return null;
    }

    internal void LiftAll()
    {
        foreach (var key in held.ToArray()) Lift(key);
        LiftMouse();
    }
}
