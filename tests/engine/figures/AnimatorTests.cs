/*
 * Plays clips on a small robot figure and checks joint angles, states, events and allocations
 * after set spans of simulated time. A test calls Play to put a figure and its animator into the
 * app's scenes, steers it with triggers, flags and weights, advances with App.RunFor and reads the
 * outcome through Angles or IsIn. Clips from Still hold one joint at a fixed yaw, so an angle
 * tells which clip drives the joint. Model and clips are static and shared, while xUnit builds the
 * class anew for each test, so each test gets its own graph.
 */
namespace Corvane.Engine.Tests;

public class AnimatorTests : HeadlessTest
{
    static readonly Model robot = new("Robot") { new Model("Legs"), new Model("Arms") { new Model("Muzzle", 0, 0, 1) } };

    /// <summary>
    /// Each clip has an angle of its own, so a yaw of 10, 20, 30 or 40 names the clip that is
    /// playing.
    /// </summary>
    static readonly Clip stand = Still("Legs", 10);
    static readonly Clip roll = Still("Legs", 20, length: 0.5f);
    static readonly Clip shoot = Still("Arms", 30, length: 0.2f);
    static readonly Clip pistolShot = Still("Arms", 40, length: 0.2f);

    /// <summary>
    /// With blend 0 a state takes over at once and angles stay unmixed. Body turns the legs and
    /// Hands the arms. Both layers react to Die and Revive, but Hands has no clip for it, so the
    /// arms fall back to 0.
    /// </summary>
    readonly ClipGraph graph = new(
        new ClipLayer("Body")
            .State("Stand", stand)
            .Once("Roll", roll, blend: 0)
            .While("Crouch", Still("Legs", 50), blend: 0)
            .Until("Revive", "Die", Still("Legs", 60, length: 0.2f), blend: 0),
        new ClipLayer("Hands")
            .State("None")
            .Once("Shoot", shoot, speed: a => a.Get("AttackSpeed"), blend: 0)
            .Until("Revive", "Die"))
    {
        // Shoot takes its speed from this value, so at 1 its clip of 0.2 seconds lasts 0.2
        // seconds.
        Defaults = { ["AttackSpeed"] = 1 },
    };

    [Fact]
    public void AnUpperLayerMovesItsJointsWhileTheOthersGoOn()
    {
        var animator = Play(graph);
        animator.Fire("Shoot");
        App.RunFor(0.1f);
        Assert.Equal((10, 30), Angles(animator));

        animator.SetWeight("Hands", 0.5f);
        App.RunFor(0.05f);
        // At 0.15 seconds the shot still runs, and half the weight makes 15 of its 30 degrees.
        Assert.Equal((10, 15), Angles(animator));

        App.RunFor(0.4f);
        // The shot is over and None has no clip, so the arms are back at 0 whatever the weight.
        Assert.Equal((10, 0), Angles(animator));
    }

    [Fact]
    public void ATriggerWaitsUntilItIsUsedOrTakenBack()
    {
        var animator = Play(graph);
        animator.Fire("Die");
        App.RunFor(0.5f);
        // The clip lasts only 0.2 seconds, yet its pose is held until Revive comes.
        Assert.Equal((60, 0), Angles(animator));

        animator.Fire("Roll");
        animator.Fire("Shoot");
        // Roll stays pending while the robot lies there; Shoot is taken back, so the hands must
        // still be in None after the revival.
        animator.Clear("Shoot");
        App.RunFor(0.5f);
        Assert.Equal((60, 0), Angles(animator));

        animator.Fire("Revive");
        App.RunFor(0.1f);
        Assert.True(animator.IsIn("Roll"));
        App.RunFor(0.6f);
        Assert.True(animator.IsIn("Stand"));
        Assert.True(animator.IsIn("None"));
        // A trigger is used up by the change it causes; otherwise Revive would still be set here.
        Assert.False(animator.Is("Revive"));
    }

    [Fact]
    public void WhatPlaysOnceIsNotCutShortByAFlag()
    {
        var animator = Play(graph);
        animator.Set("Crouch", true);
        App.RunFor(0.1f);
        animator.Fire("Roll");
        // The flag is still set, but Roll has had only 0.4 of its 0.5 seconds. Once it is over,
        // the flag leads back to Crouch.
        App.RunFor(0.4f);
        Assert.True(animator.IsIn("Roll"));
        App.RunFor(0.2f);
        Assert.True(animator.IsIn("Crouch"));
        animator.Set("Crouch", false);
        App.RunFor(0.1f);
        Assert.True(animator.IsIn("Stand"));
    }

