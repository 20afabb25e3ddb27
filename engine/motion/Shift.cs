namespace Corvane.Engine;

/// <summary>A value that moves by a way from where it is: by a distance, or by any number of degrees, full turns included.</summary>
sealed class Shift<TTarget, TValue> : Motion where TTarget : class, ILive
{
    Func<TTarget, TValue> get = null!;
    Action<TTarget, TValue> set = null!;
    TValue from = default!;
    Vector3 way;

    public static Shift<TTarget, TValue> Take(Vector3 way, Func<TTarget, TValue> get, Action<TTarget, TValue> set)
    {
        var shift = Spare<Shift<TTarget, TValue>>.Take();
        (shift.way, shift.get, shift.set) = (way, get, set);
        return shift;
    }

    public override void Recycle()
    {
        base.Recycle();
        Spare<Shift<TTarget, TValue>>.Give(this);
    }

    protected override void Read() => from = get((TTarget)Target);

    protected override void Write(float part) => set((TTarget)Target, Blend<TValue>.Forth(from, way * part));
}
