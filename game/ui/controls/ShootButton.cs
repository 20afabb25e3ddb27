/// <summary>The button that fires the hero's gun for as long as it is held.</summary>
public sealed class ShootButton : Component
{
    public static bool isHeldDown;

    public static event Action? shootButtonPressed;

    internal static void RaisePressed() => shootButtonPressed.Raise();
}
