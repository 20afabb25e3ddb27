/*
 * Describes the leaderboards and their prizes, and reads them from the operator's file. Read
 * checks each board against the finished catalog and stops at the first mistake with a
 * ContentException.
 */
namespace Corvane.Server;

/// <summary>A leaderboard and what its best players get when a season ends.</summary>
public sealed record BoardRules
{
    public required string Statistic { get; init; }

    /// <summary>The same board for debug builds.</summary>
    public required string DebugStatistic { get; init; }

    public required List<BoardPrize> Prizes { get; init; }

    public static IReadOnlyList<BoardRules> Read(ContentReader content, Catalog catalog)
    {
        const string file = "server/leaderboards.json";
        var boards = content.Read<List<BoardRules>>(file);
        foreach (var board in boards)
        {
            var reached = 0;
            foreach (var prize in board.Prizes)
            {
                // Brackets must rise. UpToPlace of 1, 3 and 10 gives place 1, places 2 to 3 and
                // places 4 to 10; a second 3 would be an empty bracket and is refused, as is a
                // first one of 0.
                if (prize.UpToPlace <= reached)
                    throw new ContentException(file, $"{board.Statistic}, {prize.Container}", $"upToPlace above {reached}, where the bracket before it ends");
                foreach (var container in new[] { prize.Container, prize.AmongFew ?? prize.Container })
                {
                    // Refuses both an unknown id and an item without contents.
                    if (catalog.Find(container)?.Item.Container is null)
                        throw new ContentException(file, $"{board.Statistic}, {container}",
                            "the id of a catalog item of class LeaderboardResultPrize with contents");
                }
                reached = prize.UpToPlace;
            }
        }
        return boards;
    }
}
