/*
 * Reads the title data from the server as pairs of key and JSON text, and hands each known key to
 * its own setter. Some values end in static fields here or in PhotonManager, others only go out
 * through the actions.
 */
using Corvane.Server.Contract;

// The settings that the operator holds for all games.
public sealed partial class PlayfabManager
{
    /// <summary>Percent of a gem pack that the first purchase adds.</summary>
    public static int FirstTimePurchaseBonus = 20;

    public static DropPercentages DropPercentages;
    public static ResourcePercentages ResourcePercentages = new();

    /// <summary>
    /// This value and the next two are not stored here, so a handler attached after the answer was
    /// applied has missed them.
    /// </summary>
    public Action<XpMultipliers>? E_GetTitleDataGlobalXPMultiplierSuccess;
    public Action<FuseCosts>? E_GetTitleDataFuseCostsSuccess;
    public Action<int>? E_GetTitleDataEnemyCoinDropBaseSuccess;

    public void GetTitleData(Action callback) => AskUntilThere(new ReadTitleData(), data =>
    {
        // Must come before SetChances, so that the new percentages are in place when it runs.
        ApplyTitleData(data);
        LootManager.Instance.SetChances();
    }, callback);

    /// <summary>A setting that is missing or unreadable keeps its value.</summary>
    void ApplyTitleData(Dictionary<string, string> data)
    {
        Apply<DropPercentages>("DropPercentages", value => DropPercentages = value);
        Apply<XpMultipliers>("GlobalXpMultipliers", E_GetTitleDataGlobalXPMultiplierSuccess.Raise);
        Apply<FuseCosts>("FuseCosts", E_GetTitleDataFuseCostsSuccess.Raise);
        Apply<int>("EnemyCoinDropBase", E_GetTitleDataEnemyCoinDropBaseSuccess.Raise);
        Apply<bool>("UsePhoton", value => PhotonManager.USE_PHOTON = value);
        Apply<ResourcePercentages>("ResourcePercentages", value => ResourcePercentages = value);
        Apply<int>("MaxPlayersInRoom", value => PhotonManager.MAX_PLAYERS_IN_ROOM = value);
        Apply<int>("FirstTimePurchaseBonus", value => FirstTimePurchaseBonus = value);

        void Apply<T>(string key, Action<T> apply)
        {
            // Each key stands alone: "35" under FirstTimePurchaseBonus replaces 20, while "abc"
            // leaves 20 and the other keys still apply.
            if (data.TryGetValue(key, out var text) && Json.TryRead<T>(text, out var value))
                apply(value);
        }
    }
}
