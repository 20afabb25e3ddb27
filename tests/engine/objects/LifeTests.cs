/*
 * Tests the life of scene objects: when their hooks run, what destroying and deactivating do, and
 * how scenes replace each other. Recorder components write each hook to the shared log, so
 * comparing the log checks both what ran and in which order. Some hooks run inside the call that
 * causes them and others wait for App.RunFrame, so the tests look at the log before and after a
 * frame. The last tests check places and angles.
 */
using System.Runtime.CompilerServices;

namespace Corvane.Engine.Tests;

public class LifeTests : HeadlessTest
{
    readonly List<string> log = [];

    [Fact]
    public void A_tree_is_created_whole_then_enabled_inside_the_call()
    {
        var template = new Template("tree", () => new SceneObject("root", new Recorder("root", log))
            .With(new SceneObject("child", new Recorder("child", log)), new SceneObject("off", new Recorder("off", log)) { IsActive = false }));
        // Building the prototype must run no hooks: the log below holds one tree's entries.
        _ = template.Prototype;

        template.Create();
        // Both objects are created before either is enabled, so an enabled hook can count on the
        // whole tree. The inactive child logs nothing at all.
        Assert.Equal(["root created", "child created", "root enabled", "child enabled"], log);

        log.Clear();
        App.RunFrame(0.02f);
        // Each kind of hook goes through the whole tree, parent first, before the next kind
        // begins. A frame of 0.02 seconds is long enough for one step.
        Assert.Equal(["root start", "child start", "root step", "child step", "root frame", "child frame", "root late", "child late"], log);
    }

    [Fact]
    public void An_object_inactive_from_the_start_runs_nothing_until_it_is_activated()
    {
        var sleeper = new SceneObject("sleeper", new Recorder("s", log)) { IsActive = false };
        App.Scenes.Add(sleeper);
        App.RunFrame(0.02f);
        Assert.Empty(log);

        sleeper.IsActive = true;
        // Both hooks have run by the time the assignment returns; no frame is needed.
        Assert.Equal(["s created", "s enabled"], log);
    }

    [Fact]
    public void Destroying_is_absence_at_once_and_last_hooks_at_the_end_of_the_frame()
    {
        var parent = new SceneObject("parent");
        var other = new SceneObject("other", new Recorder("other", log));
        // Destroys the other object from within a last hook, while the frame is already clearing
        // up. That one has to get its own last hooks in the same frame.
        var victim = new SceneObject("victim", new Recorder("victim", log) { During = hook => { if (hook == "destroyed") other.Destroy(); } });
        parent.With(victim);
        App.Scenes.Add(parent);
        App.Scenes.Add(other);
        log.Clear();

        victim.Destroy();
        Assert.False(victim.Exists());
        Assert.Equal(0, parent.Children.Length);
        Assert.Empty(log);
        // The place of a destroyed object can still be read until its last hooks have run.
        Assert.Equal(Vector3.Zero, victim.Place.Position);

        App.RunFrame(0.001f);
        // Leaves out the ordinary frame hooks of the other object, which was alive until then.
        // Entries for steps are not left out, so the frame of 0.001 seconds must be too short for
        // one.
        Assert.Equal(["victim disabled", "victim destroyed", "other disabled", "other destroyed"],
            log.Where(l => !l.Contains("start") && !l.Contains("frame") && !l.Contains("late")));
    }

    [Fact]
    public void A_forgotten_reference_to_one_part_of_what_is_gone_keeps_no_other_part()
    {
        // What is held is the Place of the child, and what must be collected is a component of its
        // parent. Any link left between them after the destruction would keep the component alive.
        var (held, rest) = Make();
        App.RunFrame(0.02f);
        held.Object.Parent!.Destroy();
        App.RunFrame(0.02f);
        App.RunFrame(0.02f);
        GC.Collect();
        Assert.False(rest.IsAlive);
        // Keeps the held reference alive past the collection; otherwise the runtime could drop it
        // early and the test would prove nothing.
        GC.KeepAlive(held);

        // Without inlining, the locals of this method are gone when it returns. Inlined, they
        // could stay in the caller's frame and keep the component alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        (Place, WeakReference) Make()
        {
            var (eye, heavy) = (new SceneObject("eye"), new Recorder("heavy", log));
            App.Scenes.Add(new SceneObject("hero", heavy).With(eye));
            return (eye.Place, new WeakReference(heavy));
        }
    }