    [Fact]
    public void SpeedsOfStateAndAnimatorMultiply()
    {
        var animator = Play(new ClipGraph(new ClipLayer("Body").State("Stand").Once("Act", Still("Legs", 1, length: 2), speed: a => a.Get("Pace"))));
        animator.Set("Pace", 2f);
        animator.Speed = 2;
        // Pace 2 times Speed 2 plays the 2 second clip in 0.5 seconds: still running at 0.45, over
        // at 0.55. Either factor alone would need a full second.
        animator.Fire("Act");
        App.RunFor(0.45f);
        Assert.True(animator.IsIn("Act"));
        App.RunFor(0.1f);
        Assert.True(animator.IsIn("Stand"));
    }

    [Fact]
    public void EventsComeOncePerPassAndNotFromASilentLayer()
    {
        var steps = 0;
        var walk = new Clip(0.5f) { IsLoop = true }.Raise(0, "OnStep").Raise(0.25f, "OnStep");
        var animator = Play(new ClipGraph(new ClipLayer("Body").State("Walk", walk)));
        animator.On("OnStep", () => steps++);
        // Events fall at 0, 0.25, 0.5 and so on up to 2.0, which makes 9 in 2.1 seconds. The odd
        // 0.1 keeps the end clear of an event.
        App.RunFor(2.1f);
        Assert.Equal(9, steps);

        animator.SetWeight("Body", 0);
        App.RunFor(1);
        Assert.Equal(9, steps);
    }

    [Fact]
    public void AnEventMayHideTheObjectAndFailWithoutHarm()
    {
        var (first, second) = (Play(graph), Play(graph));
        var jump = new Clip(0.1f).Raise(0.05f, "OnLand");
        // The key is the clip that the graph holds. Only the first animator gets the short jump;
        // the second keeps the 0.5 second roll and must still be in it after 0.2 seconds.
        first.Clips[roll] = jump;
        // The failing handler comes first, so the test also shows that the next handler and the
        // other animator still get their turn.
        first.On("OnLand", () => throw new InvalidOperationException("sound is missing"));
        first.On("OnLand", () => first.Object.IsActive = false);
        first.Fire("Roll");
        second.Fire("Roll");
        App.RunFor(0.2f);

        Assert.Contains("sound is missing", ExpectError());
        Assert.False(first.Object.IsActive);
        Assert.True(second.IsIn("Roll"));
    }

    [Fact]
    public void ClipsAreExchangedOnOneAnimatorAlone()
    {
        var (pistol, rifle) = (Play(graph), Play(graph));
        pistol.Use(new ClipSet { [shoot] = pistolShot });
        pistol.Fire("Shoot");
        rifle.Fire("Shoot");
        App.RunFor(0.1f);
        Assert.Equal((10, 40), Angles(pistol));
        Assert.Equal((10, 30), Angles(rifle));

        // An empty set brings the graph's own clip back in the middle of the shot, at 0.15 of its
        // 0.2 seconds.
        pistol.Use([]);
        App.RunFor(0.05f);
        Assert.Equal((10, 30), Angles(pistol));
    }

    /// <summary>
    /// Only switching off the whole object, without KeepsState, resets the flag, the state and
    /// AttackSpeed, which returns to its default of 1. Disabling just the component keeps them.
    /// </summary>
    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void DeactivationResetsUnlessTheStateIsKept(bool keepsState, bool onlyComponent, bool isReset)
    {
        var animator = Play(graph, keepsState);
        animator.Set("Crouch", true);
        animator.Set("AttackSpeed", 3f);
        App.RunFor(0.1f);
        if (onlyComponent) animator.IsEnabled = false; else animator.Object.IsActive = false;
        App.RunFor(0.1f);
        if (onlyComponent) animator.IsEnabled = true; else animator.Object.IsActive = true;
        App.RunFor(0.1f);

        Assert.Equal(isReset ? "Stand" : "Crouch", animator.IsIn("Stand") ? "Stand" : "Crouch");
        Assert.Equal(isReset ? 1 : 3, animator.Get("AttackSpeed"));
    }

    [Fact]
    public void NothingJumpsHoweverFastStatesChange()
    {
        // No blend is given here, so the default one applies, unlike in the shared graph.
        var animator = Play(new ClipGraph(new ClipLayer("Body").State("Stand", stand).Once("Roll", roll).While("Crouch", Still("Legs", 50))));
        App.RunFor(0.5f);
        var last = Angles(animator).Legs;
        for (var i = 0; i < 60; i++)
        {
            if (i % 3 == 0) animator.Fire("Roll");
            animator.Set("Crouch", i % 7 > 3);
            App.RunFrame(1 / 60f);
            var now = Angles(animator).Legs;
            // A hard cut from Stand to Crouch would jump 40 degrees in one frame; the blend has to
            // keep each step within 10, even when it is interrupted every few frames.
            Assert.InRange(MathF.Abs(now - last), 0, 10);
            last = now;
        }
    }

