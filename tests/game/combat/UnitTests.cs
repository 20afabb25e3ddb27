/*
 * Covers what a unit reports when it is hit or dies, and the form in which hits and statuses
 * travel between devices. Health is brought to an exact value by a first hit, and handlers are
 * attached afterwards so that they hear the second alone.
 */
using System.Text.Json;

namespace Corvane.Tests;

public class UnitTests : CombatTest
{
    /// <summary>
    /// Four divisions of 1000 put the thresholds at 250, 500 and 750 with the indices 0, 1 and 2.
    /// Health has to start above a threshold and end below it: landing on 750 or starting from it
    /// reports nothing.
    /// </summary>
    [Theory]
    [InlineData(800, 100, 0)]
    [InlineData(800, 600, 2)]
    [InlineData(800, 750, null)]
    [InlineData(750, 700, null)]
    public void A_hit_reports_the_lowest_threshold_that_it_goes_through(float from, float to, int? reported)
    {
        var enemy = PutEnemy(default, 1000, divisions: 4);
        enemy.TakeDamage(new Damage(1000 - from, DamageTarget.ENEMY));
        int? heard = null;
        enemy.E_HitBreakPoint += index => heard = index;
        enemy.TakeDamage(new Damage(from - to, DamageTarget.ENEMY));
        Assert.Equal(reported, heard);
        Assert.Equal(to, enemy.CurrentHp);
    }

    [Fact]
    public void A_death_is_told_to_the_enemy_first_then_to_all_and_the_body_cannot_be_hit_again()
    {
        var enemy = PutEnemy(default, 100);
        var told = new List<string>();
        void Hear(Unit unit) => told.Add("all");
        enemy.E_UnitDied += _ => told.Add("own");
        Unit.SE_UnitDied += Hear;
        enemy.TakeDamage(new Damage(150, DamageTarget.ENEMY));
        // The second hit on the dead enemy must add nothing to the list.
        enemy.TakeDamage(new Damage(150, DamageTarget.ENEMY));
        Unit.SE_UnitDied -= Hear;
        Assert.Equal(["own", "all"], told);
        Assert.Equal(0, enemy.CurrentHp);
        Assert.False(enemy.Get<Collider>()!.IsOn);
    }

    [Fact]
    public void Hits_and_statuses_are_sent_under_their_names_and_with_numbers_for_kinds()
    {
        var hit = new Damage(12.5f, DamageTarget.ENEMY, luckyHit: true);
        // Receivers depend on these names and numbers, so renaming a field or reordering an enum
        // breaks the exchange between devices.
        Assert.Equal("""{"value":12.5,"crit":false,"luckyHit":true,"source":0,"damageTarget":2}""", hit.ToJson());
        var status = new StatusDamage(UnitStatus.STUNNED, 3, 0, DamageTarget.ALL);
        Assert.Equal("""{"status":3,"time":3,"damagePerSecond":0,"targetType":-1}""", status.ToJson());
        // The data lies in fields, which the serializer skips unless told to include them.
        var read = JsonSerializer.Deserialize<Damage>(hit.ToJson(), new JsonSerializerOptions { IncludeFields = true })!;
        Assert.Equal((12.5f, true, DamageTarget.ENEMY), (read.value, read.luckyHit, read.damageTarget));
    }
}
