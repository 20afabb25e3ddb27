using System.Globalization;

namespace Corvane;

/// <summary>What the game was started with on the command line.</summary>
sealed record LaunchOptions
{
    /// <summary>Where this player's settings and identity are kept; another folder is another player.</summary>
    public string? Data { get; private set; }

    public string? Server { get; private set; }

    /// <summary>Of the window, which otherwise grows with the screen.</summary>
    public (int Width, int Height)? Size { get; private set; }

    /// <summary>The tools that only developers get: displays at the press of P, and operations that play themselves.</summary>
    public bool IsForDevelopers { get; private set; }

    /// <summary>For development: keeps a picture of the window in this file and ends the game, after so many seconds.</summary>
    public string? Picture { get; private set; }

    public float Seconds { get; private set; } = 10;

    /// <summary>For development: the scene to begin with, in place of the first one.</summary>
    public string? Scene { get; private set; }

    /// <summary>
    /// For development: the view to open, for a player of its own who has something of everything. Beside "--scene Training" it needs no server.
    /// </summary>
    public viewName? View { get; private set; }

    /// <summary>For development: the ids of the abilities that the hero has, by slot, in place of the player's own: C1A5,C1A7</summary>
    public string[]? Abilities { get; private set; }

    /// <summary>For development: an enemy that comes to the training ground, again and again.</summary>
    public Enemies? Enemy { get; private set; }

    /// <summary>For development: the id of the operation that the scene "Rift" begins with.</summary>
    public int Operation { get; private set; } = 10;

    /// <summary>For development: a kind of room that takes the place of all others there.</summary>
    public RoomKeys Room { get; private set; }

    /// <summary>For development: a quest that the player gets, with any target: Collect, or DefendArea:10</summary>
    public (TimedQuestType Kind, float? Target)? Quest { get; private set; }

    public static LaunchOptions Read(string[] args)
    {
        var options = new LaunchOptions();
        for (var i = 0; i < args.Length; i++)
        {
            if (args[i] == "--developer") options.IsForDevelopers = true;
            else options.Set(args[i], ++i < args.Length ? args[i] : throw new ArgumentException($"{args[^1]} needs a value"));
        }
        return options;
    }

    void Set(string name, string value)
    {
        switch (name)
        {
            case "--data": Data = Path.GetFullPath(value); break;
            case "--server": Server = ReadAddress(value); break;
            case "--size": Size = ReadSize(value); break;
            case "--seconds": Seconds = float.Parse(value, CultureInfo.InvariantCulture); break;
            case "--scene": Scene = value; break;
            case "--view": View = OneOf<viewName>(name, value); break;
            case "--abilities": Abilities = value.Split(','); break;
            case "--enemy": Enemy = OneOf<Enemies>(name, value); break;
            case "--operation": Operation = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "--room": Room = OneOf<RoomKeys>(name, value); break;
            case "--quest": Quest = ReadQuest(value.Split(':')); break;
            case "--picture": Picture = Path.GetFullPath(value); break;
            default: throw new ArgumentException(
                $"{name} is no option; there are --data FOLDER, --server ADDRESS, --size WIDTHxHEIGHT, --seconds N, --scene NAME, --view NAME, --enemy NAME, --abilities ID,ID,ID,ID, --operation ID, --room KEY, --quest KIND:TARGET, --picture FILE, --developer");
        }
    }

    /// <summary>Most players name a machine and nothing else.</summary>
    static string ReadAddress(string value)
    {
        var address = value.Contains("://") ? value : $"http://{value}";
        return Uri.TryCreate(address, UriKind.Absolute, out var server) && server.Scheme is "http" or "https"
            ? address : throw new ArgumentException($"--server wants an address such as http://192.168.0.5:7350, not {value}");
    }

    static (TimedQuestType, float?) ReadQuest(string[] parts) =>
        (OneOf<TimedQuestType>("--quest", parts[0]), parts.Length > 1 ? float.Parse(parts[1], CultureInfo.InvariantCulture) : null);

    static T OneOf<T>(string option, string value) where T : struct, Enum =>
        Enum.TryParse<T>(value, ignoreCase: true, out var found) && Enum.IsDefined(found)
            ? found : throw new ArgumentException($"{option} wants one of {string.Join(", ", Enum.GetNames<T>())}");

    static (int, int) ReadSize(string value)
    {
        var parts = value.Split('x');
        return parts.Length == 2 && int.TryParse(parts[0], out var width) && int.TryParse(parts[1], out var height) && width > 0 && height > 0
            ? (width, height) : throw new ArgumentException($"--size wants WIDTHxHEIGHT, not {value}");
    }
}
