using Corvane.UI;

/// <summary>Shows the vehicle that comes when the hero calls, and leads to its place in the hangar.</summary>
public sealed class VehiclePanelEntry : Component
{
    public SceneObject Build(Spot spot, Vector2 position) =>
        new("ride", new Element { Spot = spot, Position = position, Size = new(148), Flow = new Row() }, this);

    /// <summary>The hangar is closed in a run, and as long as the tutorial lasts.</summary>
    public void UpdateDisplay()
    {
        var isOpen = !Game.InBuffXpMode && PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: true };
        VehicleData[] shown = isOpen && DataStore.VehicleLookup[VehicleManager.serverData.vehicleID] is { } ride ? [ride] : [];
        Object.Fill(shown, vehicle => Parts.Tile(vehicle.icon, vehicle.rarityData.color, pressed: () => OpenPanelWithFocus(vehicle)));
    }

    public static void OpenPanelWithFocus(VehicleData data) => VehiclePanel.OpenWithFocus(data.localItemID);
}
