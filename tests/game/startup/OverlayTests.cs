/*
 * Plays the screens that cover the game while it loads, changes rooms or looks for an opponent,
 * and checks when they open, when they wait and when they let go. Callbacks made by Do write a
 * word into one list, so its order shows which steps happened and how often. Time passes only
 * through the app's run calls, so the seconds between two steps decide what a check can see.
 */
namespace Corvane.Tests;

public sealed class OverlayTests : CanvasTest
{
    readonly List<string> done = [];

    public OverlayTests()
    {
        PhotonManager.USE_PHOTON = true;
        App.Scenes.Add(new SceneObject("rooms", new PhotonManager()));
        App.Scenes.Add(TransitionScreen.Build());
    }

    static LoadingScreen Loading => LoadingScreen.Instance;
    static TransitionScreen Transition => TransitionScreen.Instance;

    public override void Dispose()
    {
        // One test turns this static switch off, and it would stay off for the tests that follow.
        PhotonManager.USE_PHOTON = true;
        base.Dispose();
    }

    Action Do(string what) => () => done.Add(what);

    [Fact]
    public void The_loading_screen_waits_for_its_time_for_the_room_and_for_the_player()
    {
        Loading.ShowLoadingScreen(Do("started"), Do("finished"), Do("covered"));
        App.RunFor(0.5f);
        Loading.HasCompletedLoading = true;
        App.RunFor(1.3f);
        // Loading is complete, but only 1.8 seconds have passed, so going on has no effect yet and
        // no prompt is shown.
        Loading.OnFinishedLoading();
        Assert.Equal(["started", "covered"], done);
        Assert.Equal("", Loading.loadingText.Text);
        App.RunFor(1);
        Assert.Equal(CVLocalization.GetTranslation("Press to Continue"), Loading.loadingText.Text);
        Tap(Loading.Get<Element>()!);
        // The tap has already gone on; a second request must not run the callback again.
        Loading.OnFinishedLoading();
        Assert.Equal(["started", "covered", "finished"], done);
    }

    /// <summary>Prizes of a quest that was collected just before, or a screen that somebody left behind.</summary>
    [Fact]
    public void What_opens_by_itself_waits_until_the_player_has_arrived()
    {
        var views = ViewManager.instance;
        Loading.ShowLoadingScreen(null, () => views.ChangeViewWhenFree(viewName.riftView), null);
        App.RunFor(1);
        // Three ways to leave the loading screen: a direct change, a step back and a view that
        // waits its turn. None may take effect before the player goes on.
        views.ChangeView(viewName.shopView);
        views.GoToPreviousView();
        views.ChangeViewWhenFree(viewName.purchaseHelperView, viewChangedCallback: Do("offered"));
        App.RunFor(5);
        Assert.Equal((viewName.loadingView, 0), (views.CurrentView!.name, done.Count));
        Loading.HasCompletedLoading = true;
        App.RunFor(1);
        // The waiting view keeps the manager from being at rest, although loading is complete.
        Assert.False(ViewManager.IsAtRest);
        Loading.OnFinishedLoading();
        App.RunFor(2);
        Assert.Equal(["offered"], done);
        Assert.True(ViewManager.IsAtRest);
    }

    [Fact]
    public void Enter_goes_on_while_the_key_that_fires_is_held()
    {
        var keys = App.Touches.Keys;
        Loading.ShowLoadingScreen(null, Do("finished"), null);
        App.RunFor(1.5f);
        // Space is never lifted, so Enter has to count as a fresh press while another key is down.
        keys.Press(Key.Space);
        Loading.HasCompletedLoading = true;
        App.RunFor(1.5f);
        keys.Press(Key.Enter);
        App.RunFor(0.1f);
        keys.Lift(Key.Enter);
        App.RunFor(0.1f);
        Assert.Equal(["finished"], done);
    }

