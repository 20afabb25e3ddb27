using System.Text.RegularExpressions;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>
/// One kind of picture to look at. Every class derived from this is found by itself and drawn in a fresh program; its pictures are named after it and what they
/// show.
/// </summary>
abstract partial class Sheet
{
    readonly HashSet<string> files = [];
    string? next;

    public string Name => GetType().Name;

    /// <summary>How the names of the pictures begin that are asked for; nothing for all of them.</summary>
    public string[] Wanted { get; set; } = [];

    public abstract IEnumerable<Picture> Draw();

    /// <summary>The name of the picture that has just been drawn, and whether it is asked for.</summary>
    public (string File, bool IsWanted) Finish()
    {
        var file = next ?? Number(Name);
        next = null;
        return (file, IsWanted(file));
    }

    /// <summary>
    /// Says what the next picture shows, and tells whether it is asked for. If not, it need not be drawn. Of several by one name the later ones are numbered.
    /// </summary>
    protected bool Next(string what)
    {
        next = Number($"{Name}-{Unfit.Replace(what, "_")}{Player.Shape}");
        return IsWanted(next);
    }

    [GeneratedRegex("[^A-Za-z0-9]+")]
    private static partial Regex Unfit { get; }

    bool IsWanted(string file) => Wanted.Length == 0 || Array.Exists(Wanted, file.StartsWith);

    string Number(string file)
    {
        var numbered = file;
        for (var number = 2; !files.Add(numbered); number++) numbered = $"{file}-{number}";
        return numbered;
    }
}
