namespace Corvane;

/// <summary>The two questions that one can ask of a target and a mask.</summary>
public static class DamageTargets
{
    /// <summary>Shots, zones and statuses touch a target only when all that it is lies within their mask; one that is nothing is touched by all.</summary>
    public static bool IsWithin(this DamageTarget target, DamageTarget mask) => (target & ~mask) == 0;

    /// <summary>For blasts it is enough to have something in common.</summary>
    public static bool Shares(this DamageTarget target, DamageTarget mask) => mask == DamageTarget.ALL || (target & mask) != 0;
}
