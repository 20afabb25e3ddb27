/*
 * Peoples a development game: Invite puts a rival beside the local hero, and Gather writes
 * friends, leaderboards, trophies and season history straight into the managers. Both draw on the
 * same tables, so the rival has the id, name and outfit of the second friend. Gather can run
 * again, since it replaces what it sets and adds only trophies not yet owned.
 */
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>For development: who else plays, and what the player has won among them.</summary>
static class ExampleCompany
{
    /// <summary>
    /// MakeBoard takes eleven of these from the front and throws if there are fewer. Friends and
    /// the rival point at them by index, so a new order renames them.
    /// </summary>
    static readonly string[] names =
        ["Marabou", "WoodenGamma712", "QuietOtter", "Lanternfish7", "Pebble", "OddSocks", "Thistle", "BoldTeapot", "Umbrella9", "Dustin", "Moth", "SlowComet",
            "Gravy", "Captain Nobody"];

    /// <summary>
    /// Name is an index into names and, as text, the friend's id. The place in this list picks the
    /// outfit: the friend at 5 wears wardrobe[5 % 4], which is wardrobe[1].
    /// </summary>
    static readonly (int Name, string[] Tags)[] friends =
    [
        (0, ["confirmed", FriendsManager.OnlineTag]), (1, ["confirmed", FriendsManager.OnlineTag, PvPManager.RequesterTag]), (2, ["confirmed"]),
        (3, ["confirmed", FriendsManager.OnlineTag]), (4, ["confirmed"]), (5, ["confirmed"]), (6, ["requester"]), (7, ["requester"]), (8, ["requestee"]),
    ];

    static readonly string[][] wardrobe =
    [
        ["helmet_saltguard_visor", "body_saltguard_plate", "arms_saltguard_gauntlets", "legs_saltguard_greaves", "rifle_copper_hornet"],
        ["helmet_crown_of_the_sunken_king", "body_mantle_of_many_winters", "legs_boots_of_elsewhere", "backpack_wings_that_were_sold", "shotgun_gravel_saint"],
        ["helmet_stormwright_cowl", "body_stormwright_coat", "arms_stormwright_coils", "legs_stormwright_treads", "backpack_stormwright_kite",
            "sniper_quiet_verdict"],
        ["helmet_tin_bonnet", "body_patchwork_vest", "legs_mudwaders", "pistol_tin_whistle"],
    ];

    static readonly (string Id, string Class, int Count)[] trophies =
    [
        ("lbBadge_season_top_10", "LbBadge", 2), ("lbBadge_operation_top_1", "LbBadge", 1),
        ("prize_operation_top_3", "LeaderboardResultPrize", 1), ("prize_season_top_100", "LeaderboardResultPrize", 1),
    ];

    /// <summary>A stranger beside the hero, to have a duel with.</summary>
    public static PhotonPlayerManager Invite()
    {
        var rival = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(HeroManager.localHero!.Place.Position + new Vector3(8, 0, 4), Quaternion.Identity);
        var gear = new CharacterGear.GearServerState();
        // Gear is kept by slot type, so of two pieces for one slot the later would win.
        foreach (var id in wardrobe[1]) gear.equippedDictionary[DataStore.EquippableLookup[id]!.type] = id;
        rival.photonPlayer = new RealtimePlayer(isLocal: false) { Nickname = names[1], UserId = "1" };
        rival.photonPlayer.Merge(new Dictionary<string, object?>
        {
            [PhotonPlayerManager.LevelKey] = 7, [PhotonPlayerManager.AbilitiesKey] = new CurrentAbilities("ship_1").ToJson(),
            [CharacterGear.GearKey] = JsonSerializer.Serialize(gear),
        });
        rival.SetGear(JsonSerializer.Serialize(gear));
        rival.StandUpAsOpponent();
        rival.playerCanvas.SetDisplay(rival.photonPlayer, rival.heroUnit);
        // A player that is already there is kept. A new one gets the id that ExampleServer gives
        // the account.
        PhotonManager.localPlayerManager!.photonPlayer ??= new RealtimePlayer(isLocal: true)
            { Nickname = PlayfabManager.PlayerProfile?.DisplayName ?? "", UserId = "you" };
        return rival;
    }

    /// <summary>Friends, boards and past seasons: nobody can be given these, so they are only here, until the server knows better.</summary>
    public static void Gather()
    {
        // Tags and outfits are copied, so a tag added to a friend later does not change the tables
        // above.
        FriendsManager.friendList =
            [.. friends.Select((friend, i) => new Friend($"{friend.Name}", names[friend.Name], [.. friend.Tags], [.. wardrobe[i % wardrobe.Length]]))];
        var account = PlayfabManager.Instance;
        // One board serves as both lists. The player's row holds 60 - 4 * 3 = 48, the same as this
        // season's HighestRiftLevel below.
        account.riftLeaderboardTop100 = account.riftLeaderboardAroundPlayer = MakeBoard(60, 3);
        account.seasonLeaderboardTopTen = account.seasonLeaderboardAroundPlayer = MakeBoard(118, 7);
        account.arenaLeaderboardTop100 = account.arenaLeaderboardAroundPlayer = MakeBoard(754_000, 41_000);
        account.versusLeaderboardTopTen = account.versusLeaderboardAroundPlayer = MakeBoard(2_870, 190);
        SeasonWatcher.Instance.DoUpdateTimer();
        PlayfabManager.InventoryItems.AddRange(trophies.Where(won => !PlayfabManager.HasItem(won.Id)).Select(won =>
            new ItemInstance { ItemId = won.Id, ItemInstanceId = won.Id, ItemClass = won.Class, RemainingUses = won.Count }));
        var season = PlayfabManager.CurrentSeasonLBVersion;
        // With season 5 these are seasons 5, 4 and 2, and only the oldest has its reward
        // collected.
        PlayerManager.Instance.LocalPlayer.PlayerSeasonData = new()
        {
            currentSeasonVersion = season,
            seasonHistory =
            [
                new() { SeasonVersion = season, HighestPlayerLevel = 64, HighestRiftLevel = 48 },
                new() { SeasonVersion = season - 1, HighestPlayerLevel = 102, HighestRiftLevel = 60 },
                new() { SeasonVersion = season - 3, HighestPlayerLevel = 30, HighestRiftLevel = 20, RewardCollected = true },
            ],
        };
    }

    /// <summary>The player is fifth.</summary>
    static Leaderboard MakeBoard(int best, int step)
    {
        var account = PlayfabManager.Instance._playfabId;
        var others = new Queue<string>(names);
        // Rows count from 0, so the fifth is i == 4. MakeBoard(118, 7) runs from 118 over 90 for
        // the player down to 118 - 11 * 7 = 41.
        return new([.. Enumerable.Range(0, 12).Select(i => i == 4
            ? new LeaderboardEntry(account, PlayfabManager.PlayerProfile?.DisplayName, i, best - i * step) : new LeaderboardEntry($"{i}", others.Dequeue(), i,
                best - i * step))],
            PlayfabManager.CurrentSeasonLBVersion, App.Time.Utc.AddDays(12.3));
    }
}
