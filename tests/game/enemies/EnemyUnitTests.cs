/*
 * Lets whole enemies meet the hero and checks what a player would notice: who hunts, who waits,
 * who may attack, and what is left after a death or a despawn. Tests place the hero or an
 * obstacle, run frames, and read StateName, the IsAttacking entry on the state machine's Board, or
 * health. Where the geometry of one shot matters, the state machine is stopped and the shot is set
 * off by hand. The hero is made invulnerable where it has to outlast long attacks.
 */
namespace Corvane.Tests;

public sealed class EnemyUnitTests : EnemyTest
{
    [Fact]
    public void Three_come_near_and_the_others_wait_until_there_is_room()
    {
        Hero.isInvunerable = true;
        // Eight crabs in a ring of radius 20 around the origin, 45 degrees apart, so none has a
        // head start.
        var crabs = Enumerable.Range(0, 8).Select(i => Spawn(Enemies.CRAB, Turn.Direction(i * 45) * 20)).ToList();
        for (var fallen = 0; fallen < 3; fallen++)
        {
            App.RunFor(4);
            Assert.Equal(3, crabs.Count(crab => crab.HeroDistance < 8));
            // Nobody stands in the hero.
            Assert.All(crabs, crab => Assert.True(crab.HeroDistance > 2.5f));
            // The nearest is one of the three that were let in, so its death frees a place that a
            // waiting crab has to take within the next 4 seconds. It leaves the list first, or the
            // dead body could still be counted.
            var first = crabs.MinBy(crab => crab.HeroDistance)!;
            crabs.Remove(first);
            Kill(first);
        }
    }

    [Fact]
    public void Nothing_of_one_life_is_left_in_the_next()
    {
        var enemy = Spawn(Enemies.CRAB, new(30, 0, 0), EnemyRarity.ElitePack, EnemyRank.Leader);
        Assert.Equal(1.4f, enemy.Place.LocalScale.X, 3);
        Assert.NotNull(enemy.unitRenderer!.Rim);
        // From here on each call leaves a trace that a reused body could carry along: target mark,
        // invulnerability, speed, a jump and a burn. The despawn follows after only 0.3 seconds.
        enemy.SetTargetStatus(true);
        enemy.isInvunerable = true;
        enemy.SetBaseSpeed(50);
        enemy.ChangeSpeedMultiplier(-0.5f, 0);
        enemy.JumpToLocation(new(40, 0, 0), 5, 1, 1);
        enemy.SetStatus(new StatusDamage(UnitStatus.BURNED, 5, 1, DamageTarget.ENEMY));
        App.RunFor(0.3f);
        enemy.SetUnitDespawned();

        // The pool must hand out the same body; with another one the checks below would prove
        // nothing.
        Assert.Same(enemy, Spawn(Enemies.CRAB, new(-30, 0, 0)));
        Assert.Equal(1, enemy.Place.LocalScale.X, 3);
        Assert.Equal(EnemyBody.Rim, enemy.unitRenderer.Rim);
        Assert.Equal((false, false, false, false), (enemy.isTargetted, enemy.isInvunerable, enemy.isAirborne, enemy.HasStatus(UnitStatus.BURNED)));
        Assert.Equal((10, 1), (enemy.currentBaseSpeed, enemy.speedMultiplier));
        App.RunFor(0.5f);
        // A jump left over from the last life would pull the crab from -30 towards 40. The range
        // leaves room for ordinary walking.
        Assert.InRange(enemy.Place.Position.X, -45, -20);
        Assert.True(enemy.locomotion!.locomotionActive);

        enemy.SetUnitDespawned();
        Spawn(Enemies.CRAB, default, EnemyRarity.Pack, EnemyRank.Leader);
        // A third life, as a leader again: the scale has to be set anew. Multiplied onto an old
        // 1.4 it would be 1.96.
        Assert.Equal(1.4f, enemy.Place.LocalScale.X, 3);
    }

