/*
 * Plays the daily chest and the daily energy station against the test backend. A test starts the
 * game, puts up a station with Stand, lets a visitor step in with Enter, and reads the station,
 * the drops in the scene, the bag and the server's inventory. RestartGame separates what was
 * really kept from what was only in memory. Names in Unanswered make the answers to those calls
 * get lost, until the set is cleared.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class DailyRewardTests : BackendTest
{
    static readonly Vector3 place = new(40, 0, 0);

    /// <summary>
    /// Counts back from the game's reliable time and not from the device clock, and gives the
    /// milliseconds since 1970 that SetData takes.
    /// </summary>
    static long Ago(TimeSpan time) => new DateTimeOffset(PlayfabManager.GetReliableTime() - time).ToUnixTimeMilliseconds();

    static T Stand<T>(Template station) where T : DailyRewardBase => station.Create<T>(place, Quaternion.Identity);

    /// <summary>Somebody who is through with the tutorial steps into the station.</summary>
    static void Enter(Vector3 from = default)
    {
        Gateway.SetTutorialCompleted();
        // A bare capsule on the local player's layer is enough of a visitor for the station. The
        // offset is measured from the station, so the default puts it right in the middle.
        App.Scenes.Add(new SceneObject("Hero", new CapsuleCollider { Radius = 1, Height = 4 }, new CharacterMover()) { Layer = WorldLayers.LocalPlayer }
            .At(place + from));
        // The time for the station to notice the visitor is part of Enter, so callers can check
        // the result at once.
        App.RunFor(0.3f);
    }

    static int Drops => App.Scenes.FindAll<CollectableSpawn>().Count();

    /// <summary>
    /// The remaining time is cut down to whole minutes. 75260 seconds leave 11140, which is 3
    /// hours, 5 minutes and 40 seconds, shown as "3H 5M". One second short of a day shows "0H 0M"
    /// and is not ready yet.
    /// </summary>
    [Theory]
    [InlineData(86400, "Ready")]
    [InlineData(86399, "0H 0M")]
    [InlineData(75260, "3H 5M")]
    [InlineData(0, "23H 59M")]
    public void A_full_day_after_the_last_time_it_is_ready(int secondsAgo, string shown)
    {
        StartGame();
        var station = Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        station.SetData(Ago(TimeSpan.FromSeconds(secondsAgo)));
        station.UpdateCountdownText();
        // The frame is far shorter than a second, so the case that is one second short of a day
        // does not become ready meanwhile.
        App.RunFrame(0.01f);
        Assert.Equal((shown, shown == "Ready"), (station.countdownText.Text, station.rewardLight.IsActive));
    }

    [Fact]
    public void The_chest_gives_one_thing_a_day()
    {
        StartGame();
        var station = Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        Enter();
        Assert.Equal(("23H 59M", 1, false), (station.countdownText.Text, Drops, station.IsCollectable));
        // The new game has a new station without memory of the first. That it refuses must come
        // from what was stored before the restart.
        RestartGame();
        station = Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        Enter();
        Assert.Equal((false, 0), (station.IsCollectable, Drops));
    }

    /// <summary>
    /// The case is chosen by the words of its text: "picked" starts the visitor where the reward
    /// falls, "lost" drops the exchange answers, "collected" takes the reward beforehand. In the
    /// first three the player ends up with one new item, in the last with none.
    /// </summary>
    [Theory]
    [InlineData("driven past")]
    [InlineData("picked up")]
    [InlineData("picked up while the server's answers get lost")]
    [InlineData("collected with another device before")]
    public void What_the_chest_gives_is_the_players_once_whatever_becomes_of_it(string chest)
    {
        StartGame();
        var station = Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        var before = InventoryOnServer().Items.Count;
        if (chest.EndsWith("lost")) Unanswered.Add("exchange");
        // The server is asked directly and after the station was put up, so the station only
        // learns on entering that today's reward is gone.
        if (chest.StartsWith("collected")) Call("collectDailyReward", new CollectDailyReward("DailyReward"));
        Enter(from: chest.StartsWith("picked") ? new(0, 0, 4) : default);
        // The first three seconds pass while answers may be lost. The next three, after the set is
        // cleared, let the game catch up.
        App.RunFor(3);
        Unanswered.Clear();
        App.RunFor(3);
        var finds = chest.StartsWith("collected") ? 0 : 1;
        // A reward that was driven past still lies there, though it is already in the bag and on
        // the server. Lying about is only for show and says nothing of who owns it.
        Assert.Equal((chest == "driven past" ? 1 : 0, false, false), (Drops, station.IsCollectable, station.rewardSpawned));
        Assert.Equal(before + finds, InventoryOnServer().Items.Count);
        Assert.Equal(finds, InventoryManager.Instance.bag.Count);
        // The bag is empty of memory after a restart, so an equal count shows that server and game
        // agree, with nothing lost and nothing given twice.
        RestartGame();
        Assert.Equal((before + finds, finds), (InventoryOnServer().Items.Count, InventoryManager.Instance.bag.Count));
    }

    [Fact]
    public void Who_stands_where_it_falls_sees_what_the_chest_gives_before_it_is_taken()
    {
        StartGame();
        Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        // Four units to the side is where the reward falls. It still lies there 1.3 seconds after
        // the visitor came, counting the time in Enter, and is gone after 2.3.
        Enter(from: new(0, 0, 4));
        App.RunFor(1);
        Assert.Equal(1, Drops);
        App.RunFor(1);
        Assert.Equal(0, Drops);
    }

    [Fact]
    public void Whoever_has_a_full_bag_gets_the_reward_of_the_day_later()
    {
        StartGame();
        var station = Stand<DailyRewardLootbox>(DailyRewardLootbox.Template);
        var capacity = InventoryManager.Instance.capacity;
        // Capacity equal to the present count makes the bag full whatever the player starts with.
        InventoryManager.Instance.capacity = InventoryManager.Instance.bag.Count;
        Enter();
        Assert.Equal((0, true), (Drops, station.IsCollectable));
        // The visitor does not step out and in again: the station has to try once more by itself
        // as soon as there is room.
        InventoryManager.Instance.capacity = capacity;
        App.RunFor(0.3f);
        Assert.Equal((1, false), (Drops, station.IsCollectable));
    }

    [Fact]
    public void Energy_is_for_those_who_hold_the_pass_also_when_they_buy_it_on_the_spot()
    {
        StartGame();
        var station = Stand<DailyRewardEnergy>(DailyRewardEnergy.Template);
        var before = Currency.LocalEnergy;
        Enter();
        Assert.Equal(("Season pass only", before), (station.countdownText.Text, Currency.LocalEnergy));
        // The answer gets lost, but not what it told.
        Unanswered.Add("exchange");
        PlayfabManager.E_PlayerPurchasedPremiumPass.Raise();
        App.RunFor(0.3f);
        // While the answer is missing, neither the refusal nor a countdown is shown, and no energy
        // is added on a guess.
        Assert.Equal(("", before), (station.countdownText.Text, Currency.LocalEnergy));
        Unanswered.Clear();
        App.RunFor(2.3f);
        // Exactly 60 more: asking again after a lost answer must not pay twice.
        Assert.Equal(("23H 59M", before + 60), (station.countdownText.Text, Currency.LocalEnergy));
    }
}
