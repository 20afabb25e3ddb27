/*
 * Casts real abilities from the game's definitions in a small scene and checks what they do to
 * enemies, to the hero and to the scene. Tests usually take an ability by its id with Grant, put
 * targets at known distances, use it through Cast or Press and Release, and let game time run
 * before they look. Time is that of the game, so the seconds given to App.RunFor decide which
 * effects have already happened. Distances and durations are chosen just around the limits of each
 * ability.
 */
namespace Corvane.Tests;

public sealed class AbilityKindTests : AbilityTest
{
    public static TheoryData<string> Ids
    {
        get
        {
            // The theory needs this list before a test instance exists, so the constructor has not
            // started the app yet and the getter does so itself.
            App.Start(new AppOptions());
            App.Load(typeof(Ability).Assembly);
            // Definitions without an ability have nothing to cast and are left out.
            return [.. App.Definitions.All<AbilityData>().Where(data => data.ability is not null).Select(data => data.id)];
        }
    }

    /// <summary>Any error on the way fails the test.</summary>
    [Theory]
    [MemberData(nameof(Ids))]
    public void Every_ability_can_be_cast_twice_and_be_taken_away_while_it_works(string id)
    {
        var ability = Grant<Ability>(id);
        // So much health keeps the enemies alive through the casts, so each one finds a target.
        PutEnemy(new(4, 0, 12), 100_000);
        PutEnemy(new(0, 0, 9), 100_000);
        for (var i = 0; i < 2; i++)
        {
            Cast(ability, new(0, 0, 10));
            Assert.False(ability.IsReady);
            // The extra tenth takes the time past the cooldown, so the second cast is not refused.
            App.RunFor(ability.data.cooldownTime + 0.1f);
        }
        Cast(ability, new(0, 0, 10));
        // The ability goes right after its third cast, with its effects still under way. Whatever
        // it did to the speed of time has to be undone by the end.
        Abilities.TryDestroyAbility(id);
        App.RunFor(4);
        Assert.Equal(1, App.Time.Scale);
    }

    /// <summary>The texts say some numbers that only the ability itself knows.</summary>
    [Fact]
    public void What_the_descriptions_say_is_what_the_abilities_do()
    {
        // The texts are not read here, so a failure means that a number was changed and the
        // description has to follow.
        Assert.Equal((15, 40f), (Template<Overdrive>("C1A5").Duration, new TurretAbility().FinalRange));
        Assert.Equal(20, Template<FireBurst>("C1A7").radius);
        Assert.Equal(15, Template<Blizzard>("C1A8").radius);
        Assert.Equal(10, Template<SuperSpeed>("C1A9").Duration);
        Assert.Equal((8f, 30f), (Template<FireTurret>("C1A11").Duration, Template<FireTurret>("C1A11").targetRadius));
        Assert.Equal(8, Template<FireShield>("C2A3").Duration);

        // Reads the ability from its definition, without a hero or a cast.
        static T Template<T>(string id) where T : Ability => Data<AbilityData>(id).ability!.Get<T>()!;
    }

    [Fact]
    public void Bombs_are_thrown_as_many_as_the_packet_says_half_a_second_apart()
    {
        var trap = Grant<BombTrap>("C1A13");
        var enemy = new TestTarget { damageTarget = DamageTarget.ENEMY };
        Put("target", new(0, 0, 12), enemy, new SphereCollider { Radius = 1 }).Layer = WorldLayers.Enemy;
        // The packet asks for two bombs at the target, as one that came over the network would.
        trap.Execute(new VectorIntAbilityPacket(new(0, 0, 12), 2).GetCustomPropertyString());
        App.RunFor(1.65f);
        // The first bomb lands between 1.65 and 1.75 seconds. The two seconds after that leave
        // room for the second and would also show a third.
        Assert.Empty(enemy.Hits);
        App.RunFor(0.1f);
        Assert.Single(enemy.Hits);
        App.RunFor(2);
        Assert.Equal(2, enemy.Hits.Count);
    }

