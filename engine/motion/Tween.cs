namespace Corvane.Engine;

/// <summary>
/// A value on its way: <c>Place.MoveTo(door, 0.5f).Ease(Ease.OutBack).Then(Open)</c>. It runs by itself from the call on; the options may follow in any order.
/// A stopped tween does not call what was to come after it, and a routine that waits for it goes on.
/// An unset field of this type is a tween that is over, so there is nothing to check before stopping it.
/// </summary>
public readonly struct Tween : IWaitable
{
    readonly Motion? motion;
    readonly int life;

    internal Tween(Motion motion) => (this.motion, life) = (motion, motion.Life);

    public bool IsOver => motion is null || motion.Life != life;

    internal Motion? Motion => IsOver ? null : motion;

    public Tween Ease(Ease ease)
    {
        if (!IsOver) motion!.Ease = ease;
        return this;
    }

    /// <summary>Waits before it begins, and begins from where the target is by then.</summary>
    public Tween Delay(float seconds)
    {
        if (!IsOver) motion!.SetDelay(seconds);
        return this;
    }

    /// <summary>Goes on while the game's time stands still.</summary>
    public Tween RealTime()
    {
        if (!IsOver) motion!.IsRealTime = true;
        return this;
    }

    /// <summary>A time scale of its own: 2 is twice as fast.</summary>
    public Tween Speed(float factor)
    {
        if (!IsOver) motion!.Speed = factor;
        return this;
    }

    /// <summary>Plays it several times, each from the same beginning; without a number it never ends by itself.</summary>
    public Tween Repeat(int times = Motion.Endless)
    {
        if (!IsOver) motion!.Rounds = times;
        return this;
    }

    /// <summary>Goes there and back again, each way counted as one time; without a number it never ends by itself.</summary>
    public Tween BackAndForth(int times = Motion.Endless)
    {
        if (!IsOver) motion!.SetBackAndForth(times);
        return this;
    }

    /// <summary>What to do when it has arrived. It is not called when the tween is stopped or its target goes.</summary>
    public Tween Then(Action next)
    {
        if (!IsOver) motion!.Next += next;
        return this;
    }

    public void Stop()
    {
        if (!IsOver) motion!.End();
    }
}
