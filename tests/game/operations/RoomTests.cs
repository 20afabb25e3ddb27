/*
 * Covers the life of a single room: its objectives and bonus crate, the conditions that open its
 * exit, what is left behind on leaving it, and the ground under everything in it. Enter moves the
 * run to a neighbouring cell and passes the new room to Reset, which swaps the objectives for
 * chosen ones. The later tests move the hero to the border and beyond, and ask App.Ground whether
 * he and whatever follows him still have ground nearby.
 */
namespace Corvane.Tests;

public sealed class RoomTests : OperationTest
{
    static OperationObjectiveData Objective(string id) => App.Definitions.Find<OperationObjectiveData>(id)!;

    /// <summary>A room of the running floor with a choice of its own.</summary>
    static Room Enter(string? main, params string[] bonus)
    {
        // Entering the cell changes what Room refers to, so Reset below already gets the new room
        // and not the one just left.
        var cell = Run.current_floor!.GetGridPosition(0, 1)!;
        Run.current_floor.EnterRoom(cell);
        return Reset(Room, main, bonus);
    }

    /// <summary>
    /// Releases the old objectives before it forgets them, as they could otherwise go on reacting
    /// to the fight. The values are set to null and the choice is in place before SetupObjectives
    /// builds new ones from it. A room may lack a bonus, but a main objective must exist.
    /// </summary>
    static Room Reset(Room room, string? main, string[] bonus)
    {
        room.mainObjectiveValue!.Release();
        room.bonusObjectiveValue?.Release();
        room.mainObjective = main is null ? null : Objective(main);
        room.possibleBonusObjectives = [.. bonus.Select(Objective)];
        (room.mainObjectiveValue, room.bonusObjectiveValue) = (null, null);
        room.SetupObjectives();
        return room;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_crate_drops_only_for_a_bonus_that_was_met(bool isHurt)
    {
        Enter("kill_enemies", "lose_no_health");
        App.RunFor(0.5f);
        // The hero's protection has to be lifted for the hit to count against lose_no_health.
        if (isHurt)
        {
            Hero.RemoveInvunerability();
            Hero.TakeDamage(new Damage(5, DamageTarget.PLAYER));
            Hero.SetInvunerable(0);
        }
        KillAll();
        App.RunFor(5);
        // The enemies are killed in both rows, so the portal appears either way and the crate
        // alone depends on the hit.
        Assert.Equal(isHurt ? 0 : 1, App.Scenes.FindAll<BonusCrate>().Count());
        Assert.Single(App.Scenes.FindAll<OperationPortal>());
    }

    /// <summary>
    /// Forty crates are made so that both kinds turn up, and any index other than 0 and 1 would
    /// fail the comparison.
    /// </summary>
    [Fact]
    public void Some_of_these_crates_hold_something_useful_in_place_of_coins() =>
        Assert.Equal([0, 1], Enumerable.Range(0, 40).Select(_ => Run.SpawnBonusCrate(Room.Object).Get<BonusCrate>()!.setBonusIndex).Distinct().Order());

    [Fact]
    public void The_target_lies_among_the_last_of_the_enemies()
    {
        for (var tries = 0; tries < 20; tries++)
        {
            var room = Reset(Room, "kill_enemies", []);
            // Both ends are allowed: with 12 enemies the target may be anything from 9 to 12.
            Assert.InRange(room.mainObjectiveValue!.TargetValue, room.SpawnedEnemies.Count - 3, room.SpawnedEnemies.Count);
        }
    }

    [Fact]
    public void A_room_in_which_nobody_is_opens_by_itself()
    {
        // Has to be set before the room is entered, since that is when its enemies are spawned.
        UnitManager.Instance.maxUnits = 0;
        Run.current_floor!.EnterRoom(Run.current_floor.GetGridPosition(1, 0)!);
        Assert.Empty(Room.SpawnedEnemies);
        Await(() => App.Scenes.FindAll<OperationPortal>().Any());
    }

    [Fact]
    public void A_quest_keeps_the_exit_shut_also_when_it_began_first()
    {
        Run.StartQuestInCurrentRoom();
        KillAll();
        App.RunFor(5);
        Assert.Empty(App.Scenes.FindAll<OperationPortal>());
        // No frame runs between this call and the check, so ending the quest must itself bring the
        // portal that the cleared room was holding back.
        Run.EndQuestInCurrentRoom();
        Assert.Single(App.Scenes.FindAll<OperationPortal>());
    }

    [Fact]
    public void What_happens_after_a_room_is_gone_does_not_reach_its_objectives()
    {
        var failures = 0;
        foreach (var bonus in (string[])["reach_combo", "lose_no_health", "catch_nothing", "be_quick"])
        {
            var room = Enter("kill_enemies", bonus);
            var (main, extra) = (room.mainObjectiveValue!, room.bonusObjectiveValue!);
            extra.E_OnFailed += () => failures++;
            Run.current_floor!.EnterRoom(Run.current_floor.GetGridPosition(1, 0)!);
            App.RunFrame(0.01f);
            // Read after the room has been left. The hit, the burn and the kills that follow
            // belong to the next room and must not move either value.
            var values = (main.Value, extra.Value);
            Hero.RemoveInvunerability();
            Hero.TakeDamage(new Damage(1, DamageTarget.PLAYER));
            Hero.SetStatus(new StatusDamage(UnitStatus.BURNED, 0.1f, 0, DamageTarget.PLAYER));
            Hero.SetInvunerable(0);
            KillAll();
            App.RunFor(1);
            Assert.Equal(values, (main.Value, extra.Value));
        }
        // Gives a clock that still ran in one of the four abandoned bonuses more than a minute to
        // expire and report a failure.
        App.RunFor(75, 0.1f);
        Assert.Equal(0, failures);
    }

    /// <summary>Rolls and walks at the worst frame rates, towards the border all around.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(30)]
    public void Nobody_rolls_off_the_ground(int frames)
    {
        // Enemies could get in the hero's way or push him about, and the test is about the border
        // alone.
        UnitManager.Instance.DespawnAllEnemies();
        var start = Room.startPosition.Position;
        for (var yaw = 0; yaw < 360; yaw += 20)
        {
            Hero.InstantTeleport(start with { Y = Hero.cc.Place.Position.Y });
            App.RunFor(0.2f);
            Hero.cc.Place.Yaw = yaw;
            for (var rolls = 0; rolls < 4; rolls++)
            {
                Hero.CurrentRollCount = 1;
                Hero.Roll();
                // Each roll is followed for 0.6 seconds: about 6 long steps at 10 frames a second,
                // about 18 at 30. The longer the step, the further the hero moves between two
                // checks of the ground.
                for (var left = 0.6f; left > 0; left -= 1f / frames)
                {
                    App.RunFrame(1f / frames);
                    Assert.True(Hero.Place.Position.Y > -1, $"Fell off at {Hero.Place.Position}, going {yaw}");
                }
            }
        }
    }

    [Fact]
    public void Whoever_is_off_the_ground_gets_back_to_it()
    {
        // Offsets from the place where the rooms stand. The last one also begins 2.4 units too
        // low.
        foreach (var away in (Vector3[])[new(90, 0, 0), new(-60, 0, -160), new(0, -2.4f, 75)])
        {
            Hero.InstantTeleport(OperationRooms.Place + away);
            App.RunFor(0.5f);
            Assert.True(App.Ground.TryNearest(Hero.Place.Position, out _, within: 1.5f), $"{Hero.Place.Position} is no ground");
            Assert.InRange(Hero.Place.Position.Y, -0.5f, 0.5f);
        }
    }

    [Fact]
    public void What_comes_to_a_rider_over_the_depth_stays_on_the_ground()
    {
        var (enemy, pets) = (Room.SpawnedEnemies[0], PhotonManager.localPlayerManager!.PlayerPetManager);
        Hero.DebugActivateSuper();
        for (var yaw = 0; yaw < 360; yaw += 20)
        {
            // Circles the room at a distance of 90. Whatever is placed near the hero from here on
            // has to find ground of its own instead of taking over his position.
            PhotonManager.localPlayer!.Place.Position = OperationRooms.Place + Turn.Direction(yaw) * 90;
            App.RunFrame(0.01f);
            enemy.TeleportToPlayerTarget(0);
            pets.SpawnLocalPlayerPet(App.Definitions.All<PetData>().First());
            AssertOnGround(pets.SpawnedPet!);
            pets.SpawnedPet!.TeleportToPosition(Hero.Place.Position, 0);
            AssertOnGround(pets.SpawnedPet);
            AssertOnGround(enemy);
            AssertOnGround(Run.SpawnOperationPortal().Get<OperationPortal>()!);
            AssertOnGround(Run.SpawnBonusCrate(Room.Object).Get<BonusCrate>()!);
        }

        // A crate keeps the ground around it to itself.
        static void AssertOnGround(Component comer) =>
            Assert.True(App.Ground.TryNearest(comer.Place.Position, out _, within: 3), $"{comer} hangs at {comer.Place.Position}");
    }

    /// <summary>All rooms stand in the same place.</summary>
    [Fact]
    public void What_lay_about_in_a_room_does_not_lie_in_the_next()
    {
        DataStore.GetArtifactItemsOfRarity(Rarity.RarityKey.rare)[0].SpawnItem(Room.startPosition.Position + new Vector3(0, 0, 30));
        App.RunFor(0.1f);
        // Nobody picks the artifact up, so changing the room must remove it.
        Run.current_floor!.EnterRoom(Run.current_floor.GetGridPosition(0, 1)!);
        App.RunFor(0.1f);
        Assert.Empty(App.Scenes.FindAll<ItemSpawn>());
    }

    [Fact]
    public void It_is_initialised_once()
    {
        // Counted beforehand, because a second Initialize must report an error and not spawn the
        // enemies again.
        var enemies = Room.SpawnedEnemies.Count;
        Room.Initialize();
        Assert.Contains("already initialised", ExpectError());
        Assert.Equal(enemies, Room.SpawnedEnemies.Count);
    }

    /// <summary>Every plan in every place, several times, since each run fills it anew.</summary>
    [Fact]
    public void One_can_walk_from_the_start_of_every_room_to_all_its_enemies()
    {
        var path = new List<Vector3>();
        foreach (var (key, template) in OperationRooms.Templates)
            for (var times = 0; times < 2; times++)
            {
                // CreateRoom does not go through the floor's EnterRoom here, so the room before it
                // is left by hand.
                Room.Exit();
                Run.current_floor!.CreateRoom(new GridPosition(0, 0), template, key).Enter();
                Assert.True(App.Ground.IsWalkable(Room.startPosition.Position), $"{key} begins in a wall");
                // Spawners need a complete path from the start, since a partial one would mean
                // enemies that cannot be reached. The enemies themselves are checked just for
                // ground within half a unit.
                Assert.All(Room.spawners,
                    spawner => Assert.Equal(PathKind.Complete, App.Ground.FindPath(Room.startPosition.Position, spawner.Place.Position, path)));
                Assert.All(Room.SpawnedEnemies,
                    enemy => Assert.True(App.Ground.TryNearest(enemy.Place.Position, out _, within: 0.5f), $"{enemy} of {key} is off the ground"));
            }
    }
}
