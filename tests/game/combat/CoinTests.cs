/*
 * Spawns five pooled coins 20 units along x and looks twice: after 1.2 seconds all are out and
 * none is counted, and 3 seconds later all are inactive again and have added one each to
 * LocalCoins.
 */
namespace Corvane.Tests;

public class CoinTests : HeroTest
{
    [Fact]
    public void Coins_hop_out_wait_and_fly_to_the_hero_who_gets_one_for_each()
    {
        var currency = Put("currency", default, new CurrencyManager()).Get<CurrencyManager>()!;
        PoolManager.Instance.SpawnCoinsRoutine(5, new(20, 1, 0), 0.05f, useCoinDropBase: false);
        App.RunFor(1.2f);
        var coins = PoolManager.Instance.PoolDictionary[Coin.Template].list;
        Assert.Equal(5, coins.Count);
        Assert.All(coins, coin => Assert.True(coin.Object.IsActive));
        Assert.Equal(0, currency.LocalCoins);
        App.RunFor(3);
        Assert.All(coins, coin => Assert.False(coin.Object.IsActive));
        Assert.Equal(5, currency.LocalCoins);
    }
}
