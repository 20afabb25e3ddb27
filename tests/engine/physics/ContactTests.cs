/*
 * Tests how colliders that begin, go on or cease to touch are reported to the components on both
 * sides. Feelers write each contact to a shared diary as listener, sign and other object: + for
 * enter, = for stay and - for exit. Changes to the world are noticed at the next Step, and Read
 * hands over the entries since the last Read and empties the diary. That is why many tests step
 * and read once before the change they are about.
 */
namespace Corvane.Engine.Tests;

public class ContactTests : PhysicsTest
{
    static SphereCollider Zone(float radius = 2) => new() { Radius = radius, IsTrigger = true };

    [Fact]
    public void Contact_is_told_to_both_sides_as_enter_stay_and_exit()
    {
        Put("zone", default, Zone(), new Feeler(Diary) { NotesStays = true });
        var hero = Put("hero", default, new SphereCollider(), new Feeler(Diary) { NotesStays = true });

        Step();
        // The solid side hears before the trigger, though the zone was put in first.
        Assert.Equal(["hero + zone", "zone + hero"], Read());
        Step();
        Assert.Equal(["hero = zone", "zone = hero"], Read());
        hero.Place.Position = new Vector3(10, 0, 0);
        Step();
        Assert.Equal(["hero - zone", "zone - hero"], Read());
        Step();
        Assert.Empty(Read());
    }

    /// <summary>
    /// Each row brings the zone to the target and then undoes it. The zone of radius 1 starts 9
    /// away from a target of radius 2, so they are 6 apart. Growing or scaling it to radius 8
    /// closes that gap, and the other rows shift it onto the target.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>, Action<SceneObject>> Causes => new()
    {
        { "moved", o => o.Place.Position = default, o => o.Place.Position = new Vector3(9, 0, 0) },
        { "parent moved", o => o.Parent!.Place.Position = new Vector3(-9, 0, 0), o => o.Parent!.Place.Position = default },
        { "grown", o => o.Get<SphereCollider>()!.Radius = 8, o => o.Get<SphereCollider>()!.Radius = 1 },
        { "scaled", o => o.Place.LocalScale = new Vector3(8), o => o.Place.LocalScale = Vector3.One },
        { "centre moved", o => o.Get<Collider>()!.Centre = new Vector3(-9, 0, 0), o => o.Get<Collider>()!.Centre = default },
    };

    [Theory, MemberData(nameof(Causes))]
    public void Whatever_brings_things_together_or_apart_is_reported(string cause, Action<SceneObject> join, Action<SceneObject> part)
    {
        Put("target", default, new SphereCollider { Radius = 2 }, Feeler);
        var zone = new SceneObject("zone", Zone(1)).At(new Vector3(9, 0, 0));
        App.Scenes.Add(new SceneObject("parent").With(zone));
        Step();
        Assert.Empty(Read());

        join(zone);
        Step();
        // The pattern asks for exactly one entry. The zone has no Feeler, so the target's side is
        // all there is to hear, and the cause names the row that failed.
        Assert.True(Read() is ["target + zone"], cause);
        part(zone);
        Step();
        Assert.True(Read() is ["target - zone"], cause);
    }

    [Fact]
    public void Collider_switched_on_over_a_target_enters_and_switched_off_exits()
    {
        Put("target", default, new SphereCollider(), Feeler);
        var slam = Zone();
        // Switched off before it enters the world, so the first step has to find no contact.
        slam.IsEnabled = false;
        Put("slam", default, slam, Feeler);
        Step();
        Assert.Empty(Read());

        slam.IsEnabled = true;
        Step();
        Assert.Equal(["target + slam", "slam + target"], Read());

        // Off and on again between two steps is a new strike, not a lasting one.
        slam.IsEnabled = false;
        slam.IsEnabled = true;
        Step();
        Assert.Equal(["target - slam", "slam - target", "target + slam", "slam + target"], Read());

        slam.IsEnabled = false;
        Step();
        Assert.Equal(["target - slam", "slam - target"], Read());
    }

    [Fact]
    public void Teleport_leaves_one_zone_and_enters_another_in_one_step()
    {
        Put("new pad", new Vector3(50, 0, 0), Zone());
        Put("old pad", default, Zone());
        var hero = Put("hero", default, new SphereCollider(), Feeler);
        Step();
        Read();

        hero.Place.Position = new Vector3(50, 0, 0);
        Step();

        // The exit is told before the enter, so a listener never counts itself in both zones. A
        // body swept along the 50 units would be another matter; setting the position is a jump.
        Assert.Equal(["hero - old pad", "hero + new pad"], Read());
    }

    [Fact]
    public void Hidden_and_destroyed_objects_hear_nothing_but_are_seen_to_leave()
    {
        Put("zone", default, Zone(5), Feeler);
        var hidden = Put("hidden", default, new SphereCollider(), Feeler);
        // At 3 from the centre it lies within the zone's radius of 5, so both objects have entered
        // before they go.
        var destroyed = Put("destroyed", new Vector3(3, 0, 0), new SphereCollider(), Feeler);
        Step();
        Read();

        hidden.IsActive = false;
        destroyed.Destroy();
        Step();

        Assert.Equal(["zone - hidden", "zone - destroyed"], Read());
    }

