namespace Corvane.Engine;

/// <summary>
/// A knock that swings out. It lies on top of what else moves the value, and takes back exactly what it added, also when it is stopped half-way.
/// </summary>
sealed class Punch<TTarget, TValue> : Motion where TTarget : class, ILive
{
    Func<TTarget, TValue> get = null!;
    Action<TTarget, TValue> set = null!;
    Vector3 amount;
    float swings;
    float elasticity;
    Vector3 offset;
    Vector3 laid;
    TValue plain = default!;
    TValue written = default!;

    public static Punch<TTarget, TValue> Take(Vector3 amount, float swings, float elasticity, Func<TTarget, TValue> get, Action<TTarget, TValue> set)
    {
        var punch = Spare<Punch<TTarget, TValue>>.Take();
        (punch.amount, punch.swings, punch.elasticity, punch.get, punch.set) = (amount, MathF.Max(1, MathF.Round(swings)), elasticity, get, set);
        punch.offset = punch.laid = default;
        return punch;
    }

    public override void Recycle()
    {
        base.Recycle();
        Spare<Punch<TTarget, TValue>>.Give(this);
    }

    public override void Lift()
    {
        if (laid == default || Target.IsGone) return;
        // Where nobody else has written meanwhile, the old value comes back to the last bit.
        var found = get((TTarget)Target);
        set((TTarget)Target, EqualityComparer<TValue>.Default.Equals(found, written) ? plain : Blend<TValue>.Back(found, laid));
        laid = default;
    }

    public override void Lay()
    {
        if (IsOver || IsOvertaken || offset == default) return;
        plain = get((TTarget)Target);
        laid = offset;
        set((TTarget)Target, Blend<TValue>.Forth(plain, laid));
        written = get((TTarget)Target);
    }

    protected override void Read() { }

    /// <summary>Each swing is weaker than the last; every second one goes the other way, as far as the elasticity lets it.</summary>
    protected override void Write(float part)
    {
        var at = part * swings;
        var swing = MathF.Floor(at);
        var side = swing % 2 == 0 ? 1 : -elasticity;
        offset = part is <= 0 or >= 1 ? default : amount * (MathF.Sin((at - swing) * MathF.PI) * side * (1 - swing / swings));
    }

    protected override void Release() => Lift();
}
