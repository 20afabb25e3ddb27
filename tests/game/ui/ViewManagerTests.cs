/*
 * Takes the ViewManager through changes of view on simulated time and checks which view is
 * current, which elements stay visible, what viewStack keeps for the way back and when callbacks
 * run. A request made during a transition is dropped, while one made at rest starts a new
 * transition, so the time run between two calls decides what a test exercises. Some tests empty
 * viewStack or add elements to a view directly to reach a state that they need.
 */
namespace Corvane.Tests;

public class ViewManagerTests : CanvasTest
{
    /// <summary>
    /// Puts the same ViewElement into the list of each given view, so naming two views makes it a
    /// part that both share.
    /// </summary>
    static ViewElement Add(params ViewManager.View[] views)
    {
        var element = new ViewElement { In = Entrance.Fade with { Seconds = 0.5f } };
        Views.overallSafeAreaParent!.With(new SceneObject("part", new Element(), element));
        foreach (var view in views) view.elements.Add(element);
        return element;
    }

    [Fact]
    public void Every_view_has_a_name_and_something_to_show_and_leads_back()
    {
        // Three are names only, and nothing opens them.
        var lacking = from view in Enum.GetValues<viewName>().Except([viewName.townView, viewName.landingMenu, viewName.OperationShop])
                      let lack = View(view) is not { elements.Count: > 0 } ? "something to show" : App.Texts.Has(view.ToString())
                          ? null : "a title in content/texts/en/views.json"
                      where lack is not null
                      select $"{view} lacks {lack}";
        // The query puts each gap into words, so a failure names the views concerned, each with
        // the first thing it lacks.
        Assert.Empty(lacking);
        Open(viewName.settingsView);
        Tap(Button("BackToPlay"));
        App.RunFor(0.7f);
        Assert.Equal(viewName.mainView, Shown);
    }

    [Fact]
    public void The_canvas_outlives_its_scene_and_stays_the_only_one()
    {
        var first = Views;
        App.Scenes.Load("Core");
        App.RunFor(0.5f);
        // Loading the scene must neither double the manager nor replace it, and opening the shop
        // afterwards shows that the surviving one still works.
        Assert.Single(App.Scenes.FindAll<ViewManager>());
        Assert.Same(first, Views);
        Open(viewName.shopView);
        Assert.Equal(viewName.shopView, Shown);
    }

    [Fact]
    public void What_two_views_share_stays_while_the_rest_changes()
    {
        var (shop, pets) = (View(viewName.shopView), View(viewName.petView));
        var (shared, alone) = (Add(shop, pets), Add(shop));
        Open(viewName.shopView);
        App.RunFor(1);
        var closed = 0;
        // IsShown alone would also be true of a part that left and came back, so the number of
        // exits is what proves that it stayed.
        shared.OutStarted += () => closed++;
        Open(viewName.petView);
        App.RunFor(1);
        Assert.True(shared.IsShown);
        Assert.False(alone.IsShown);
        Assert.Equal(0, closed);
    }

    [Fact]
    public void A_change_that_is_dropped_still_runs_its_callback_at_once()
    {
        var order = new List<string>();
        Views.ChangeView(viewName.shopView, viewChangedCallback: () => order.Add("shop"));
        // The shop's transition has just begun and no time has run, so this request and the next
        // are dropped. Their callbacks run on the spot, while the shop's own waits for the end of
        // its transition, hence the order pets, back, shop.
        Views.ChangeView(viewName.petView, viewChangedCallback: () => order.Add("pets"));
        Views.GoToPreviousView(() => order.Add("back"));
        Assert.Equal(["pets", "back"], order);
        App.RunFor(1);
        Assert.Equal(["pets", "back", "shop"], order);
        Assert.Equal(viewName.shopView, Shown);

        // A request for the view that is already shown is dropped in the same way: it calls back
        // at once and adds nothing to the stack.
        Views.ChangeView(viewName.shopView, viewChangedCallback: () => order.Add("again"));
        Assert.Equal("again", order[^1]);
        Assert.Single(Views.viewStack);
    }

    [Fact]
    public void Views_change_while_the_game_stands_still()
    {
        App.Time.Request(0);
        Open(viewName.buffSelectView);
        // The transition has to end although game time stands still, because a flag left standing
        // would have later changes dropped.
        Assert.False(ViewManager.IS_IN_TRANSITION);
        Assert.True(View(viewName.buffSelectView).elements[0].Get<Element>()!.IsTouchable);
    }

