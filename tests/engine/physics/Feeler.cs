/*
 * Records contacts in a diary shared with its test, as "+" for enter, "=" for stay and "-" for
 * exit, then calls the hook for that contact.
 */
namespace Corvane.Engine.Tests;

/// <summary>Writes down what its object touches, and may do something about it.</summary>
sealed class Feeler(List<string> diary) : Component
{
    public Action<Collider>? Entering { get; init; }
    public Action<Collider>? Staying { get; init; }
    public Action<Collider>? Leaving { get; init; }
    public bool NotesStays { get; init; }

    protected override void OnContactEnter(Collider other)
    {
        // The line is written before the hook runs, so it stands even when the hook switches the
        // object off.
        diary.Add($"{Object} + {other.Object}");
        Entering?.Invoke(other);
    }

    protected override void OnContactStay(Collider other)
    {
        if (NotesStays) diary.Add($"{Object} = {other.Object}");
        Staying?.Invoke(other);
    }

    protected override void OnContactExit(Collider other)
    {
        diary.Add($"{Object} - {other.Object}");
        Leaving?.Invoke(other);
    }
}
