using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>The fingers on the screen, sorted by id. Mouse, keys and real touches all arrive here, and the game knows nothing else.</summary>
public sealed class Touches
{
    /// <summary>The id that stands for no finger.</summary>
    public const int None = 99;

    /// <summary>How far a finger may stray, in units of the canvas, and still tap.</summary>
    const float TapReach = 12;

    readonly List<Finger> fingers = [];
    readonly List<Finger> coming = [];
    readonly List<Touch> all = [];

    internal Touches() => Keys = new Keys(this);

    /// <summary>The keyboard and the mouse, which press the screen as fingers do.</summary>
    public Keys Keys { get; }

    /// <summary>Every finger of this frame, those that ended in it included.</summary>
    public ReadOnlySpan<Touch> All => CollectionsMarshal.AsSpan(all);

    /// <summary>The finger with an id; the empty record, which reads as just begun, when there is none.</summary>
    public Touch Find(int id)
    {
        foreach (var touch in all)
            if (touch.Id == id) return touch;
        return default;
    }

    /// <summary>
    /// Whether the player was last seen at the keyboard or the mouse, and not with a finger on the screen. Whoever has a keyboard begins there.
    /// </summary>
    public bool AreByKeys { get; internal set; } = !OperatingSystem.IsAndroid() && !OperatingSystem.IsIOS();

    /// <summary>Puts a finger down, at a pixel from the top left. It begins in the next frame.</summary>
    public Finger Press(Vector2 position)
    {
        AreByKeys = false;
        return Put(position);
    }

    /// <summary>Puts down a finger that a key or the mouse stands for.</summary>
    internal Finger Put(Vector2 position)
    {
        var finger = new Finger(position);
        coming.Add(finger);
        return finger;
    }

    /// <summary>Lifts every finger, for a window that loses the focus: what they hold is released, and nothing is clicked.</summary>
    public void LiftAll()
    {
        Keys.LiftAll();
        foreach (var finger in fingers) Cancel(finger);
        foreach (var finger in coming) Cancel(finger);
    }

    /// <summary>Gives every finger its phase of this frame and raises the touch hooks.</summary>
    internal void Dispatch()
    {
        Keys.Follow();
        fingers.RemoveAll(finger => finger.Phase == TouchPhase.Ended);
        foreach (var finger in fingers) finger.Advance();
        foreach (var finger in coming) Begin(finger);
        coming.Clear();

        all.Clear();
        foreach (var finger in fingers) all.Add(new Touch(finger.Id, finger.Position, finger.Phase));
        // A hook may look at all touches, so the list stands before the first is told.
        // Whoever lifts a finger and puts it down again within a frame has lifted it first.
        for (var i = 0; i < fingers.Count; i++)
            if (fingers[i].Phase == TouchPhase.Ended) Tell(fingers[i]);
        for (var i = 0; i < fingers.Count; i++)
            if (fingers[i].Phase != TouchPhase.Ended) Tell(fingers[i]);
    }

    void Begin(Finger finger)
    {
        var id = 0;
        while (id < fingers.Count && fingers[id].Id == id) id++;
        finger.Id = id;
        fingers.Insert(id, finger);
    }

    static void Cancel(Finger finger)
    {
        finger.IsCancelled = true;
        finger.Lift();
    }

    static void Tell(Finger finger)
    {
        switch (finger.Phase)
        {
            case TouchPhase.Began: Press(finger); break;
            case TouchPhase.Moved: Move(finger); break;
            case TouchPhase.Ended: Release(finger); break;
        }
    }

    static void Press(Finger finger)
    {
        var under = finger.Under;
        if (App.Canvas.Focus is { } field && under != field) App.Canvas.Focus = null;
        finger.Owner = finger.Over = Listener(under?.Object, HookKinds.Touch);
        Raise(finger.Over, TouchEvent.Enter, finger);
        Raise(finger.Owner, TouchEvent.Down, finger);
    }

    static void Move(Finger finger)
    {
        if (!finger.IsTaken) Hover(finger, Listener(finger.Under?.Object, HookKinds.Touch));
        if (!finger.IsDragging)
        {
            if (Vector2.Distance(finger.Position, finger.PressedAt) < TapReach * App.Canvas.Scale) return;
            finger.IsDragging = true;
            GiveToScrollView(finger);
        }
        Raise(finger.Owner, TouchEvent.Drag, finger);
    }

    /// <summary>An element that does not follow drags itself leaves them to a scroll view around it.</summary>
    static void GiveToScrollView(Finger finger)
    {
        if (finger.Owner.OrNone() is not { } owner || Listener(owner, HookKinds.Drag) == owner) return;
        var moved = finger.Position - finger.PressedAt;
        var taker = Listener(owner, HookKinds.Drag);
        while (taker?.Element is ScrollView view && !view.Accepts(moved)) taker = Listener(taker.Parent, HookKinds.Drag);
        if (taker is null) return;
        finger.IsTaken = true;
        Raise(owner, TouchEvent.Up, finger);
        Hover(finger, null);
        finger.Owner = taker;
    }

    static void Release(Finger finger)
    {
        var owner = finger.Owner;
        if (!finger.IsTaken) Raise(owner, TouchEvent.Up, finger);
        var isClick = !finger.IsTaken && !finger.IsCancelled && owner is not null && IsOver(finger, owner);
        if (isClick) Raise(owner, TouchEvent.Click, finger);
        if (finger.IsDragging) Raise(owner, TouchEvent.DragEnd, finger);
        if (finger.Over != owner) Hover(finger, null);
    }

    /// <summary>
    /// A button that gives way under the finger may draw its edge away from a tap: what lies below the finger then is the ground on which the button stands.
    /// </summary>
    static bool IsOver(Finger finger, SceneObject owner)
    {
        var under = finger.Under?.Object;
        return Listener(under, HookKinds.Touch) == owner || !finger.IsDragging && under is not null && owner.Element is { IsShown: true }
            && owner.IsWithin(under);
    }

    static void Hover(Finger finger, SceneObject? over)
    {
        if (finger.Over == over) return;
        Raise(finger.Over, TouchEvent.Exit, finger);
        finger.Over = over;
        Raise(over, TouchEvent.Enter, finger);
    }

    /// <summary>The nearest object, from one upwards, with a component that has such hooks.</summary>
    static SceneObject? Listener(SceneObject? from, HookKinds hooks)
    {
        for (var at = from; at is not null; at = at.Parent)
            foreach (var component in at.Components)
                if (component.IsOn && (component.Hooks & hooks) != 0) return at;
        return null;
    }

    static void Raise(SceneObject? target, TouchEvent touch, Finger finger)
    {
        if (target is null or { IsGone: true }) return;
        // What a finger began it also ends, even where the component was switched off meanwhile.
        var isEnd = touch is TouchEvent.Up or TouchEvent.DragEnd or TouchEvent.Exit;
        for (var i = 0; i < target.Components.Length; i++)
            if (target.Components[i] is { IsGone: false } component && (component.Hooks & HookKinds.Touch) != 0 && (isEnd || component.IsOn))
                component.RunTouch(touch, finger);
    }
}