    [Fact]
    public void An_error_on_the_way_leaves_the_switch_free()
    {
        // This element sits on an object without an Element, which makes the change to the shop
        // raise the error that ExpectError accounts for.
        var broken = new ViewElement();
        _ = new SceneObject("nothing to show", broken);
        View(viewName.shopView).elements.Add(broken);
        var ran = 0;
        Views.ChangeView(viewName.shopView, viewChangedCallback: () => ran++);
        App.RunFor(1);
        ExpectError();
        // The callback still runs, and only once. The next change going through shows that the
        // error has not left the transition open.
        Assert.Equal(1, ran);
        Open(viewName.petView);
        Assert.Equal(viewName.petView, Shown);
    }

    [Theory]
    [InlineData(GameMode.FreeRoam, viewName.mainView, viewName.mainView)]
    [InlineData(GameMode.Operation, viewName.riftView, viewName.riftView)]
    [InlineData(GameMode.Arena, viewName.mainView, viewName.arenaView)]
    [InlineData(GameMode.Pvp, viewName.mainView, viewName.PvPView)]
    public void Back_without_a_way_back_and_a_hit_lead_home(GameMode mode, viewName back, viewName home)
    {
        Game.SetCurrentGameMode(mode);
        Open(viewName.shopView);
        // Takes away the way back that opening the shop has laid down, so the game mode has to
        // supply the target. That target can differ from home: in the Arena, back leads to
        // mainView but a reset leads to arenaView.
        Views.viewStack.Clear();
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(back, Shown);
        // Going back with an empty stack counts as a step forward, so the shop is now what lies
        // behind.
        Assert.Equal(viewName.shopView, Views.TryGetPreviousView()!.name);

        Open(viewName.petView);
        Views.ResetToMainView();
        App.RunFor(1);
        Assert.Equal(home, Shown);
        Assert.Empty(Views.viewStack);
        // A reset when already at home must not begin a transition.
        Views.ResetToMainView();
        Assert.False(ViewManager.IS_IN_TRANSITION);
    }

    [Fact]
    public void What_there_is_to_tell_comes_one_after_the_other_and_leads_home()
    {
        var shown = new List<viewName>();
        Views.ViewBecameCurrentView += shown.Add;
        // The order of this list is not the order of showing: the news is named first here but
        // expected last, so the manager decides the sequence.
        foreach (var name in new[] { viewName.newsView, viewName.newSeasonView, viewName.dailyLoginRewardsView }) View(name).IsWelcome = () => true;
        View(viewName.purchaseHelperView).IsWelcome = () => false;
        var player = new PlayfabManager();
        App.Scenes.Add(new SceneObject("player", new CurrencyManager(), player));
        Views.ShowWelcomeStack();
        App.RunFor(1);
        // Nothing is shown until the tutorial is completed.
        Assert.Empty(shown);

        player.SetTutorialCompleted();
        Views.ShowWelcomeStack();
        App.RunFor(1);
        // Each step back closes one welcome view and brings the next; the third finds none left
        // and ends at mainView. The purchase view has declined and never appears.
        for (var i = 0; i < 3; i++)
        {
            Views.GoToPreviousView();
            App.RunFor(1);
        }
        Assert.Equal([viewName.newSeasonView, viewName.dailyLoginRewardsView, viewName.newsView, viewName.mainView], shown);
        Assert.Empty(Views.viewStack);
    }

    [Fact]
    public void Where_one_is_stays_in_view_when_the_way_back_is_forgotten()
    {
        Open(viewName.mainView);
        Open(viewName.shopView);
        // Now mainView is the current view and also lies on the way back behind the shop, so
        // clearing the stack must not hide it along with what is only remembered there.
        Open(viewName.mainView);
        Views.ClearViewStack();
        App.RunFor(1);
        Assert.All(View(viewName.mainView).elements, element => Assert.True(element.IsShown));
    }

