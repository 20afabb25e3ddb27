namespace Corvane.Benchmark;

/// <summary>What somebody has taken in all, and with the heaviest hit.</summary>
sealed record HurtRecord(int Sum, int Most);
