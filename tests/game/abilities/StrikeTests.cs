/*
 * Tries the abilities that strike, burn or move the hero against enemies at measured distances.
 * Most tests put enemies with Health just inside and just outside the reach, cast, let time run
 * and read Lost; some count hits through E_TakeDamage instead. Where numbers of hits or their
 * strengths are compared, the critical chance is first set to 0. Some casts go straight through
 * Execute with a packet, which fixes the number of tornadoes or cuts. Later tests look at how
 * dashes and teleports deal with missing ground, and at what happens during a pause.
 */
namespace Corvane.Tests;

public sealed class StrikeTests : AbilityTest
{
    /// <summary>
    /// So much that an enemy is expected to live through the strikes, which keeps the loss readable
    /// afterwards.
    /// </summary>
    const float Health = 1_000_000;

    /// <summary>Hits differ by chance; without critical ones by little.</summary>
    static void AssertRatio(float expected, float first, float second) => Assert.InRange(second / first, expected * 0.7f, expected * 1.4f);

    /// <summary>
    /// Holds only for enemies that were put with Health.
    /// </summary>
    static float Lost(EnemyUnit enemy) => Health - enemy.CurrentHp;

    /// <summary>Both at the edge of the mark: one a little inside, one a little outside. An enemy is a ball of radius 1.</summary>
    [Theory]
    [InlineData("C1A14", 9)]
    [InlineData("C1A15", 9)]
    [InlineData("C1A16", 8)]
    [InlineData("C1A17", 7)]
    [InlineData("C1A18", 6)]
    [InlineData("C1A26", 2.5f)]
    [InlineData("C2A4", 4)]
    [InlineData("PA1", 10)]
    [InlineData("PA2", 9)]
    public void What_the_mark_covers_is_hit_and_nothing_beside_it(string id, float radius)
    {
        var ability = Grant<AimedAbility>(id);
        if (ability.data.PetData is { } pet) Player.PlayerPetManager.SpawnLocalPlayerPet(pet);
        // A round mark has a radius, while a directional one has a width that counts half to each
        // side.
        Assert.Equal(radius, ability is TargetAbility target ? target.targetRadius : ((DirectionalAbility)ability).width / 2);
        var aim = new Vector3(0, 0, 14);
        // With a radius of 9 an enemy of radius 1 is touched up to a distance of 10: the one at
        // 9.7 is hit, the one at 10.3 is not.
        var inside = PutEnemy(aim + new Vector3(radius + 0.7f, 0, 0), Health);
        var outside = PutEnemy(aim - new Vector3(radius + 1.3f, 0, 0), Health);
        Cast(ability, aim);
        App.RunFor(2.2f);
        Assert.True(Lost(inside) > 0);
        Assert.Equal(0, Lost(outside));
    }

    /// <summary>Those around the hero, at the edge of what is shown when it is held for long.</summary>
    [Theory]
    [InlineData("C1A19", 20, 1)]
    [InlineData("C1A20", 20, 1)]
    [InlineData("C1A21", 16, 3)]
    [InlineData("C1A22", 30, 1)]
    public void What_the_ring_reaches_is_hit_as_often_as_it_comes_by(string id, float radius, int times)
    {
        Give(ModifierStatType.Crit_Chance, 0);
        var ability = Grant<Ability>(id);
        // The same margin as for the marks: a ring of 20 touches up to 21, so 20.7 is hit and 21.3
        // is not. The two stand on different axes.
        var inside = PutEnemy(new(radius + 0.7f, 0, 0), Health);
        var outside = PutEnemy(new(0, 0, radius + 1.3f), Health);
        var hits = 0;
        inside.E_TakeDamage += _ => hits++;
        ability.Press();
        // The ring grows in real time, while the game runs slowly.
        for (var i = 0; i < 90; i++) App.RunFrame(1 / 60f);
        ability.Release();
        App.RunFor(1);
        Assert.Equal(times, hits);
        Assert.Equal(0, Lost(outside));
    }

