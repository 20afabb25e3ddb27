/*
 * Checks panels, buttons, tabs, folding parts and a countdown on the game's real canvas. The
 * constructor builds a panel with one button and makes it the sole element of the shop view, so
 * opening that view opens the test's panel. Tests then tap, wait and read the state. The waits are
 * chosen to fall inside or after an animation or a lock, so changing a duration in the game can
 * shift what they see.
 */
using Corvane.UI;

namespace Corvane.Tests;

public class PanelTests : CanvasTest
{
    /// <summary>
    /// Counts what the panel's life cycle calls. The base methods run first, so the panel behaves
    /// as it would without the counting.
    /// </summary>
    sealed class Probe : UIPanel
    {
        public int Opened, Closed, Updates;

        public Probe() => hasUpdateRoutine = true;

        protected override void OnPanelOpen()
        {
            base.OnPanelOpen();
            Opened++;
        }

        protected override void OnPanelClose()
        {
            base.OnPanelClose();
            Closed++;
        }

        protected override IEnumerator<Wait> UpdateRoutine()
        {
            // The loop has no end of its own; the panel has to stop the routine when it closes.
            while (true)
            {
                Updates++;
                yield return Wait.NextFrame;
            }
        }
    }

    readonly Probe panel = new();
    readonly CVButton button = new();
    /// <summary>
    /// Starts inactive, so that finding it active later shows that the panel's opening switched it
    /// on.
    /// </summary>
    readonly SceneObject extra = new("extra", new Element()) { IsActive = false };
    readonly Element ground;

    public PanelTests()
    {
        var built = Screens.Full(viewName.shopView, panel, new SceneObject("button", new Panel { Size = new(200) }, button), extra);
        panel.ObjectsToEnableDisable.Add(extra);
        Views.overallSafeAreaParent!.With(built);
        // The view's own elements are removed from its list, so that just the test's panel opens
        // with it.
        View(viewName.shopView).elements.Clear();
        View(viewName.shopView).elements.Add(built.Get<ViewElement>()!);
        ground = button.Get<Element>()!;
        App.RunFrame(1 / 60f);
    }

    [Fact]
    public void A_panel_takes_touches_once_it_is_there_and_lives_until_it_closes()
    {
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        Views.ChangeView(viewName.shopView);
        App.RunFor(0.25f);
        Assert.True(panel.Opened == 1 && extra.IsActive);
        // After 0.25 seconds the panel counts as opened but is still on its way in, so this tap
        // must do nothing.
        Tap(ground);
        Assert.Equal(0, clicks);
        App.RunFor(0.5f);
        Assert.False(App.Cameras.IsOn);
        Tap(ground);
        Assert.Equal(1, clicks);

        panel.StartUpdateRoutine();
        var before = panel.Updates;
        App.RunFrame(1 / 60f);
        // The start is asked for on a panel that is already open. A rise of exactly one per frame
        // shows that no second routine runs beside the first.
        Assert.Equal(before + 1, panel.Updates);

        Views.HideCurrentView(hideInstantly: true);
        Assert.True(App.Cameras.IsOn && panel.Closed == 1 && !extra.IsActive);
        before = panel.Updates;
        App.RunFor(0.2f);
        Assert.Equal(before, panel.Updates);
    }

    [Fact]
    public void A_button_gives_way_and_is_locked_after_a_click()
    {
        var events = new List<string>();
        button.Clicked.Add(() => events.Add("action"));
        button.OnButtonClickEvent.Add(() => events.Add("click"));
        button.OnButtonPointerExitEvent.Add(() => events.Add("exit"));
        Open(viewName.shopView);

        var finger = App.Touches.Press(ground.MiddlePixel);
        App.RunFor(0.2f);
        Assert.Equal(0.9f, button.Place.LocalScale.X, 0.001f);
        // Leaving the button gives up the press: it returns to full size at once, and the later
        // lift is no click.
        finger.MoveTo(new Vector2(5, 700));
        App.RunFor(0.05f);
        Assert.Equal(1, button.Place.LocalScale.X);
        finger.Lift();
        App.RunFor(0.1f);
        Assert.Equal(["exit"], events);

        Tap(ground);
        // The second tap meets the locked button, so "action" and "click" appear once, in this
        // order.
        Tap(ground);
        App.RunFor(0.2f);
        Assert.Equal(["exit", "action", "click"], events);
        Assert.Equal((1, 0.5f), (button.Place.LocalScale.X, ground.Opacity));
        App.RunFor(4);
        Assert.True(button.IsInteractive && ground.Opacity == 1);
    }

