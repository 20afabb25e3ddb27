namespace Corvane.Engine;

/// <summary>
/// Lets the arrow keys lead from one thing to the next in the list on this object; with columns, through a grid. They push no stick while such a list is in
/// reach.
/// </summary>
/// <param name="columns">0 for things side by side.</param>
/// <param name="current">The thing that they start from; below 0 they begin with the first.</param>
public sealed class ArrowKeys(Func<int> columns, Func<int> current, Func<int> count, Action<int> go) : KeyTouch
{
    internal int Current => current();

    internal bool IsRow => columns() == 0;

    /// <summary>Whether the keys go on from a thing in it.</summary>
    internal bool HasKeys => Current >= 0 && IsInReach;

    internal override int Rank => 2;

    internal override bool Press(Key key)
    {
        if (key is not (Key.Left or Key.Right or Key.Up or Key.Down) || !IsInReach) return false;
        var width = columns();
        var step = key switch { Key.Left => -1, Key.Right => 1, Key.Up => -width, _ => width };
        if (step == 0) return false;
        var now = current();
        var next = now < 0 ? 0 : now + step;
        if (next < 0 || next >= count()) return false;
        // At the side of a grid lies what stands beside it.
        if (now >= 0 && width > 0 && key is Key.Left or Key.Right && next / width != now / width) return false;
        go(next);
        return true;
    }

    internal override void Lift(Key key) { }
}
