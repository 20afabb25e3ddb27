using System.Text.Json;
using Corvane.Server.Contract;

// For whoever balances the tracks: whole columns at once, and what they add up to.
public sealed partial class TimelinePrizesSO
{
    /// <summary>Both tracks as they are written in a data file.</summary>
    public string classJsonString = "", seasonJsonString = "";

    /// <summary>What a track gives in all, by the id of what it is.</summary>
    public readonly Dictionary<string, int> classCount = [], seasonCount = [], seasonTicketCount = [];

    IEnumerable<Prize> ClassPrizes => ClassTimelinePrizes.Select(step => step.Prize);
    IEnumerable<Prize> SeasonPrizes => SeasonTimelinePrizes.Select(step => step.Prize);
    IEnumerable<Prize> TicketPrizes => SeasonTimelinePrizes.Select(step => step.TicketPrize);

    public void SaveToString() =>
        (classJsonString, seasonJsonString) =
            (JsonSerializer.Serialize(ClassTimelinePrizes, Wire.Json), JsonSerializer.Serialize(SeasonTimelinePrizes, Wire.Json));

    /// <summary>Sets the season's steps so many trophies apart.</summary>
    public void SetTrophiesRequiredIncrement(int increment)
    {
        foreach (var (i, step) in SeasonTimelinePrizes.Index()) step.CurrencyRequired = increment * (i + 1);
    }

    /// <summary>Lets all prizes of one kind grow from step to step.</summary>
    public void SetClassValues(string id, int startingValue, int additiveNumber) => SetValues(ClassPrizes, id, startingValue, additiveNumber);
    public void SetSeasonValues(string id, int startingValue, int additiveNumber) => SetValues(SeasonPrizes, id, startingValue, additiveNumber);
    public void SetPremiumValues(string id, int startingValue, int additiveNumber) => SetValues(TicketPrizes, id, startingValue, additiveNumber);

    public void GetValues()
    {
        Count(ClassPrizes, classCount);
        Count(SeasonPrizes, seasonCount);
        Count(TicketPrizes, seasonTicketCount);
    }

    static void SetValues(IEnumerable<Prize> prizes, string id, int startingValue, int additiveNumber)
    {
        foreach (var (i, prize) in prizes.Where(prize => prize.serverObject?.localItemID == id).Index())
            prize.quantity = startingValue + additiveNumber * (i + 1);
    }

    static void Count(IEnumerable<Prize> prizes, Dictionary<string, int> counts)
    {
        counts.Clear();
        foreach (var prize in prizes)
            if (prize.serverObject?.localItemID is { } id) counts[id] = counts.GetValueOrDefault(id) + prize.quantity;
    }
}
