/*
 * Tests the game's content files: that a mistake in one of them is reported with its file and
 * place, and that the shipped catalog has enough for each rarity. The first test copies the
 * shipped files into a temporary folder and spoils one there; the second just reads the shipped
 * ones. Dispose deletes the folder after each case.
 */
namespace Corvane.Server.Tests;

public sealed class ContentTests : IDisposable
{
    static readonly string shipped = Path.Combine(AppContext.BaseDirectory, "content");
    readonly string folder = Directory.CreateTempSubdirectory("corvane-content-").FullName;

    /// <summary>
    /// Each case names a file, a text in it, what replaces the text, and the place that the message
    /// must mention. Most spoil a value that is still valid JSON, such as a chance of 400 or a
    /// store item that the catalog lacks. "thirty" without quotes is no JSON at all, so there the
    /// line number is expected.
    /// </summary>
    [Theory]
    [InlineData("server/stores/COIN_STORE.json", "coin_pack_2", "coin_pack_22", "$.coin_pack_22")]
    [InlineData("server/stores/COIN_STORE.json", "\"SD\": 150", "\"CO\": 150", "$.coin_pack_2")]
    [InlineData("server/catalog/coin-packs.json", "\"coin_pack_2\"", "\"coin_pack_9\"", "\"coin_pack_9\"")]
    [InlineData("server/catalog/loot-bots.json", "\"prices\"", "\"price\"", "price")]
    [InlineData("server/drop-tables.json", "\"metal\": 300", "\"mettle\": 300", "$.regular_rift_table.mettle")]
    [InlineData("server/drop-tables.json", "\"metal\": 300", "\"metal\": -1", "$.regular_rift_table.metal")]
    [InlineData("server/title-data.json", "\"BasicEnemyDrop\": 4", "\"BasicEnemyDrop\": 400", "DropPercentages.BasicEnemyDrop")]
    [InlineData("server/leaderboards.json", "\"upToPlace\": 10,", "\"upToPlace\": 3,", "prize_operation_top_10")]
    [InlineData("server/new-account.json", "\"EN\"", "\"EM\"", "$.balances")]
    [InlineData("server/seasons.json", "30", "thirty", "line 4")]
    [InlineData("Equippables/Helmets/common/helmet_tin_bonnet.json", "HelmetItemData", "HatItemData", "$.kind")]
    [InlineData("Equippables/Helmets/common/helmet_tin_bonnet.json", "\"common\"", "\"comon\"", "$.rarityData")]
    [InlineData("LootBots/loot-bots.json", "\"rare_lootbot\"", "\"helmet_tin_bonnet\"", "helmet_tin_bonnet")]
    public void A_wrong_line_is_named_before_a_player_meets_it(string file, string right, string wrong, string place)
    {
        foreach (var path in Directory.EnumerateFiles(shipped, "*.json", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(shipped, path));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(path, copy);
        }
        // The untouched copy has to load first; otherwise the error below could come from
        // something other than the change.
        _ = new GameContent(folder);

        var text = File.ReadAllText(Path.Combine(folder, file));
        // If the shipped file is edited and the text goes missing, Replace would change nothing.
        // This check then fails with a clear reason.
        Assert.Contains(right, text);
        File.WriteAllText(Path.Combine(folder, file), text.Replace(right, wrong));
        var fault = Assert.Throws<ContentException>(() => new GameContent(folder));
        Assert.Contains(file, fault.Message);
        Assert.Contains(place, fault.Message);
    }

    [Fact]
    public void Every_rarity_has_what_players_look_for()
    {
        var catalog = new GameContent(shipped).Catalog;
        foreach (var rarity in new[] { RarityKey.common, RarityKey.rare, RarityKey.epic, RarityKey.legendary })
        {
            // Each rarity needs at least two items for each of the six slots, an artifact, a pet
            // and a loot bot. The id of the bot is built from the enum name, as in "rare_lootbot",
            // so renaming a RarityKey breaks the lookup.
            var loot = catalog.LootOf(rarity);
            foreach (var slot in new[] { "Weapon", "Body", "Legs", "Helmet", "Arms", "Backpack" })
                Assert.True(loot.Count(entry => entry.Item.ItemClass == slot) >= 2, $"{rarity} {slot}");
            Assert.Contains(loot, entry => entry.Kind == ItemKind.Artifact);
            Assert.Contains(loot, entry => entry.Kind == ItemKind.Pet);
            Assert.NotNull(catalog.Find($"{rarity}_lootbot"));
        }
        Assert.Equal("RM", catalog.Find("premiumpass_01")!.Item.Prices.GetAt(0).Key);
        Assert.Contains(catalog.Items, item => item.Tags.Contains("promoted"));
    }

    public void Dispose() => Directory.Delete(folder, true);
}
