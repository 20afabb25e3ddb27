/*
 * Checks that an ability's description shows its numbers and status in coloured tags, first for an
 * ability built by hand and then for a loaded definition.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class AbilityTextTests : HeadlessTest
{
    [Fact]
    public void A_description_carries_the_values_of_its_ability()
    {
        App.Load(typeof(AbilityData).Assembly);
        // Fractions are shown as percentages, 2.5 as 250% and 0.25 as 25%, while the duration
        // stays a plain 3.
        var ability = new AbilityData { Id = "C1A4", damageMultiplier = 2.5f, statusChance = 0.25f, StatusEffect = UnitStatus.BURNED, statusDuration = 3 };
        var text = ability.GetDescription();
        Assert.All(
            ["<color=#00FFFD>250%</color> <color=#FFFFFF66>[x]</color>", "<color=#00FFFD>25%</color> <color=#FFFFFF66>[+]</color>",
                "<color=#FF6B00>Burn</color>", "<color=#00FFFD>3</color>"],
            value => Assert.Contains(value, text));
        Assert.NotEqual("", ability.GetTitle());
        Assert.Contains("<color=#00FFFD>15</color>", App.Definitions.Find<AbilityData>("C1A8")!.GetDescription());
    }
}