    [Fact]
    public void A_tornado_tears_in_those_who_are_near_and_burns_them_until_it_ends()
    {
        var tornado = Grant<FireTornado>("C1A2");
        Assert.Equal(15, tornado.targetRadius);
        // Thirteen units from the centre, within the radius of 15; the other stands 17 away and
        // must not be moved at all.
        var near = PutEnemy(new(13, 0, 14), Health);
        var far = PutEnemy(new(-17, 0, 14), Health);
        Cast(tornado, new(0, 0, 14));
        App.RunFor(0.5f);
        Assert.True(Vector3.Distance(near.Place.Position, new(0, 0, 14)) < 1);
        Assert.Equal(new(-17, 0, 14), far.Place.Position);
        // After 7.5 seconds in all it still stands, and after 8.5 it has to be gone.
        App.RunFor(7);
        var lost = Lost(near);
        Assert.True(lost > 0 && App.Scenes.FindAll<FireTornadoObject>().Any());
        App.RunFor(1);
        Assert.Empty(App.Scenes.FindAll<FireTornadoObject>());
    }

    [Fact]
    public void Tornadoes_of_one_cast_stand_in_a_row_as_many_as_the_packet_says()
    {
        var tornado = Grant<FireTornado>("C1A2");
        // The packet gives the place and the count: three stand ten units apart along x, beginning
        // at the place itself. They are sorted because the order in the scene is not what is
        // tested.
        tornado.Execute(new VectorIntAbilityPacket(new(0, 0, 10), 3).GetCustomPropertyString());
        Assert.Equal([0, 10, 20], App.Scenes.FindAll<FireTornadoObject>().Select(made => made.Place.Position.X).Order());
    }

    [Fact]
    public void Four_cuts_make_a_cross()
    {
        var slash = Grant<SuperSlash>("C2A4");
        var enemies = Enumerable.Range(0, 4).Select(i => PutEnemy(Turn.Direction(i * 90) * 15, Health)).ToArray();
        // At 45 degrees and 15 units it stands 10.6 from both axes, well beside cuts that reach 4
        // to each side.
        var between = PutEnemy(Turn.Direction(45) * 15, Health);
        // Four cuts lie a quarter turn apart, one towards each of the enemies at 0, 90, 180 and
        // 270 degrees.
        slash.Execute(new VectorIntAbilityPacket(new(0, 0, 0), 4).GetCustomPropertyString());
        App.RunFor(0.5f);
        Assert.All(enemies, enemy => Assert.True(Lost(enemy) > 0));
        Assert.Equal(0, Lost(between));
    }

    [Fact]
    public void Three_strikes_grow_and_leave_their_marks_until_it_is_aimed_again()
    {
        // A critical hit would hide the steps of one, two and three times the first strike.
        Give(ModifierStatType.Crit_Chance, 0);
        var take = Grant<TripleTake>("C1A6");
        var enemies = Enumerable.Range(0, 3).Select(i => PutEnemy(new(i * 3 - 3, 0, 12), Health)).ToArray();
        foreach (var enemy in enemies) enemy.unitRenderer = new Figure(new Model("Body"));
        Cast(take, new(0, 0, 12));
        // Right after the cast only the first strike has landed; the others follow within the half
        // second below.
        Assert.Single(enemies, enemy => Lost(enemy) > 0);
        App.RunFor(0.5f);
        // Sorted by loss, because which enemy gets which strike is left open.
        var lost = enemies.Select(Lost).Order().ToArray();
        AssertRatio(2, lost[0], lost[1]);
        AssertRatio(3, lost[0], lost[2]);
        Assert.All(enemies, enemy => Assert.True(enemy.isTargetted));
        // Made ready by hand, since the new aim is what clears the old marks. It points to the
        // other side, where none of the three stands.
        take.currentCoolDownTime = 0;
        take.Press();
        take.dir = take.GetDragTo(new(0, 0, -20));
        App.RunFor(0.4f);
        // The target of the gun keeps its mark.
        Assert.DoesNotContain(enemies, enemy => enemy.isTargetted && enemy != Hero.heroShooting.currentTarget);
    }