    [Fact]
    public void It_hunts_whom_it_notices_and_gives_up_whoever_is_gone()
    {
        var enemy = Spawn(Enemies.CRAB, new(70, 0, 0));
        App.RunFor(2);
        Assert.Equal("wander", enemy.StateMachine!.StateName);
        // The crab has been wandering, so the hero is placed relative to where it is now. 35 units
        // are near enough to be noticed, and 55 further down are enough to be lost.
        MoveHero(enemy.Place.Position - new Vector3(35, 0, 0));
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine.StateName);
        MoveHero(enemy.Place.Position - new Vector3(55, 0, 0));
        App.RunFor(0.1f);
        Assert.Equal("wander", enemy.StateMachine.StateName);

        // A shot from farther than it sees.
        MoveHero(enemy.Place.Position - new Vector3(45, 0, 0));
        // One point of damage has to be enough to start the chase from 45 units.
        enemy.TakeDamage(new Damage(1, DamageTarget.ENEMY));
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine.StateName);
    }

    [Fact]
    public void Nobody_follows_into_the_base()
    {
        var enemy = Spawn(Enemies.BAT, new(30, 0, 0), caller: SpawnCaller.worldWaveSpawner);
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine!.StateName);
        // The hero does not move; only the location changes, so distance cannot be what ends the
        // chase.
        AreaManager.SetLocation(AreaManager.PlayerLocation.Base);
        App.RunFor(0.1f);
        Assert.Equal("wander", enemy.StateMachine.StateName);
        AreaManager.SetLocation(AreaManager.PlayerLocation.Outskirts);
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine.StateName);
    }

    /// <summary>Also when it was shot at from there, and when the hero gets off a little later.</summary>
    [Fact]
    public void A_vehicle_that_has_passed_is_given_up()
    {
        Hero.super.Equip("vehicle_4");
        Hero.super.Activate(resuming: false, overrideRank: 1);
        var enemy = Spawn(Enemies.CRAB, new(0, 0, 12));
        enemy.TakeDamage(new Damage(1, DamageTarget.ENEMY));
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine!.StateName);
        Await(() =>
        {
            // Await asks once per frame, which makes this the hero's drive: 40 units per second
            // away from the crab, until the gap is over 42.
            Hero.cc.Move(new Vector3(0, 0, -40) * App.Time.Delta);
            return enemy.HeroDistance > 42;
        });
        // The hero is on foot again only after the gap has opened, and that alone must not bring
        // the hunt back.
        Hero.super.DeactivateInstantly();
        App.RunFor(0.5f);
        Assert.Equal("wander", enemy.StateMachine.StateName);
    }

    [Fact]
    public void Nobody_hunts_a_dead_hero_and_all_are_back_when_it_lives_again()
    {
        // A crab of the world spawner wanders at 70 units. This one comes from a rift wave and has
        // to hunt from 90, so the state changes below come from the hero's death and return.
        var enemy = Spawn(Enemies.CRAB, new(90, 0, 0), caller: SpawnCaller.riftWaveSpawner);
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine!.StateName);
        Hero.Die();
        App.RunFor(0.1f);
        Assert.Equal("wander", enemy.StateMachine.StateName);
        Hero.Revive(1);
        App.RunFor(0.1f);
        Assert.Equal("chase", enemy.StateMachine.StateName);
    }

    [Fact]
    public void A_stun_breaks_off_the_bite_that_was_coming()
    {
        var enemy = Spawn(Enemies.CRAB, new(12, 0, 0));
        var health = Hero.CurrentHealth;
        Await(() => enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking));
        // The attack has begun but has not hurt yet, which is the moment the stun has to catch.
        App.RunFor(0.3f);
        enemy.SetStatus(new StatusDamage(UnitStatus.STUNNED, 2, 0, DamageTarget.ENEMY));
        // The stun lasts 2 seconds, so the crab is still held when the 1.5 are over, and the bite
        // that was due must not have landed.
        App.RunFor(1.5f);
        Assert.Equal(health, Hero.CurrentHealth);
        // Once the stun wears off the crab has to bite after all; otherwise the test would also
        // pass with an enemy that no longer attacks.
        Await(() => Hero.CurrentHealth < health);
    }

    [Fact]
    public void A_place_that_is_cleared_by_a_death_gets_the_dying_enemy_back_once()
    {
        var enemy = Spawn(Enemies.CRAB, new(30, 0, 0));
        // The despawn runs inside the death event, so the dying crab can reach its pool by two
        // ways: this one and its own clean-up.
        enemy.E_UnitDied += _ => Manager.DespawnAllEnemies();
        Kill(enemy);
        // Three seconds give the clean-up after death time to run. Two entries in the pool would
        // hand one body to two spawns.
        App.RunFor(3);
        Assert.Single(Manager.enemyPools[Enemies.CRAB]);
    }

    [Fact]
    public void Nobody_follows_into_another_scene()
    {
        var enemy = Spawn(Enemies.CRAB, new(30, 0, 0));
        App.Scenes.Load(new SceneTemplate("elsewhere", 77, () => []), beside: false);
        // One frame has to be enough for the crab to leave the active units and lie in the pool.
        App.RunFrame(1 / 60f);
        Assert.Empty(Manager.activeUnits);
        Assert.Same(enemy, Manager.GetUnitFromPool(Enemies.CRAB));
    }

    [Fact]
    public void A_killed_pea_shooter_takes_its_line_and_its_shot_with_it()
    {
        var enemy = (PeaShooter)Spawn(Enemies.PEA_SHOOTER, new(20, 0, 0));
        Await(() => enemy.warningLineInstance.Exists());
        App.RunFor(1.5f);
        // Both are noted before the kill: the line has to be asked about afterwards, even if the
        // enemy lets go of its reference.
        var (line, health) = (enemy.warningLineInstance, Hero.CurrentHealth);
        Kill(enemy);
        Assert.False(line.Exists());
        // Long enough for a shot that was still coming to arrive.
        App.RunFor(2);
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Fact]
    public void Shots_fly_past_robots_that_want_to_help()
    {
        var enemy = Spawn(Enemies.CRAB, new(0, 0, 20));
        // A crab that walked could leave the line on which muzzle, robot and target stand at z 4,
        // 10 and 20.
        enemy.StateMachine!.Stop();
        MerchantBot.Template.Create(new Vector3(0, 0, 10), Quaternion.Identity);
        App.Definitions.Find<ProjectileData>("rifle_shot")!.Fire(new Damage(1, DamageTarget.ENEMY), new(0, 1.3f, 4), Quaternion.Identity, Vector3.UnitZ);
        App.RunFor(0.5f);
        // Two separate answers have to agree: what the enemy believes about its line, and what a
        // real shot does.
        Assert.Equal((true, true), (enemy.HasFreeLine, enemy.CurrentHp < enemy.InitialHp));
    }

    [Fact]
    public void The_line_of_a_pea_shooter_ends_at_what_stops_its_shot()
    {
        var enemy = (PeaShooter)Spawn(Enemies.PEA_SHOOTER, new(20, 0, 0));
        enemy.StateMachine!.Stop();
        App.Scenes.Add(new SceneObject("rock", new BoxCollider { Size = new(2, 8, 20), Centre = new(0, 4, 0) }).At(new(9, 0, 0)));
        var health = Hero.CurrentHealth;
        enemy.RangeAttack();
        App.RunFor(1);
        var line = enemy.warningLineInstance!;
        // The rock is 2 thick and centred at x 9, so its near face is at 10. From the shooter at
        // 20 the line must be 20 - 10 = 10 long; its length is the product of both scales.
        Assert.Equal(10, line.finalScale.Z * line.Place.Scale.Z, 0.5f);
        // The shot itself has to end at the rock as well, not only its warning line.
        App.RunFor(3);
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Fact]
    public void Whoever_shoots_or_throws_comes_round_what_hides_the_hero()
    {
        Hero.isInvunerable = true;
        App.Scenes.Add(new SceneObject("wall", new BoxCollider { Size = new(12, 8, 2), Centre = new(0, 4, 0) }, Obstacle.Rectangle(12, 2)).At(new(0, 0, 8)));
        foreach (var id in (ReadOnlySpan<Enemies>)[Enemies.SPLISH, Enemies.PEA_SHOOTER])
        {
            var enemy = Spawn(id, new(0, 0, 18));
            // Makes sure that the wall does hide the hero at first, so a free line later means
            // that the enemy has walked.
            Assert.False(enemy.HasFreeLine);
            Await(() => enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking), longest: 15);
            // Checked in the frame in which the attack shows, before the enemy can move on.
            Assert.True(enemy.HasFreeLine);
            Kill(enemy);
        }
    }

    /// <summary>The gun takes the nearest enemy, so nobody may stay where its shots end in a crystal, to shoot past it or to wait.</summary>
    [Theory]
    [InlineData(Enemies.DRAGON_FLY, false)]
    [InlineData(Enemies.CREEPY, false)]
    [InlineData(Enemies.CREEPY, true)]
    public void Nobody_stays_where_the_gun_does_not_reach(Enemies id, bool isWaiting)
    {
        Hero.isInvunerable = true;
        // Spots close to the hero at the origin, ahead and to both sides, each tried with an enemy
        // of its own that comes from z 15.
        foreach (var place in (ReadOnlySpan<Vector3>)[new(0, 0, 4.5f), new(-2, 0, 4.5f), new(-2.5f, 0, 2.4f), new(2.5f, 0, 2.4f)])
        {
            var crystals = StarfallPieces.Crystals.Create(place, Quaternion.Identity);
            var enemy = Spawn(id, new(0, 0, 15));
            // Up to 12 seconds in single frames, left as soon as the enemy has lost any health.
            for (var time = 0f; time < 12 && enemy.CurrentHp == enemy.InitialHp; time += 1 / 60f)
            {
                Hero.heroShooting.ShootingHeld = true;
                // Set before each frame, so that the game cannot let the enemy stop waiting, or
                // send it to wait, in the middle of a try.
                enemy.isWaiting = isWaiting;
                App.RunFrame(1 / 60f);
            }
            Assert.True(enemy.CurrentHp < enemy.InitialHp, $"Never hit at {enemy.Place.Position}, behind {place}");
            // Enemy and crystals go before the next spot, or the gun could pick the old enemy and
            // the old crystals could catch its shots.
            enemy.SetUnitDespawned();
            crystals.Destroy();
        }
    }

    [Fact]
    public void Whoever_is_shot_at_comes_though_a_rock_takes_the_shots()
    {
        Hero.isInvunerable = true;
        StarfallPieces.Crystals.Create(new Vector3(0, 0, 12), Quaternion.Identity);
        var enemy = Spawn(Enemies.CREEPY, new(0, 0, 18));
        // The crab-sized gap does not matter here: 18 units are far outside a range of 5, so
        // distance cannot wake the enemy and only the shooting can.
        enemy.aggroDistance = 5;
        App.RunFor(0.2f);
        Assert.False(enemy.NoticesHero);
        Hero.heroShooting.ShootingHeld = true;
        App.RunFor(0.5f);
        Assert.True(enemy.NoticesHero);
    }

    /// <summary>A thin tree stops shots: nobody may bite past it, and it protects nobody who stands behind it either.</summary>
    [Theory]
    [InlineData(Enemies.CRAB)]
    [InlineData(Enemies.SNAKE)]
    [InlineData(Enemies.WOLF)]
    public void Whoever_bites_can_be_shot(Enemies id)
    {
        foreach (var place in (ReadOnlySpan<Vector3>)[new(0, 0, 2.6f), new(1.8f, 0, 1.8f), new(-2.6f, 0, 0.6f)])
        {
            var tree = FrostreachPieces.SnowFir.Create(place, Quaternion.Identity);
            // Four times as far out in the same direction, so the tree stands exactly between the
            // enemy and the hero: a tree at (0, 0, 2.6) gives a start at (0, 0, 10.4).
            var enemy = Spawn(id, place * 4);
            var attacks = 0;
            var wasAttacking = false;
            for (var time = 0f; time < 15 && attacks < 2; time += 1 / 60f)
            {
                // Health is set anew before each frame, so that bites do not add up over the 15
                // seconds.
                Hero.SetCurrentHealth(1);
                App.RunFrame(1 / 60f);
                var isAttacking = enemy.StateMachine!.Board.Get<bool>(EnemyUnit.IsAttacking);
                // The entry stays true for a whole attack, so only the change from false to true
                // counts: false, true, true, false, true makes two attacks.
                if (isAttacking && !wasAttacking)
                {
                    attacks++;
                    Assert.True(enemy.HasFreeLine, $"From {enemy.Place.Position} past {place}");
                }
                wasAttacking = isAttacking;
            }
            // The loop stops at two, so fewer means that the enemy stood behind the tree until
            // time ran out.
            Assert.Equal(2, attacks);
            enemy.SetUnitDespawned();
            tree.Destroy();
        }
    }
}
