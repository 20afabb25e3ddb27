// The infinite operation: its floors take turns, and its level follows the player's best one of the season.
public sealed partial class RiftManager
{
    /// <summary>The first level beyond the operations that have an end.</summary>
    const int FirstInfiniteLevel = 121;

    public int GetRiftStartingLevel() => Math.Max((PlayerManager.Instance.OrNone()?.HighestCurrentSeasonOperationLevel ?? 0) + 1, FirstInfiniteLevel);

    /// <summary>The floor whose turn it is.</summary>
    public int GetInfintiteStartOperationID() => (GetRiftStartingLevel() - FirstInfiniteLevel) % Floor.InfiniteFloors + 1;

    public int GetInfintiteOperationNumber() => GetRiftStartingLevel() - FirstInfiniteLevel + 1;
}
