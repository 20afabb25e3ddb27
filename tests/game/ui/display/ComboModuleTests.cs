/*
 * Feeds kills to ComboManager and earnings to SuperManager and reads what ComboModule displays
 * while a combo runs, when it ends and once the result is gone. The constructor sets the game mode
 * and an empty super meter first, because the result depends on them.
 */
namespace Corvane.Tests;

public class ComboModuleTests : DisplayTest
{
    static ComboModule Module => Find<ComboModule>();

    public ComboModuleTests()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        // Eight is the whole meter at rank 1, which is why a test below sets currentSuper to 8 to
        // fill it.
        Hero.super.VehicleData = new VehicleData { Id = "kart", requiredSuperDictionary = new() { [1] = 8 } };
        (Hero.super.Rank, Hero.super.currentSuper) = (1, 0);
    }

    static void Kill(int count = 1)
    {
        for (; count > 0; count--) ComboManager.OnUnitDied(new EnemyUnit());
    }

    static void Earn(int times)
    {
        for (; times > 0; times--) SuperManager.AddSuper(new EnemyUnit { rarity = EnemyRarity.None });
    }

    [Theory]
    [InlineData(1, "1", "x<uppercase>1.1 SUPER")]
    [InlineData(9, "9", "x<uppercase>1.9 SUPER")]
    public void Each_kill_is_counted_and_raises_the_multiplier(int kills, string number, string multiplier)
    {
        Kill(kills);
        Assert.Equal((number, "COMBO", multiplier), (Module.comboText.Text, Module.comboLabel.Text, Module.superText.Text));
        App.RunFor(4);
        // Half the bar is left after 4 s, which fits a combo of 8 s. Each kill adds 0.1 to the
        // multiplier, so nine give 1.9.
        Assert.Equal(0.5f, Module.fillBar1.Value, 0.01f);
    }

    [Theory]
    [InlineData(3, "+50%")]
    [InlineData(30, "+100%")]
    public void The_end_tells_what_the_combo_was_worth(int earnings, string expected)
    {
        Kill(5);
        Earn(earnings);
        App.RunFor(8.05f);
        // isShowing ends with the combo, although the module stays up for the result and is folded
        // only by the last check, 13.05 s after the kills.
        Assert.False(Module.isShowing);
        App.RunFor(2);
        Assert.Equal((expected, "SUPER"), (Module.comboText.Text, Module.comboLabel.Text));
        App.RunFor(3);
        Assert.Equal(0, Module.Place.LocalScale.Y);
    }

    [Fact]
    public void A_kill_during_the_count_begins_anew()
    {
        Kill(5);
        Earn(3);
        App.RunFor(8.2f);
        // Falls just after the combo has ended. The count must restart at 1, and the old result
        // must not fold the module later on.
        Kill();
        App.RunFor(4);
        Assert.Equal(("1", 1), (Module.comboText.Text, Module.Place.LocalScale.Y));
    }

    [Fact]
    public void With_a_full_meter_there_is_nothing_to_count()
    {
        Kill(5);
        Earn(3);
        Hero.super.currentSuper = 8;
        App.RunFor(8.3f);
        Assert.Equal(("", "", 0), (Module.comboText.Text, Module.comboLabel.Text, Module.Place.LocalScale.Y));
    }
}
