using Corvane.UI;

/// <summary>How both fighters of a duel are. In a practice match there is nothing to count.</summary>
public sealed class PvPHUD : UIPanel
{
    const float Size = 92, Width = 2 * PvPPlayerDisplay.Width + 112, Top = 24;

    /// <summary>Above it the two stand beside the health that the hero always shows; below it, under that.</summary>
    const float WideScreen = 1920, BelowVitals = 140;

    static readonly ViewPart Part = new(() => new PvPHUD().Build(), viewName.PvPView);
    static readonly ViewPart Exit = new(() => Screens.Display(new UIPanel(), Spot.TopRight, new(-36, 24), new(Size), null,
        ExitGameModeButton.Build(new(-Size / 2, 0), Size)), viewName.PvPView);

    public readonly PvPPlayerDisplay player1 = new(), player2 = new();

    SceneObject row = null!;

    /// <summary>This device's player stands at the left, whichever of the two it is.</summary>
    public void OnMatchInitalised(PhotonPlayerManager p1, PhotonPlayerManager p2)
    {
        player1.Setup(p1, 1);
        player2.Setup(p2, 2);
        player1.StandAt(isLeft: p1.IsLocalPlayer());
        player2.StandAt(isLeft: !p1.IsLocalPlayer());
        var (left, right) = p1.IsLocalPlayer() ? (player1, player2) : (player2, player1);
        left.Object.SetSiblingIndex(0);
        right.Object.SetSiblingIndex(2);
    }

    public void Refresh()
    {
        player1.Refresh();
        player2.Refresh();
    }

    protected override void OnCreated()
    {
        PvPManager.OnMatchInitialised += OnMatchInitalised;
        PvPManager.OnMatchStatusUpdated += Refresh;
    }

    protected override void OnDestroyed()
    {
        PvPManager.OnMatchInitialised -= OnMatchInitalised;
        PvPManager.OnMatchStatusUpdated -= Refresh;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        row.IsActive = PvPManager.Instance.OrNone() is { IsMatch: true };
        Get<Element>()!.Position = new(0, App.Canvas.Size.X < WideScreen ? BelowVitals : Top);
    }

    SceneObject Build()
    {
        row = new SceneObject("fighters", new Element { Spot = Spot.All, Flow = new Row { Gap = 24, Along = Align.Middle, Across = Align.Start } }).With(
            player1.Build(), new SceneObject("sign", new ImageBox { Image = Icons.Duel, Size = new(64), Color = Style.Text }), player2.Build());
        return Screens.Display(this, Spot.Top, new(0, Top), new(Width, 130), null, row);
    }
}
