/*
 * Records the combo events as a list of texts, the counter for each kill and "end" for each
 * completed combo, and compares it with the expected order. Kill puts an enemy with 1 health and
 * deals it 1 damage, while App.RunFor lets the countdown pass.
 */
namespace Corvane.Tests;

public class ComboTests : CombatTest
{
    readonly List<string> told = [];

    public ComboTests()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        ComboManager.E_ComboIncrement += NoteKill;
        ComboManager.E_ComboComplete += NoteEnd;
    }

    public override void Dispose()
    {
        // The events are static and outlive this object, so handlers left behind would go on
        // noting kills of later tests.
        ComboManager.E_ComboIncrement -= NoteKill;
        ComboManager.E_ComboComplete -= NoteEnd;
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        base.Dispose();
    }

    void NoteKill() => told.Add($"{ComboManager.comboCounter}");
    void NoteEnd() => told.Add("end");

    static void Kill() => PutEnemy(default, 1).TakeDamage(new Damage(1, DamageTarget.ENEMY));

    /// <summary>
    /// A gap of 5 seconds keeps the combo alive and one of 9 ends it first. The closing 8.1 seconds
    /// are enough for the last countdown.
    /// </summary>
    [Theory]
    [InlineData(5, new[] { "1", "2", "end" })]
    [InlineData(9, new[] { "1", "end", "1", "end" })]
    public void Kills_in_time_build_one_combo(float apart, string[] expected)
    {
        Kill();
        App.RunFor(apart);
        Kill();
        App.RunFor(8.1f);
        Assert.Equal(expected, told);
        Assert.Equal(0, ComboManager.comboCounter);
    }

    [Fact]
    public void Kills_in_the_hub_do_not_count()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        Kill();
        Assert.Empty(told);
    }

    [Fact]
    public void A_combo_whose_countdown_was_broken_off_still_ends()
    {
        Kill();
        // This takes the running countdown away with its host. The counter survives, so the next
        // kill counts as 2 and has to start a new countdown on the new host.
        IEnumeratorObject.Instance.Object.Destroy();
        App.RunFrame(0.01f);
        Put("routines", default, new IEnumeratorObject());
        Kill();
        App.RunFor(8.1f);
        Assert.Equal(["1", "2", "end"], told);
    }
}
