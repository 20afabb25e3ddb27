/*
 * Keeps a scrolling column of labels in step with AttributeManager.ActiveAttributeList. The
 * component subscribes to the added and removed events when it is created, rebuilds the column at
 * each of them, and unsubscribes when it is destroyed. UpdateModules is the lighter way: it
 * rewrites the texts of the entries already there.
 */
using Corvane.UI;

/// <summary>For development: every attribute that is at work on the local hero.</summary>
public sealed class AttributeDebugDisplay : Component
{
    public readonly List<DebugAttributeModule> modules = [];
    public required SceneObject contentTransform;

    public static SceneObject Build()
    {
        var list = Parts.Column();
        var scroll = Parts.Scroll(list);
        scroll.Add(new AttributeDebugDisplay { contentTransform = list });
        return scroll;
    }

    /// <summary>Writes the whole list anew, whichever attribute has come or gone.</summary>
    public void CreateModules(ActiveAttribute? attribute)
    {
        ClearModules();
        foreach (var active in AttributeManager.ActiveAttributeList)
        {
            var module = new DebugAttributeModule();
            contentTransform.With(module.Build());
            module.Setup(active);
            modules.Add(module);
        }
    }

    public void ClearModules()
    {
        foreach (var module in modules) module.Object.Destroy();
        modules.Clear();
    }

    public void UpdateModules() => modules.ForEach(module => module.UpdateDisplay());

    protected override void OnCreated()
    {
        AttributeManager.SE_AttributeAdded += CreateModules;
        AttributeManager.SE_AttributeRemoved += CreateModules;
        // Fills the list with what was active before the subscription. CreateModules ignores its
        // argument, so null will do.
        CreateModules(null);
    }

    protected override void OnDestroyed()
    {
        // The events belong to the class, not to an instance, and would go on calling a destroyed
        // display.
        AttributeManager.SE_AttributeAdded -= CreateModules;
        AttributeManager.SE_AttributeRemoved -= CreateModules;
    }
}
