namespace Corvane.Engine;

/// <summary>
/// Two colliders that touch, as they were when it began: neither a later life of their objects nor a later stay in the world is the same contact.
/// </summary>
readonly record struct Contact(Collider One, Collider Other, int Number, int OtherNumber, int Life, int OtherLife)
{
    public static Contact Between(Collider a, Collider b)
    {
        var (one, other) = a.Number < b.Number ? (a, b) : (b, a);
        return new Contact(one, other, one.Number, other.Number, one.Object.Life, other.Object.Life);
    }

    /// <summary>Both are still where they were when it began: in the world, without a break.</summary>
    public bool IsPossible => One.Number == Number && Other.Number == OtherNumber;

    public static int Compare(Contact a, Contact b) => a.Number != b.Number ? a.Number.CompareTo(b.Number) : a.OtherNumber.CompareTo(b.OtherNumber);
}