    [Fact]
    public void A_lock_of_its_own_undoes_nothing_that_others_have_decided()
    {
        Open(viewName.shopView);
        Tap(ground);
        // Others switch the button off while its own lock is running. The end of the lock must not
        // switch it on again.
        ViewInteractionHelper.ToggleAllButtonsTouchEnabled(panel.Object, on: false);
        App.RunFor(5);
        Assert.False(button.IsInteractive);

        ViewInteractionHelper.ToggleAllButtonsTouchEnabled(panel.Object, on: true);
        // Being shown again must not be what unlocks the button, so this is turned off. The lock
        // has to end even though the button is inactive meanwhile.
        button.enableOnShow = false;
        Tap(ground);
        button.Object.IsActive = false;
        App.RunFor(5);
        button.Object.IsActive = true;
        Assert.True(button.IsInteractive);

        // Here the button is disabled from within its own click, and the lock that follows must
        // respect that as well.
        button.Clicked.Add(button.DisableButton);
        Tap(ground);
        App.RunFor(5);
        Assert.False(button.IsInteractive);
        Assert.Equal(1, button.Place.LocalScale.X);
    }

    [Fact]
    public void Tabs_open_one_page_at_a_time()
    {
        SceneObject first = Parts.Column(), second = Parts.Column();
        var tabs = Parts.Tabs(("shopView", null, first), ("petView", null, second));
        panel.Object.With(tabs);
        Open(viewName.shopView);
        Assert.True(first.IsActive && !second.IsActive);
        Tap(Button("petView"));
        Assert.True(!first.IsActive && second.IsActive);
        var menu = tabs.Get<TabMenu>()!;
        // Without a change of content the tab becomes the current one, but its page stays hidden.
        menu.DisplayContent(first.Get<TabContent>(), changeContent: false);
        Assert.True(!first.IsActive && menu.currentContent == first.Get<TabContent>());
    }

    [Fact]
    public void Parts_of_the_display_fold_away_and_come_back()
    {
        var sized = new ToggledUIPanel { view = new Element { Size = new(300, 200) }, visibleDimensions = new(300, 200), HiddenDimensions = new(300, 0) };
        var icon = new SceneObject("icon", new ImageBox());
        var list = new SceneObject("list", new Element()).With(icon);
        var folded = new ToggledUIView { view = list };
        panel.Object.With(new SceneObject("sized", sized.view, sized), new SceneObject("holder", new Element(), folded).With(list));

        sized.TogglePanel();
        App.RunFor(0.1f);
        Assert.InRange(sized.view.Size.Y, 1, 199);
        // Toggled in the middle of its move, this panel turns round and is back at its full height
        // of 200 below.
        sized.TogglePanel();
        folded.ToggleMiniQuestView();
        // This view, in contrast, ignores a toggle while it is busy, so two in a row leave it
        // folded.
        folded.ToggleMiniQuestView();
        App.RunFor(0.25f);
        // The folding goes in two stages: the icon is gone after 0.25 seconds, and the list itself
        // 0.2 seconds later.
        Assert.Equal((200, 0), (sized.view.Size.Y, icon.Place.LocalScale.X));
        App.RunFor(0.2f);
        Assert.Equal((0, false, false), (list.Place.LocalScale.X, folded.isShown, folded.isBusy));
        folded.ToggleMiniQuestView();
        App.RunFor(0.5f);
        Assert.Equal((1, 1), (list.Place.LocalScale.X, icon.Place.LocalScale.X));
    }

    [Fact]
    public void A_countdown_fills_its_bar()
    {
        var display = new TimeDelayUI { timeDelayRef = new TimeDelay { totalSeconds = 60, remainingSeconds = 15 } };
        panel.Object.With(display.Build());
        App.RunFrame(0.1f);
        // The bar shows the time that has passed: (60 - 15) / 60 = 0.75, while the label tells
        // what is left.
        Assert.Equal((0.75f, "15s"), (display.bar.Value, display.label.Text));
        display.timeDelayRef = null;
        App.RunFrame(0.1f);
        Assert.Equal((0, ""), (display.bar.Value, display.label.Text));
        // Works with no delay set and shows at once, without a frame in between.
        display.SetComplete();
        Assert.Equal((1, "Complete"), (display.bar.Value, display.label.Text));
    }
}
