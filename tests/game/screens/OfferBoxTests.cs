/*
 * Checks that the player gets back into play when an offer and some other event meet over the
 * crafting view. Each case picks one event and whether the offer is already open or is still being
 * asked for when the event comes. Bring causes the event, then Enter and Escape are pressed in
 * turn until IsPlaying holds or the rounds run out. At the end the view must fit the current game
 * mode and nothing of another view may still be shown.
 */
namespace Corvane.Tests;

/// <summary>Something comes while an offer lies over the workbench, or has just been asked for.</summary>
public sealed class OfferBoxTests : BackendTest
{
    public OfferBoxTests()
    {
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        // Marks the welcome offer as shown already, so that the offer under test is the one from
        // ShowWhereToFind.
        PurchaseHelper.hasShownWelcomeOffer = true;
        WayIntoHub.Play();
        FinishLogin();
        Play(3);
        Views.ChangeView(viewName.craftingView);
        Play(1);
    }

    static ViewManager Views => ViewManager.instance;
    /// <summary>
    /// The view alone is not enough: it may fit the mode while a change of view or a reconnection
    /// is still going on.
    /// </summary>
    static bool IsPlaying => Views.CurrentView!.name == Game.CurrentGameMode.ToView() && ViewManager.IsAtRest && !Views.IsReconnecting;

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Quit();
        base.Dispose();
    }

    [Theory]
    [InlineData("prize", true)]
    [InlineData("prize", false)]
    [InlineData("level", true)]
    [InlineData("level", false)]
    [InlineData("operation", true)]
    [InlineData("operation", false)]
    [InlineData("duel", true)]
    [InlineData("duel", false)]
    [InlineData("death", true)]
    [InlineData("death", false)]
    [InlineData("lost connection", true)]
    [InlineData("lost connection", false)]
    public void Whatever_comes_leads_back_into_play(string what, bool isOpen)
    {
        Offer();
        if (isOpen) Play(1);
        Bring(what);
        // If the offer is not open yet, it is asked for six more times, a tenth of a second apart,
        // so that the requests fall into different moments of the event's own change of view.
        for (var time = 0; time < 6 && !isOpen; time++)
        {
            Play(0.1f);
            Offer();
        }
        Play(4);
        // Allows up to 60 rounds of about half a second. The keys alternate because one dialog may
        // want Enter and another Escape.
        for (var time = 0; time < 60 && !IsPlaying; time++)
        {
            LoadingScreen.Instance.OnFinishedLoading();
            Press(time % 2 == 0 ? Key.Enter : Key.Escape);
            Play(0.5f);
        }
        Assert.Equal(Game.CurrentGameMode.ToView(), Views.CurrentView!.name);
        // Elements of the current view are taken out because another view may list them too.
        Assert.Empty(Views.views.SelectMany(view => view.elements).Where(element => element.IsShown).Except(Views.CurrentView.elements));
    }

    static void Offer() => PurchaseHelper.Instance.ShowWhereToFind();

    void Bring(string what)
    {
        // Kept from before the event, so that the reconnection below can tell the new hero from
        // the old one.
        var hero = HeroManager.localHero!;
        switch (what)
        {
            case "prize": PrizeManager.Instance.ShowPrizes([PlayerPrizeReward.BuildPrize("SD", 10)]); break;
            case "level": App.Scenes.FindAll<LevelUpScreen>().Single().ClassLevelUp(null!); break;
            case "operation": RiftManager.Instance.InitialiseRift(10); break;
            case "duel":
                PvPManager.Instance.StartAIMatch();
                PvPIntroPanel.Instance.StartIntro(PhotonManager.localPlayerManager!, PhotonManager.localPlayerManager!);
                break;
            case "death":
                hero.RemoveInvunerability();
                hero.Die();
                break;
            default:
                StopServer();
                // The server may start again only after the loss was noticed; otherwise the
                // reconnection would not be tested.
                Patience.Until(() => Views.IsReconnecting, () => App.RunFrame(1 / 30f));
                StartServer();
                Patience.Until(() => HeroManager.localHero.Exists() && HeroManager.localHero != hero, () => App.RunFrame(1 / 30f));
                break;
        }
    }

    static void Press(Key key)
    {
        App.Touches.Keys.Press(key);
        // The key stays down for one frame, so that the app sees it pressed.
        App.RunFrame(1 / 30f);
        App.Touches.Keys.Lift(key);
    }

    static void Play(float seconds)
    {
        // Time passes in whole frames, so a remainder shorter than a frame still runs a full one.
        for (; seconds > 0; seconds -= 1 / 30f) App.RunFrame(1 / 30f);
    }
}
