/*
 * Walks JSON and target objects side by side. Fill matches each key to a member and hands its
 * value to Read, which picks one reader by the declared type; lists, maps and plain objects come
 * back to Read or Fill for what they hold. Null stands for a value that does not fit: whoever
 * asked for it leaves it out, so a field keeps its default and a collection lacks that entry. The
 * place grows by a key or an index at each level and leads a report to the exact entry.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.Engine;

/// <summary>
/// Turns JSON into the values that the fields of a definition declare. What does not fit is reported with its place, and reading goes on, so that one start
/// shows all faults.
/// </summary>
sealed class ValueReader(ContentFiles files, Definitions definitions, Texts texts, Kinds kinds)
{
    /// <summary>
    /// Built once, when the reader is made, so a definition added later is not found by its id.
    /// Definitions of different types may share an id, and an unknown id gives an empty group.
    /// </summary>
    readonly ILookup<string, Definition> byId = definitions.All<Definition>().ToLookup(definition => definition.Id);

    /// <summary>Fills an object from the keys of a JSON object. Fields without a key keep their defaults.</summary>
    public void Fill(object target, JsonElement json, string place)
    {
        if (json.ValueKind != JsonValueKind.Object)
        {
            Read<object>(null, "an object in { }", json, place);
            return;
        }
        var members = Members.Of(target.GetType());
        foreach (var key in json.EnumerateObject())
        {
            // This key is no member to fill, and would otherwise be looked up among them like the
            // rest.
            if (key.Name == Kinds.Key) continue;
            var at = $"{place}: {key.Name}";
            if (Array.Find(members, m => m.Name == key.Name) is not { } member)
                files.Blame(at, $"unknown key, expected one of {string.Join(", ", members.Select(m => m.Name))}");
            else if (Read(key.Value, member.Type, at) is { } value)
            {
                member.Set(target, value);
                // Only words that stand directly in a definition are taken, for their term is made
                // from its id; empty ones are not.
                if (member.IsWording && target is Definition { Id: var id } && value is string { Length: > 0 } words)
                    texts.Take(id, member.Name, words, at, files);
            }
        }
        // Only the presence of the key counts here. One whose value did not fit has had its report
        // above and gets no second one.
        foreach (var member in members)
            if (member.IsRequired && !json.TryGetProperty(member.Name, out _)) files.Blame(place, $"expected the key \"{member.Name}\"");
    }

    /// <summary>The value, or nothing when it does not fit, which is then reported.</summary>
    object? Read(JsonElement json, Type declared, string place)
    {
        // An int? is read as an int; leaving out the key is the way to leave it empty.
        var type = Nullable.GetUnderlyingType(declared) ?? declared;
        var text = json.ValueKind == JsonValueKind.String ? json.GetString() : null;

        // The first test that applies decides, so the order matters: bool is primitive too and
        // must come before the numbers, and a type with a table of names is read by name before
        // its shape is looked at. A text that gets past all of them can only name a field in code.
        if (type == typeof(string)) return Read(text, "a text", json, place);
        if (type == typeof(bool))
            return Read(json.ValueKind is JsonValueKind.True or JsonValueKind.False ? json.GetBoolean() : (bool?)null, "true or false", json, place);
        if (type == typeof(Color)) return Read(Color.TryHex(text, out var color) ? color : (Color?)null, "a colour like #RRGGBB", json, place);
        if (type.IsEnum) return ReadEnum(json, type, place);
        if (type.IsPrimitive) return ReadNumber(json, type, place);
        if (typeof(Definition).IsAssignableFrom(type)) return ReadReference(text, json, type, place);
        if (definitions.Names.TryGetValue(type, out var find)) return Read(text is null ? null : find(text), $"the name of a {type.Name}", json, place);
        if (type.IsDefined(typeof(JsonConverterAttribute), false)) return ReadByConverter(json, type, place);
        if (Shape(type, typeof(Dictionary<,>)) is { } map) return ReadMap(json, type, map, place);
        if (Shape(type, typeof(List<>)) is { } list) return ReadList(json, type, list[0], place);
        if (text is not null) return Read(kinds.Field(text, type), $"the name of a {type.Name} in code, as in \"Icons.Coin\"", json, place);
        return ReadObject(json, type, place);
    }

    /// <summary>
    /// Reports a null and passes on everything else. Callers with a struct hand in a nullable one,
    /// so that false counts as a value and only a missing one as a fault.
    /// </summary>
    T? Read<T>(T? value, string expected, JsonElement json, string place)
    {
        if (value is null) files.Blame(place, $"expected {expected}, found {Short(json)}");
        return value;
    }

    object? ReadNumber(JsonElement json, Type type, string place)
    {
        var isWhole = type != typeof(float) && type != typeof(double);
        object? number = null;
        // Whole numbers go by way of decimal, which holds every long exactly where a double would
        // round large ones. For a byte, 300 overflows, stays null and is reported below.
        if (json.ValueKind == JsonValueKind.Number)
            try { number = Convert.ChangeType(isWhole ? json.GetDecimal() : json.GetDouble(), type, CultureInfo.InvariantCulture); }
            catch (Exception e) when (e is OverflowException or FormatException) { }
        // The conversion rounds instead of failing: 2.5 has become 2 by now, and the remainder of
        // 0.5 rejects it. 3.0 passes as 3.
        if (isWhole && number is not null && json.GetDecimal() % 1 != 0) number = null;
        return Read(number, isWhole ? $"a whole number that fits {type.Name}" : "a number", json, place);
    }

    /// <summary>A member by its name; where several may be set at once, a list of names.</summary>
    object? ReadEnum(JsonElement json, Type type, string place)
    {
        // Anything but a text, or a list for a flags type, becomes an empty name, which no member
        // has, and so is reported.
        var names = json.ValueKind == JsonValueKind.Array && type.IsDefined(typeof(FlagsAttribute), false)
            ? json.EnumerateArray().Select(e => e.ToString()).ToArray()
            : [json.ValueKind == JsonValueKind.String ? json.GetString()! : ""];
        var known = Enum.GetNames(type);
        // Enum.Parse alone would also take numbers such as "3", hence the check of names before
        // it. The names A and B are parsed as "A,B", which sets both; an empty list passes the
        // check and gives zero.
        var value = !names.All(known.Contains) ? null : Enum.Parse(type, names.Length == 0 ? "0" : string.Join(',', names));
        return value ?? Read<object>(null, $"one of {string.Join(", ", known)}", json, place);
    }

    /// <summary>A class with a way of its own to be written, such as <see cref="Ease"/>.</summary>
    object? ReadByConverter(JsonElement json, Type type, string place)
    {
        try
        {
            return Read(json.Deserialize(type), $"a {type.Name}", json, place);
        }
        catch (Exception e) when (e is JsonException or ArgumentException)
        {
            // The serializer appends a path and position within this fragment; they are cut off,
            // as the place already says where it is.
            files.Blame(place, e.Message.Split(" Path: ")[0]);
            return null;
        }
    }

    object? ReadReference(string? id, JsonElement json, Type type, string place)
    {
        // The declared type narrows down a shared id: a field of one exact type may find a single
        // match where a field of a common base finds two, which is reported with both files.
        var found = id is null ? [] : byId[id].Where(type.IsInstanceOfType).ToArray();
        if (found.Length < 2) return Read(found.FirstOrDefault(), $"the id of a {type.Name}", json, place);
        files.Blame(place, $"\"{id}\" can be {string.Join(" or ", found.Select(f => f.File))}");
        return null;
    }

    object? ReadMap(JsonElement json, Type type, Type[] types, string place)
    {
        if (json.ValueKind != JsonValueKind.Object) return Read<object>(null, "an object in { }", json, place);
        var map = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(types) : type)!;
        foreach (var entry in json.EnumerateObject())
        {
            var at = $"{place}: {entry.Name}";
            // A key is read like any value, so it may also be an enum member or the id of a
            // definition. Key and value are both read before either is judged, so that both can be
            // reported.
            var key = Read(AsKey(entry.Name, types[0]), types[0], at);
            var value = Read(entry.Value, types[1], at);
            // Keys that read as the same value overwrite each other: for int keys, "1" and "01"
            // are both 1, and the later entry stays.
            if (key is not null && value is not null) map[key] = value;
        }
        return map;
    }

    /// <summary>Keys are always texts in JSON, so a key that is to be a number is read as one.</summary>
    static JsonElement AsKey(string name, Type type)
    {
        // For an int key "12" becomes the number 12, while "x" stays a text and is then reported
        // by ReadNumber.
        var isNumber = type.IsPrimitive && long.TryParse(name, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _);
        return isNumber ? JsonSerializer.SerializeToElement(long.Parse(name, CultureInfo.InvariantCulture)) : JsonSerializer.SerializeToElement(name);
    }

    object? ReadList(JsonElement json, Type type, Type entryType, string place)
    {
        if (json.ValueKind != JsonValueKind.Array) return Read<object>(null, "a list in [ ]", json, place);
        var list = (IList)Activator.CreateInstance(type.IsInterface || type.IsArray ? typeof(List<>).MakeGenericType(entryType) : type)!;
        var index = 0;
        // The index also counts entries that do not fit, so it matches the file: 1, "x", 3 read as
        // ints gives a list of 1 and 3, with a report at [1].
        foreach (var entry in json.EnumerateArray())
            if (Read(entry, entryType, $"{place}[{index++}]") is { } value) list.Add(value);
        if (!type.IsArray) return list;
        // The length of an array is fixed, and is known only once the misfits have been left out.
        var array = Array.CreateInstance(entryType, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    /// <summary>A plain object by its keys. One of few values, such as a vector or a range, may be a list of them in declared order.</summary>
    object? ReadObject(JsonElement json, Type type, string place)
    {
        if (json.ValueKind is not (JsonValueKind.Object or JsonValueKind.Array)) return Read<object>(null, $"a {type.Name} in {{ }} or [ ]", json, place);
        if (kinds.Create(json, type, place) is not { } made) return null;
        if (json.ValueKind == JsonValueKind.Object)
        {
            Fill(made, json, place);
            return made;
        }
        var members = Members.Of(type);
        // Each member needs its entry, as the position alone tells which one is meant.
        if (members.Length != json.GetArrayLength()) return Read<object>(null, $"[{string.Join(", ", members.Select(m => m.Name))}]", json, place);
        for (var i = 0; i < members.Length; i++)
            if (Read(json[i], members[i].Type, $"{place}[{i}]") is { } value) members[i].Set(made, value);
        return made;
    }

    /// <summary>What a collection type holds, when it is a List or Dictionary, derives from one, or is an interface or array that one can stand for.</summary>
    static Type[]? Shape(Type type, Type collection)
    {
        if (type.IsArray) return collection == typeof(List<>) ? [type.GetElementType()!] : null;
        if (type.IsInterface && type.IsGenericType)
        {
            var types = type.GetGenericArguments();
            // The counts are compared first, since MakeGenericType throws on a wrong number of
            // arguments. IReadOnlyList of int passes, because a List of int can be assigned to it,
            // and gives int.
            return types.Length == collection.GetGenericArguments().Length && type.IsAssignableFrom(collection.MakeGenericType(types)) ? types : null;
        }
        // Climbs the base classes, so a class derived from a List of int gives int as well.
        for (var at = type; at is not null; at = at.BaseType)
            if (at.IsGenericType && at.GetGenericTypeDefinition() == collection) return at.GetGenericArguments();
        return null;
    }

    /// <summary>
    /// Keeps a report on one line: up to 40 characters stay whole, longer ones are cut there.
    /// </summary>
    static string Short(JsonElement json)
    {
        var text = json.GetRawText().ReplaceLineEndings(" ");
        return text.Length <= 40 ? text : text[..40] + "...";
    }
}
