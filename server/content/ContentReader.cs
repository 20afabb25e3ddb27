using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.Server;

/// <summary>Reads the data files that game and server share. The order of files is the same on every machine.</summary>
public sealed class ContentReader(string root)
{
    static readonly JsonSerializerOptions lenient = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new JsonStringEnumConverter() },
    };

    static readonly JsonSerializerOptions strict = new(lenient) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    /// <summary>Reads a file that only the server uses: a member it does not know is a mistake.</summary>
    public T Read<T>(string file) => Parse<T>(file, strict);

    /// <summary>Reads all files of such a folder.</summary>
    public IEnumerable<(string File, T Content)> ReadAll<T>(string folder) =>
        Files(folder).Select(file => (file, Parse<T>(file, strict)));

    /// <summary>
    /// Reads all definitions below a folder, with whatever members only the game knows. A file holds one, named after the file,
    /// or several under "entries". Each says with "kind" what it is, itself or for the whole file.
    /// </summary>
    public IEnumerable<(string File, string Id, string Kind, T Definition)> ReadDefinitions<T>(string folder)
    {
        foreach (var file in Files(folder))
        {
            var content = Parse<JsonElement>(file, lenient);
            if (!content.TryGetProperty("entries", out var entries))
                yield return (file, Path.GetFileNameWithoutExtension(file), Kind(file, content, content), Parse<T>(file, content, "$"));
            else
                foreach (var entry in entries.EnumerateObject())
                    yield return (file, entry.Name, Kind(file, entry.Value, content), Parse<T>(file, entry.Value, $"$.entries.{entry.Name}"));
        }
    }

    IEnumerable<string> Files(string folder)
    {
        var path = Path.Combine(root, folder);
        if (!Directory.Exists(path))
            throw new ContentException(folder, "folder", "is missing");
        return Directory.EnumerateFiles(path, "*.json", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);
    }

    static string Kind(string file, JsonElement definition, JsonElement whole) =>
        definition.TryGetProperty("kind", out var kind) || whole.TryGetProperty("kind", out kind)
            ? kind.ToString() : throw new ContentException(file, "$.kind", "the kind of definition");

    static T Parse<T>(string file, JsonElement definition, string place)
    {
        try
        {
            return definition.Deserialize<T>(lenient)!;
        }
        catch (JsonException wrong)
        {
            throw new ContentException(file, place + wrong.Path?[1..], wrong.Message.Split(" Path:")[0]);
        }
    }

    T Parse<T>(string file, JsonSerializerOptions options)
    {
        try
        {
            using var stream = File.OpenRead(Path.Combine(root, file));
            return JsonSerializer.Deserialize<T>(stream, options) ?? throw new ContentException(file, "$", "is empty");
        }
        catch (FileNotFoundException)
        {
            throw new ContentException(file, "file", "is missing");
        }
        catch (JsonException wrong)
        {
            throw new ContentException(file, $"line {wrong.LineNumber + 1}, {wrong.Path}", wrong.Message.Split(" Path:")[0]);
        }
    }
}
