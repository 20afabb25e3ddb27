/*
 * Checks how a view shows and hides itself, and which events it raises on the way. Make puts a
 * view on a panel and writes a word into the shared log for each of its four events. Taken returns
 * those words and empties the log, so each assertion sees just what happened since the one before.
 * Time moves on only through App.RunFor.
 */
namespace Corvane.Engine.Tests;

public class ViewElementTests : CanvasTest
{
    readonly List<string> log = [];

    [Fact]
    public void A_view_comes_and_goes_on_real_time_and_tells_of_it()
    {
        var view = Make(new ViewElement { In = Entrance.Fade with { Seconds = 0.2f, Delay = 0.1f }, Out = Entrance.From(0, 50) with { Seconds = 0.1f } });
        // Game time is asked to stand still, so the steps below can only come from real time.
        App.Time.Request(0);
        Assert.True(view.Object.Element!.IsHidden);
        Assert.Equal(0.3f, view.InTime, 0.001f);

        view.Show();
        // A second call on the way in tells nothing: the log holds a single "in".
        view.Show();
        Assert.Equal("in", Taken());
        App.RunFor(0.2f, 0.02f);
        Assert.Equal("", Taken());
        // 0.2 and 0.14 seconds make 0.34, just past the delay of 0.1 and the fade of 0.2.
        App.RunFor(0.14f, 0.02f);
        Assert.Equal("shown", Taken());
        Assert.Equal(1, view.Object.Element.FullOpacity);

        view.Hide();
        Assert.Equal("out", Taken());
        // On its way out the view still counts as shown, until "hidden" is told.
        Assert.True(view.Object.Element.IsShown);
        App.RunFor(0.14f, 0.02f);
        Assert.Equal("hidden", Taken());
        Assert.False(view.Object.Element.IsShown);
    }

    [Fact]
    public void An_instant_hide_only_tells_that_it_is_done()
    {
        var view = Make(new ViewElement());
        view.Show(instantly: true);
        Assert.Equal("in,shown", Taken());
        // Unlike an instant show, which tells both of its events, an instant hide leaves out
        // "out".
        view.Hide(instantly: true);
        Assert.Equal("hidden", Taken());
        // Hiding what is hidden already tells nothing, be it instantly or not.
        view.Hide();
        view.Hide(instantly: true);
        Assert.Equal("", Taken());
        view.RaiseOutStarted();
        Assert.Equal("out", Taken());
    }

    [Fact]
    public void Turning_back_on_the_way_ends_only_the_last_way()
    {
        var view = Make(new ViewElement());
        view.Show();
        App.RunFor(0.1f, 0.02f);
        view.Hide();
        App.RunFor(0.04f, 0.02f);
        view.Show();
        App.RunFor(1, 0.02f);
        // The first show and the hide were both turned back before their end, so neither tells
        // "shown" or "hidden" for itself.
        Assert.Equal("in,out,in,shown", Taken());
        Assert.True(view.Object.Element!.IsShown);
    }

    [Fact]
    public void A_view_with_a_timer_hides_itself()
    {
        var view = Make(new ViewElement { HidesAfter = 2 });
        view.Show(instantly: true);
        App.RunFor(1.9f, 0.02f);
        Assert.Equal("in,shown", Taken());
        App.RunFor(0.5f, 0.02f);
        Assert.Equal("out,hidden", Taken());
    }

    ViewElement Make(ViewElement view)
    {
        Add(new Panel { Size = new(100, 100) }, null, view);
        view.InStarted += () => log.Add("in");
        view.InFinished += () => log.Add("shown");
        view.OutStarted += () => log.Add("out");
        view.OutFinished += () => log.Add("hidden");
        return view;
    }

    string Taken()
    {
        var taken = string.Join(',', log);
        log.Clear();
        return taken;
    }
}
