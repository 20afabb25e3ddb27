/*
 * Opens the game's views one after the other with example data and inspects what lies on the
 * canvas: places, text sizes, languages and what covers what. BeginOn sets the game up for a
 * screen size and has to run before a view is opened. OpenEach hands out a view's name while that
 * view is still open, so the caller has to inspect it inside its loop. Findings are gathered over
 * all views and reported together, so that one run names every offender.
 */
using Corvane.Engine.Tests;
using Corvane.UI;

namespace Corvane.Tests;

public sealed class EveryViewTests : HeadlessTest
{
    /// <summary>What the example owns is nobody else's.</summary>
    public override void Dispose()
    {
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    // A phone, a common screen, a tablet and the widest that stands on desks.
    [Theory]
    [InlineData(3840, 1080)]
    [InlineData(1600, 720)]
    [InlineData(1600, 900)]
    [InlineData(1200, 900)]
    public void Nothing_that_can_be_read_or_pressed_lies_outside_of_the_screen(int width, int height)
    {
        var outside = new List<string>();
        foreach (var view in OpenEach(new(width, height)))
            outside.AddRange(FindOutside().Select(element => $"{view}: {PathOf(element.Object)} at {element.CanvasArea}"));
        Assert.True(outside.Count == 0, string.Join('\n', outside.Distinct()));
    }

    [Fact]
    public void Every_text_has_one_of_the_six_sizes()
    {
        float[] sizes = [Style.Display, Style.Title, Style.Heading, Style.Body, Style.Small, Style.Tiny];
        var odd = new HashSet<string>();
        foreach (var _ in OpenEach(new(1600, 900)))
        {
            var texts = new List<Label>();
            // Inactive labels count too, since a view may show them later.
            MasterCanvas.Instance.Object.CollectBelow(texts, withInactive: true);
            odd.UnionWith(texts.Where(text => !sizes.Contains(text.TypeSize)).Select(text => $"{PathOf(text.Object)}: {text.TypeSize}"));
        }
        Assert.True(odd.Count == 0, string.Join('\n', odd));
    }

    [Fact]
    public void A_box_opens_in_front_of_every_other()
    {
        BeginOn(new(1600, 900));
        // A box is recognised by its structure: an element with exactly two children, "veil" and
        // then "box".
        var views = ViewManager.instance;
        // Without a connection nothing else can be touched.
        var boxes = (from view in views.views
                     where view.name != viewName.photonReconnectView
                     from element in view.elements
                     where element.Object.Children is [{ Name: "veil" }, { Name: "box" }]
                     select (view, Box: element.Object.Children[1].Get<Element>()!)).ToArray();
        // Guards against an empty run: if the children were renamed, the query would find nothing
        // and the loop would pass without a check.
        Assert.True(boxes.Length > 8);
        // There and back, so that each has lain over each.
        foreach (var (view, box) in boxes.Concat(boxes.Reverse()))
        {
            views.ShowView(view, showInstantly: true);
            // Earlier views are not closed, so the boxes pile up. What lies topmost at the middle
            // of the box must belong to the parent of that box.
            Assert.True(App.Canvas.Under(box.MiddlePixel)?.Object.IsWithin(box.Object.Parent!), $"{view.name} is covered");
        }
    }

    [Fact]
    public void Whoever_changes_the_language_reads_nothing_of_the_former_one()
    {
        // The views are opened once in the first language, so that texts they fill in and keep
        // would be caught after the change.
        foreach (var _ in OpenEach(new(1600, 900))) { }
        var former = App.Texts.Terms.Select(App.Texts.Find).ToHashSet();
        App.Texts.Choose("de");
        // Texts that are the same in both languages are taken out, or a word that German shares
        // would count as left over.
        former.ExceptWith(App.Texts.Terms.Select(App.Texts.Find));
        var left = new HashSet<string>();
        foreach (var view in OpenEach())
        {
            var texts = new List<Label>();
            MasterCanvas.Instance.Object.CollectBelow(texts);
            left.UnionWith(texts.Where(text => text.IsShown && former.Contains(text.Text)).Select(text => $"{view}: {PathOf(text.Object)}: {text.Text}"));
        }
        // The language is set back before the check, since a failing assertion would leave German
        // to the tests that follow.
        App.Texts.Choose("en");
        Assert.True(left.Count == 0, string.Join('\n', left));
    }

    [Fact]
    public void Names_do_not_run_out_of_the_cards_of_players()
    {
        BeginOn(new(1200, 900));
        // A second player gives the tabs somebody to show besides the hero's own player.
        var neighbour = ExampleCompany.Invite();
        PhotonManager.Instance.photonPlayerList.Add(neighbour);
        ExampleSubjects.Open(viewName.socialView);
        App.RunFor(1, 0.05f);
        foreach (var tab in App.Scenes.FindAll<SocialPanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons)
        {
            tab.OnButtonPressed(changeContent: true);
            App.RunFor(0.5f, 0.05f);
            Assert.All(App.Scenes.FindAll<PlayerProfileModule>(), card =>
            {
                var (name, area) = (card.playerNameLabel.CanvasArea, card.Get<Element>()!.CanvasArea);
                Assert.True(name.Start.X > area.Start.X && name.End.X < area.End.X, $"{card.playerName} in {tab.Object.Name}");
            });
        }
    }

    /// <summary>
    /// This is no iterator itself: the game is set up at the call, and the views are opened as the
    /// result is enumerated.
    /// </summary>
    static IEnumerable<viewName> OpenEach(Vector2 screen)
    {
        BeginOn(screen);
        return OpenEach();
    }

    static IEnumerable<viewName> OpenEach()
    {
        foreach (var view in ViewManager.instance.views)
        {
            // The stack is emptied so that a view does not come to lie on those opened before it.
            ViewManager.instance.ClearViewStack();
            ExampleSubjects.Open(view.name);
            App.RunFor(1, 0.05f);
            // Some leave by themselves when they have nothing to show.
            if (ViewManager.instance.CurrentView == view) yield return view.name;
        }
    }

    static void BeginOn(Vector2 screen)
    {
        // The size is set before the scene and its views are created, so they are laid out for
        // this screen from the start.
        App.Canvas.ScreenSize = screen;
        WorldLayers.Define();
        App.Load(typeof(ViewManager).Assembly);
        DataStore.Initialise();
        PurchaseHelper.hasShownWelcomeOffer = true;
        ExampleServer.StandIn();
        App.Scenes.Load("Training");
        App.RunFrame(0.05f);
        App.Scenes.Add(new SceneObject("start", new ViewStart(viewName.mainView)));
        App.RunFor(1, 0.05f);
    }

    static IEnumerable<Element> FindOutside()
    {
        var all = new List<Element>();
        MasterCanvas.Instance.Object.CollectBelow(all);
        // Left out is what sits in a scroll view, what it or a parent makes fully transparent, and
        // pictures under a parent that clips. Text under a clipping parent still counts.
        return all.Where(element => IsForPlayers(element) && element.IsShown
            && !WithParents(element).Any(at => at is ScrollView || at.Opacity == 0 || at.ClipsChildren && element is ImageBox)
            && !IsOnScreen(element.CanvasArea));
    }

    /// <summary>Veils, lights and other grounds may well be larger than the screen.</summary>
    static bool IsForPlayers(Element element) =>
        (element is Label { Text.Length: > 0 } or ImageBox || element.Get<Button>() is not null) && element.CanvasArea is var area
            && area.Width < App.Canvas.Size.X && area.Height < App.Canvas.Size.Y;

    /// <summary>
    /// Begins with the element itself, so its own opacity and clipping are looked at too.
    /// </summary>
    static IEnumerable<Element> WithParents(Element element)
    {
        for (var at = element; at is not null; at = at.Parent) yield return at;
    }

    /// <summary>
    /// Allows less than one unit of overhang: on a canvas 1600 wide, an area ending at 1600.5
    /// passes and one ending at 1601 does not.
    /// </summary>
    static bool IsOnScreen(Rect area) => area.Start.X > -1 && area.Start.Y > -1 && area.End.X < App.Canvas.Size.X + 1 && area.End.Y < App.Canvas.Size.Y + 1;

    /// <summary>
    /// Climbs to the canvas and leaves its name out, which gives paths such as "shop/box/title".
    /// </summary>
    static string PathOf(SceneObject thing) =>
        thing.Parent is { } parent && parent != MasterCanvas.Instance.Object ? $"{PathOf(parent)}/{thing.Name}" : thing.Name;
}
