namespace Corvane.Engine;

/// <summary>
/// Knows who touches whom, and tells it. After each step the touching pairs are compared with those of the last step: missing ones report exit, new ones enter,
/// kept ones stay, whatever the cause. Always in the order in which the colliders came into the world.
/// </summary>
sealed class Contacts
{
    readonly List<Collider> near = [];
    List<Contact> known = [];
    List<Contact> touching = [];

    public void Compare(List<Collider> moved)
    {
        foreach (var contact in known)
            if (contact.IsPossible && !contact.One.HasMoved && !contact.Other.HasMoved && MayTouch(contact.One, contact.Other)) touching.Add(contact);
        foreach (var collider in moved) FindTouching(collider);
        foreach (var collider in moved) collider.HasMoved = false;
        moved.Clear();
        known.Sort(Contact.Compare);
        touching.Sort(Contact.Compare);

        TellExits();
        TellOthers();
        (known, touching) = (touching, known);
        touching.Clear();
    }

    /// <summary>Tells of a contact that a shot has made on its way.</summary>
    public void Begin(Collider shot, Collider other)
    {
        var contact = Contact.Between(shot, other);
        if (known.Contains(contact)) return;
        known.Add(contact);
        Tell(contact, ContactPhase.Enter);
    }

    public static bool MayTouch(Collider one, Collider other) =>
        App.Layers.Meet(one.Object.Layer, other.Object.Layer)
        && one.Object != other.Object
        && (!one.IsSpared || other.IsZone) && (!other.IsSpared || one.IsZone)
        && (one.Mover is null || !other.Object.IsWithin(one.Object))
        && (other.Mover is null || !one.Object.IsWithin(other.Object));

    void FindTouching(Collider collider)
    {
        if (collider.Number == 0) return;
        near.Clear();
        App.Physics.Gather(collider.Box, default, near);
        foreach (var other in near)
        {
            var isFoundTwice = other.HasMoved && other.Number < collider.Number;
            if (isFoundTwice || other == collider || !MayTouch(collider, other) || !collider.Form.Touches(other.Form)) continue;
            touching.Add(Contact.Between(collider, other));
        }
    }

    void TellExits()
    {
        var next = 0;
        foreach (var old in known)
            if (!Advance(touching, old, ref next)) Tell(old, ContactPhase.Exit);
    }

    void TellOthers()
    {
        int next = 0, kept = 0;
        for (var i = 0; i < touching.Count; i++)
        {
            var contact = touching[i];
            var isKnown = Advance(known, contact, ref next);
            var isUndisturbed = contact.IsPossible && !contact.One.IsDiverted && !contact.Other.IsDiverted;
            if (isUndisturbed) Tell(contact, isKnown ? ContactPhase.Stay : ContactPhase.Enter);
            if (isUndisturbed || isKnown)
            {
                touching[kept++] = contact;
                continue;
            }
            // Nobody heard of it, so it begins with the next step if it is still true then.
            contact.One.Change();
            contact.Other.Change();
        }
        touching.RemoveRange(kept, touching.Count - kept);
    }

    /// <summary>Moves on through a sorted list up to a contact, and says whether it is there.</summary>
    static bool Advance(List<Contact> sorted, in Contact wanted, ref int next)
    {
        while (next < sorted.Count && Contact.Compare(sorted[next], wanted) < 0) next++;
        return next < sorted.Count && Contact.Compare(sorted[next], wanted) == 0;
    }

    /// <summary>
    /// Both sides hear, also when the first hides its own object: shots last, so that they are spent only after the other took the hit; zones before them.
    /// </summary>
    static void Tell(in Contact contact, ContactPhase phase)
    {
        if (Turn(contact.One) <= Turn(contact.Other))
        {
            Tell(contact.One, contact.Life, phase, contact.Other);
            Tell(contact.Other, contact.OtherLife, phase, contact.One);
        }
        else
        {
            Tell(contact.Other, contact.OtherLife, phase, contact.One);
            Tell(contact.One, contact.Life, phase, contact.Other);
        }

        static int Turn(Collider collider) => collider.IsShot ? 2 : collider.IsTrigger ? 1 : 0;
    }

    static void Tell(Collider side, int life, ContactPhase phase, Collider other)
    {
        var listener = side.Object;
        for (var i = 0; i < listener.Components.Length; i++)
        {
            if (!listener.IsActiveInScene || listener.Life != life) return;
            var component = listener.Components[i];
            if ((component.Hooks & HookKinds.Contact) != 0 && component is { IsCreated: true, IsGone: false }) component.RunContact(phase, other);
        }
    }
}