    [Fact]
    public void Disabling_a_component_stops_its_frames_and_leaves_its_routines()
    {
        var recorder = new Recorder("r", log);
        App.Scenes.Add(new SceneObject("o", recorder));
        var ran = false;
        recorder.StartRoutine(Later());
        // Comes before the first frame, so no "r frame" may be logged, while the routine still
        // finishes its wait of 0.2 seconds.
        recorder.IsEnabled = false;
        App.RunFor(0.5f);
        Assert.True(ran);
        Assert.DoesNotContain("r frame", log);

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(0.2f);
            ran = true;
        }
    }

    [Fact]
    public void An_error_in_one_hook_stops_neither_the_frame_nor_the_others()
    {
        App.Scenes.Add(new SceneObject("bad",
            new Recorder("bad", log) { During = hook => { if (hook == "frame") throw new InvalidOperationException("broken"); } }));
        App.Scenes.Add(new SceneObject("good", new Recorder("good", log)));
        App.RunFrame(0.001f);
        Assert.Contains("good frame", log);
        Assert.Contains("broken", ExpectError());
    }

    [Fact]
    public void A_kept_reference_knows_one_life_of_a_pooled_object_from_the_next()
    {
        var pooled = new SceneObject("pooled", new Recorder("p", log));
        App.Scenes.Add(pooled);
        var held = new Held<Recorder>(pooled.Get<Recorder>());
        Assert.NotNull(held.Value);

        pooled.IsActive = false;
        Assert.Null(held.Value);
        pooled.IsActive = true;
        // Being active again starts a new life, so a reference taken in the earlier one stays
        // empty although the component is the same.
        Assert.Null(held.Value);
    }

    [Fact]
    public void Loading_a_scene_takes_away_all_but_what_is_kept()
    {
        var kept = new SceneObject("kept") { IsKept = true };
        var lost = new SceneObject("lost", new Recorder("lost", log));
        App.Scenes.Add(kept);
        App.Scenes.Add(lost);
        App.RunFrame(0.001f);

        SceneObject? seen = null;
        // Looks up the new object inside the event, which shows that the scene's objects can be
        // found by the time Loaded is raised.
        App.Scenes.Loaded += (scene, _) => seen = App.Scenes.Find("new");
        var load = App.Scenes.Load(new SceneTemplate("next", 1, () => [new SceneObject("new")]), beside: false);
        // Load only asks for the change; it happens in the next frame.
        Assert.False(load.IsOver);
        App.RunFrame(0.001f);

        Assert.True(load.IsOver);
        Assert.NotNull(seen);
        Assert.True(kept.Exists());
        Assert.False(lost.Exists());
        Assert.Contains("lost destroyed", log);
        App.Scenes.Load(new SceneTemplate("third", 2, () => []), beside: false);
        App.RunFrame(0.001f);
        Assert.True(kept.Exists());
        Assert.False(seen.Exists());
    }

    [Fact]
    public void Places_follow_their_parents()
    {
        var child = new SceneObject("child").At(new Vector3(0, 0, 10));
        var parent = new SceneObject("parent").At(new Vector3(5, 0, 0), yaw: 90).With(child);
        App.Scenes.Add(parent);
        // A yaw of 90 turns the child's offset from +Z to +X: 5 + 10 = 15. Doubling the parent's
        // scale doubles the offset too: 5 + 20 = 25.
        AssertNear(new Vector3(15, 0, 0), child.Place.Position);

        parent.Place.LocalScale = new Vector3(2);
        AssertNear(new Vector3(25, 0, 0), child.Place.Position);

        // Leaving the parent keeps the position and yaw in the world, so the local values have to
        // change.
        child.SetParent(null);
        AssertNear(new Vector3(25, 0, 0), child.Place.Position);
        Assert.Equal(90, child.Place.Yaw, 3);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(30, 120, 0)]
    [InlineData(-60, -170, 45)]
    [InlineData(10, 20, -30)]
    public void Angles_come_back_as_they_were_set(float x, float y, float z) =>
        AssertNear(new Vector3(x, y, z), Turn.ToEuler(Turn.Euler(x, y, z)), 0.01f);

    static void AssertNear(Vector3 expected, Vector3 actual, float within = 0.001f) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"expected {expected}, was {actual}");
}
