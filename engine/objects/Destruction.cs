namespace Corvane.Engine;

/// <summary>Runs the last hooks of what was destroyed during the frame, and of what those destroy in turn.</summary>
sealed class Destruction
{
    readonly List<SceneObject> objects = [];
    readonly List<Component> components = [];

    public void Add(SceneObject gone) => objects.Add(gone);
    public void Add(Component gone) => components.Add(gone);

    public void Run()
    {
        int nextObject = 0, nextComponent = 0;
        while (nextObject < objects.Count || nextComponent < components.Count)
        {
            while (nextObject < objects.Count) objects[nextObject++].RunLastHooks();
            while (nextComponent < components.Count)
            {
                var component = components[nextComponent++];
                component.RunLastHooks();
                component.Object.Drop(component);
            }
        }
        foreach (var gone in objects) gone.LetGo();
        objects.Clear();
        components.Clear();
    }
}
