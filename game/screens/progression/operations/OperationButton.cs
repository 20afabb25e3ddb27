/*
 * Puts a button on the main view that leads to the operations, by click or by the O key, with the
 * player's highest level of the season beside its title. Build makes the button and keeps it in a
 * field. Look then shows or hides it according to PhotonManager.isSearching, each time the view
 * animates in and each time a player joins a room.
 */
using Corvane.UI;

/// <summary>
/// Leads from the hub to the operations, and says how far the player got in this season. It is away while an opponent for a duel is looked for.
/// </summary>
public sealed class OperationButton : UIPanel
{
    static readonly ViewPart Part = new(() => new OperationButton().Build(), viewName.mainView);

    public readonly Label operationNumber = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Legendary, FitsWidth = true,
        Size = new(0, 36) };

    /// <summary>
    /// Set by Build, so Look must not run before it.
    /// </summary>
    SceneObject parentObject = null!;

    /// <summary>
    /// The event is static and would keep a destroyed panel reachable, so OnDestroyed has to take
    /// off the same handler.
    /// </summary>
    protected override void OnCreated() => PhotonManager.E_OnPlayerJoinedRoom += Look;
    protected override void OnDestroyed() => PhotonManager.E_OnPlayerJoinedRoom -= Look;

    protected override void OnInAnimationsStart()
    {
        base.OnInAnimationsStart();
        // Read anew whenever the view comes in, since the level may have risen meanwhile; without
        // a PlayerManager it reads 0.
        operationNumber.Text = $"{PlayerManager.Instance.OrNone()?.HighestCurrentSeasonOperationLevel ?? 0}";
        Look();
    }

    SceneObject Build()
    {
        var ground = new Panel
        {
            Spot = Spot.All, Corner = 44, Color = Color.Lerp(Style.Panel, Style.Epic, 0.4f).WithAlpha(0.85f), LowerColor = Style.Panel.WithAlpha(0.85f),
            Border = Style.Epic.WithAlpha(0.8f), BorderWidth = 3,
            Shadow = Color.Black.WithAlpha(0.3f), ShadowSize = 16, ShadowDrop = 4, Flow = new Row { Gap = 16, Padding = new(24, 0) },
        };
        parentObject = new SceneObject("button", ground, new KeyTouch { Key = Key.O }, new CVButton { disableAfterClick = false },
            new ChangeView { changeToView = viewName.riftEntryView }, new UIInteractionSoundPlayer(), new CoversSigns()).With(
            new SceneObject("sign", new ImageBox { Image = Icons.Blades, Size = new(44), Color = Color.Lerp(Style.Epic, Color.White, 0.6f) }),
            Parts.Words(nameof(viewName.riftEntryView), weight: TypeWeight.Bold),
            new SceneObject("room", new Element { Share = 1 }), new SceneObject("best", operationNumber));
        parentObject.With(Parts.KeyCap(Key.O));
        // Finds the key cap by its name, so the line before must have added it.
        parentObject.Find("key")!.Get<Element>()!.IsFree = true;
        return Screens.Display(this, Spot.TopLeft, new(36, 176), new(340, 88), null, parentObject);
    }

    /// <summary>A search may end while the hub is in view.</summary>
    void Look() => parentObject.IsActive = !PhotonManager.isSearching;
}
