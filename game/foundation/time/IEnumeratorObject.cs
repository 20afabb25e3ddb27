/// <summary>The host for the routines of code that has no component of its own. It lives as long as the program.</summary>
public sealed class IEnumeratorObject : Component
{
    public static IEnumeratorObject Instance { get; private set; } = null!;

    protected override void OnCreated()
    {
        Instance = this;
        Object.IsKept = true;
    }
}
