/*
 * Plays boss fights in simulated time and checks what each attack does to the hero and what a boss
 * leaves behind. Most tests spawn a boss with its state machine stopped, start one attack by hand
 * and look just before and just after the moment something should happen. Others leave the state
 * machine running to see what the boss chooses by itself. Several kill or despawn a boss in the
 * middle of an attack, since beams, shields and invulnerability must not outlast it.
 */
namespace Corvane.Tests;

public sealed class BossTests : EnemyTest
{
    public static TheoryData<Enemies> Bosses => [Enemies.GOLEM, Enemies.DRAGON, Enemies.ELEMENTAL, Enemies.MIND_READER, Enemies.ROACH, Enemies.TENTACLE];

    /// <summary>A boss that only does what it is told.</summary>
    static T SpawnStill<T>(Enemies id, Vector3 position) where T : Boss
    {
        // Stopped before time runs on, so that no attack of its own choosing mixes with the one
        // under test.
        var boss = (T)Spawn(id, position);
        boss.StateMachine!.Stop();
        App.RunFor(0.1f);
        return boss;
    }

    /// <summary>
    /// Deals the difference between the current health and the wanted share of the initial health.
    /// With 1000 initial and 700 current, a left of 0.6 deals 100. The share must lie below the
    /// current one, or there is nothing to deal.
    /// </summary>
    static void Wound(EnemyUnit boss, float left) => boss.TakeDamage(new Damage(boss.CurrentHp - boss.InitialHp * left, DamageTarget.ENEMY));

    [Theory]
    [MemberData(nameof(Bosses))]
    public void A_boss_has_something_new_to_show_until_its_end(Enemies id)
    {
        var boss = Spawn(id, new(25, 0, 0), caller: SpawnCaller.riftWaveSpawner);
        // The hero has to last through two minutes of attacks.
        Hero.isInvunerable = true;
        App.RunFor(0.1f);
        Assert.Equal("arrive", boss.StateMachine!.StateName);
        var seen = new HashSet<string>();
        Watch(20);
        // At full health some attacks must stay unseen, and only after the wound below may the set
        // become complete.
        Assert.True(seen.Count < boss.data!.attacks.Count, "Nothing was kept back");
        Await(() => !boss.isInvunerable);
        Wound(boss, 0.25f);
        Watch(100);
        Assert.Equivalent(boss.data.attacks.Keys, seen);
        Assert.True(boss.StateMachine.IsRunning);
        // Some leave the ground for an attack.
        Await(() => boss.Agent!.IsOnGround);

        // Samples the state every 0.1 seconds and notes those that are attacks. The hero changes
        // distance every seven seconds, so that attacks for close and for long range both get
        // their chance.
        void Watch(float seconds)
        {
            for (var time = 0f; time < seconds; time += 0.1f)
            {
                App.RunFor(0.1f);
                // Now near, now far.
                if ((int)time % 14 == 0) MoveHero(new(6, 0, 0));
                if ((int)time % 14 == 7) MoveHero(new(-20, 0, 0));
                if (boss.data!.attacks.ContainsKey(boss.StateMachine!.StateName)) seen.Add(boss.StateMachine.StateName);
            }
        }
    }

