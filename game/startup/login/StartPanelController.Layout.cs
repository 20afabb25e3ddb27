/*
 * Builds the login screen in code: an area at the bottom that holds the loading bar and the choice
 * of a name, and a set of boxes that cover the screen when something stops the login. The
 * constructor makes the parts and binds buttons and fields to the controller's methods, and Build
 * then puts them into one tree together with the Launcher. Boxes and name panel start inactive, so
 * the loading bar is what shows first. BuildFirstPicture makes a separate picture with the same
 * logo.
 */
using Corvane.UI;

namespace Corvane;

// What lies on the login screen.
public sealed partial class StartPanelController
{
    const float LogoHeight = 150;

    /// <summary>
    /// None of these is null after the constructor. What is shown is a matter of IsActive alone.
    /// </summary>
    public SceneObject _nameSelectionPanel, _loadingBar, _retryConnectionPanel, _serverFaultPanel, _diskFaultPanel, _otherGamePanel, _noAccountPanel,
        _bannedOverlay, updateAppView;
    public CVButton _confirmNameButton, _generateNameButton;
    public TextField _playerNameInputField;

    public Element highlightArea = new Panel
    {
        Spot = Spot.Bottom, Position = new(0, -64), Size = plainArea, Corner = Style.WideCorner, ClipsChildren = true,
        Color = Style.Panel.WithAlpha(0.78f), LowerColor = Style.Ground.WithAlpha(0.86f), Border = Style.Accent.WithAlpha(0.35f),
        Shadow = Color.Black.WithAlpha(0.4f), ShadowSize = 40,
    };

    public Bar _fill = new() { Size = new(0, 22), Margin = 4, Color = Color.Lerp(Style.Accent, Color.White, 0.35f), LowerColor = Style.Accent,
        Ground = Style.Ground.WithAlpha(0.9f) };
    public Label _stateText = Parts.Text("", Style.Body, Style.Text, TypeWeight.SemiBold);
    public Label _playerName = Parts.Text("", Style.Heading, weight: TypeWeight.Bold);
    /// <summary>
    /// Shares the line with the state text, each with a share of 1, and is aligned to the far end.
    /// </summary>
    public Label _playfabIDText = Parts.Text("", Style.Tiny, Style.Quiet.WithAlpha(0.7f));
    public Label _bannedIDText = new() { TypeSize = Style.Small, Color = Style.Warm, Weight = TypeWeight.SemiBold, Size = new(0, 40) };
    /// <summary>
    /// Both boxes for faults have a label of their own for the details, beside the translated
    /// heading and text.
    /// </summary>
    public Label _serverFaultText = Fault(), _diskFaultText = Fault();
    public Label _tipText = Parts.Text("", Style.Small, Style.Quiet);
    public Label _validationErrorText = Parts.Text("", Style.Small, Style.Danger, TypeWeight.SemiBold);

    /// <summary>
    /// Makes the parts but does not join them to a common root. That is left to Build, so a
    /// controller made without it has no screen.
    /// </summary>
    public StartPanelController()
    {
        (_playerName.IsPlain, _playerName.Size, _playfabIDText.Across, _playfabIDText.Share, _stateText.Share) = (true, new(0, 56), Align.End, 1, 1);
        _loadingBar = new SceneObject("loading", new Element { Spot = Spot.All, Flow = new Column { Padding = new(56, 28), Gap = 18, Along = Align.Middle } })
            .With(
            new SceneObject("player", _playerName),
            new SceneObject("state line", new Element { Size = new(0, 40), Flow = new Row { Gap = 20 } })
                .With(new SceneObject("state", _stateText), new SceneObject("id", _playfabIDText)),
            new SceneObject("bar", _fill),
            new SceneObject("tip", _tipText));

        // Submitting the field and pressing "Continue" lead to the same SubmitPlayerName, so a
        // check of the name belongs there and not in either of them.
        var field = Parts.Field("", _ => SubmitPlayerName());
        // Parts.Field gives an outer object with the text field somewhere below it. Size and share
        // are therefore set on the outer one, text size and length on the inner.
        _playerNameInputField = field.GetBelow<TextField>()!;
        (_playerNameInputField.TypeSize, _playerNameInputField.Weight, _playerNameInputField.MaxLength) = (Style.Heading, TypeWeight.Bold, 24);
        _playerNameInputField.Changed += OnPlayerNameEdited;
        // The marker goes on the object of the text field itself, not on the frame around it.
        _playerNameInputField.Object.Add(new PlayerNameInputField());
        (field.Get<Element>()!.Share, field.Get<Element>()!.Size) = (1, new(0, Style.Tap));
        var (generate, confirm) = (Parts.Button("AnotherName", SetRandomUsername, icon: Icons.Dice, isRepeated: true),
            Parts.Button("Continue", SubmitPlayerName, isMain: true, isRepeated: true));
        (_generateNameButton, _confirmNameButton) = (generate.Get<CVButton>()!, confirm.Get<CVButton>()!);
        // Fills the same area as the loading bar. The line for errors keeps its height of 34 while
        // the error in it is inactive, so the rest does not jump when one appears.
        _nameSelectionPanel = new SceneObject("name",
            new Element { Spot = Spot.All, Flow = new Column { Padding = new(56, 36), Gap = 22, Along = Align.Middle } }) { IsActive = false }.With(
            Parts.Words("ChooseName", Style.Heading, weight: TypeWeight.Bold),
            Parts.Words("ChooseName_text", Style.Small, Style.Quiet),
            Parts.Row(field, generate, confirm),
            new SceneObject("error line", new Element { Size = new(0, 34), Flow = new Row() })
                .With(new SceneObject("error", _validationErrorText) { IsActive = false }));
        _validationErrorText.FitsWidth = true;

        // The first word names the object and is also the key of its texts: "NoServer" for the
        // heading and "NoServer_text" below it. Renaming it means renaming both texts.
        _retryConnectionPanel = Box("NoServer", Icons.Warning, Style.Warm, QuitOrRetry());
        _serverFaultPanel = Box("ServerFault", Icons.Warning, Style.Warm, new SceneObject("fault", _serverFaultText), QuitOrRetry());
        _diskFaultPanel = Box("DiskFault", Icons.Warning, Style.Warm, new SceneObject("fault", _diskFaultText), QuitOrRetry());
        _otherGamePanel = Box("OtherGame", Icons.Warning, Style.Warm, QuitOrRetry());
        _noAccountPanel = Box("NoAccount", Icons.Warning, Style.Warm, QuitOrRetry());
        // A ban and a needed update offer only "Quit", unlike the five boxes above, which can also
        // try again.
        _bannedOverlay = Box("Banned", Icons.Lock, Style.Danger, new SceneObject("id", _bannedIDText),
            Parts.Pair(Parts.Button("Quit", App.Quit, isMain: true)));
        updateAppView = Box("UpdateNeeded", Icons.Arrow, Style.Accent, Parts.Pair(Parts.Button("Quit", App.Quit, isMain: true)));

        // Makes new buttons at each call, so that each of the five boxes has its own pair in its
        // own place in the tree.
        SceneObject QuitOrRetry() =>
            Parts.Pair(Parts.Button("Quit", App.Quit), Parts.Button("TryAgain", OnRetryLoginPressed, isMain: true, isRepeated: true));
    }

