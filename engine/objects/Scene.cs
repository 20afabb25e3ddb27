namespace Corvane.Engine;

/// <summary>A loaded scene and the objects that stand in it without a parent.</summary>
public sealed class Scene
{
    internal Scene(string name, int index) => (Name, Index) = (name, index);

    public string Name { get; }
    public int Index { get; }
    internal List<SceneObject> Roots { get; } = [];

    internal void Take(SceneObject root)
    {
        root.Scene = this;
        Roots.Add(root);
    }
}
