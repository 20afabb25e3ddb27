namespace Corvane.Engine;

/// <summary>
/// The one way to raise an event: the listeners present at the start, in order of subscription, each guarded, without garbage.
/// Nobody listening is no error.
/// </summary>
public static class EventExtensions
{
    public static void Raise(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(); } catch (Exception e) { Log.Error(e, listener.Target); }
    }

    public static void Raise<T>(this Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(value); } catch (Exception e) { Log.Error(e, listener.Target); }
    }

    public static void Raise<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(first, second); } catch (Exception e) { Log.Error(e, listener.Target); }
    }

    public static void Raise<T1, T2, T3>(this Action<T1, T2, T3>? listeners, T1 first, T2 second, T3 third)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try { listener(first, second, third); } catch (Exception e) { Log.Error(e, listener.Target); }
    }
}
