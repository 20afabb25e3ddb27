using System.Globalization;
using System.Text.Json;

namespace Corvane.Engine;

/// <summary>
/// Small settings and marks of this player on this device. Each change is on the disk when the call returns,
/// and the old file is there until the new one is whole, so that a program killed at any moment loses nothing.
/// </summary>
public sealed class Preferences(string folder)
{
    static readonly JsonSerializerOptions Readable = new() { WriteIndented = true };

    readonly string file = Path.Combine(folder, "preferences.json");
    Dictionary<string, string>? values;

    Dictionary<string, string> Values => values ??= Read();

    public bool Has(string key) => Values.ContainsKey(key);

    public string Text(string key, string missing = "") => Values.GetValueOrDefault(key, missing);

    public int Whole(string key, int missing = 0) =>
        int.TryParse(Text(key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public float Number(string key, float missing = 0) =>
        float.TryParse(Text(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : missing;

    public void Set(string key, string value)
    {
        if (Values.TryGetValue(key, out var old) && old == value) return;
        Values[key] = value;
        Write();
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key)
    {
        if (Values.Remove(key)) Write();
    }

    public void DeleteAll()
    {
        Values.Clear();
        Write();
    }

    Dictionary<string, string> Read()
    {
        if (!File.Exists(file)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file)) ?? [];
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences could not be read: {e.Message}");
            if (e is JsonException) PutAside();
            return [];
        }
    }

    /// <summary>Somebody else wrote the file. It is kept, so that what it holds can be mended by hand.</summary>
    void PutAside()
    {
        var aside = file + ".broken";
        try
        {
            File.Move(file, aside, overwrite: true);
            Log.Warning($"They are now {aside}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"They stay where they are: {e.Message}");
        }
    }

    /// <summary>What a full disk does not take holds for as long as the program runs, and is written with the next change.</summary>
    void Write()
    {
        try
        {
            Directory.CreateDirectory(folder);
            var next = file + ".new";
            using (var stream = File.Create(next))
            {
                JsonSerializer.Serialize(stream, Values, Readable);
                stream.Flush(flushToDisk: true);
            }
            File.Move(next, file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences cannot be written: {e.Message}");
        }
    }
}