    [Fact]
    public void TheWayThatAClipAsksForReachesTheAnimationHookInWorldDirections()
    {
        // Each key is a time followed by x, y and z: 6 units forward in half a second. The
        // object's yaw of 90 turns forward into +X.
        var dash = new Clip(0.5f).Travel((0, 0, 0, 0), (0.5f, 0, 0, 6));
        var animator = Play(new ClipGraph(new ClipLayer("Body").State("Stand").Once("Dash", dash)));
        var mover = animator.Object.Add(new Mover());
        animator.Place.LocalRotation = Turn.Yaw(90);
        animator.Fire("Dash");
        App.RunFor(1);
        Assert.Equal(6, mover.Place.Position.X, 0.01f);
        Assert.Equal(0, mover.Place.Position.Z, 0.01f);
        // The hook is called in all 60 frames of the second, though the dash fills only half of
        // them.
        Assert.Equal(60, mover.Calls);
    }

    [Fact]
    public void AimTurnsThePointerToItsTargetAndLetsGoAgain()
    {
        var aim = new Aim("Arms") { Pointer = "Muzzle" };
        var animator = Play(graph);
        animator.Aims.Add(aim);
        var target = new SceneObject("Target").At(new Vector3(5, 3, 5));
        App.Scenes.Add(target);
        aim.Target = target.Place;
        aim.Weight = 1;
        App.RunFor(1);

        var figure = animator.Get<Figure>()!;
        var front = Vector3.Transform(Vector3.UnitZ, figure.RotationOf("Muzzle"));
        // A dot product above 0.9999 means the muzzle points within about 0.8 degrees of the
        // target.
        Assert.True(Vector3.Dot(front, Vector3.Normalize(target.Place.Position - figure.PositionOf("Muzzle"))) > 0.9999f);

        target.Place.LocalPosition = new Vector3(1, 0, -20);
        App.RunFor(1);
        // The target now lies almost straight behind, at a yaw of about 177 degrees, but the arms
        // stop at 100.
        Assert.Equal((10, 100), Angles(animator));

        aim.Weight = 0;
        App.RunFor(1);
        Assert.Equal((10, 0), Angles(animator));
    }

    [Fact]
    public void ACrowdLeavesNoGarbage()
    {
        var walk = new Clip(1, pose => pose.Turn("Legs", pose["Speed"] * pose.Part, 0, 0)) { IsLoop = true }.Raise(0.5f, "OnStep");
        var crowd = Enumerable.Range(0, 40).Select(_ => Play(new ClipGraph(new ClipLayer("Body").State("Walk", walk).Once("Roll", roll)))).ToList();
        var list = new DrawList();
        // The first frames let buffers grow and code get compiled, so that only the steady cost is
        // measured. Rolls are fired in both runs, which brings state changes and blends into the
        // measurement.
        Frames(200);
        Assert.Equal(0, Garbage.Of(() => Frames(100)));

        void Frames(int count)
        {
            for (var i = 0; i < count; i++)
            {
                foreach (var animator in crowd) animator.Set("Speed", i);
                if (i % 50 == 0) crowd[0].Fire("Roll");
                App.Animators.Advance(App.Time);
                list.Clear();
                foreach (var animator in crowd) animator.Get<Figure>()!.Draw(list);
            }
        }
    }

    static Clip Still(Handle joint, float angle, float length = 1) => new(length, pose => pose.Turn(joint, 0, angle, 0));

    static Animator Play(ClipGraph graph, bool keepsState = false)
    {
        var animator = new Animator(graph) { KeepsState = keepsState };
        App.Scenes.Add(new SceneObject("Robot", new Figure(robot), animator));
        return animator;
    }

    /// <summary>
    /// Turns the forward axis by the joint's world rotation and reads its yaw. Rounding to whole
    /// degrees swallows float errors; a turn of the object itself would show up in the result too.
    /// </summary>
    static (int Legs, int Arms) Angles(Animator animator)
    {
        var figure = animator.Get<Figure>()!;
        return (Yaw("Legs"), Yaw("Arms"));

        int Yaw(Handle joint) => (int)MathF.Round(Turn.YawOf(Vector3.Transform(Vector3.UnitZ, figure.RotationOf(joint))));
    }

    sealed class Mover : Component
    {
        public int Calls { get; private set; }

        protected override void OnAnimationMove(Vector3 motion)
        {
            Calls++;
            // The motion is added as it comes, without turning it, so the test fails unless the
            // animator hands it over in world directions.
            Place.Position += motion;
        }
    }
}
