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

    /// <summary>Reads all definitions below a folder. A file holds one or a list of them, with members that only the game knows.</summary>
    public IEnumerable<(string File, T Definition)> ReadDefinitions<T>(string folder) =>
        Files(folder).SelectMany(file => IsList(file)
            ? Parse<List<T>>(file, lenient).Select(definition => (file, definition))
            : [(file, Parse<T>(file, lenient))]);

    IEnumerable<string> Files(string folder)
    {
        var path = Path.Combine(root, folder);
        if (!Directory.Exists(path))
            throw new ContentException(folder, "folder", "is missing");
        return Directory.EnumerateFiles(path, "*.json", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);
    }

    bool IsList(string file) => File.ReadLines(Path.Combine(root, file))
        .Select(line => line.Trim())
        .First(line => line.Length > 0 && !line.StartsWith("//", StringComparison.Ordinal))
        .StartsWith('[');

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
