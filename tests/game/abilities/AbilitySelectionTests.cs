namespace Corvane.Tests;

public sealed class AbilitySelectionTests : AbilityTest
{
    readonly AbilitySelectionPanel panel = new();

    public AbilitySelectionTests()
    {
        App.Scenes.Add(GameCanvas.Template.Build());
        Step();
        ViewManager.instance.InitialView();
        Put("panel", default, new Element(), panel);
    }

    [Fact]
    public void An_ability_gets_its_place_unless_it_has_one_is_out_of_reach_or_something_cools_down()
    {
        var slots = Abilities.currentAblities.slots;
        AbilitySelectionPanel.displayedData = Data<AbilityData>(slots[0]);
        panel.AssignAbility(3);
        Assert.Equal("", slots[3]);

        AbilitySelectionPanel.displayedData = Data<AbilityData>("C1A9");
        panel.AssignAbility(3);
        Assert.Equal("", slots[3]);

        Player.classInfo.PlayerXpData.normalLevel = 3;
        Abilities.Abilities[0]!.currentCoolDownTime = 1;
        panel.AssignAbility(3);
        Assert.Equal("", slots[3]);

        Abilities.Abilities[0]!.currentCoolDownTime = 0;
        panel.AssignAbility(3);
        Assert.Equal("C1A9", slots[3]);
        Assert.True(Abilities.currentAblities.IsDirty);
    }
}
