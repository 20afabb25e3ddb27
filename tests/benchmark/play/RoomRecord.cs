namespace Corvane.Benchmark;

/// <summary>How low the health went in a room, and to whom the hero fell there. All shares of health are in percent.</summary>
sealed record RoomRecord(string Kind, int Lowest, string[] Falls)
{
    public int Seconds { get; init; }
}
