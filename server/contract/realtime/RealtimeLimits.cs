namespace Corvane.Server.Contract;

/// <summary>
/// The bounds of everything that travels through rooms and chat. The client checks before it sends, so that a mistake shows where it is made;
/// the server checks again and ends the connection of whoever breaks them.
/// </summary>
public static class RealtimeLimits
{
    public const int PlayersPerRoom = 100;
    public const int ObjectsPerPlayer = 16;
    public const int MostKeptEmptyMilliseconds = 60_000;
    public const int NameLength = 100;
    public const int PropertiesPerOwner = 32;
    public const int PropertyLength = 4096;
    public const int CallArguments = 4;
    public const int CallArgumentLength = 4096;
    public const int StreamBytes = 512;
    public const int ChatTextLength = 2000;
    public const int ChannelsPerPlayer = 10;

    /// <summary>So many lines a player may say at once, and one a second after that; what comes faster is heard later.</summary>
    public const int ChatLinesAtOnce = 10;

    public const int WatchedPlayers = 1000;

    /// <summary>So far from its middle the world reaches at most, in each direction.</summary>
    public const float WorldReach = 10_000;

    /// <summary>Requests a second that a player may send for long; faster ones are slowed down.</summary>
    public const int RequestsPerSecond = 100;

    /// <summary>How often each side shows the other that it is there, and after how long a silence the connection counts as lost.</summary>
    public static readonly TimeSpan KeepAlive = TimeSpan.FromSeconds(4), Timeout = TimeSpan.FromSeconds(15);

    public static void Name(string? value, string what)
    {
        if (string.IsNullOrWhiteSpace(value) || value.Length > NameLength || value.Any(char.IsControl))
            throw new ArgumentException($"{what} must be 1 to {NameLength} printable characters.");
    }

    public static void Number(int value, int least, int most, string what)
    {
        if (value < least || value > most)
            throw new ArgumentException($"{what} must be {least} to {most}, but is {value}.");
    }

    public static void Text(string? value, int most, string what)
    {
        if (value is null || value.Length > most)
            throw new ArgumentException($"{what} must be a text of at most {most} characters.");
    }

    public static void Names(string[]? values, int most, string what)
    {
        Number(values?.Length ?? -1, 0, most, $"{what}: the count");
        foreach (var value in values!)
            Name(value, what);
    }

    public static void Position(float x, float y, float z)
    {
        if (!IsInWorld(x, y, z))
            throw new ArgumentException($"A position must lie in the world, but is ({x}, {y}, {z}).");
    }

    public static bool IsInWorld(float x, float y, float z) => MathF.Abs(x) <= WorldReach && MathF.Abs(y) <= WorldReach && MathF.Abs(z) <= WorldReach;

    public static void Call(string name, string[]? arguments)
    {
        Name(name, "The name of a call");
        Number(arguments?.Length ?? -1, 0, CallArguments, "The count of arguments");
        foreach (var argument in arguments!)
            Text(argument, CallArgumentLength, "An argument");
    }

    public static void Stream(byte[]? state) => Number(state?.Length ?? -1, 0, StreamBytes, "The size of a streamed state");

    public static RoomOptions Options(RoomOptions options)
    {
        if (options.Name is not null)
            Name(options.Name, "The room name");
        Number(options.MaxPlayers, 1, PlayersPerRoom, "The size of a room");
        Number(options.KeptEmptyMilliseconds, 0, MostKeptEmptyMilliseconds, "The time an empty room is kept");
        Names(options.LobbyKeys, PropertiesPerOwner, "A lobby key");
        return options with { Properties = Properties(options.Properties) };
    }

    /// <summary>Checks properties and gives them back with every value as text, int, bool or null.</summary>
    public static Dictionary<string, object?> Properties(Dictionary<string, object?>? values)
    {
        Number(values?.Count ?? -1, 0, PropertiesPerOwner, "The count of properties");
        return values!.ToDictionary(p => Key(p.Key), p => Value(p.Key, p.Value));
    }

    static string Key(string key)
    {
        Name(key, "A property key");
        return key;
    }

    // The wire shortens whole numbers to the smallest type that holds them.
    static object? Value(string key, object? value) => value switch
    {
        null or bool => value,
        string { Length: <= PropertyLength } => value,
        sbyte or byte or short or ushort or int => Convert.ToInt32(value),
        uint and <= int.MaxValue or long and >= int.MinValue and <= int.MaxValue or ulong and <= int.MaxValue => Convert.ToInt32(value),
        _ => throw new ArgumentException($"Property \"{key}\" must be a whole number, a bool or a text of at most {PropertyLength} characters."),
    };
}
