namespace Corvane.Tests;

public sealed class InfiniteOperationTests() : OperationTest(operation: 999)
{
    /// <summary>The results are read when the record of the season has been written already.</summary>
    [Fact]
    public void The_one_that_is_played_keeps_its_number_when_its_level_becomes_the_best()
    {
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData.seasonHistory.Add(new SeasonHistoryEntry { HighestRiftLevel = 130 });
        Assert.Equal(("Endless - 121", "Endless - 131"), (Run.CurrentOperationData!.Title, Run.floorPrefab.operationData[999].Title));
    }
}