    [Fact]
    public void A_bomb_of_ice_needs_only_the_definition_of_an_ability()
    {
        var enemy = PutEnemy(new(0, 0, 30), 100_000);
        // The definition is that of the Blizzard, and no ability was granted, so the bomb must get
        // by with the data alone.
        IceBomb.Template.Create<IceBomb>(new(0, 4, 0), Quaternion.Identity).Initialise(Data<AbilityData>("C1A8"), new(0, 0, 28), new(0, 0, 20));
        App.RunFor(2);
        Assert.True(enemy.CurrentHp < 100_000);
        // The bomb must also have removed itself by now.
        Assert.Empty(App.Scenes.FindAll<IceBomb>());
    }

    [Fact]
    public void What_is_held_runs_until_it_is_let_go_and_is_ready_again_at_once()
    {
        // Built by hand with its data and owner, so neither a slot nor the hero's list of
        // abilities plays a part.
        var held = new HoldAbility { data = Data<AbilityData>("C1A8"), owner = Hero };
        var made = Put("held", default, held);
        held.Press();
        Assert.True(held.isActive);
        held.Release();
        Assert.Equal((false, true), (held.isActive, held.IsReady));
        held.Press();
        // Switching the object off must let go as a release would, or the ability would go on with
        // nobody to end it.
        made.IsActive = false;
        Assert.False(held.isActive);
    }

    /// <summary>In a duel a hero stands where otherwise enemies do.</summary>
    [Theory]
    [InlineData("C1A6")]
    [InlineData("C1A8")]
    [InlineData("C1A21")]
    [InlineData("C1A25")]
    [InlineData("C2A8")]
    [InlineData("PA4")]
    public void An_opponent_is_struck_as_enemies_are(string id)
    {
        var hits = 0;
        // Hits by shots are not counted, since the fire button is held below and its shots would
        // otherwise pass for the ability.
        var opponent = new TestTarget { damageTarget = DamageTarget.ENEMY, Receiving = hit => hits += hit.isShot ? 0 : 1 };
        Put("opponent", new(0, 0, 8), opponent, new SphereCollider { Radius = 1 }).Layer = WorldLayers.Enemy;
        var ability = Grant<Ability>(id);
        // An ability with pet data needs its pet in the scene before the cast.
        if (ability.data.PetData is { } pet) Player.PlayerPetManager.SpawnLocalPlayerPet(pet);
        Cast(ability, new(0, 0, 8));
        var button = Put("button", default, new ShootButton { simulateHolding = true });
        App.RunFor(4);
        Assert.True(hits > 0);
        button.Destroy();
    }

    [Fact]
    public void The_first_three_in_the_ring_burn()
    {
        var ring = Grant<FireBurst>("C1A7");
        // The enemies stand at 4, 7, 10, 13 and 16, all within the radius of 20, so the last two
        // are spared by the count and not by the distance.
        var enemies = Enumerable.Range(0, 5).Select(i => PutEnemy(new(0, 0, 4 + 3 * i), 100_000)).ToArray();
        Cast(ring, default, seconds: 1);
        Assert.Equal([true, true, true, false, false], enemies.Select(enemy => enemy.HasStatus(UnitStatus.BURNED)));
    }

    [Fact]
    public void Meteors_fall_on_everybody_around_however_short_the_press_was()
    {
        // The reach lies between 28 and 36. The press lasts 0.05 seconds rather than the usual
        // 0.4.
        var enemies = new[] { 5, 12, 20, 28, 36 }.Select(distance => PutEnemy(new(0, 0, distance), 100_000)).ToArray();
        Cast(Grant<MeteorShower>("C1A22"), default, seconds: 0.05f);
        Assert.Equal([true, true, true, true, false], enemies.Select(enemy => enemy.CurrentHp < 100_000));
    }

    [Fact]
    public void A_wave_strikes_each_enemy_once_as_it_comes_by_though_the_finger_is_long_gone()
    {
        // They stand 3, 13 and 18 away in different directions. The wave ends at 15, passes the
        // first within 0.2 seconds and the second within one, and never gets to the third.
        var enemies = new[] { PutEnemy(new(3, 0, 0), 100_000), PutEnemy(new(-13, 0, 0), 100_000), PutEnemy(new(0, 0, 18), 100_000) };
        var wave = Grant<Blizzard>("C1A8");
        wave.Press();
        wave.Release();
        App.RunFor(0.2f);
        Assert.Equal([true, false, false], enemies.Select(enemy => enemy.HasStatus(UnitStatus.FROZEN)));
        var health = enemies[0].CurrentHp;
        App.RunFor(0.8f);
        Assert.Equal([true, true, false], enemies.Select(enemy => enemy.HasStatus(UnitStatus.FROZEN)));
        // The first enemy has lost nothing since the wave passed it, so it was struck once only.
        Assert.Equal(health, enemies[0].CurrentHp);
    }