    [Fact]
    public void A_boss_loses_something_useful_with_each_part_of_its_health()
    {
        var boss = SpawnStill<Roach>(Enemies.ROACH, new(40, 0, 0));
        // The count adds up, as earlier drops stay in the scene. The first falls between 70 and 60
        // percent, the second between 40 and 30.
        foreach (var (left, lost) in new[] { (0.7f, 0), (0.6f, 1), (0.4f, 1), (0.3f, 2) })
        {
            Wound(boss, left);
            Assert.Equal(lost, App.Scenes.FindAll<ConsumableSpawn>().Count);
        }
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Only_the_golem_can_be_stunned(Enemies id)
    {
        var boss = Spawn(id, new(60, 0, 0));
        boss.SetStatus(new StatusDamage(UnitStatus.STUNNED, 3, 0, DamageTarget.ENEMY));
        boss.SetStatus(new StatusDamage(UnitStatus.FROZEN, 3, 0, DamageTarget.ENEMY));
        Assert.Equal((id == Enemies.GOLEM, true), (boss.HasStatus(UnitStatus.STUNNED), boss.HasStatus(UnitStatus.FROZEN)));
    }

    [Theory]
    [InlineData(1, 10)]
    [InlineData(0.7f, 10)]
    [InlineData(0.5f, 15)]
    [InlineData(0.25f, 20)]
    public void The_weaker_the_boss_the_more_comes_down(float health, int strikes)
    {
        var golem = SpawnStill<Golem>(Enemies.GOLEM, new(40, 0, 0));
        // At full health the wound would deal zero damage.
        if (health < 1) Wound(golem, health);
        var (marks, isOver) = (0, false);
        // Replaces the warning effect before the attack starts, so each strike that is announced
        // adds one to the count.
        golem.barrageAttack.warningFX = new Template("Counted Mark", () =>
        {
            marks++;
            return new SceneObject("Mark", new Marker());
        });
        golem.barrageAttack.Play(() => isOver = true);
        // The barrage ends between 4.9 and 5.1 seconds at any health, so more strikes means a
        // denser barrage and not a longer one.
        App.RunFor(4.9f);
        Assert.False(isOver);
        App.RunFor(0.2f);
        Assert.Equal((strikes, true), (marks, isOver));
    }

    [Fact]
    public void Strikes_hit_who_stands_below_them_and_none_lands_after_the_death_of_the_boss()
    {
        var golem = SpawnStill<Golem>(Enemies.GOLEM, new(40, 0, 0));
        // Without scatter the strikes come down on the hero, the first between 1.7 and 1.9
        // seconds.
        golem.barrageAttack.barrageRandomRange = 0;
        var health = Hero.CurrentHealth;
        golem.barrageAttack.Play();
        App.RunFor(1.7f);
        Assert.Equal(health, Hero.CurrentHealth);
        App.RunFor(0.2f);
        Assert.True(Hero.CurrentHealth < health);
        health = Hero.CurrentHealth;
        // The barrage would have about three more seconds to go.
        Kill(golem);
        App.RunFor(3);
        Assert.Equal(health, Hero.CurrentHealth);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(12, false)]
    public void The_ground_bursts_where_the_golem_was_aiming(float step, bool isHit)
    {
        var golem = SpawnStill<Golem>(Enemies.GOLEM, new(25, 0, 0));
        var health = Hero.CurrentHealth;
        golem.SlamAttack();
        App.RunFor(1);
        // The aim is settled by now: a hero who stays is hit, one who steps 12 aside is not.
        MoveHero(new(0, 0, step));
        Assert.True(golem.isInvunerable);
        // At 2.3 seconds the golem can be hurt again while the ground has yet to burst, which it
        // does by 2.5.
        App.RunFor(1.3f);
        Assert.Equal((false, health), (golem.isInvunerable, Hero.CurrentHealth));
        App.RunFor(0.2f);
        Assert.Equal(isHit, Hero.CurrentHealth < health);

        golem.SlamAttack();
        App.RunFor(1);
        // Taken away while still invulnerable, which the next golem must not inherit.
        golem.SetUnitDespawned();
        Assert.False(Spawn(Enemies.GOLEM, new(50, 0, 0)).isInvunerable);
    }

    [Fact]
    public void A_beam_is_a_thread_at_first_and_then_hurts_a_little_less_than_five_times_a_second()
    {
        var boss = SpawnStill<Tentacle>(Enemies.TENTACLE, new(0, 0, -12));
        boss.laserAttack.rotationList = [new(0, 4)];
        var hits = 0;
        // The event is static and outlives this test, so the handler is taken off again at the
        // end.
        HeroUnit.E_TakeHealthDamage += Count;
        boss.LaserAttack();
        App.RunFor(2.1f);
        Assert.Equal(0, hits);
        var marks = App.Scenes.FindAll<Marker>().Where(mark => mark.Shape == MarkerShape.Line && mark.IsOn).Select(mark => MathF.Round(mark.Place.Yaw));
        // While the beams are harmless, each has a line marker pointing the same way. Both sides
        // are sorted because their order does not matter.
        Assert.Equal(boss.laserAttack.laserbeamInstance!.laserList.Select(beam => MathF.Round(beam.Place.Yaw)).Order(), marks.Order());
        App.RunFor(2.1f);
        // Five a second would make 10.5 hits in 2.1 seconds.
        Assert.InRange(hits, 8, 10);

        // Something to hide behind.
        App.Scenes.Add(new SceneObject("rock", new BoxCollider { Size = new(4, 8, 2), Centre = new(0, 4, 0) }).At(new(0, 0, -5)));
        // The rock stands between boss and hero. An open beam would land two or three hits in the
        // next 0.6 seconds.
        hits = 0;
        App.RunFor(0.6f);
        Assert.Equal(0, hits);
        Kill(boss);
        Assert.Null(boss.laserAttack.laserbeamInstance);
        HeroUnit.E_TakeHealthDamage -= Count;

        void Count(HeroUnit hero, bool isLocal, float taken) => hits++;
    }

    [Fact]
    public void Bosses_turn_their_beams_about_the_middle_of_their_room()
    {
        App.Scenes.Add(new SceneObject("Run", new RiftManager { riftInProgress = true }));
        var middle = new SceneObject("Middle").At(new(7, 0, 9));
        App.Scenes.Add(middle);
        // Set before the dragon spawns, because its attack position is already expected right
        // after.
        RiftManager.Instance.current_room = new BossRoom { BossAttackPosition = middle.Place };
        var dragon = SpawnStill<Dragon>(Enemies.DRAGON, new(30, 0, 0));
        Assert.Equal(middle.Place.Position, dragon.laserAttack.attackPosition);

        // A room for others.
        RiftManager.Instance.current_room = new Room();
        dragon.SetUnitDespawned();
        dragon = SpawnStill<Dragon>(Enemies.DRAGON, new(30, 0, 0));
        // With no boss room the dragon falls back on the place where it spawned.
        Assert.Equal(30, dragon.centralAttackPosition.X, 1);
    }

    [Fact]
    public void A_dragon_that_shot_up_comes_down_again_whatever_happens()
    {
        var dragon = Spawn(Enemies.DRAGON, new(8, 0, 0));
        Hero.isInvunerable = true;
        Await(() => dragon.Place.Position.Y > 6, 40);
        // Dies while the dragon is in the air, which leaves it without a target. It must be down
        // and back on its agent within a second.
        Hero.Die();
        App.RunFor(1);
        Assert.Equal(0, dragon.Place.Position.Y, 1);
        Assert.True(dragon.Agent!.IsOn);
    }

    [Fact]
    public void The_shield_of_a_mind_reader_turns_shots_away_for_as_long_as_it_is_up()
    {
        var boss = SpawnStill<MindReader>(Enemies.MIND_READER, new(20, 0, 0));
        var data = App.Definitions.Find<ProjectileData>("default_shot")!;
        boss.BarrageAttack();
        App.RunFor(0.3f);
        var health = boss.CurrentHp;
        var shot = Shoot();
        // The shot did arrive, so the unchanged health is the work of the shield and not of a
        // miss.
        Assert.True(shot.hasCollided);
        Assert.Equal(health, boss.CurrentHp);

        // It dies behind it. The next one comes without.
        Kill(boss);
        App.RunFor(3);
        // The same object is handed out again, so a shield left up by the first life would show
        // here.
        Assert.Same(boss, SpawnStill<MindReader>(Enemies.MIND_READER, new(20, 0, 0)));
        Assert.False(boss.shield.IsUp);
        health = boss.CurrentHp;
        Shoot();
        Assert.True(boss.CurrentHp < health);

        Projectile Shoot()
        {
            var fired = data.Fire(new Damage(5, DamageTarget.ENEMY), new(5, 4, 0), Quaternion.Identity, Vector3.UnitX);
            App.RunFor(0.3f);
            return fired;
        }
    }

    [Fact]
    public void A_roach_takes_her_children_with_her()
    {
        var roach = SpawnStill<Roach>(Enemies.ROACH, new(60, 0, 0));
        roach.SpawnBugs();
        App.RunFor(12.1f);
        var babies = Manager.activeUnits.OfType<RoachBaby>().ToArray();
        Assert.Equal(12, babies.Length);
        // Close enough to one of the young to be hurt when they all die with the roach.
        MoveHero(babies[3].Place.Position + new Vector3(6, 0, 0));
        var health = Hero.CurrentHealth;
        Kill(roach);
        Assert.Empty(Manager.activeUnits);
        Assert.True(Hero.CurrentHealth < health);
    }
}
