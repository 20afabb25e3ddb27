namespace Corvane.Engine;

/// <summary>
/// A scene as code: its recipe returns the objects that stand in it, in the order in which they are created. Scenes are static fields, found by name.
/// </summary>
public sealed class SceneTemplate(string name, int index, Func<IEnumerable<SceneObject>> build)
{
    public string Name { get; } = name;
    public int Index { get; } = index;
    internal Func<IEnumerable<SceneObject>> Build { get; } = build;
}
