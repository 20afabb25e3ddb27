/*
 * Checks particles, trails, markers and beams by what they draw rather than by their inner state.
 * Add puts a visual on an object of its own, App.RunFor or RunFrame moves time on, and Look draws
 * the visual into the one list that the tests share. Sprites are read from what Look returns,
 * ribbons from the list itself right after it.
 */
namespace Corvane.Engine.Tests;

public class EffectTests : HeadlessTest
{
    readonly DrawList list = new();

    /// <summary>
    /// Without a parent the object goes into the scene itself; with one it gets there through the
    /// parent, and its place counts from there.
    /// </summary>
    static T Add<T>(T visual, SceneObject? parent = null) where T : Visual
    {
        var thing = new SceneObject("effect", visual);
        if (parent is null) App.Scenes.Add(thing);
        else thing.SetParent(parent, keepWorldPlace: false);
        return visual;
    }

    /// <summary>
    /// What it returns lies in the shared list, so it must be used before the next Look clears
    /// that.
    /// </summary>
    ReadOnlySpan<Sprite> Look(Visual visual)
    {
        list.Clear();
        visual.Draw(list);
        return list.Sprites;
    }

    [Fact]
    public void Shows_its_burst_at_once_and_tells_when_the_last_particle_is_gone()
    {
        var stops = 0;
        // The five are gone after 0.2 seconds. The late one comes at 0.3 and lives for 0.1 to 0.2,
        // so all is over by 0.5.
        var effect = Add(new Particles(new Emitter { Burst = 5, Life = 0.2f }, new Emitter { Burst = 1, Delay = 0.3f, Life = (0.1f, 0.2f) }).AndEnd());
        effect.Stopped.Add(() => stops++);
        Assert.Equal(5, Look(effect).Length);
        App.RunFor(0.25f);
        Assert.Equal(0, Look(effect).Length);
        // Nothing is visible at 0.25, yet the effect hasn't stopped, as the second emitter is
        // still waiting.
        Assert.Equal(0, stops);
        App.RunFor(0.1f);
        Assert.Equal(1, Look(effect).Length);
        App.RunFor(0.2f);
        Assert.Equal(1, stops);
        Assert.True(effect.Object.IsGone);
    }

    [Fact]
    public void Stopping_the_supply_holds_for_everything_below_and_lets_the_rest_live_on()
    {
        var parent = Add(new Particles(new Emitter { Rate = 100, Life = 0.5f }));
        var child = Add(new Particles(new Emitter { Rate = 100, Life = 0.5f }), parent.Object);
        App.RunFor(1);
        // 100 a second with a life of half a second keep about 50 alive.
        Assert.InRange(Look(child).Length, 45, 52);
        // Called on the parent alone, but the child's supply ends too. After half a life about 25
        // are left of each.
        parent.StopEmitting();
        App.RunFor(0.25f);
        Assert.InRange(Look(child).Length, 20, 28);
        Assert.InRange(Look(parent).Length, 20, 28);
        App.RunFor(0.3f);
        Assert.False(child.IsPlaying);
        // A burst by hand works even while the steady supply is off.
        parent.Emit(3);
        Assert.Equal(3, Look(parent).Length);
        App.RunFor(0.6f);
        Assert.False(parent.IsPlaying);
        parent.Place.Position = new Vector3(0, 0, 50);
        // At 100 a second, 0.1 seconds bring about 10. All must be at the new place, with none
        // strewn along the way from the old one.
        parent.IsEmitting = true;
        App.RunFor(0.1f);
        Assert.InRange(Look(parent).Length, 8, 12);
        foreach (var sprite in Look(parent)) Assert.Equal(50, sprite.Position.Z);
    }

    [Fact]
    public void Particles_stay_in_the_world_or_go_with_their_object()
    {
        var free = Add(new Particles(new Emitter { Burst = 1, Speed = 10, Gravity = 20 }));
        var bound = Add(new Particles(new Emitter { Burst = 1, IsLocal = true }));
        // Moved after the burst, so the free particle stays at X = 0 while the local one goes
        // along.
        free.Place.Position = bound.Place.Position = new Vector3(50, 0, 0);
        App.RunFor(0.5f);
        var particle = Look(free)[0].Position;
        Assert.Equal(0, particle.X);
        // 10 * 0.5 upwards less 20 * 0.5² / 2 of fall leaves 2.5.
        Assert.Equal(2.5f, particle.Y, 0.01f);
        Assert.Equal(new Vector3(50, 0, 0), Look(bound)[0].Position);
    }