    [Fact]
    public void The_disc_visits_everybody_five_times_and_is_gone()
    {
        var blade = Grant<FireBlade>("C1A28");
        var enemies = new[] { PutEnemy(new(0, 0, 10), Health), PutEnemy(new(12, 0, 10), Health) };
        var hits = new List<float>();
        enemies[1].E_TakeDamage += hit => hits.Add(hit.value);
        Cast(blade, new(0, 0, 10));
        App.RunFor(28);
        // Between its visits it only grazes.
        Assert.Equal(5, hits.Count(hit => hit > hits.Max() / 2));
        Assert.Empty(App.Scenes.FindAll<FireBladeDisc>());
    }

    /// <summary>The ground is a disc of radius 100, so there is none at 110.</summary>
    [Theory]
    [InlineData(0, 18)]
    [InlineData(92, 100)]
    public void A_dash_ends_where_one_can_stand(float from, float to)
    {
        // The cast gives only the direction: aimed 10 ahead, the dash goes 18. From 92 that would
        // end at 110, beyond the ground, so it has to stop near 100.
        var dash = Grant<IceDash>("C1A27");
        Player.Place.Position = new(0, 0, from);
        Cast(dash, new(0, 0, from + 10));
        Step(2);
        Assert.Equal(to, Player.Place.Position.Z, 1.5f);
        Assert.True(App.Ground.IsWalkable(Player.Place.Position));
    }

    [Fact]
    public void A_teleport_needs_ground_to_stand_on()
    {
        var teleport = Grant<Teleport>("C1A29");
        Cast(teleport, new(0, 0, 20));
        App.RunFor(0.3f);
        Assert.True(Vector3.Distance(Player.Place.Position, new(0, 0, 20)) < 0.5f);
        Player.Place.Position = new(85, 0, 0);
        // Cleared from the first teleport, so that being ready afterwards proves that the second
        // was refused and cost nothing.
        teleport.currentCoolDownTime = 0;
        Cast(teleport, new(105, 0, 0));
        Assert.True(teleport.IsReady);
    }

    [Fact]
    public void A_whirl_of_ice_waits_while_the_game_stands_still()
    {
        var whirl = Grant<Icenado>("C1A24");
        var enemy = PutEnemy(new(2, 0, 0), Health);
        whirl.Press();
        whirl.Release();
        Step(2);
        Assert.True(Lost(enemy) > 0);
        var lost = Lost(enemy);
        TimeScaler.SetTimeScale(0);
        // Ten seconds of real time, more than the whirl needs to end below; were it to run on real
        // time, it would be gone before the pause is over.
        for (var i = 0; i < 600; i++) App.RunFrame(1 / 60f);
        Assert.Equal(lost, Lost(enemy));
        TimeScaler.ResetTime();
        Assert.NotEmpty(App.Scenes.FindAll<Tornado>());
        App.RunFor(7.2f);
        Assert.Empty(App.Scenes.FindAll<Tornado>());
    }

    [Fact]
    public void Flames_burn_what_the_hero_aims_at_while_it_fires()
    {
        var thrower = Grant<FlameThrower>("C1A25");
        // The first is nearer, about 8.5 units against 12, but lies to the side, so the flames
        // reach it only once the hero turns to aim.
        var (aimedAt, ahead) = (PutEnemy(new(-8, 0, -3), Health), PutEnemy(new(0, 0, 12), Health));
        thrower.Press();
        thrower.Release();
        App.RunFor(1);
        Assert.Equal(0, Lost(aimedAt));
        var button = Put("button", default, new ShootButton { simulateHolding = true });
        App.RunFor(0.3f); // It turns there.
        var (burns, former) = (0, Lost(ahead));
        // The gun hits the same enemy during this time, so its shots are left out and only the
        // burns are counted.
        aimedAt.E_TakeDamage += hit => burns += hit.isShot ? 0 : 1;
        App.RunFor(2);
        // About five burns a second over two seconds.
        Assert.InRange(burns, 9, 11);
        Assert.Equal(former, Lost(ahead));
        // The button simulates being held, so it is taken away with the end of the test.
        button.Destroy();
    }
}
