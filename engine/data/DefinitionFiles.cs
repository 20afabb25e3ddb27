using System.Reflection;
using System.Text.Json;

namespace Corvane.Engine;

/// <summary>
/// Reads the definition files. A file says with "kind" which class it holds: one definition named after the file, or several under "entries" by their ids,
/// of which each may name a kind of its own. All definitions are made before the first is filled, so that they may refer to each other in any order.
/// </summary>
sealed class DefinitionFiles(ContentFiles files, Definitions definitions, Texts texts, Assembly assembly)
{
    const string Entries = "entries";

    /// <summary>Folders of <c>content/</c> that hold something else: texts, and what only the server reads.</summary>
    static readonly string[] OtherFolders = ["texts/", "server/"];

    readonly Kinds kinds = new(assembly, files);
    readonly List<(Definition Definition, JsonElement Json, string Place)> made = [];
    readonly Dictionary<(string Folder, string Id), string> taken = [];

    public void Read()
    {
        foreach (var file in files.Below(""))
            if (!OtherFolders.Any(file.StartsWith) && files.Open(file) is { } json) Make(file, json);

        var reader = new ValueReader(files, definitions, texts, kinds);
        foreach (var (definition, json, place) in made) reader.Fill(definition, json, place);
    }

    void Make(string file, JsonElement json)
    {
        if (!json.TryGetProperty(Entries, out var entries))
        {
            Make(file, Path.GetFileNameWithoutExtension(file), json, json, file);
            return;
        }
        if (entries.ValueKind != JsonValueKind.Object)
        {
            files.Blame($"{file}: {Entries}", "expected an object with a definition under each id");
            return;
        }
        foreach (var key in json.EnumerateObject())
            if (key.Name is not (Kinds.Key or Entries))
                files.Blame($"{file}: {key.Name}", $"expected only \"{Kinds.Key}\" and \"{Entries}\" in a file of several definitions");
        foreach (var entry in entries.EnumerateObject())
        {
            var hasOwnKind = entry.Value.ValueKind == JsonValueKind.Object && entry.Value.TryGetProperty(Kinds.Key, out _);
            Make(file, entry.Name, entry.Value, hasOwnKind ? entry.Value : json, $"{file}: {entry.Name}");
        }
    }

    void Make(string file, string id, JsonElement json, JsonElement withKind, string place)
    {
        if (kinds.Create(withKind, typeof(Definition), place) is not Definition definition) return;
        var folder = file.Split('/')[0];
        if (!taken.TryAdd((folder, id), file))
        {
            files.Blame(place, $"expected an id of its own, but {taken[(folder, id)]} has \"{id}\" as well");
            return;
        }
        Members.Id.SetValue(definition, id);
        definitions.Take(definition, file);
        made.Add((definition, json, place));
    }
}
