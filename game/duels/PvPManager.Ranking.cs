using _SCRIPTS.PvP;

// What a duel does to the rank. Only those with whoever comes count: friends fight for the fun of it.
public sealed partial class PvPManager
{
    VersusRankState? ownRank, opponentRank;

    /// <summary>A duel counts once.</summary>
    bool isToBeCounted;

    /// <summary>The end of the season, with which all points begin anew.</summary>
    DateTime? rankedUntil;

    /// <summary>A duel has been counted: what this player had before, and what it has now.</summary>
    public static event Action<VersusRankState, VersusRankState>? OnMatchRanked;

    /// <summary>What both have is read before they fight: at the end one of them may have been counted already.</summary>
    void ReadRanks(string opponentId)
    {
        (ownRank, opponentRank, rankedUntil) = (null, null, PlayfabManager.Instance.OrNone()?.NextSeasonReset);
        if (PhotonManager.PHOTON_ROOM_TYPE != PhotonRoomType.PVP || RankManager.Instance.OrNone() is not { } ranks) return;
        isToBeCounted = true;
        ranks.GetPlayerRank(rank => ownRank = rank);
        ranks.GetOpponentRank(opponentId, rank => opponentRank = rank);
    }

    /// <summary>For whoever leaves in the middle, be it by closing the game.</summary>
    void CountAsLost() => CountForRank(hasWon: false);

    /// <summary>Whoever could not read the opponent's points has fought an equal.</summary>
    void CountForRank(bool hasWon)
    {
        if (!isToBeCounted) return;
        isToBeCounted = false;
        var before = ownRank ?? new(0);
        RankManager.Instance.ProcessVersusMatch(new(hasWon, before.RankPoints, (opponentRank ?? before).RankPoints), after =>
        {
            if (after is not null && !(PlayfabManager.GetReliableTime() > rankedUntil)) OnMatchRanked.Raise(before, after);
        });
    }
}
