using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// An object of the scene: a place in a tree, and components that give it life.
/// Until it is put into the scene (by a <see cref="Template"/>, a scene or <see cref="Scenes.Add"/>) it is plain data and no hook runs.
/// </summary>
public sealed class SceneObject : ILive
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    bool isActive = true;
    int layer;

    public SceneObject(string name, params ReadOnlySpan<Component> parts)
    {
        Name = name;
        Place = new Place(this);
        foreach (var part in parts) Add(part);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value) return;
            layer = value;
            Place.Moved?.Invoke();
        }
    }

    public Place Place { get; }
    public SceneObject? Parent { get; private set; }

    /// <summary>The template that this object was made from.</summary>
    public Template? Template { get; internal set; }

    /// <summary>Survives the loading of another scene. Counts for objects without a parent.</summary>
    public bool IsKept { get; set; }

    /// <summary>Rises each time the object becomes active, so that a reference kept across frames can tell one use of a pooled object from the next.</summary>
    public int Life { get; private set; }

    public bool IsGone { get; private set; }

    /// <summary>Active itself, below active parents, in the scene, and not gone.</summary>
    public bool IsActiveInScene { get; private set; }

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(components);
    public ReadOnlySpan<SceneObject> Children => CollectionsMarshal.AsSpan(children);

    /// <summary>The object's own switch. Switching it off takes everything below away and ends the routines there for good.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value) return;
            isActive = value;
            Element?.Relayout();
            if (IsInScene) Activation.Refresh(this);
        }
    }

    internal bool IsInScene { get; private set; }

    /// <summary>The object's part of the canvas, if it has one.</summary>
    internal Element? Element { get; private set; }

    /// <summary>The scene that an object without a parent stands in.</summary>
    internal Scene? Scene { get; set; }

    /// <summary>Adds a component. On an object that is already active its created and enabled hooks run inside the call.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Join(this);
        components.Add(component);
        if (component is Element element) Element = element;
        if (IsActiveInScene) Activation.Begin(component);
        return component;
    }

    /// <summary>Adds children while a tree is being built.</summary>
    public SceneObject With(params ReadOnlySpan<SceneObject> added)
    {
        foreach (var child in added) child.SetParent(this, keepWorldPlace: false);
        return this;
    }

    public SceneObject At(Vector3 localPosition, float yaw = 0)
    {
        Place.LocalPosition = localPosition;
        Place.LocalRotation = Turn.Yaw(yaw);
        return this;
    }

    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent) return;
        var (position, rotation) = keepWorldPlace ? (Place.Position, Place.Rotation) : default;
        if (IsInScene) App.Scenes.Forget(this);
        Parent?.children.Remove(this);
        Parent?.Element?.Relayout();
        Parent = parent;
        parent?.children.Add(this);
        Place.Invalidate();
        if (keepWorldPlace) (Place.Position, Place.Rotation) = (position, rotation);
        Element?.ChangeParent();
        if (parent is { IsInScene: true } || IsInScene) App.Scenes.Enter(this);
    }

    /// <summary>Moves the object among its siblings, which is their order of layout and drawing. An index beyond the end means the end.</summary>
    public void SetSiblingIndex(int index)
    {
        if (Parent is null) return;
        Parent.children.Remove(this);
        Parent.children.Insert(Math.Clamp(index, 0, Parent.children.Count), this);
        Parent.Element?.Relayout();
    }

    /// <summary>The first component of a class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsGone) return found;
        return null;
    }

    /// <summary>The first component of a kind on this object or the nearest object above.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first component of a kind on this object or below, depth first.</summary>
    public T? GetBelow<T>(bool withInactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if ((withInactive || child.IsActive) && child.GetBelow<T>(withInactive) is { } found) return found;
        return null;
    }

    /// <summary>Adds every component of a kind on this object and below to a list, depth first.</summary>
    public void CollectBelow<T>(List<T> found, bool withInactive = false) where T : class
    {
        foreach (var component in components)
            if (component is T match && !component.IsGone) found.Add(match);
        foreach (var child in children)
            if (withInactive || child.IsActive) child.CollectBelow(found, withInactive);
    }

    public SceneObject? Find(string name)
    {
        if (Name == name) return this;
        foreach (var child in children)
            if (child.Find(name) is { } found) return found;
        return null;
    }

    /// <summary>Whether this is the other object or stands somewhere below it.</summary>
    public bool IsWithin(SceneObject other)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == other) return true;
        return false;
    }

    /// <summary>Sets the layer of this object and of everything active below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in children)
            if (child.IsActive) child.SetLayerBelow(layer);
    }

    /// <summary>
    /// Takes the object and all below it out of the game. It is gone for everybody from this call on; its disabled and destroyed hooks run at the end of the
    /// frame.
    /// </summary>
    public void Destroy()
    {
        if (IsGone) return;
        var wasInScene = IsInScene;
        if (wasInScene) App.Scenes.Forget(this);
        Parent?.children.Remove(this);
        Parent?.Element?.Relayout();
        Depart();
        if (wasInScene) App.Destruction.Add(this);
    }

    internal void Drop(Component component)
    {
        components.Remove(component);
        if (component == Element) Element = null;
    }

    /// <summary>Writes down what is active now, and lists the objects for which that changed.</summary>
    internal void MarkActivity(bool isParentActive, List<SceneObject> changed)
    {
        IsInScene = true;
        var isActiveNow = isParentActive && isActive && !IsGone;
        if (isActiveNow == IsActiveInScene && !isActiveNow) { MarkInScene(); return; }
        if (isActiveNow != IsActiveInScene)
        {
            IsActiveInScene = isActiveNow;
            if (isActiveNow) Life++;
            changed.Add(this);
        }
        foreach (var child in children) child.MarkActivity(isActiveNow, changed);
    }

    void MarkInScene()
    {
        IsInScene = true;
        foreach (var child in children) child.MarkInScene();
    }

    void Depart()
    {
        IsGone = true;
        IsActiveInScene = false;
        foreach (var component in components) component.Depart();
        foreach (var child in children) child.Depart();
    }

    internal void RunLastHooks()
    {
        foreach (var component in Components.ToArray()) component.RunLastHooks();
        foreach (var child in Children.ToArray()) child.RunLastHooks();
    }

    /// <summary>Whoever forgets to forget a part of what is gone keeps that part alone, not all of a hero or a room with it.</summary>
    internal void LetGo()
    {
        foreach (var child in children) child.LetGo();
        children.Clear();
        components.Clear();
    }

    public override string ToString() => Name;
}
