using Corvane.UI;

/// <summary>
/// Comes when the local hero lies dead, and shows the ways on around it. Operations allow one revive, which brings an upgrade; everywhere else, and after it,
/// the hero goes back to where it came from.
/// </summary>
public sealed class DeathScreen : UIPanel
{
    const float SecondsToMainView = 1;

    static readonly ViewPart Part = new(() => new DeathScreen().Build(), viewName.deathOptionsView);

    /// <summary>All that belongs to the revive.</summary>
    public SceneObject reviveButtonObject = null!;

    public SceneObject randomBuffEffect = null!;
    public readonly ImageBox reviveIcon = new() { Size = new(40), Color = Style.Ground };
    public Image adSprite = Icons.Film, premiumSprite = Icons.Star;
    public readonly Label reviveText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Ground, FitsWidth = true, Size = new(0, 40) };

    readonly RewardedAdsButton revive = new();
    readonly SceneObject goBack;

    /// <summary>Presses the only way on. Beside a revive it would end a run by a slip.</summary>
    readonly KeyTouch goBackKey = new() { Key = Key.Enter };

    public DeathScreen()
    {
        goBack = Parts.Button("Checkpoint", GoToCheckpoint, icon: Icons.Marker);
        goBack.Add(goBackKey);
    }

    SceneObject Build()
    {
        randomBuffEffect = new RandomBuffUIEffect().Build();
        randomBuffEffect.IsActive = false;
        var button = Parts.MainButton(revive.myButton, new SceneObject("icon", reviveIcon), new SceneObject("text", reviveText)).ByEnter();
        button.Add(revive);
        reviveButtonObject = Parts.Card(Parts.Row(randomBuffEffect, Parts.Column(Parts.Words("Revive", Style.Heading, weight: TypeWeight.Bold),
            Parts.Words("ReviveHint", Style.Small, Style.Quiet)).Wide()), button);
        var title = Parts.Words(viewName.deathOptionsView.ToString(), Style.Display, weight: TypeWeight.Bold);
        title.Get<Label>()!.Outline = Style.Ground.WithAlpha(0.7f);
        return new SceneObject("DeathScreen", new Element { Spot = Spot.All, Order = 2, TakesTouch = true },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.5f } }, this, new CoversSigns()).With(
            new SceneObject("dusk",
                new Panel { Spot = Spot.All, Size = new(1200), Color = Style.Ground.WithAlpha(0.2f),
                    LowerColor = Color.Lerp(Style.Ground, Style.Danger, 0.16f).WithAlpha(0.96f) }),
            new SceneObject("words",
                new Element { Spot = Spot.Top, Position = new(0, 120), Size = new(1000, 120), Flow = new Row { Gap = 32, Along = Align.Middle } }).With(
                new SceneObject("skull", new ImageBox { Image = Icons.Skull, Size = new(104), Color = Style.Danger }), title),
            new SceneObject("ways",
                new Element { Spot = Spot.Bottom, Position = new(0, -72), Size = new(720, 0), FitsHeight = true, Flow = new Column { Gap = 24 } }).With(
                reviveButtonObject, goBack));
    }

    /// <summary>Leaves the place of death in the way that the game mode has for it.</summary>
    public void GoToCheckpoint()
    {
        switch (Game.CurrentGameMode)
        {
            case GameMode.Operation: RiftManager.Instance.ExitRift(); break;
            case GameMode.Arena: ArenaManager.Instance.ExitArena(forcedQuit: false); break;
            case GameMode.Pvp: PvPManager.Instance.RespawnPlayer(); break;
            default:
                HeroManager.Instance.TeleportPlayerHome(reviveOnFinish: true);
                StartRoutine(ReturnToMainView());
                break;
        }
        HeroUnit.PlayerRevivedAtBase.Raise(HeroManager.localHero!, true);
    }

    protected override void OnInAnimationsStart()
    {
        base.OnInAnimationsStart();
        reviveButtonObject.IsActive = Game.CurrentGameMode == GameMode.Operation && RiftManager.Instance.OrNone() is { PaidSecondChance: true };
        goBackKey.IsEnabled = !reviveButtonObject.IsActive;
        goBack.GetBelow<Label>()!.Text = CVLocalization.GetTranslation(Game.InBuffXpMode ? "ToResults" : "Checkpoint");
        randomBuffEffect.IsActive = true;
        var isFree = PlayfabManager.PlayerHasPremiumPass;
        reviveText.Text = CVLocalization.GetTranslation(isFree ? "Free" : "Watch ad");
        reviveIcon.Image = isFree ? premiumSprite : adSprite;
        ViewManager.instance.SetViewBlocker(false);
    }

    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        randomBuffEffect.IsActive = false;
    }

    /// <summary>Death is nothing to come back to, so it is not kept on the way there.</summary>
    static IEnumerator<Wait> ReturnToMainView()
    {
        yield return Wait.Seconds(SecondsToMainView);
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        // Whoever was searching may have found an opponent meanwhile.
        if (Game.CurrentGameMode != GameMode.FreeRoam) yield break;
        ViewManager.instance.ClearViewStack();
        ViewManager.instance.ChangeView(viewName.mainView, addCurrentToStack: false);
    }
}
