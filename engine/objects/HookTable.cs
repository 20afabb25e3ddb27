/*
 * Reflects over a component class for the hook methods it declares and merges their kinds into one
 * set of flags, cached by type. Component.Join stores the result, by which HookList.Add turns away
 * components without its kind.
 */
using System.Reflection;

namespace Corvane.Engine;

/// <summary>Finds once per class which hooks it overrides.</summary>
static class HookTable
{
    static readonly Dictionary<Type, HookKinds> known = [];

    /// <summary>
    /// Matched by name, so a hook renamed in Component must be renamed here too. A class with only
    /// OnDrag gets 128 | 256 = 384.
    /// </summary>
    static readonly (string Method, HookKinds Kind)[] methods =
    [
        ("OnFrame", HookKinds.Frame),
        ("OnLateFrame", HookKinds.LateFrame),
        ("OnStep", HookKinds.Step),
        ("OnStart", HookKinds.Start),
        ("OnAnimationMove", HookKinds.AnimationMove),
        ("OnContactEnter", HookKinds.Contact),
        ("OnContactStay", HookKinds.Contact),
        ("OnContactExit", HookKinds.Contact),
        ("OnVisible", HookKinds.Visibility),
        ("OnInvisible", HookKinds.Visibility),
        ("OnTouchDown", HookKinds.Touch),
        ("OnTouchUp", HookKinds.Touch),
        ("OnClick", HookKinds.Touch),
        ("OnTouchEnter", HookKinds.Touch),
        ("OnTouchExit", HookKinds.Touch),
        ("OnDrag", HookKinds.Touch | HookKinds.Drag),
    ];

    public static HookKinds Of(Type type)
    {
        lock (known)
        {
            if (known.TryGetValue(type, out var kinds)) return kinds;
            foreach (var (method, kind) in methods)
                if (Overrides(type, method)) kinds |= kind;
            return known[type] = kinds;
        }
    }

    static bool Overrides(Type type, string method)
    {
        // Looks at one class at a time, so a hook overridden in a middle class counts, while
        // Component's own empty ones do not.
        for (var at = type; at != typeof(Component); at = at!.BaseType)
            if (at!.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is not null)
                return true;
        return false;
    }
}
