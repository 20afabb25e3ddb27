/*
 * Turns a moment into a season number, and a number into the season's end, from one first start
 * and one fixed length.
 */
namespace Corvane.Server;

/// <summary>When seasons begin. A season's number is the version that all leaderboards have while it lasts.</summary>
public sealed record SeasonSchedule
{
    public required int FirstNumber { get; init; }
    public required DateTimeOffset FirstStart { get; init; }
    public required double Days { get; init; }

    /// <summary>
    /// The cast drops the fraction: with FirstNumber 5 and Days 10, day 25 gives 5 + 2 = 7. Times
    /// before FirstStart give FirstNumber.
    /// </summary>
    public int NumberAt(DateTimeOffset time) => FirstNumber + Math.Max(0, (int)((time - FirstStart) / TimeSpan.FromDays(Days)));

    /// <summary>
    /// Season 7 of that example ends at day 30, where NumberAt begins to give 8.
    /// </summary>
    public DateTimeOffset EndOf(int number) => FirstStart + TimeSpan.FromDays(Days) * (number - FirstNumber + 1);

    public static SeasonSchedule Read(ContentReader content)
    {
        const string file = "server/seasons.json";
        var schedule = content.Read<SeasonSchedule>(file);
        if (schedule.FirstNumber < 1)
            throw new ContentException(file, "$.firstNumber", "1 or more");
        // NumberAt divides by this length.
        if (!(schedule.Days > 0 && schedule.Days < 1000))
            throw new ContentException(file, "$.days", "more than 0 and less than 1000");
        return schedule;
    }
}
