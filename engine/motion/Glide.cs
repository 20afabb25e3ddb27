namespace Corvane.Engine;

/// <summary>A value that goes straight from where it is to where it shall be.</summary>
sealed class Glide<TTarget, TValue> : Motion where TTarget : class, ILive
{
    Func<TTarget, TValue> get = null!;
    Action<TTarget, TValue> set = null!;
    TValue from = default!;
    TValue to = default!;

    public static Glide<TTarget, TValue> Take(TValue to, Func<TTarget, TValue> get, Action<TTarget, TValue> set)
    {
        var glide = Spare<Glide<TTarget, TValue>>.Take();
        (glide.to, glide.get, glide.set) = (to, get, set);
        return glide;
    }

    public override void Recycle()
    {
        base.Recycle();
        Spare<Glide<TTarget, TValue>>.Give(this);
    }

    protected override void Read() => from = get((TTarget)Target);

    // The very end is written as it was asked for, without the rounding of a blend.
    protected override void Write(float part) => set((TTarget)Target, part == 1 ? to : Blend<TValue>.Between(from, to, part));
}
