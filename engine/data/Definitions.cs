namespace Corvane.Engine;

/// <summary>All definitions of the game, in a stable order: by file, and as they stand in it.</summary>
public sealed class Definitions
{
    readonly List<Definition> all = [];
    readonly Dictionary<(Type, string), object> answers = [];

    /// <summary>How a name in a data file leads to something that is no definition, for each class of such things.</summary>
    public Dictionary<Type, Func<string, object?>> Names { get; } = new()
    {
        [typeof(Template)] = name => App.Templates.Find(name),
        [typeof(Cue)] = name => App.Sound.Find(name),
    };

    /// <summary>Every definition of a class, or of one derived from it, that stands in a folder of <c>content/</c> or below it.</summary>
    public IReadOnlyList<T> All<T>(string folder = "") where T : class
    {
        if (answers.TryGetValue((typeof(T), folder), out var known)) return (IReadOnlyList<T>)known;
        var start = folder.Length == 0 ? "" : folder.TrimEnd('/') + "/";
        var found = (from definition in all
                     where definition.File.StartsWith(start, StringComparison.Ordinal)
                     select definition).OfType<T>().ToArray();
        answers[(typeof(T), folder)] = found;
        return found;
    }

    public T? Find<T>(string id) where T : Definition
    {
        foreach (var definition in All<T>())
            if (definition.Id == id) return definition;
        return null;
    }

    /// <summary>Takes in a definition that was made in code, as if it stood in a folder of <c>content/</c>.</summary>
    public void Add(Definition definition, string folder = "") => Take(definition, folder.TrimEnd('/') + "/");

    internal void Take(Definition definition, string file)
    {
        definition.File = file;
        definition.Owner = this;
        all.Add(definition);
        answers.Clear();
    }
}
