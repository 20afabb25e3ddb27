using System.Text.Json;

namespace Corvane.Engine;

/// <summary>Finds and opens the JSON files of the content, and gathers all that is wrong with them.</summary>
sealed class ContentFiles(string root)
{
    static readonly JsonDocumentOptions Options = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        AllowDuplicateProperties = false,
    };

    readonly List<string> faults = [];

    /// <summary>The files below a folder in a stable order, as paths below <c>content/</c>.</summary>
    public IEnumerable<string> Below(string folder)
    {
        var start = Path.Combine(root, folder);
        if (!Directory.Exists(start)) return [];
        return Directory.EnumerateFiles(start, "*.json", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(root, path).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);
    }

    /// <summary>The object that a file holds, or nothing when it cannot be read.</summary>
    public JsonElement? Open(string file)
    {
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(root, file)), Options);
            if (document.RootElement.ValueKind == JsonValueKind.Object) return document.RootElement.Clone();
            Blame(file, "expected an object in { }");
        }
        catch (JsonException e)
        {
            Blame(e.LineNumber is { } line ? $"{file}, line {line + 1}" : file, e.Message);
        }
        return null;
    }

    public void Blame(string place, string fault) => faults.Add($"{place}: {fault}");

    public void ThrowIfWrong()
    {
        if (faults.Count > 0) throw new ContentException(faults);
    }
}
