/*
 * Lists by reflection what a data file may set on a class, and caches the list per type, with a
 * setter delegate in each entry.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvane.Engine;

/// <summary>
/// The members of a class that data can fill: its public fields, then its public properties with a setter, in declared order, those of the base class first.
/// </summary>
static class Members
{
    /// <summary>
    /// Lineage stops before Definition, so Id is not among the members from Of; DefinitionFiles
    /// sets it through this property.
    /// </summary>
    public static readonly PropertyInfo Id = typeof(Definition).GetProperty(nameof(Definition.Id))!;

    static readonly Dictionary<Type, Member[]> known = [];

    public static Member[] Of(Type type)
    {
        if (known.TryGetValue(type, out var members)) return members;
        // Lineage runs from the class up to its base, so it is reversed to put inherited members
        // first.
        return known[type] = Lineage(type).Reverse().SelectMany(DeclaredBy).ToArray();
    }

    static IEnumerable<Type> Lineage(Type type)
    {
        for (var at = type; at is not null && at != typeof(object) && at != typeof(Definition); at = at.BaseType) yield return at;
    }

    static IEnumerable<Member> DeclaredBy(Type type)
    {
        // DeclaredOnly keeps an inherited member from appearing twice, since each class of the
        // lineage is asked separately.
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        foreach (var field in type.GetFields(Own).Where(f => !f.IsInitOnly).OrderBy(f => f.MetadataToken))
            yield return new Member(field.Name, field.FieldType, IsRequired(field), IsWording(field), field.SetValue);
        // Reflection promises no order, so the metadata token provides one. Indexers are left out
        // because they need arguments.
        foreach (var property in type.GetProperties(Own).Where(p => p.CanWrite && p.GetIndexParameters().Length == 0).OrderBy(p => p.MetadataToken))
            yield return new Member(property.Name, property.PropertyType, IsRequired(property), IsWording(property), property.SetValue);
    }

    static bool IsRequired(MemberInfo member) => member.IsDefined(typeof(RequiredMemberAttribute));
    static bool IsWording(MemberInfo member) => member.IsDefined(typeof(WordingAttribute));
}
