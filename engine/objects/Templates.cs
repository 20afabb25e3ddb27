using System.Reflection;

namespace Corvane.Engine;

/// <summary>
/// Finds templates by name, for data files. Every static field of type <see cref="Template"/> is found by itself; two of one name stop the start.
/// </summary>
public sealed class Templates
{
    readonly Dictionary<string, Template> byName = [];

    public IEnumerable<Template> All => byName.Values;

    public Template? Find(string name) => byName.GetValueOrDefault(name);

    public void Collect(Assembly assembly)
    {
        foreach (var template in StaticFields.Of<Template>(assembly))
            if (!byName.TryAdd(template.Name, template) && byName[template.Name] != template)
                throw new InvalidOperationException($"Two templates are named \"{template.Name}\"");
    }
}
