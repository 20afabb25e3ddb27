/*
 * Raises the gateway's title data events by hand and checks that fuse costs and experience gains
 * follow them.
 */
using static Rarity;

namespace Corvane.Tests;

public sealed class BalanceOverrideTests : BackendTest
{
    [Fact]
    public void The_server_says_prices_and_gains()
    {
        var balance = new GameBalancer();
        App.Scenes.Add(new SceneObject("balance", balance));
        StartGame();
        Assert.Equal((1, 60f), (balance.CoinDropBase, balance.GetMaxEnergyRechargeAmount));

        Gateway.E_GetTitleDataFuseCostsSuccess.Raise(new FuseCosts { epicItemFuseCost = 15 });
        Gateway.E_GetTitleDataGlobalXPMultiplierSuccess.Raise(new XpMultipliers { itemFusedXPMultipler = 1.5f });
        // The raised data sets the epic cost alone; the other three must still be 3, 6 and 24.
        Assert.Equal([3, 6, 15, 24], new[] { RarityKey.common, RarityKey.rare, RarityKey.epic, RarityKey.legendary }.Select(balance.GetFuseEnergyCost));
        var level = new XPLevel();
        level.AddXP(3);
        // 3 × 1.5 is 4.5 and shows as 4. Another 7.5 must lead to 12; cutting each gain to a whole
        // number would give 11.
        Assert.Equal(4, level.xP);
        level.AddXP(5);
        Assert.Equal(12, level.xP);
    }
}
