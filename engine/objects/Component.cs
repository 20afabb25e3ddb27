namespace Corvane.Engine;

/// <summary>
/// A piece of behaviour or data on a <see cref="SceneObject"/>. The hooks below are called by the engine in the order of <see cref="App.RunFrame"/>.
/// An error in a hook is logged and stops neither the frame nor the others.
/// </summary>
public abstract class Component : ILive
{
    SceneObject? owner;
    bool isEnabled = true;
    bool wasOnWhenLeaving;

    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} is not on an object yet");
    public Place Place => Object.Place;
    public bool IsGone { get; private set; }

    /// <summary>Switches the frame hooks of this component alone. Its routines go on, and contacts still arrive.</summary>
    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            if (value) TurnOn(); else TurnOff();
        }
    }

    /// <summary>Enabled, on an active object, and taking part in the frame.</summary>
    public bool IsOn { get; private set; }

    internal bool HasObject => owner is not null;
    internal HookKinds Hooks { get; private set; }
    internal HookKinds Listed { get; set; }
    internal bool IsCreated { get; private set; }
    internal bool IsStarted { get; private set; }
    internal List<Routine>? Routines { get; set; }

    /// <summary>Once, when the object first becomes active, before the call that made it returns.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Each time the component begins to take part.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first physics step or frame.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnFrame() { }

    /// <summary>Every frame, after everything has moved.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>Before each physics step.</summary>
    protected virtual void OnStep() { }

    /// <summary>After the object's animator has moved its joints; <paramref name="motion"/> is the way that the animation asks for.</summary>
    protected virtual void OnAnimationMove(Vector3 motion) { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    /// <summary>A visual of this object came into the view of a camera.</summary>
    protected virtual void OnVisible() { }

    protected virtual void OnInvisible() { }

    protected virtual void OnContactEnter(Collider other) { }

    /// <summary>After every physics step for as long as the contact lasts.</summary>
    protected virtual void OnContactStay(Collider other) { }

    protected virtual void OnContactExit(Collider other) { }

    /// <summary>A finger was put down on this object's element, or on one below that has no touch hooks.</summary>
    protected virtual void OnTouchDown(Finger finger) { }

    /// <summary>The finger is up again, wherever it was lifted and whatever became of the element meanwhile. It comes before the click.</summary>
    protected virtual void OnTouchUp(Finger finger) { }

    /// <summary>The finger went down and up on this element.</summary>
    protected virtual void OnClick(Finger finger) { }

    /// <summary>Each frame in which a finger moves that went down here. An object without this hook leaves its drags to the next one above.</summary>
    protected virtual void OnDrag(Finger finger) { }

    /// <summary>The last of a drag, after the finger is up.</summary>
    protected virtual void OnDragEnd(Finger finger) { }

    protected virtual void OnTouchEnter(Finger finger) { }

    protected virtual void OnTouchExit(Finger finger) { }

    /// <summary>For the engine's own components: become part of the world that queries, drawing and layout see.</summary>
    internal virtual void EnterWorld() { }

    /// <summary>For the engine's own components: leave that world at once, before any hook runs.</summary>
    internal virtual void LeaveWorld() { }

    public T? Get<T>() where T : class => Object.Get<T>();
    public T? GetAbove<T>() where T : class => Object.GetAbove<T>();
    public T? GetBelow<T>(bool withInactive = false) where T : class => Object.GetBelow<T>(withInactive);

    /// <summary>
    /// Starts a routine that belongs to this component. It runs inside the call up to its first wait; on an inactive object it does not start.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => App.Routines.Start(this, steps);

    public void StopRoutines() => App.Routines.StopAll(this);

    /// <summary>Removes this component alone; its object lives on.</summary>
    public void Destroy()
    {
        if (IsGone) return;
        var wasInScene = owner is { IsInScene: true };
        Depart();
        if (wasInScene) App.Destruction.Add(this); else owner?.Drop(this);
    }

    internal void Join(SceneObject target)
    {
        if (owner is not null) throw new InvalidOperationException($"{GetType().Name} is on {owner} already");
        owner = target;
        Hooks = HookTable.Of(GetType());
    }

    internal void Create()
    {
        if (IsCreated || IsGone || !Object.IsActiveInScene) return;
        IsCreated = true;
        try { OnCreated(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void TurnOn()
    {
        if (IsOn || !isEnabled || IsGone || !IsCreated || !Object.IsActiveInScene) return;
        IsOn = true;
        EnterWorld();
        App.Hooks.Add(this);
        try { OnEnabled(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void TurnOff()
    {
        if (!IsOn) return;
        IsOn = false;
        LeaveWorld();
        try { OnDisabled(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void Depart()
    {
        if (IsGone) return;
        IsGone = true;
        App.Routines.StopAll(this);
        if (!IsOn) return;
        IsOn = false;
        wasOnWhenLeaving = true;
        LeaveWorld();
    }

    internal void RunLastHooks()
    {
        if (wasOnWhenLeaving)
        {
            wasOnWhenLeaving = false;
            try { OnDisabled(); } catch (Exception e) { Log.Error(e, this); }
        }
        if (!IsCreated) return;
        IsCreated = false;
        try { OnDestroyed(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void RunStart()
    {
        if (IsStarted || !IsOn) return;
        IsStarted = true;
        try { OnStart(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void RunFrame() { try { OnFrame(); } catch (Exception e) { Log.Error(e, this); } }
    internal void RunLateFrame() { try { OnLateFrame(); } catch (Exception e) { Log.Error(e, this); } }
    internal void RunStep() { try { OnStep(); } catch (Exception e) { Log.Error(e, this); } }
    internal void RunAnimationMove(Vector3 motion) { try { OnAnimationMove(motion); } catch (Exception e) { Log.Error(e, this); } }

    internal void RunVisibility(bool isVisible)
    {
        try { if (isVisible) OnVisible(); else OnInvisible(); } catch (Exception e) { Log.Error(e, this); }
    }

    internal void RunContact(ContactPhase phase, Collider other)
    {
        try
        {
            switch (phase)
            {
                case ContactPhase.Enter: OnContactEnter(other); break;
                case ContactPhase.Stay: OnContactStay(other); break;
                case ContactPhase.Exit: OnContactExit(other); break;
            }
        }
        catch (Exception e) { Log.Error(e, this); }
    }

    internal void RunTouch(TouchEvent touch, Finger finger)
    {
        try
        {
            switch (touch)
            {
                case TouchEvent.Down: OnTouchDown(finger); break;
                case TouchEvent.Up: OnTouchUp(finger); break;
                case TouchEvent.Click: OnClick(finger); break;
                case TouchEvent.Drag: OnDrag(finger); break;
                case TouchEvent.DragEnd: OnDragEnd(finger); break;
                case TouchEvent.Enter: OnTouchEnter(finger); break;
                case TouchEvent.Exit: OnTouchExit(finger); break;
            }
        }
        catch (Exception e) { Log.Error(e, this); }
    }

    public override string ToString() => $"{GetType().Name} on {owner?.Name ?? "nothing"}";
}
