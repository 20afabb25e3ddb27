/// <summary>
/// How the player has spread the points of the season over the six slots of a hero class. Each class may spend all that the season level gives.
/// After a new season has begun, more may be spent than there are; then points can only be taken back.
/// </summary>
public sealed class CurrentParagonPoints
{
    public const int statCap = 30;
    public const int paragonSlots = 6;

    /// <summary>One for each slot, in their order.</summary>
    public List<ParagonStat> paragonStats = [];

    public CurrentParagonPoints(CurrentParagonPointsServerData? record = null) => Load(record);

    public event Action? OnParagonPointsChanged;

    /// <summary>The class's record must be written. The screen that changes the points sets it as well when it closes.</summary>
    public bool IsDirty { get; set; }

    /// <summary>Takes the points of a record in place of these.</summary>
    public void Load(CurrentParagonPointsServerData? record)
    {
        paragonStats = [.. Enumerable.Range(0, paragonSlots)
            .Select(slot => new ParagonStat(slot, record?.paragonStats.Find(stat => stat.slotIndex == slot)?.points ?? 0))];
        IsDirty = false;
        OnParagonPointsChanged.Raise();
    }

    public bool HasSparePoints() => SparePoints() > 0;
    public int SparePoints() => ParagonStatHelper.GetTotalParagonPoints(PlayerManager.Instance.GetSeasonLevel()) - paragonStats.Sum(stat => stat.points);
    public bool HasMaxedPoints() => paragonStats.TrueForAll(stat => stat.points >= statCap);

    public bool AssignPoint(int slotIndex) => HasSparePoints() && Change(slotIndex, 1);
    public bool RemovePoint(int slotIndex) => Change(slotIndex, -1);

    /// <summary>What the points add to a stat of the hero, as a part of it.</summary>
    public float GetGain(ModifierStatType type)
    {
        var gain = 0f;
        foreach (var slot in App.Definitions.All<ParagonPointData>())
            if (slot.stat.statType == type) gain += paragonStats[slot.slotIndex].points * slot.percentageGainPerPoint / 100;
        return gain;
    }

    bool Change(int slotIndex, int points)
    {
        if (paragonStats.Find(stat => stat.slotIndex == slotIndex) is not { } slot || slot.points + points is < 0 or > statCap) return false;
        slot.points += points;
        IsDirty = true;
        OnParagonPointsChanged.Raise();
        return true;
    }
}
