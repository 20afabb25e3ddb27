namespace Corvane.Benchmark;

/// <summary>What remains of a run, for the tables.</summary>
sealed record RunRecord
{
    public int Seed { get; init; }

    /// <summary>By its id. The arena has none.</summary>
    public int Operation { get; init; }

    /// <summary>How often the player has tried this operation, from 1; 0 once it was won.</summary>
    public int Try { get; init; }

    public int ClassLevel { get; init; }

    /// <summary>Averages of what is worn. Rarities count from 1, common.</summary>
    public float GearLevel { get; init; }

    public float GearRarity { get; init; }

    /// <summary>Season points that are spent.</summary>
    public int Points { get; init; }

    public int Day { get; init; }
    public bool Dodges { get; init; }
    public bool HasWon { get; init; }
    public int Seconds { get; init; }
    public int BossSeconds { get; init; }

    /// <summary>Rooms that took so long that they were ended for it.</summary>
    public int RoomsLeft { get; init; }

    public List<RoomRecord> Rooms { get; init; } = [];
    public Dictionary<string, HurtRecord> Hurts { get; init; } = [];

    public string Tell()
    {
        var place = Operation == 0 ? "arena" : Try == 0 ? $"operation {Operation} again" : $"operation {Operation}, try {Try}";
        var hero = FormattableString.Invariant($"class {ClassLevel}, gear {GearLevel:0.0} {(Rarity.RarityKey)Math.Round(GearRarity)}, {Points} points");
        var rooms = string.Join(" ", Rooms.Select(room => $"{room.Kind[..2]}{room.Lowest}"));
        var falls = string.Concat(Rooms.SelectMany(room => room.Falls).Select(fall => $", fell to {fall}"));
        return $"day {Day}, {hero}: {place} {(HasWon ? "won" : "lost")} in {Seconds} s, health {rooms}{falls}";
    }
}
