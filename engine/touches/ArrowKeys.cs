namespace Corvane.Engine;

/// <summary>
/// Lets the arrow keys lead from one thing to the next in the list on this object; with columns, through a grid. They push no stick while such a list is in
/// reach.
/// </summary>
/// <param name="columns">0 for things side by side.</param>
/// <param name="current">The thing that they start from; below 0 they begin with the first.</param>
public sealed class ArrowKeys(int columns, Func<int> current, Func<int> count, Action<int> go) : KeyTouch
{
    internal int Current => current();

    internal override int Rank => 2;

    internal override bool Press(Key key)
    {
        var step = key switch { Key.Left => -1, Key.Right => 1, Key.Up => -columns, Key.Down => columns, _ => 0 };
        if (step == 0 || !IsInReach) return false;
        var now = current();
        var next = now < 0 ? 0 : now + step;
        if (next < 0 || next >= count()) return false;
        go(next);
        return true;
    }

    internal override void Lift(Key key) { }
}
