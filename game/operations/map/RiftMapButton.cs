/*
 * Puts a round button into the top right corner of the rift view, which changes to the map view
 * when clicked. Its highlight starts hidden, is switched on when a room is completed, and goes out
 * when ShowRiftMap runs or the run ends. The handlers hang on static events, so OnDestroyed must
 * detach what OnStart attached, or a destroyed button would still be called.
 */
using Corvane.UI;

/// <summary>Opens the map. It shines from the moment that a room is cleared until somebody has looked.</summary>
public sealed class RiftMapButton : Component
{
    const float Size = 92;

    /// <summary>
    /// The panel is 2 * 92 + 20 = 204 wide: two widths of Size and a gap of 20.
    /// </summary>
    static readonly ViewPart Part = new(() => Screens.Display(new UIPanel(), Spot.TopRight, new(-36, 24), new(2 * Size + 20, Size), null,
        new RiftMapButton().Build(), MainMenu.FullMenu()), viewName.riftView);

    readonly Panel highlight = new() { Spot = Spot.All, Size = new(14), Corner = Size, Color = Color.Clear, Border = Style.Accent, BorderWidth = 6,
        Shadow = Style.Accent.WithAlpha(0.6f), ShadowSize = 30, TakesTouch = false };
    /// <summary>
    /// Null until Build has run; both highlight methods rely on it.
    /// </summary>
    SceneObject highlightInstance = null!;

    SceneObject Build()
    {
        highlightInstance = new SceneObject("highlight", highlight, new GlowPulse { glowImage = highlight }) { IsActive = false };
        var button = Parts.Round("map", Icons.Map, Spot.Right, new(-1.5f * Size - 20, 0), Size, new KeyTouch { Key = Key.M });
        button.Get<Button>()!.Clicked.Bind(ShowRiftMap);
        button.Add(new UIInteractionSoundPlayer());
        button.Add(this);
        return button.With(highlightInstance);
    }

    public void ShowHighlight(Room room) => highlightInstance.IsActive = true;
    public void RemoveHighLight() => highlightInstance.IsActive = false;

    public void ShowRiftMap()
    {
        RemoveHighLight();
        ViewManager.instance.ChangeView(viewName.riftMapView);
    }

    protected override void OnStart()
    {
        RiftManager.E_RoomComplete += ShowHighlight;
        RiftManager.E_RiftEnded += RemoveHighLight;
    }

    protected override void OnDestroyed()
    {
        RiftManager.E_RoomComplete -= ShowHighlight;
        RiftManager.E_RiftEnded -= RemoveHighLight;
    }
}
