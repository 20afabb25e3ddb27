// For tools with which operations are made. They change the description as it was loaded, not its file.
public sealed partial class FloorData
{
    /// <summary>Empties the floor, if that is really meant.</summary>
    public void Reset(bool canReset)
    {
        if (canReset) Array.Clear(roomArray);
    }

    public void AddPrizeToFirstTime(Prize p, int index) => Insert(firstTimePrizes, p, index);
    public void AddPrizeToSecondaryPrizes(Prize p, int index) => Insert(secondaryPrizes, p, index);
    public void SortFirstPrizeList() => firstTimePrizes = Sort(firstTimePrizes);
    public void SortSecondaryPrizeList() => secondaryPrizes = Sort(secondaryPrizes);

    /// <summary>A copy, so that each floor has its own quantity.</summary>
    static void Insert(List<Prize> prizes, Prize p, int index)
    {
        if (index >= 0 && index < prizes.Count) prizes.Insert(index, new Prize(p.serverObject, p.quantity));
    }

    /// <summary>Artifacts, gear, and money, the least of each first. A chest throws out nothing else.</summary>
    static List<Prize> Sort(List<Prize> prizes) => [.. Pick<ArtifactData>(prizes), .. Pick<EquippableItemData>(prizes), .. Pick<VirtualCurrencyData>(prizes)];

    static IEnumerable<Prize> Pick<T>(List<Prize> prizes) => prizes.Where(prize => prize.serverObject is T).OrderBy(prize => prize.quantity);
}
