namespace Corvane.Server.Contract;

/// <summary>Which revision of the server functions a game wants to run.</summary>
public enum RevisionOption
{
    Live = 0,
    Latest = 1,
    Specific = 2,
}
