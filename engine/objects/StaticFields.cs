using System.Reflection;

namespace Corvane.Engine;

/// <summary>Collects what an assembly declares in static fields, in a stable order, so that nothing needs one long list.</summary>
public static class StaticFields
{
    public static IEnumerable<T> Of<T>(Assembly assembly) where T : class =>
        from type in assembly.GetTypes().OrderBy(t => t.FullName, StringComparer.Ordinal)
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where field.FieldType == typeof(T) && !field.Name.StartsWith('<')
        select (T)field.GetValue(null)!;
}