    [Fact]
    public void A_used_effect_begins_anew_and_shows_nothing_of_its_last_life()
    {
        var effect = Add(new Particles(new Emitter { Burst = 4, Life = 5 }));
        var trail = effect.Object.Add(new Trail());
        // Moves in steps, so that there are particles and a trail which could wrongly show up
        // later.
        for (var i = 0; i < 5; i++)
        {
            effect.Place.Position += Vector3.UnitX;
            App.RunFrame(0.02f);
        }
        // The move happens while the object is inactive; switching it on again must begin both
        // visuals anew at the new place.
        effect.Object.IsActive = false;
        effect.Place.Position = new Vector3(0, 0, 90);
        effect.Object.IsActive = true;
        App.RunFrame(0.02f);
        foreach (var sprite in Look(effect)) Assert.Equal(90, sprite.Position.Z);
        // Called to fill the list; the trail is then read from the ribbon points and not from the
        // sprites returned.
        Look(trail);
        foreach (var point in list.RibbonPoints) Assert.Equal(90, point.Position.Z);
    }

    [Fact]
    public void Everything_drawn_lies_within_reach()
    {
        foreach (var effect in new[] { Effects.Explosion(8, Color.White), Effects.LevelUp(Color.White), Effects.Fire(5), Effects.LootGlow(Color.White) })
        {
            Add(effect).Place.Position = new Vector3(7, 0, 3);
            effect.Play();
            for (var i = 0; i < 20; i++)
            {
                App.RunFrame(0.05f);
                // Asked for anew in each frame, because the reach has to hold at every moment of
                // the effect.
                var (centre, radius) = effect.Reach;
                foreach (var sprite in Look(effect)) Assert.InRange(Vector3.Distance(centre, sprite.Position), 0, radius);
                foreach (var point in list.RibbonPoints) Assert.InRange(Vector3.Distance(centre, point.Position), 0, radius);
            }
        }
    }

    [Fact]
    public void A_marker_is_full_when_the_blow_falls()
    {
        var marker = Add(new Marker { Shape = MarkerShape.Line, Radius = 20 });
        var fillAtBlow = 0f;
        // The follow-up notes the fill at the very moment the filling ends, which is when a blow
        // would be dealt.
        marker.FillUp(1).Then(() => fillAtBlow = marker.Fill);
        App.RunFor(0.5f);
        Assert.Equal(0.5f, marker.Fill, 0.02f);
        App.RunFor(0.6f);
        Assert.Equal(1, fillAtBlow);
    }

    [Fact]
    public void Where_marks_overlap_only_the_one_that_strikes_first_shows_its_edge()
    {
        var (soon, late) = (Add(new Marker { Radius = 6, Fill = 0.9f }), Add(new Marker { Radius = 6, Fill = 0.2f }));
        // Six apart with a radius of 6, so each circle's edge would run through the other's
        // middle.
        late.Place.Position = new Vector3(6, 0, 0);
        // The fuller marker strikes first and keeps its whole edge, while the later one leaves out
        // what lies inside the other.
        Assert.True(CrossesMiddleOf(soon, late));
        Assert.False(CrossesMiddleOf(late, soon));

        bool CrossesMiddleOf(Marker drawn, Marker other)
        {
            list.Clear();
            drawn.Draw(list);
            foreach (var (start, count, _) in list.Ribbons)
                foreach (var point in list.RibbonPoints.Slice(start, count))
                    if (Vector3.Distance(point.Position, other.Place.Position) < 5) return true;
            return false;
        }
    }

    [Fact]
    public void Hundreds_of_effects_make_no_garbage()
    {
        for (var i = 0; i < 200; i++) Add(Effects.Fire(2)).Place.Position = new Vector3(i, 0, 0);
        var beam = Add(new Beam { Jitter = 1, Core = Color.White });
        void Play()
        {
            beam.Span(default, new Vector3(0, 0, 30), 12);
            App.RunFrame(1 / 60f);
            list.Clear();
            App.Visuals.Gather(list, App.Cameras.Main);
        }
        // Played beforehand so that lists and pools have grown to their size, and the measured
        // rounds show only what each frame costs.
        for (var i = 0; i < 200; i++) Play();
        Assert.InRange(Garbage.Of(() => { for (var i = 0; i < 100; i++) Play(); }), 0, 20_000);
    }
}
