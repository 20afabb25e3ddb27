/*
 * Checks what surrounds a fight: pickups, target pointers, spawn chances, the display over
 * enemies, and the pods that turn up in the room. The tests work on the managers of a run that has
 * already started and set their fields directly, such as rates, timers and positions, so that
 * chance and waiting play no part. Game time then runs for as long as a fade, a spawn or a return
 * to the pool needs.
 */
namespace Corvane.Tests;

public sealed class BattleTests : OperationTest
{
    static BattleManager Battle => BattleManager.Instance;
    static ConsumableItemData[] Pickups => [.. App.Scenes.FindAll<ConsumableSpawn>().Select(pickup => pickup.spawnData)];

    /// <summary>
    /// Changes the two rates and keeps the list of pickups. With rates of 0 and 100 the roll has a
    /// certain outcome.
    /// </summary>
    static void Set(float experience, float others) =>
        Battle._pickupSpawnData = new PickupSpawnData { xpPickupSpawnRate = experience, gameplayPickupSpawnRate = others,
            pickups = Battle._pickupSpawnData.pickups };

    /// <summary>
    /// Experience is rolled first, so with both at 100 it wins and the other is not added. After 41
    /// seconds in the room, or outside a run, nothing is left behind.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 0, true, "XPPickupData")]
    [InlineData(0, 100, 0, true, "other")]
    [InlineData(0, 100, 41, true, "nothing")]
    [InlineData(100, 100, 0, false, "nothing")]
    public void A_death_leaves_one_pickup_at_most(float experience, float others, float seconds, bool isRun, string expected)
    {
        Set(experience, others);
        (Room.roomTimer, Run.riftInProgress) = (seconds, isRun);
        for (var deaths = 0; deaths < 12; deaths++) Battle.RollForPickupSpawn(Hero.Place.Position + new Vector3(20, 0, 20));
        Assert.Equal(expected == "nothing" ? 0 : 12, Pickups.Length);
        Assert.All(Pickups, pickup => Assert.Equal(expected, pickup is XPPickupData ? "XPPickupData" : "other"));
    }

    [Fact]
    public void A_pointer_shows_what_is_far_and_hides_what_is_near()
    {
        var there = Hero.Place.Position + new Vector3(0, 0, 40);
        var pointer = Battle.ShowTargetPointer(BattleManager.TargetPointerType.Normal, there);
        App.RunFor(1);
        Assert.Equal((true, 1f), (pointer.pointerVisible, pointer.sprite.Opacity));
        // The target is 40 units away, but its pointer stays 6 units from the hero in that
        // direction.
        Assert.True(Vector3.Distance(pointer.Place.Position, Hero.Place.Position + new Vector3(0, 0, 6)) < 0.5f);
        // From 19 units away the target counts as near, and the pointer fades out within half a
        // second.
        PhotonManager.localPlayer!.Place.Position = there - new Vector3(0, 0, 19);
        App.RunFor(0.5f);
        Assert.Equal((false, 0f), (pointer.pointerVisible, pointer.sprite.Opacity));
        Battle.ClearAllTargetPointers();
        App.RunFor(0.5f);
        Assert.True(pointer.IsGone);
    }

    [Fact]
    public void The_radar_has_four_pointers_and_gets_each_back_once()
    {
        // Six calls meet a pool of four: the first four empty it, and the other two must cope with
        // finding none.
        for (var i = 0; i < 6; i++) Battle.TryShowRadarTargetPointer(Hero.Place.Position + new Vector3(60 + i, 0, 0));
        Assert.Empty(Battle.radarTargetPointerPool);
        App.RunFor(4);
        // Were a pointer put back twice, the pool would hold it twice and hand it out for two
        // targets. So the distinct ones are counted as well as all.
        Assert.Equal(4, Battle.radarTargetPointerPool.Distinct().Count());
        Assert.Equal(4, Battle.radarTargetPointerPool.Count);
    }

    /// <summary>
    /// Five levels above the hero add 5 to the 50. Twenty levels stop at 59, and a run below the
    /// hero takes nothing away.
    /// </summary>
    [Theory]
    [InlineData(30, 25, 55)]
    [InlineData(80, 60, 59)]
    [InlineData(10, 30, 50)]
    public void A_run_that_is_harder_than_the_hero_holds_more(int level, int heroLevel, float chance)
    {
        Run.currentRiftLevel = level;
        HeroManager.Instance.SetNormalLevel(heroLevel);
        Assert.Equal(chance, new RiftObjectSpawnData { useOperationLevelDifferencePercentage = true }.GetChance(), 0.01f);
    }

    [Fact]
    public void What_hangs_over_an_enemy_is_there_only_while_somebody_sees_it()
    {
        App.Cameras.Main.ScreenSize = new(1600, 900);
        // The camera follows the hero into its room.
        App.RunFor(3);
        var enemy = Room.SpawnedEnemies[0];
        // Without its behaviour and agent the enemy stays where the test puts it.
        enemy.Get<BehaviourGraph>()!.IsEnabled = enemy.Agent!.IsEnabled = false;
        foreach (var (away, isSeen) in new[] { (6f, true), (500f, false), (6f, true) })
        {
            enemy.Place.Position = Hero.Place.Position + new Vector3(away, 0, 0);
            App.RunFor(0.1f);
            // The search has to include inactive objects, or the display could not be found while
            // it is hidden.
            Assert.Equal(isSeen, enemy.GetBelow<UnitUI>(withInactive: true)!.Object.IsActive);
        }
    }

    [Fact]
    public void A_pod_bursts_once_and_pays_once()
    {
        var pod = SmashableObject.Template.Create(Hero.Place.Position).Get<SmashableObject>()!;
        App.RunFor(0.1f);
        Assert.True(pod.smashed);
        // Going away and coming back touches the place of the pod again, which must not pay a
        // second time.
        PhotonManager.localPlayer!.Place.Position += new Vector3(8, 0, 8);
        App.RunFor(0.1f);
        PhotonManager.localPlayer.Place.Position -= new Vector3(8, 0, 8);
        App.RunFor(5);
        Assert.Equal((true, 2 * GameBalancer.Instance.CoinDropBase), (pod.IsGone, CurrencyManager.Instance.LocalCoins));
    }

    [Fact]
    public void Things_turn_up_before_a_hero_that_moves_and_go_with_the_room()
    {
        var dressing = App.Scenes.FindAll<WorldSpawnManager>().Single();
        dressing.riftSecondsToWait = 0.1f;
        // They need more room around them than there is among rocks.
        foreach (var obstacle in App.Scenes.FindAll<Obstacle>().ToArray()) obstacle.Object.Destroy();
        // The hero stands still for two seconds, far longer than the wait of 0.1, and still
        // nothing may appear.
        PhotonManager.localPlayer!.Place.Position = Room.Place.ToWorld(new(-30, 0, 0));
        App.RunFor(2);
        Assert.Empty(WorldSpawnManager.spawnedItems);
        // Switched off, the controls do not replace the speed set by hand, which makes the hero
        // count as moving.
        Controls.instance.IsEnabled = false;
        Controls.instance.speed = 5;
        App.RunFor(0.5f);
        Assert.NotEmpty(WorldSpawnManager.spawnedItems);
        Room.Cleanup();
        Assert.Empty(App.Scenes.FindAll<SmashableObject>());
    }
}
