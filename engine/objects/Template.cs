namespace Corvane.Engine;

/// <summary>
/// Something that can be made many times. Its recipe, plain C#, returns a tree of objects with their fields set; it runs once for a <see cref="Prototype"/>
/// that code may read, and again for each copy. Templates are static fields, found by name through <see cref="Templates"/>.
/// </summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    SceneObject? prototype;

    public string Name { get; } = name;

    /// <summary>A copy outside every scene, for reading the data that a template carries. No hook ever runs on it.</summary>
    public SceneObject Prototype => prototype ??= Build();

    public T? Get<T>() where T : class => Prototype.Get<T>();

    /// <summary>Makes a copy as it stands in the template, below a parent or free. All its created and enabled hooks have run when the call returns.</summary>
    public SceneObject Create(SceneObject? parent = null) => Enter(Build(), parent);

    /// <summary>Makes a copy at a point of the world, turned as in the template.</summary>
    public SceneObject Create(Vector3 position, SceneObject? parent = null)
    {
        var copy = Build();
        copy.Place.LocalPosition = parent?.Place.ToLocal(position) ?? position;
        return Enter(copy, parent);
    }

    /// <summary>Makes a copy at a point of the world that is so many times as large. An effect must be so from its first moment.</summary>
    public SceneObject Create(Vector3 position, float size)
    {
        var copy = Build();
        copy.Place.LocalPosition = position;
        copy.Place.LocalScale *= size;
        return Enter(copy, null);
    }

    /// <summary>Makes a copy at a point of the world with a rotation of the world.</summary>
    public SceneObject Create(Vector3 position, Quaternion rotation, SceneObject? parent = null)
    {
        var copy = Build();
        copy.Place.LocalPosition = parent?.Place.ToLocal(position) ?? position;
        copy.Place.LocalRotation = parent is null ? rotation : Quaternion.Inverse(parent.Place.Rotation) * rotation;
        return Enter(copy, parent);
    }

    public T Create<T>(Vector3 position, Quaternion rotation, SceneObject? parent = null) where T : class =>
        Create(position, rotation, parent).Get<T>() ?? throw new InvalidOperationException($"Template {Name} has no {typeof(T).Name}");

    /// <summary>Makes a copy that is not in the game yet, for a scene or a tree that is being built.</summary>
    public SceneObject Build()
    {
        var built = build();
        built.Template = this;
        return built;
    }

    static SceneObject Enter(SceneObject copy, SceneObject? parent)
    {
        if (parent is null) App.Scenes.Add(copy);
        else copy.SetParent(parent, keepWorldPlace: false);
        return copy;
    }

    public override string ToString() => Name;
}
