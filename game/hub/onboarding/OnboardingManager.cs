/// <summary>Decides what the player sees when its hero has come into the world.</summary>
public sealed class OnboardingManager : Singleton<OnboardingManager>
{
    /// <summary>This run of the game plays the tutorial.</summary>
    public bool isTutorialSession;

    /// <summary>The player has come through the first operation for the first time.</summary>
    public bool CompletedOperation1ThisSession { get; set; }

    int timesSpawned;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance == this) PhotonManager.E_OnSpawnLocalPlayer += CheckStartUp;
    }

    protected override void OnDestroyed()
    {
        PhotonManager.E_OnSpawnLocalPlayer -= CheckStartUp;
        base.OnDestroyed();
    }

    /// <summary>Later spawns, after runs and duels, come back to the view that they left.</summary>
    void CheckStartUp()
    {
        if (timesSpawned++ > 0) return;
        FinishTutorial();
        ViewManager.instance.OrNone()?.InitialView();
    }

    /// <summary>There is none to play yet. Whoever is still in it would lose everything with each login.</summary>
    static void FinishTutorial()
    {
        if (PlayfabManager.Instance.OrNone() is not { HasCompletedTutorial: false } account) return;
        account.SetTutorialCompleted();
        _SCRIPTS.Controllers.QuestObjectManager.Instance.OrNone()?.LoadObjectsAndActivateQuests();
        CustomUINotificationManager.Instance.OrNone()?.Setup();
        // Nobody is to be sold something in the first minute.
        PurchaseHelper.hasShownWelcomeOffer = true;
    }
}
