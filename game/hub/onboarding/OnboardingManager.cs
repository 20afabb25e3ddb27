using Corvane.UI;

/// <summary>
/// Decides what the player sees when its hero has come into the world: the tutorial, or whatever there is to tell. After operations it sends a guide.
/// </summary>
public sealed partial class OnboardingManager : Singleton<OnboardingManager>
{
    const float FadeTime = 0.5f, SecondsToTutorial = 2, FallHeight = 70, FallTime = 0.9f;

    static readonly Template landing = new("Hero Landing", () => new SceneObject("Landing", Effects.SmokePuff(5, Color.Hex("#DCE4F4")).AndEnd()));

    /// <summary>Covers the world, and no screen that may lie over it, when the hero comes into it, and gives it free at once.</summary>
    public readonly Panel fadeViewBlocker = new() { Spot = Spot.All, Order = -1, Color = Style.Ground, TakesTouch = false };

    /// <summary>There while a new player is in the tutorial.</summary>
    public TutorialController? tutorialController;

    /// <summary>This run of the game plays the tutorial.</summary>
    public bool isTutorialSession;

    int timesSpawned;
    Routine? start;

    /// <summary>The player has come through the first operation for the first time, and was not told yet what that brings.</summary>
    public bool CompletedOperation1ThisSession { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        Object.With(new SceneObject("fade", fadeViewBlocker) { IsActive = false });
        PhotonManager.E_OnSpawnLocalPlayer += CheckStartUp;
    }

    protected override void OnDestroyed()
    {
        PhotonManager.E_OnSpawnLocalPlayer -= CheckStartUp;
        base.OnDestroyed();
    }

    void CheckStartUp()
    {
        FadeIn();
        var isFirst = timesSpawned++ == 0;
        if (PlayfabManager.Instance.OrNone() is { HasCompletedTutorial: false }) StartTutorial();
        // Later spawns, after runs and duels, come back to the view that they left.
        else if (isFirst) ViewManager.instance.OrNone()?.InitialView();
    }

    void FadeIn()
    {
        fadeViewBlocker.StopTweens();
        (fadeViewBlocker.Object.IsActive, fadeViewBlocker.Opacity) = (true, 1);
        fadeViewBlocker.FadeTo(0, FadeTime).RealTime().Then(() => fadeViewBlocker.Object.IsActive = false);
    }

    /// <summary>A hero that comes back after a lost connection goes on where it was.</summary>
    void StartTutorial()
    {
        isTutorialSession = true;
        if (!tutorialController.Exists() && start is not { IsOver: false }) start = StartRoutine(BeginTutorial());
    }

    IEnumerator<Wait> BeginTutorial()
    {
        yield return Wait.EndOfFrame;
        PhotonManager.localPlayerManager!.MovePlayer(Hub.ToWorld(0, 0));
        Fall(HeroManager.localHero!);
        yield return Wait.Seconds(SecondsToTutorial);
        tutorialController = new TutorialController();
        tutorialController.E_TutorialFinished.Add(OnTutorialFinished);
        App.Scenes.Add(new SceneObject("Tutorial", tutorialController));
    }

    /// <summary>Nobody has ever seen where new heroes come from.</summary>
    static void Fall(HeroUnit hero)
    {
        var body = hero.character.Place;
        body.LocalPosition = new(0, FallHeight, 0);
        body.LocalMoveTo(default, FallTime).Ease(Ease.InQuad).Delay(FadeTime).Then(() =>
        {
            landing.Create(hero.Place.Position);
            App.Definitions.Find<SoundData>("vehicle_landing")?.PlaySound(hero.Place.Position);
            MainCameraManager.Instance.OrNone()?.ShakeCamera(0.4f, 2, 1);
            hero.character.CharacterAnimation.RollAnimation();
        });
    }

    static void OnTutorialFinished()
    {
        PlayfabManager.Instance.SetTutorialCompleted();
        CustomUINotificationManager.Instance.OrNone()?.Setup();
        // Nobody is to be sold something in the first minute.
        PurchaseHelper.hasShownWelcomeOffer = true;
    }
}
