namespace Corvane.Engine;

/// <summary>Somebody's wish that the game run slower, or stand still. It ends by <see cref="End"/>, after its real time, or with its owner.</summary>
public sealed class TimeRequest
{
    readonly Clock clock;

    internal TimeRequest(Clock clock, float scale, ILive? owner, double endsAt) =>
        (this.clock, Scale, Owner, EndsAt) = (clock, scale, owner, endsAt);

    public float Scale { get; }
    internal ILive? Owner { get; }
    internal double EndsAt { get; }

    public void End() => clock.Withdraw(this);
}
