/*
 * Lists the ranks from lowest to highest; ParseRankPoints casts to them, so their order matters.
 */
namespace _SCRIPTS.PvP;

/// <summary>What duel points amount to.</summary>
public enum VersusRank
{
    Bronze1, Bronze2, Bronze3, Bronze4,
    Silver1, Silver2, Silver3, Silver4,
    Gold1, Gold2, Gold3, Gold4,
    Titanium1, Titanium2, Titanium3, Titanium4,
    Diamond1, Diamond2, Diamond3, Diamond4,
    Legend,
}
