using System.Text.Json.Serialization;

namespace Corvane;

/// <summary>The seasons that the player has taken part in, with one entry for each. Its members are keys of the saved profile.</summary>
public sealed class SeasonData
{
    /// <summary>The season that the profile belongs to.</summary>
    public int currentSeasonVersion;

    public List<SeasonHistoryEntry> seasonHistory = [];

    [JsonIgnore] public bool IsDirty { get; set; }

    /// <summary>Of two entries for one season only the first counts.</summary>
    public void RemoveDoubles()
    {
        var entries = seasonHistory.DistinctBy(entry => entry.SeasonVersion).ToList();
        IsDirty |= entries.Count < seasonHistory.Count;
        seasonHistory = entries;
    }

    public SeasonHistoryEntry? Find(int seasonVersion) => seasonHistory.Find(entry => entry.SeasonVersion == seasonVersion);

    /// <summary>Notes that the player has taken what a season left for it, or that it could not be granted.</summary>
    public void SetRewardClaimed(int seasonVersion, bool isClaimed = true) => Find(seasonVersion)?.RewardCollected = isClaimed;

    /// <summary>
    /// Takes over the operation levels that the server has noted. All else has gone on here since, and may have been written over them at the server.
    /// </summary>
    public void TakeOperationLevels(SeasonData noted)
    {
        foreach (var season in noted.seasonHistory)
        {
            var known = Find(season.SeasonVersion);
            if (known?.HighestRiftLevel >= season.HighestRiftLevel) continue;
            if (known is null) seasonHistory.Add(season);
            else known.HighestRiftLevel = season.HighestRiftLevel;
            IsDirty = true;
        }
    }

    public void UpdateSeasonLevel(int seasonLevel, int seasonVersion)
    {
        if (Find(seasonVersion) is not { } entry || entry.HighestPlayerLevel >= seasonLevel) return;
        entry.HighestPlayerLevel = seasonLevel;
        IsDirty = true;
    }
}