    [Fact]
    public void Pooled_object_that_comes_back_begins_its_contacts_anew()
    {
        Put("zone", default, Zone(), Feeler);
        var pooled = Put("pooled", default, new SphereCollider(), Feeler);
        Step();
        Read();

        pooled.IsActive = false;
        pooled.IsActive = true;
        Step();

        // Though nothing has moved, the zone hears an exit and a new enter. The pooled object
        // hears just the enter, because its earlier life ended when it was deactivated.
        Assert.Equal(["zone - pooled", "pooled + zone", "zone + pooled"], Read());
    }

    [Fact]
    public void Disabled_component_still_hears()
    {
        Put("zone", default, Zone());
        var hero = Put("hero", default, new SphereCollider(), Feeler);
        // Disabling a component stops its frame hooks but not its contact hooks.
        hero.Get<Feeler>()!.IsEnabled = false;
        Step();
        Assert.Equal(["hero + zone"], Read());
    }

    sealed class Breaker : Component
    {
        /// <summary>
        /// Destroys its own object in the middle of the contact reports, to test what is still told
        /// afterwards.
        /// </summary>
        protected override void OnContactEnter(Collider other) => Object.Destroy();
    }

    [Fact]
    public void Solid_things_hear_before_zones_and_both_hear_though_the_first_hides_itself()
    {
        Put("zone", default, Zone(), Feeler);
        Put("shot", default, Zone(), Feeler, new Body { IsShot = true });
        // The Feeler comes before the Breaker, so the contact is noted before the crate is
        // destroyed. The zone still hears its side of that pair, but the crate's overlap with the
        // shot is no longer told.
        Put("crate", default, new BoxCollider(), Feeler, new Breaker());
        Step();
        Assert.Equal(["zone + shot", "shot + zone", "crate + zone", "zone + crate"], Read());
    }

    [Fact]
    public void Object_that_is_destroyed_in_a_hook_makes_no_later_contacts()
    {
        Put("fragile", default, new SphereCollider(), Feeler, new Breaker());
        // Both zones reach to 0.2 from the fragile object's centre and so touch it, but at 4.4
        // apart they do not touch each other. The first contact destroys the object, so zone b
        // hears neither an enter nor an exit.
        Put("zone a", new Vector3(2.2f, 0, 0), Zone(), Feeler);
        Put("zone b", new Vector3(-2.2f, 0, 0), Zone(), Feeler);

        Step();
        Assert.Equal(["fragile + zone a", "zone a + fragile"], Read());
        Step();
        Assert.Equal(["zone a - fragile"], Read());
    }

    [Fact]
    public void Separated_layers_do_not_touch_even_as_triggers()
    {
        // Layers 3 and 4 ignore each other. Changing the hero's layer while it stays in place has
        // to count as entering and leaving.
        App.Layers.Separate(3, 4);
        Put("pad", default, Zone()).Layer = 3;
        var hero = Put("hero", default, new SphereCollider(), Feeler);
        hero.Layer = 4;
        Step();
        Assert.Empty(Read());

        hero.Layer = 5;
        Step();
        Assert.Equal(["hero + pad"], Read());

        hero.Layer = 4;
        Step();
        Assert.Equal(["hero - pad"], Read());
    }

    [Fact]
    public void Nothing_happens_while_time_stands_still()
    {
        Put("zone", default, Zone(), Feeler);
        Put("shot", new Vector3(-20, 0, 0), new SphereCollider { IsTrigger = true }, new Body { IsShot = true, Velocity = new Vector3(100, 0, 0) });
        // Holds time at 0 until End is called. In the second that passes meanwhile, the shot must
        // neither move nor touch anything.
        var pause = App.Time.Request(0);
        App.RunFor(1);
        Assert.Empty(Read());

        pause.End();
        App.RunFor(1);
        // At a speed of 100 the shot covers the 20 units in about 0.2 seconds and is well past the
        // zone after one. It has no Feeler, so the zone alone reports.
        Assert.Equal(["zone + shot", "zone - shot"], Read());
    }

    [Fact]
    public void Same_world_tells_its_contacts_in_the_same_order()
    {
        Assert.Equal(Play(), Play());

        string[] Play()
        {
            // Starts the app anew with the same seed, so both runs draw the same positions and
            // flights and nothing is left from the first.
            App.Start(new AppOptions { Seed = 7 });
            for (var i = 0; i < 60; i++)
            {
                var start = new Vector3(App.Chance.Between(-15f, 15f), 0, App.Chance.Between(-15f, 15f));
                var flight = new Vector3(App.Chance.Between(-60f, 60f), 0, App.Chance.Between(-60f, 60f));
                // Every third thing is a trigger and every second one a shot, so all four mixtures
                // occur among the 60.
                Put($"thing {i}", start, new SphereCollider { IsTrigger = i % 3 == 0 },
                    new Body { IsShot = i % 2 == 0, Velocity = flight, HasGravity = false }, Feeler);
            }
            Step(20);
            return Read();
        }
    }
}
