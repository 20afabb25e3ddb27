using System.Collections.Concurrent;
using System.Reflection;

namespace Corvane.Engine;

/// <summary>Collects what an assembly declares in static fields, in a stable order, so that nothing needs one long list.</summary>
public static class StaticFields
{
    /// <summary>The fields of each assembly, by their type. A start asks for several types, and tests start hundreds of times.</summary>
    static readonly ConcurrentDictionary<Assembly, ILookup<Type, FieldInfo>> known = new();

    public static IEnumerable<T> Of<T>(Assembly assembly) where T : class =>
        known.GetOrAdd(assembly, Find)[typeof(T)].Select(field => (T)field.GetValue(null)!);

    static ILookup<Type, FieldInfo> Find(Assembly assembly) =>
        (from type in assembly.GetTypes().OrderBy(t => t.FullName, StringComparer.Ordinal)
         where !type.ContainsGenericParameters
         from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
         where !field.FieldType.IsValueType && !field.Name.StartsWith('<')
         select field).ToLookup(field => field.FieldType);
}
