/// <summary>Knows the pad that the local hero stands on. Of several that overlap it is the one entered last.</summary>
public static class ActionManager
{
    public static event Action<InteractiveItem>? OnNewItemSet;

    /// <summary>Nothing is offered any more, be it that the hero left the pad or that it was taken elsewhere.</summary>
    public static Action? NoItemsSet;

    public static InteractiveItem? CurrentItem { get; private set; }

    public static void SetCurrent(InteractiveItem newItem)
    {
        if (CurrentItem == newItem) return;
        CurrentItem = newItem;
        OnNewItemSet.Raise(newItem);
    }

    /// <summary>For a hero that was taken away and is back on the pad before anybody noticed.</summary>
    public static void OfferAgain()
    {
        if (CurrentItem is { } item) OnNewItemSet.Raise(item);
    }

    public static void RemoveItem(InteractiveItem item)
    {
        if (CurrentItem != item) return;
        CurrentItem = null;
        NoItemsSet.Raise();
    }
}
