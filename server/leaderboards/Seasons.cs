using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane.Models.Playfab;
using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>
/// Moves players from season to season. What a season starts anew lies in save slots that the game writes,
/// so only the members that the change is about are touched, and the game is sent each record that was.
/// </summary>
public sealed class Seasons(GameContent content, PlayerItems items)
{
    public const string SeasonPass = "premiumpass_01";

    /// <summary>A record with more hero classes is none that a game has written.</summary>
    const int MostClasses = 100;

    /// <summary>
    /// Brings the caller into the current season. Somebody who was in none before just gets an entry for it, and so does who comes back out of a later one,
    /// which a clock that was ahead had begun.
    /// </summary>
    public SetSeasonResult Enter(Call call)
    {
        var season = content.Seasons.NumberAt(call.Now);
        var answer = new SetSeasonResult { seasonLeaderboardVersion = season };
        if (UserData.ReadJson<JsonObject>(call, UserDataKeys.PlayerData) is not { } profile)
            return answer;
        var last = call.Records.Number($"select season from accounts where id = {call.PlayerId}");
        var written = Number(SeasonData(profile)["currentSeasonVersion"]);
        // A game that was closed before it heard of the new season has written its old records over those that began it.
        var isNewSeason = last > 0 && (last < season || last == season && written > 0 && written < season);
        if (!isNewSeason && last <= season && written == season)
            return answer;

        call.Records.Execute($"update accounts set season = {season} where id = {call.PlayerId}");
        if (isNewSeason)
        {
            profile["levelServerData"] = new JsonObject { ["paragonLevel"] = 1, ["ProgressPercent"] = 0 };
            // A game notices the new season a little late, and a pass that it has bought since is for this one.
            items.RemoveAllOf(call, SeasonPass, grantedBefore: content.Seasons.EndOf(season - 1));
        }
        SeasonData(profile)["currentSeasonVersion"] = season;
        var entry = Entry(profile, season);
        if (items.CountOf(call, SeasonPass) > 0)
            entry["HasPremiumPass"] = true;
        answer = answer with { playerData = Store(call, UserDataKeys.PlayerData, profile) };
        return isNewSeason ? StartAnew(call, answer) : answer;
    }

    /// <summary>Whether the caller still plays the season before: its level says nothing in this one.</summary>
    public bool IsBehind(Call call) => call.Records.Number($"select season from accounts where id = {call.PlayerId}") is > 0 and var last
        && last < content.Seasons.NumberAt(call.Now);

    /// <summary>Notes the highest operation level of the season in the caller's profile. Gives the profile when that changed it.</summary>
    public string? RecordOperationLevel(Call call, int level)
    {
        if (UserData.ReadJson<JsonObject>(call, UserDataKeys.PlayerData) is not { } profile)
            return null;
        var entry = Entry(profile, content.Seasons.NumberAt(call.Now));
        if (Number(entry["HighestRiftLevel"]) >= level)
            return null;
        entry["HighestRiftLevel"] = level;
        return Store(call, UserDataKeys.PlayerData, profile);
    }

    /// <summary>Marks the season in the caller's profile as one for which the season pass was bought.</summary>
    public JsonObject MarkAsPremium(Call call, int season)
    {
        if (season != content.Seasons.NumberAt(call.Now) || items.CountOf(call, SeasonPass) == 0)
            throw new RefusedException(ErrorCode.NotOwned, "You have no pass for that season.");
        var profile = UserData.ReadJson<JsonObject>(call, UserDataKeys.PlayerData)
            ?? throw new RefusedException(ErrorCode.InvalidRequest, "There is no saved profile.");
        var entry = Entry(profile, season);
        entry["HasPremiumPass"] = true;
        Store(call, UserDataKeys.PlayerData, profile);
        return entry.DeepClone().AsObject();
    }

    /// <summary>Takes back all season points that the caller has spent.</summary>
    public string? ResetPoints(Call call)
    {
        if (UserData.ReadJson<JsonArray>(call, UserDataKeys.ShipData) is not { Count: > 0 and <= MostClasses } classes)
            return null;
        foreach (var record in classes.OfType<JsonObject>())
            record["currentParagonPointsServerData"] = new JsonObject { ["paragonStats"] = new JsonArray() };
        Store(call, UserDataKeys.ShipData, classes);
        var current = UserData.Read(call, [UserDataKeys.CurrentShip]).GetValueOrDefault(UserDataKeys.CurrentShip);
        return (classes.FirstOrDefault(record => record?["id"]?.ToString() == current) ?? classes[0])?.ToJsonString();
    }

    /// <summary>The season's points, track and trophies begin again.</summary>
    SetSeasonResult StartAnew(Call call, SetSeasonResult answer)
    {
        Currencies.Change(call, Currencies.Trophies, -Currencies.Balance(call, Currencies.Trophies));
        return answer with
        {
            playerChangedSeason = true,
            shipData = ResetPoints(call),
            timelineData = ResetTrack(call),
            playerInventoryResult = JsonSerializer.Serialize(items.Read(call), Wire.Json),
        };
    }

    static string? ResetTrack(Call call)
    {
        if (UserData.ReadJson<JsonObject>(call, UserDataKeys.TimelineData) is not { } timeline)
            return null;
        foreach (var reward in (timeline["paragonRewards"] as JsonArray ?? []).OfType<JsonObject>())
        {
            reward["standardCollected"] = false;
            reward["ticketCollected"] = false;
        }
        return Store(call, UserDataKeys.TimelineData, timeline);
    }

    static JsonObject SeasonData(JsonObject profile)
    {
        if (profile["seasonData"] is not JsonObject data)
            profile["seasonData"] = data = new JsonObject { ["currentSeasonVersion"] = 0 };
        return data;
    }

    static JsonObject Entry(JsonObject profile, int season)
    {
        var data = SeasonData(profile);
        if (data["seasonHistory"] is not JsonArray history)
            data["seasonHistory"] = history = [];
        var entry = history.OfType<JsonObject>().FirstOrDefault(entry => Number(entry["SeasonVersion"]) == season);
        if (entry is null)
            history.Add(entry = new JsonObject
            {
                ["SeasonVersion"] = season,
                ["HighestPlayerLevel"] = 0,
                ["HighestRiftLevel"] = 0,
                ["RewardCollected"] = false,
                ["HasPremiumPass"] = false,
            });
        return entry;
    }

    static int Number(JsonNode? node) => node is JsonValue value && value.TryGetValue(out int number) ? number : 0;

    static string Store(Call call, string key, JsonNode record)
    {
        var text = record.ToJsonString();
        UserData.Store(call, key, text);
        return text;
    }
}
