/*
 * Shows the vehicle cards in a carousel, with a robot host beside it that greets each vehicle.
 * Build connects the store content with the carousel; each opening refreshes the cards, refills
 * the tiles and then, if OpenWithFocus left an id, goes to that vehicle. Comment drops the shown
 * vehicle onto its table and lets the host speak, both on opening and whenever the carousel
 * changes.
 */
using Corvane.UI;

/// <summary>The hangar: every vehicle that there is, to be bought, chosen and upgraded.</summary>
public sealed class VehiclePanel : UIPanel
{
    static readonly ViewPart Part = new(() => new VehiclePanel().Build(), viewName.vehicleView);

    /// <summary>The vehicle that the next opening shows; none for the one that was shown last.</summary>
    static string focusItemID = "";

    public readonly StoreContent storeContent = new("VEHICLE_STORE");
    public readonly Carousel content = new();

    readonly RobotHost host = new(VehiclesBot.look) { Distance = 24 };

    IEnumerable<VehicleModule> Modules => storeContent.ModuleList.OfType<VehicleModule>();

    /// <summary>Leads to a certain vehicle.</summary>
    public static void OpenWithFocus(string vehicleID)
    {
        // Has to be stored before the view changes, since OnPanelOpen reads it.
        focusItemID = vehicleID;
        ViewManager.instance.ChangeView(viewName.vehicleView);
    }

    void GoToEntry()
    {
        // FindIndex gives -1 for an id that is not in the store, and Max turns that into the first
        // card.
        content.GoTo(Math.Max(0, storeContent.ModuleList.FindIndex(module => module.catalogItem?.ItemId == focusItemID)));
        // Used up, so that the next plain opening stays where the player was.
        focusItemID = "";
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        storeContent.RefreshModules();
        content.ShowTiles(Modules.Select(module => module.data));
        if (focusItemID.Length > 0) GoToEntry();
        Comment();
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        if (PlayfabManager.Instance.Exists()) VehicleManager.PushVehicleState(false);
    }

    void Comment()
    {
        // With no card at the carousel's index, as in an empty store, nothing lands and nothing is
        // said.
        if (Modules.ElementAtOrDefault(content.Index) is not { } shown) return;
        shown.Land();
        host.Say($"VehiclesHello_{shown.data.Id}");
    }

    SceneObject Build()
    {
        storeContent.parentTransform = content.Cards;
        content.Cards.Add(storeContent);
        content.Changed += _ => Comment();
        var screen = Screens.Full(viewName.vehicleView, this, host.BuildBeside(Hangar.Build(), content.Build()));
        screen.Find("row")!.With(new SceneObject("room", new Element { Share = 1 }), new CoinsPanel().Build());
        return screen;
    }
}