    /// <summary>The whole screen, to be put into the first scene.</summary>
    public static SceneObject Build()
    {
        var screen = new StartPanelController();
        // Starts empty. The VersionDisplay that sits on the same object below is given this label
        // as its versionText.
        var version = Parts.Text("", Style.Tiny, Style.Text.WithAlpha(0.6f));
        (version.Spot, version.Position, version.Size, version.Across) = (Spot.TopRight, new(-40, 28), new(500, 30), Align.End);
        // Both panels spread over the whole area, so only one of them should be active at a time.
        var area = new SceneObject("area", screen.highlightArea).With(screen._loadingBar, screen._nameSelectionPanel);
        // The controller and the Launcher sit on the root, outside the panels, so hiding a panel
        // does not deactivate them. The Launcher gets the area and the object of the tip line to
        // work with.
        return new SceneObject("Login", new Element { Spot = Spot.All }, screen, new Launcher { controlPanel = area, progressLabel = screen._tipText.Object })
            .With(
            BuildLogo(), new SceneObject("version", version, new VersionDisplay { versionText = version }), area,
            screen._retryConnectionPanel, screen._serverFaultPanel, screen._diskFaultPanel, screen._otherGamePanel, screen._noAccountPanel,
            screen._bannedOverlay, screen.updateAppView);
    }

    /// <summary>
    /// The game's name alone, where it will stand on the screen: it is there before anything else is loaded, and goes when the first scene comes.
    /// </summary>
    public static SceneObject BuildFirstPicture() =>
        new SceneObject("First Picture", new Panel { Spot = Spot.All, Color = Color.Hex("#6472B8"), LowerColor = Color.Hex("#D9AFC4") }).With(BuildLogo());

    static SceneObject BuildLogo()
    {
        // Both the first picture and the login screen take the logo from here, with the same
        // height and place. It therefore does not move when one gives way to the other.
        var logo = Wordmark.Build(LogoHeight);
        (logo.Get<Element>()!.Spot, logo.Get<Element>()!.Position) = (Spot.Top, new(0, 120));
        return logo;
    }

    /// <summary>What the machine says itself.</summary>
    static Label Fault() => new() { TypeSize = Style.Small, Color = Style.Warm, IsPlain = true, Wraps = true, FitsHeight = true };

    /// <summary>Something that has to be said before anything else can go on.</summary>
    static SceneObject Box(string name, Icon icon, Color color, params ReadOnlySpan<SceneObject> rest)
    {
        // The width is fixed at 860, while the height of 0 is only a start: FitsHeight lets the
        // box grow with its wrapped texts and with whatever is passed in rest.
        var box = Parts.Panel();
        (box.Size, box.FitsHeight, box.Border, box.BorderWidth) = (new(860, 0), true, color.WithAlpha(0.7f), 3);
        box.Flow = new Column { Padding = new(52, 44), Gap = 24 };
        // The outer panel covers the whole screen with a dark, half clear ground, and the box lies
        // within it. Since the outer object is what is returned, switching it hides or shows both
        // at once.
        return new SceneObject(name, new Panel { Spot = Spot.All, Color = Style.Ground.WithAlpha(0.7f) }) { IsActive = false }.With(
            new SceneObject("box", box).With(
                new SceneObject("sign", new Element { Size = new(0, 84), Flow = new Row { Along = Align.Middle } })
                    .With(new SceneObject("icon", new ImageBox { Image = icon, Color = color, Size = new(84) })),
                Middle(Parts.Words(name, Style.Heading, weight: TypeWeight.Bold, wraps: true)),
                Middle(Parts.Words(name + "_text", Style.Body, Style.Quiet, wraps: true))).With(rest));

        static SceneObject Middle(SceneObject words)
        {
            words.Get<Label>()!.Across = Align.Middle;
            return words;
        }
    }
}
