/*
 * Drives abilities through press, aim and release, and checks where the mark goes, whom it covers
 * and what remains once it ends. Drag goes through a real touch, while other tests use the
 * inherited Cast or set dir themselves. Grant puts the ability into slot 0 unless told otherwise,
 * which is why TryDestroyAbility(0) removes the one under test. Time and touches come from the
 * shared App, so the order of press, step and release matters.
 */
namespace Corvane.Tests;

public sealed class AimingTests : AbilityTest
{
    /// <summary>Puts a finger down as the button does, and drags it by some pixels.</summary>
    static Finger Drag(Ability ability, Vector2 way)
    {
        var finger = App.Touches.Press(new(900, 500));
        Step();
        // The id ties the ability to this finger and has to be there before Press; the steps after
        // the move let the ability take in the new position.
        ability.touchID = finger.Id;
        ability.Press();
        finger.MoveTo(finger.PressedAt + way);
        Step(2);
        return finger;
    }

    [Theory]
    [InlineData(10, 0, 3.54f, -3.54f)]
    [InlineData(0, -10, 3.54f, 3.54f)]
    [InlineData(0, 200, -17.68f, -17.68f)]
    public void The_mark_goes_over_the_ground_as_the_thumb_goes_over_the_screen_and_no_farther_than_its_ring(float x, float y, float east, float north)
    {
        // Ten pixels move the mark by 5 units, turned by 45 degrees: 3.54 on each axis. At that
        // rate 200 pixels would give 100 units, but the mark stops at 25, which is 17.68 on each
        // axis.
        var trap = Grant<FireTrap>("C1A1");
        Drag(trap, new(x, y));
        Assert.Equal(east, trap.currentPos.X, 0.02f);
        Assert.Equal(north, trap.currentPos.Z, 0.02f);
    }

    [Theory]
    [InlineData("C1A1")]
    [InlineData("C1A12")]
    public void A_mouse_aims_at_the_very_point_below_it(string id)
    {
        var ability = Grant<AimedAbility>(id);
        var drag = ability.GetDragTo(new(8, 0, -3));
        // GetDragTo counts Y against the direction of the touch position, hence the changed sign.
        Drag(ability, new(drag.X, -drag.Y));
        App.RunFor(0.5f);
        if (ability is TargetAbility target) Assert.True(Vector3.Distance(new(8, 0, -3), target.currentPos) < 0.1f);
        else Assert.Equal(Turn.YawOf(new(8, 0, -3)), ((DirectionalAbility)ability).yaw, 1);
    }

    [Fact]
    public void Where_there_is_no_ground_nothing_is_cast_and_no_cooldown_begins()
    {
        var trap = Grant<FireTrap>("C1A1");
        // From 85 the point at 100 has no ground, so the cast is refused and the trap stays ready.
        // The point at 80 has ground, and only that cast starts the ten seconds.
        PhotonManager.localPlayer!.Place.Position = new(85, 0, 0);
        Cast(trap, new(100, 0, 0));
        Assert.True(trap is { IsReady: true, isActive: false });
        Cast(trap, new(80, 0, 0));
        Assert.Equal(10, trap.currentCoolDownTime);
        trap.Press();
        Assert.False(trap.isActive);
        App.RunFor(10.1f);
        Assert.True(trap.IsReady);
    }

    /// <summary>Both at the edge of the mark: one a little inside, one a little outside.</summary>
    [Theory]
    [InlineData("C1A1", 0, 7)]
    [InlineData("C1A4", 0, 7)]
    [InlineData("C1A4", 25, 7)]
    [InlineData("C1A13", 0, 7)]
    [InlineData("C1A12", 5, 4.5f)]
    public void What_the_mark_covers_is_hit_and_nothing_beside_it(string id, float along, float edge)
    {
        var ability = Grant<Ability>(id);
        var target = new Vector3(0, 0, 14);
        // With an edge of 7 the two stand at x = 6.7 and x = -7.3, each 0.3 from the border, and
        // "along" moves both farther down the path.
        var inside = PutEnemy(target + new Vector3(edge - 0.3f, 0, along), 100_000);
        var outside = PutEnemy(target + new Vector3(-edge - 0.3f, 0, along), 100_000);
        Cast(ability, target);
        App.RunFor(2);
        Assert.True(inside.CurrentHp < 100_000);
        Assert.Equal(100_000, outside.CurrentHp);
    }

    /// <summary>However it ends, the world goes on as before, and a pause that somebody else has begun stays one.</summary>
    [Fact]
    public void Slow_motion_ends_with_the_hold_and_never_ends_a_pause()
    {
        var ring = Grant<FireBurst>("C1A7");
        ring.Press();
        Assert.Equal(0.2f, App.Time.Scale);
        ring.Cancel();
        Assert.Equal(1, App.Time.Scale);
        ring.Press();
        // The pause comes while the ability is held, so the release must leave the scale at 0 and
        // not set it back to 1.
        TimeScaler.SetTimeScale(0);
        ring.Release();
        Assert.Equal(0, App.Time.Scale);
        TimeScaler.ResetTime();
        Assert.Equal(1, App.Time.Scale);
        // Without this a cooldown from the release could keep the next press from doing anything,
        // and the removal below would have no slow motion to end.
        ring.currentCoolDownTime = 0;
        ring.Press();
        Abilities.TryDestroyAbility(0);
        Step(2);
        Assert.Equal(1, App.Time.Scale);
    }

    [Fact]
    public void Removed_while_it_is_aimed_an_ability_leaves_no_mark_behind()
    {
        // Counted before the grant, because only the marks that the ability adds have to vanish.
        var marks = App.Scenes.FindAll<Marker>().Count;
        Grant<FireTrap>("C1A1").Press();
        Step();
        Assert.True(App.Scenes.FindAll<Marker>().Count > marks);
        Abilities.TryDestroyAbility(0);
        Step(2);
        Assert.Equal(marks, App.Scenes.FindAll<Marker>().Count);
    }

    [Fact]
    public void Enemies_under_the_mark_light_up_as_many_as_it_takes_and_are_let_go_with_it()
    {
        var hex = Grant<ChickenHex>("C2A8");
        var enemies = Enumerable.Range(0, 6).Select(i => PutEnemy(new(i - 3, 0, 10))).ToArray();
        foreach (var enemy in enemies) enemy.unitRenderer = new Figure(new Model("Body"));
        hex.Press();
        hex.dir = hex.GetDragTo(new(0, 0, 10));
        App.RunFor(0.4f);
        // Six enemies stand side by side from x = -3 to 2, yet only four may be marked.
        Assert.Equal(4, enemies.Count(enemy => enemy.isTargetted));
        hex.Release();
        // All but the target of the gun.
        Assert.Equal([Hero.heroShooting.currentTarget], enemies.Where(enemy => enemy.isTargetted));
    }
}
