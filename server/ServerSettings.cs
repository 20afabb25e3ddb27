namespace Corvane.Server;

/// <summary>What differs between one running server and another: where it listens, where it keeps its data, whose clock it reads.</summary>
public sealed record ServerSettings
{
    public const string DefaultAddress = "http://127.0.0.1:7350";

    /// <summary>Holds the data file. One server at a time writes there.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Port 0 takes any free one; the built application names it in its <c>Urls</c> once it runs.</summary>
    public string Address { get; init; } = DefaultAddress;

    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Ends the server when nobody has been connected for so long.</summary>
    public TimeSpan? EndsWhenAloneFor { get; init; }

    /// <summary>Gives players what costs real money without any. For a server on which somebody plays or tests alone.</summary>
    public bool AcceptsTestPurchases { get; init; }

    /// <summary>How many requests a player may send in a second for long. Ten times as many may come at once.</summary>
    public int RequestsPerSecond { get; init; } = 50;
}
