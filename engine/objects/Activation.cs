/*
 * Carries a change of activity from the roots down to components: Refresh gathers the changed
 * objects, copies their components, then creates them and switches them on or rests them; Begin
 * does it for one component.
 */
namespace Corvane.Engine;

/// <summary>Brings trees of objects to life and puts them to rest: all created hooks first, then all enabled hooks, inside the caller's call.</summary>
static class Activation
{
    /// <summary>
    /// Stacks, because a hook may call Refresh again while an outer call still walks its own lists.
    /// </summary>
    static readonly Stack<List<SceneObject>> spareObjects = [];
    static readonly Stack<List<Component>> spareComponents = [];

    public static void Refresh(params ReadOnlySpan<SceneObject> roots)
    {
        var changed = spareObjects.TryPop(out var objects) ? objects : [];
        var components = spareComponents.TryPop(out var list) ? list : [];
        foreach (var root in roots) root.MarkActivity(root.Parent?.IsActiveInScene ?? true, changed);
        foreach (var changedObject in changed) components.AddRange(changedObject.Components);

        foreach (var component in components) component.Create();
        foreach (var component in components)
        {
            if (component.IsGone) continue;
            if (component.Object.IsActiveInScene) component.TurnOn();
            else Rest(component);
        }

        changed.Clear();
        components.Clear();
        spareObjects.Push(changed);
        spareComponents.Push(components);
    }

    public static void Begin(Component component)
    {
        component.Create();
        component.TurnOn();
    }

    static void Rest(Component component)
    {
        // TurnOff returns at once for a disabled component, whose routines may still run, so they
        // are stopped here.
        App.Routines.StopAll(component);
        component.TurnOff();
    }
}
