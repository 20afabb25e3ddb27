// The infinite operation: its floors take turns, and its level follows the player's best one of the season.
public sealed partial class RiftManager
{
    /// <summary>The first level beyond the operations that have an end.</summary>
    const int FirstInfiniteLevel = 121;

    /// <summary>Where the running operation began.</summary>
    int firstLevel;

    public int GetRiftStartingLevel() => Math.Max((PlayerManager.Instance.OrNone()?.HighestCurrentSeasonOperationLevel ?? 0) + 1, FirstInfiniteLevel);

    /// <summary>The floor whose turn it is.</summary>
    public int GetInfintiteStartOperationID() => (GetRiftStartingLevel() - FirstInfiniteLevel) % Floor.InfiniteFloors + 1;

    /// <summary>What stands behind the title. The one that is played keeps its number, though its levels may be the best of the season by now.</summary>
    public int GetInfiniteNumber(FloorData operation) => RiftInProgress && operation == CurrentOperationData ? firstLevel : GetRiftStartingLevel();

    public int GetInfintiteOperationNumber() => GetRiftStartingLevel() - FirstInfiniteLevel + 1;
}
