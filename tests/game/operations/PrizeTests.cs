/*
 * Checks what an operation hands out: the chest and the record at its end, the artifact among its
 * secondary prizes, the rarity of a buff roll and the offers of the shop. The tests call the run's
 * methods directly and do not play up to the moment in question. Operation 10 is started for each
 * of them, which is why 10 and 20 turn up as results.
 */
namespace Corvane.Tests;

public sealed class PrizeTests() : OperationTest(operation: 10, room: RoomKeys.NONE)
{
    [Fact]
    public void The_chest_at_the_end_pays_and_records_the_operation()
    {
        // Set by hand in place of playing that far. It comes back as the Level of the statistics
        // after ExitRift.
        Run.currentRiftLevel = 10;
        Run.OnRiftCompleted(Room.startPosition.Position + new Vector3(14, 0, 14), defeatedBoss: true);
        App.RunFor(5);
        Assert.Equal(("rare_lootbot", 1), (App.Scenes.FindAll<BotSpawn>().Single().itemSpawnData.Id, App.Scenes.FindAll<ItemSpawn>().Count()));
        Assert.Equal((true, 20), (OperationManager.Instance.HasCollectedOperationRewards(10), OperationManager.Instance.FocussedOperationID()));
        Run.ExitRift();
        App.RunFor(1);
        Assert.Equal((10, true, true),
            (Run.currentOperationStatistics.Level, Run.currentOperationStatistics.Completed, Run.currentOperationStatistics.DefeatedBoss));
    }

    [Fact]
    public void Every_operation_has_an_artifact_for_those_who_come_back_without_it()
    {
        foreach (var operation in Run.floorPrefab.operationData.Values.Where(operation => operation.operationType != OperationType.INFINITE))
        {
            // SecondaryPrizes depends on the inventory: while that is empty the list ends with an
            // artifact, and once the artifact is owned it must equal the plain secondaryPrizes.
            PlayfabManager.InventoryItems = [];
            var artifact = Assert.IsType<ArtifactData>(operation.SecondaryPrizes[^1].serverObject);
            PlayfabManager.InventoryItems = [new Corvane.Server.Contract.ItemInstance { ItemId = artifact.localItemID, RemainingUses = 1 }];
            Assert.Equal(operation.secondaryPrizes, operation.SecondaryPrizes);
        }
        PlayfabManager.InventoryItems = [];
    }

    /// <summary>
    /// The rows hold both ends of each band, 1 to 50, 51 to 75, 76 to 94 and 95 to 100, so moving a
    /// border by one breaks a row.
    /// </summary>
    [Theory]
    [InlineData(1, Rarity.RarityKey.common)]
    [InlineData(50, Rarity.RarityKey.common)]
    [InlineData(51, Rarity.RarityKey.rare)]
    [InlineData(75, Rarity.RarityKey.rare)]
    [InlineData(76, Rarity.RarityKey.epic)]
    [InlineData(94, Rarity.RarityKey.epic)]
    [InlineData(95, Rarity.RarityKey.legendary)]
    [InlineData(100, Rarity.RarityKey.legendary)]
    public void A_roll_of_a_hundred_gives_a_rarity(int roll, Rarity.RarityKey rarity) => Assert.Equal(rarity, RiftManager.GetBuffRarity(roll));

    [Fact]
    public void The_shop_never_offers_the_same_twice_and_ends_with_what_there_is()
    {
        for (var tries = 0; tries < 200; tries++)
        {
            var rolls = Run.GetRiftShopRolls(3);
            Assert.Equal(3, rolls.Distinct().Count());
            Assert.True(rolls.Count(item => item is HealthItemData) < 2 && rolls.Count(item => item is SuperItemData) < 2);
        }
        // A request for more than exists must come back shorter.
        Assert.True(Run.GetRiftShopRolls(1000).Count < 1000);
    }
}
