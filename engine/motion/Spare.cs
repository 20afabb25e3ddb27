namespace Corvane.Engine;

/// <summary>Motions of a kind that are not in use, so that starting one makes no garbage.</summary>
static class Spare<T> where T : Motion, new()
{
    static readonly Stack<T> waiting = [];

    public static T Take() => waiting.TryPop(out var motion) ? motion : new T();

    public static void Give(T motion) => waiting.Push(motion);
}
