using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Corvane.Engine;

/// <summary>Knows what data files may name of the game's code: classes with "kind", and what stands in static fields.</summary>
sealed class Kinds(Assembly assembly, ContentFiles files)
{
    public const string Key = "kind";

    static readonly ConcurrentDictionary<Assembly, ILookup<string, Type>> known = new();

    readonly ILookup<string, Type> classes = known.GetOrAdd(assembly, all => all.GetTypes().Where(t => !t.ContainsGenericParameters).ToLookup(t => t.Name));

    /// <summary>Makes an empty object of the class that an entry names, or of the declared class when it names none.</summary>
    public object? Create(JsonElement json, Type declared, string place)
    {
        var type = declared;
        if (json.ValueKind == JsonValueKind.Object && json.TryGetProperty(Key, out var kind))
        {
            var name = kind.ValueKind == JsonValueKind.String ? kind.GetString()! : kind.GetRawText();
            type = classes[name].FirstOrDefault(t => IsKind(t, declared));
            if (type is null) files.Blame($"{place}: {Key}", $"expected a kind of {declared.Name}{Known(declared)}, found \"{name}\"");
        }
        else if (declared.IsAbstract)
        {
            files.Blame(place, $"expected \"{Key}\" with a kind of {declared.Name}{Known(declared)}");
            type = null;
        }
        return type is null ? null : Activator.CreateInstance(type, nonPublic: true);
    }

    /// <summary>What stands in a static field or property, by the name of its class and its own: "Icons.Coin".</summary>
    public object? Field(string name, Type declared)
    {
        const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        if (name.Split('.') is not [var owner, var field]) return null;
        return classes[owner].Select(t => t.GetField(field, Static)?.GetValue(null) ?? t.GetProperty(field, Static)?.GetValue(null))
            .FirstOrDefault(declared.IsInstanceOfType);
    }

    static bool IsKind(Type type, Type declared) => !type.IsAbstract && declared.IsAssignableFrom(type);

    /// <summary>The names to choose from, unless there are too many to be of help.</summary>
    string Known(Type declared)
    {
        var names = classes.SelectMany(group => group).Where(t => IsKind(t, declared)).Select(t => t.Name).Order(StringComparer.Ordinal).ToArray();
        return names.Length is 0 or > 40 ? "" : $" ({string.Join(", ", names)})";
    }
}
