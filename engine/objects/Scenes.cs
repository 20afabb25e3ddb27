using System.Reflection;

namespace Corvane.Engine;

/// <summary>
/// The loaded scenes. Loading one alone takes away everything that is not marked as kept; loading one beside the others takes away nothing.
/// Loads happen at the beginning of the next frame.
/// </summary>
public sealed class Scenes
{
    readonly Dictionary<string, SceneTemplate> templates = [];
    readonly List<Scene> loaded = [new Scene("", -1)];
    readonly List<SceneLoad> loading = [];

    /// <summary>Raised when a scene stands; the flag says that it came beside the others.</summary>
    public event Action<Scene, bool>? Loaded;

    /// <summary>The scene that new objects join.</summary>
    public Scene Current { get; private set; }

    public IReadOnlyList<Scene> All => loaded;

    internal Scenes() => Current = loaded[0];

    public void Collect(Assembly assembly)
    {
        foreach (var template in StaticFields.Of<SceneTemplate>(assembly)) templates.Add(template.Name, template);
    }

    public bool IsLoaded(string name) => loaded.Exists(scene => scene.Name == name);

    public SceneLoad Load(string name, bool beside = false) => Load(Known(name), beside);

    public SceneLoad Load(int index) => Load(templates.Values.First(t => t.Index == index), beside: false);

    public SceneLoad Load(SceneTemplate template, bool beside)
    {
        var load = new SceneLoad(template, beside);
        loading.Add(load);
        return load;
    }

    public void Unload(string name)
    {
        if (loaded.Find(scene => scene.Name == name) is not { } scene || scene == Current) return;
        Clear(scene);
        loaded.Remove(scene);
    }

    /// <summary>Puts a tree of objects into the current scene. Its created and enabled hooks run inside the call.</summary>
    public void Add(SceneObject root) => Enter(root);

    /// <summary>All live components of a kind on active objects. It walks the whole scene: for set-up and rare questions, never for a frame.</summary>
    public List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var scene in loaded)
            foreach (var root in scene.Roots)
                if (root.IsActive) root.CollectBelow(found);
        return found;
    }

    public SceneObject? Find(string name)
    {
        foreach (var scene in loaded)
            foreach (var root in scene.Roots)
                if (root.Find(name) is { } found) return found;
        return null;
    }

    internal void Enter(SceneObject entering)
    {
        if (entering.Parent is null) Current.Take(entering);
        Activation.Refresh(entering);
    }

    internal void Forget(SceneObject leaving)
    {
        leaving.Scene?.Roots.Remove(leaving);
        leaving.Scene = null;
    }

    /// <summary>Ends every object with its last hooks, the latest first, so that each still finds what was there before it.</summary>
    internal void Close()
    {
        for (var i = loaded.Count - 1; i >= 0; i--)
            foreach (var root in Enumerable.Reverse(loaded[i].Roots).ToArray()) root.Destroy();
        App.Destruction.Run();
    }

    internal void RunLoads()
    {
        // A scene's own hooks may ask for the next scene: that one comes a frame later.
        var count = loading.Count;
        for (var i = 0; i < count; i++) Run(loading[i]);
        loading.RemoveRange(0, count);
    }

    void Run(SceneLoad load)
    {
        var scene = new Scene(load.Template.Name, load.Template.Index);
        var kept = loaded[0];
        if (!load.IsBeside)
        {
            foreach (var old in loaded.ToArray()) Clear(old, kept);
            loaded.RemoveRange(1, loaded.Count - 1);
            App.Destruction.Run();
            App.Time.RestartScene();
        }
        loaded.Add(scene);
        if (!load.IsBeside) Current = scene;
        foreach (var root in load.Template.Build()) scene.Take(root);
        Activation.Refresh(scene.Roots.ToArray());
        load.IsOver = true;
        Loaded.Raise(scene, load.IsBeside);
    }

    static void Clear(Scene scene, Scene? kept = null)
    {
        foreach (var root in scene.Roots.ToArray())
            if (kept is null || !root.IsKept) root.Destroy();
            else if (scene != kept)
            {
                scene.Roots.Remove(root);
                kept.Take(root);
            }
    }

    SceneTemplate Known(string name) => templates.GetValueOrDefault(name) ?? throw new ArgumentException($"There is no scene \"{name}\"");
}
