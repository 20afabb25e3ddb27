namespace Corvane.Engine;

/// <summary>Components that have one kind of hook, in the order in which they were enabled. Those added during a pass wait for the next.</summary>
sealed class HookList(HookKinds kind)
{
    readonly List<Component> items = [];

    public void Add(Component component)
    {
        if ((component.Hooks & kind) == 0 || (component.Listed & kind) != 0) return;
        component.Listed |= kind;
        items.Add(component);
    }

    public void Run(Action<Component> hook)
    {
        var count = items.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var component = items[i];
            if (!component.IsOn)
            {
                component.Listed &= ~kind;
                continue;
            }
            items[kept++] = component;
            if (component.IsStarted) hook(component);
        }
        items.RemoveRange(kept, count - kept);
    }
}
