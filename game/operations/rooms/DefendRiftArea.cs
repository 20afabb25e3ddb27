/// <summary>A zone that the hero has to hold.</summary>
public sealed class DefendRiftArea : Component
{
    /// <summary>The zone is finished; the hero has left it before that.</summary>
    public static Action? SE_AreaComplete, SE_LeftArea;
}
