/// <summary>Knows which pad of the hub offers something to the local hero.</summary>
public static class ActionManager
{
    /// <summary>Nothing is offered any more, be it that the hero left the pad or that it was taken elsewhere.</summary>
    public static Action? NoItemsSet;
}
