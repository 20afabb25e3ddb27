namespace Corvane.Engine;

/// <summary>A way from one state of a layer to another, open while all that it names holds.</summary>
sealed record ClipChange(ClipState To, Handle Trigger, Func<Animator, bool>? When, bool AtEnd, float Blend)
{
    public bool IsOpen(Animator animator, bool hasEnded) =>
        (!AtEnd || hasEnded) && (Trigger == default || animator.Is(Trigger)) && (When is null || When(animator));
}
