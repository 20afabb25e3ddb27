/// <summary>An obelisk with the zones that wake it.</summary>
public sealed class ObeliskArea : Component
{
    public static Action? OnAreaCompleted;
}
