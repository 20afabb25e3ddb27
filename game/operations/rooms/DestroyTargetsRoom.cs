/// <summary>A room full of targets that only a vehicle can reach in time.</summary>
public sealed class DestroyTargetsRoom : Room
{
    public static Action? SE_OnAllTargetsDestroyed;
}