    /// <summary>What was asked for then would happen to a hero that is about to be replaced.</summary>
    [Fact]
    public void While_the_connection_is_lost_nobody_goes_on()
    {
        var keys = App.Touches.Keys;
        Loading.ShowLoadingScreen(null, Do("finished"), null);
        Loading.HasCompletedLoading = true;
        App.RunFor(3);
        keys.Press(Key.W);
        ViewManager.instance.ShowReconnectingView();
        // The reconnecting view lets go of W, which was pressed just before and never lifted.
        Assert.False(keys.IsAnyHeld);
        Try();
        App.RunFor(1);
        // Tried at once and again a second later, so both the opening of the view and its resting
        // state are covered.
        Try();
        Assert.Empty(done);
        ViewManager.instance.HideReconnectingView();
        App.RunFor(1);
        Try();
        // Try sends a key press and also a tap, yet the callback runs once.
        Assert.Equal(["finished"], done);

        void Try()
        {
            keys.Press(Key.Enter);
            App.RunFor(0.05f);
            keys.Lift(Key.Enter);
            App.RunFor(0.05f);
            Tap(Loading.Get<Element>()!);
        }
    }

    [Fact]
    public void Each_loading_screen_shows_the_next_page_also_after_a_restart()
    {
        var shown = new List<int>();
        // 99 lies beyond the last page, so the count starts at page 0. Five openings give 0, 1, 2,
        // 3 and 0 again, and the stored number is then 1, the page that comes next.
        App.Preferences.Set("INDEX_KEY", 99);
        for (var i = 0; i < 5; i++)
        {
            Open(viewName.loadingView);
            shown.Add(Loading.viewContent.FindIndex(page => page.IsActive));
            Open(viewName.mainView);
        }
        Assert.Equal([0, 1, 2, 3, 0], shown);
        Assert.Equal(1, App.Preferences.Whole("INDEX_KEY", 0));
    }

    [Fact]
    public void A_transition_that_follows_another_at_once_ends_too()
    {
        Transition.ShowTransition(Do("started"), Do("finished"), Do("covered"), hasLoadingCompleted: true);
        // The cover is not complete after 0.9 seconds; after 3.1 seconds the transition has
        // covered the screen and ended.
        App.RunFor(0.9f);
        Assert.Equal(["started"], done);
        App.RunFor(2.2f);
        Assert.Equal(["started", "covered", "finished"], done);

        App.RunFor(2);
        Transition.ShowTransition(null, Do("finished again"), null, hasLoadingCompleted: false);
        // Without completed loading the transition holds for six seconds and more, until a spawned
        // player releases it.
        App.RunFor(6);
        Assert.False(Transition.canvas.IsHidden);
        TransitionScreen.OnPlayerSpawned(PhotonRoomType.MULTIPLAYER);
        App.RunFor(1.2f);
        Assert.Equal("finished again", done[^1]);
        Assert.True(Transition.canvas.IsHidden);
    }

    [Fact]
    public void Without_rooms_nothing_waits_for_one()
    {
        PhotonManager.USE_PHOTON = false;
        // Loading is not reported as complete here or for the loading screen below, yet both
        // finish, since there is no room to wait for.
        Transition.ShowTransition(null, Do("out"), null, hasLoadingCompleted: false);
        App.RunFor(3.2f);
        Loading.ShowLoadingScreen(null, Do("in"), null);
        App.RunFor(3);
        Loading.OnFinishedLoading();
        Assert.Equal(["out", "in"], done);
    }

    [Fact]
    public void The_wait_for_an_opponent_ends_by_itself_and_after_a_refusal()
    {
        var overlay = MatchingOverlay.Instance;
        overlay.Show("Waiting");
        // The wait ends by itself between 7.5 and 8.5 seconds after it was shown.
        App.RunFor(7.5f);
        Assert.True(overlay.Get<ViewElement>()!.IsShown);
        App.RunFor(1);
        Assert.False(overlay.Get<ViewElement>()!.IsShown);

        overlay.Show("Waiting");
        PvPManager.OnPVPInviteAccepted.Raise();
        // An accepted invite lifts that limit: after 20 seconds the overlay is still there, and
        // only the refusal closes it.
        App.RunFor(20);
        Assert.True(overlay.Get<ViewElement>()!.IsShown);
        PvPManager.OnPVPDeclied.Raise();
        Assert.Equal(CVLocalization.GetTranslation("Invite Declined"), overlay.resultMessageText.Text);
        App.RunFor(1.5f);
        Assert.False(overlay.Get<ViewElement>()!.IsShown);
    }
}
