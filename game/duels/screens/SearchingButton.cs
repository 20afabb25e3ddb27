/*
 * Shows a button over the main view while PhotonManager is searching; a click leads to the PvP
 * menu. Look decides whether the button is there, both when the panel comes in and when a player
 * has joined a room, and then has SetState choose the words and the frame.
 */
using Corvane.UI;

/// <summary>Reminds the player in the hub that an opponent is being looked for, and leads to where that can be called off.</summary>
public sealed class SearchingButton : UIPanel
{
    static readonly ViewPart Part = new(() => new SearchingButton().Build(), viewName.mainView);

    public readonly Label text = Parts.Text("", Style.Small, weight: TypeWeight.Bold);
    public readonly Panel backingImage =
        new() { Spot = Spot.All, Corner = 32, Color = Style.Panel, BorderWidth = 3, Flow = new Row { Gap = 14, Padding = new(24, 0), Along = Align.Middle } };
    public Color defaultFrame = Style.Accent, foundFrame = Style.Danger;

    /// <summary>
    /// Set by Build, which has to run before Look.
    /// </summary>
    SceneObject parentObject = null!;

    public void SetState()
    {
        text.Text = CVLocalization.GetTranslation(PhotonManager.isSearching ? "Searching" : "Match Found");
        backingImage.Border = PhotonManager.isSearching ? defaultFrame : foundFrame;
    }

    protected override void OnCreated()
    {
        PhotonManager.E_OnMatchFound += OnMatchFound;
        PhotonManager.E_OnPlayerJoinedRoom += Look;
    }

    /// <summary>
    /// The events are static: without this, PhotonManager would hold on to the panel and go on
    /// calling it.
    /// </summary>
    protected override void OnDestroyed()
    {
        PhotonManager.E_OnMatchFound -= OnMatchFound;
        PhotonManager.E_OnPlayerJoinedRoom -= Look;
    }

    protected override void OnInAnimationsStart()
    {
        base.OnInAnimationsStart();
        Look();
    }

    SceneObject Build()
    {
        text.FitsWidth = true;
        parentObject = new SceneObject("search", backingImage, new CVButton { disableAfterClick = false },
            new ChangeView { changeToView = viewName.PvPMenuView }, new UIInteractionSoundPlayer()) { IsActive = false }.With(
            new SceneObject("sign", new ImageBox { Image = Icons.Duel, Size = new(34), Color = Style.Text }), new SceneObject("text", text));
        return Screens.Display(this, Spot.Top, new(0, 172), new(280, 64), null, parentObject);
    }

    /// <summary>
    /// Leaves the button's visibility alone. Look would hide it once isSearching is false, and
    /// "Match Found" would not be seen.
    /// </summary>
    void OnMatchFound() => SetState();

    /// <summary>A new search begins as one, whatever came of the last.</summary>
    void Look()
    {
        parentObject.IsActive = PhotonManager.isSearching;
        SetState();
    }
}