    [Fact]
    public void A_shield_of_fire_turns_the_shots_of_enemies_away_until_it_is_over()
    {
        var shield = Grant<FireShield>("C2A3");
        shield.Press();
        shield.Release();
        var health = Hero.CurrentHealth;
        Shoot();
        Assert.Equal(health, Hero.CurrentHealth);
        // The first shot took 1.5 seconds already, so after 8 more the shield's 8 seconds are
        // surely over.
        App.RunFor(8);
        Shoot();
        Assert.True(Hero.CurrentHealth < health);

        static void Shoot()
        {
            // The shot starts 20 in front of the hero and flies towards it; the 1.5 seconds give
            // it time to arrive.
            Data<ProjectileData>("enemy_shot").Fire(new Damage(50, DamageTarget.PLAYER), new(0, 2.6f, 20), Quaternion.Identity, -Vector3.UnitZ);
            App.RunFor(1.5f);
        }
    }

    [Fact]
    public void There_is_one_turret_and_it_goes_with_its_time_its_hero_and_its_ability()
    {
        var ability = Grant<FireTurret>("C1A11");
        Cast(ability, new(0, 0, 10));
        // Without this the second cast would fall into the cooldown, and a single turret would
        // prove nothing.
        ability.currentCoolDownTime = 0;
        Cast(ability, new(0, 0, 20));
        Step(2);
        Assert.Single(Turrets());
        // Just over the 8 seconds that a turret lasts.
        App.RunFor(8.1f);
        Assert.Empty(Turrets());

        ability.currentCoolDownTime = 0;
        Cast(ability, new(0, 0, 10));
        // Taken away by slot and well before its time, so only the loss of the ability can remove
        // the turret.
        Abilities.TryDestroyAbility(0);
        Step(2);
        Assert.Empty(Turrets());

        static List<AreaDamage> Turrets() => App.Scenes.FindAll<AreaDamage>();
    }

    [Theory]
    [InlineData(0.29f, true)]
    [InlineData(0.5f, false)]
    public void Stunned_enemies_go_on_as_chickens_when_they_are_weak(float health, bool isChicken)
    {
        var hex = Grant<ChickenHex>("C2A8");
        var enemy = PutEnemy(new(0, 0, 10), 100_000);
        enemy.isActive = true;
        // At 0.29 the damage is 71,000 and leaves 29,000; at 0.5 half is left. The limit for a
        // chicken lies between the two.
        enemy.TakeDamage(new Damage(100_000 * (1 - health), DamageTarget.ENEMY));
        Cast(hex, new(0, 0, 10));
        Assert.True(enemy.HasStatus(UnitStatus.STUNNED));
        App.RunFor(2);
        Assert.Equal(isChicken, App.Scenes.Find("Chicken") is not null);
        // The chicken takes the enemy's place, so the enemy itself has to be dead; a stronger one
        // lives on after the stun.
        Assert.Equal(isChicken, enemy.CurrentHp <= 0);
    }

    /// <summary>A lost connection takes the hero, with all that it was doing, out of a scene that stays.</summary>
    [Fact]
    public void What_is_seen_of_an_ability_does_not_outlive_its_hero()
    {
        Grant<FocusEnergy>("C1A23").Press();
        // It goes into slot 1 so that the first ability keeps slot 0. Neither is released, so both
        // are still at work when the hero goes.
        Grant<StunWave>("C1A21", 1).Press();
        Step(5);
        var waves = App.Scenes.FindAll<Marker>().Count;
        ComeAgain();
        App.RunFor(1);
        // Other markers may be in the scene, so the count is compared with the earlier one: just
        // the wave's own has to be gone.
        Assert.Equal((0, waves - 1), (App.Atmosphere.Flash.A, App.Scenes.FindAll<Marker>().Count));
    }
}
