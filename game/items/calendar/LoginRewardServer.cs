namespace Corvane;

/// <summary>A day of the login calendar as it is saved.</summary>
public sealed class LoginRewardServer
{
    public int Id;

    /// <summary>Taken, this time through the calendar.</summary>
    public bool Claimed;
}
