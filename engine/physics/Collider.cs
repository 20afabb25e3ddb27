namespace Corvane.Engine;

/// <summary>
/// A shape that others can touch. A trigger is only sensed; anything else also stops movers and loose bodies.
/// Whatever touches it is told to the contact hooks of all components on its object. Every value may change while the game runs.
/// </summary>
public abstract class Collider : Component
{
    readonly Action change;
    bool isTrigger;
    Vector3 centre;

    protected Collider() => change = Change;

    public bool IsTrigger
    {
        get => isTrigger;
        set { isTrigger = value; Change(); }
    }

    /// <summary>The middle of the shape, against its object.</summary>
    public Vector3 Centre
    {
        get => centre;
        set { centre = value; Change(); }
    }

    /// <summary>The upright box around the shape, in the world.</summary>
    public Bounds Bounds => MakeForm().Bounds;

    /// <summary>
    /// Who came earlier has the lower number. Each stay in the world has a number of its own, so that a pooled thing never inherits the contacts of its last
    /// life; 0 is outside.
    /// </summary>
    internal int Number { get; set; }

    internal Form Form { get; set; }
    internal Bounds Box { get; set; }
    internal GridCells Cells { get; set; }
    internal int SeenBy { get; set; }
    internal bool IsStale { get; set; }
    internal bool HasMoved { get; set; }
    internal Body? Body { get; set; }
    internal CharacterMover? Mover { get; set; }
    internal Solid? Solid { get; set; }

    internal bool IsShot => Body is { IsShot: true };
    internal bool IsZone => isTrigger && !IsShot;

    /// <summary>Belongs to a shot that a contact hook has moved or redirected in this step.</summary>
    internal bool IsDiverted => Body is { IsShot: true, IsOn: true, IsOnCourse: false };

    /// <summary>Belongs to a character mover that is switched off: nothing can hit it, only zones feel it.</summary>
    internal bool IsSpared => Mover is { IsOn: false, IsGone: false };

    internal abstract Form MakeForm();

    internal override void EnterWorld()
    {
        Body = Get<Body>();
        Mover = Get<CharacterMover>();
        Place.Moved += change;
        App.Physics.Add(this);
    }

    internal override void LeaveWorld()
    {
        Place.Moved -= change;
        App.Physics.Remove(this);
    }

    internal void Change()
    {
        if (Number > 0) App.Physics.Note(this);
    }
}
