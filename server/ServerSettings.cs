namespace Corvane.Server;

/// <summary>What differs between one running server and another: where it listens, where it keeps its data, whose clock it reads.</summary>
public sealed record ServerSettings
{
    /// <summary>Holds the data file. One server at a time writes there.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Port 0 takes any free one; the built application names it in its <c>Urls</c> once it runs.</summary>
    public string Address { get; init; } = "http://127.0.0.1:7350";

    public TimeProvider Clock { get; init; } = TimeProvider.System;
}