    [Theory]
    [InlineData(viewName.ProcessingView)]
    [InlineData(viewName.craftingEffectView)]
    public void Nobody_comes_back_to_what_has_ended_meanwhile(viewName ended)
    {
        Open(viewName.shopView);
        // The shop stays visible beneath this view. Going back from petView later has to skip it
        // and land on the shop.
        Views.ChangeView(ended, hideCurrent: false);
        App.RunFor(1);
        Open(viewName.petView);
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.shopView, Shown);
    }

    [Fact]
    public void A_new_season_waits_until_the_player_has_closed_the_menu_and_said_its_line()
    {
        Open(viewName.inventoryView);
        // The list names the view that has to be reached first, so the new season holds off while
        // the inventory is open.
        Views.ShowSeasonChangeoverViews(viewName.newSeasonView, [viewName.mainView]);
        App.RunFor(2);
        Assert.Equal(viewName.inventoryView, Shown);
        var line = new TextField { Size = new(100) };
        Views.overallSafeAreaParent!.With(new SceneObject("line", line));
        // The focused field is a second reason to wait: even at mainView the season does not
        // appear until Enter has ended the line.
        line.TakeFocus();
        Views.GoToPreviousView();
        App.RunFor(2);
        Assert.Equal(viewName.mainView, Shown);
        App.Touches.Keys.Press(Key.Enter);
        App.RunFor(2);
        Assert.Equal(viewName.newSeasonView, Shown);
    }

    [Fact]
    public void A_lost_connection_is_shown_over_everything_and_changes_nothing()
    {
        Views.ChangeView(viewName.shopView);
        // Comes in the middle of the shop's transition and is still not dropped. It is laid over
        // the views without becoming the current one, so the stack keeps its single entry.
        Views.ShowReconnectingView();
        App.RunFor(1);
        Assert.True(View(viewName.photonReconnectView).elements[0].IsShown);
        Views.HideReconnectingView();
        App.RunFor(1);
        Assert.False(View(viewName.photonReconnectView).elements[0].IsShown);
        Assert.Equal(viewName.shopView, Shown);
        Assert.Single(Views.viewStack);
    }

    // Width and height of the screen, the pixels that a notch takes on each side, the view, the canvas in units, the bars above and below, and those at the
    // sides.
    [Theory]
    [InlineData(1600, 900, 0, viewName.inventoryView, 2065, 1161, 0, 0)]
    [InlineData(1024, 768, 0, viewName.inventoryView, 1920, 1440, 180, 0)]
    [InlineData(1024, 768, 0, viewName.townView, 1788, 1341, 0, 0)]
    [InlineData(2340, 1080, 117, viewName.inventoryView, 2279, 1052, 0, 114)]
    public void Screens_of_every_shape_are_filled(int width, int height, int notch, viewName view, int canvasWidth, int canvasHeight, int topBar, int sideBar)
    {
        // Only views in this set get bars above and below: at 1024 by 768 the inventory has 180
        // units on each, which leaves 1920 by 1080 of 1440, while townView fills the whole canvas.
        Views.restrictPerView.Add(viewName.inventoryView);
        App.Canvas.ScreenSize = new Vector2(width, height);
        App.Canvas.SafeArea = new Rect(notch, 0, width - 2 * notch, height);
        Open(view);
        // Without those bars the canvas keeps about the same area on each screen, some 2.4 million
        // square units: 2065 by 1161, 1788 by 1341 and 2279 by 1052.
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), App.Canvas.Size, Near);
        var bars = MainCanvas.Instance;
        Check(bars.topBar, topBar, area => area.Height);
        Check(bars.bottomBar, topBar, area => area.Height);
        Check(bars.leftBar, sideBar, area => area.Width);
        Check(bars.rightBar, sideBar, area => area.Width);
        var room = Views.overallSafeAreaParent!.Get<Element>()!.CanvasArea;
        Assert.Equal(new Vector2(canvasWidth - 2 * sideBar, canvasHeight - 2 * topBar), room.Size, Near);
    }

    /// <summary>
    /// A bar of size 0 has to be hidden, and its area is then not measured at all.
    /// </summary>
    static void Check(UIBarVisual bar, float size, Func<Rect, float> measure)
    {
        var element = bar.Get<Element>()!;
        Assert.Equal(size > 0, element.IsShown);
        if (size > 0) Assert.Equal(size, measure(element.Area), 1f);
    }

    /// <summary>
    /// Leaves room for rounding, since the table holds whole units: a notch of 117 of 2340 pixels
    /// is about 113.95 of 2279 units, entered as 114.
    /// </summary>
    static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 2;
}
