/*
 * Checks that the real content loads, and that lookups and game settings behave on small hand-made
 * definitions. The lookup tests add definitions first and initialise the DataLookup afterwards,
 * since it gathers its folder at that moment.
 */
using Corvane.Engine.Tests;
using Corvane.Server.Contract;

namespace Corvane.Tests;

public class DataTests : HeadlessTest
{
    /// <summary>
    /// The smallest definition a lookup accepts. LookupId is separate from Id, which lets two wares
    /// differ in one and clash in the other.
    /// </summary>
    sealed class Ware : Definition, ILookupable
    {
        public string LookupId { get; init; } = "";
    }

    [Fact]
    public void The_content_of_the_game_is_whole()
    {
        App.Load(typeof(GameSettingsData).Assembly);
        Assert.NotNull(GameSettingsData.Instance);
    }

    [Fact]
    public void A_lookup_finds_the_definitions_of_its_folder_by_id()
    {
        var (apple, pear) = (new Ware { LookupId = "apple" }, new Ware { LookupId = "pear" });
        App.Definitions.Add(pear, "Wares/fruit");
        App.Definitions.Add(apple, "Wares");
        App.Definitions.Add(new Ware { LookupId = "stone" }, "Elsewhere");
        var lookup = new DataLookup<Ware>();
        // The folder Wares itself and the one below it both count, with or without the closing
        // slash; Elsewhere does not.
        lookup.Initialise("Wares/");

        // Pear stays ahead of apple, so the list is not sorted by lookup id.
        Assert.Equal([pear, apple], lookup.itemDataList);
        Assert.Same(apple, lookup["apple"]);
        Assert.True(lookup.Get("pear", out var found));
        Assert.Same(pear, found);
        // An id from another folder, one in the wrong case, an empty one and null all count as
        // unknown and do not throw.
        foreach (var unknown in new[] { "stone", "Apple", "", null })
        {
            Assert.Null(lookup[unknown]);
            Assert.False(lookup.Get(unknown, out _));
        }
    }

    [Fact]
    public void Two_definitions_with_one_lookup_id_stop_the_start()
    {
        // The ids differ and only the lookup ids clash; the error names all three words.
        App.Definitions.Add(new Ware { Id = "one", LookupId = "apple" }, "Wares");
        App.Definitions.Add(new Ware { Id = "two", LookupId = "apple" }, "Wares");
        var error = Assert.Throws<ContentException>(() => new DataLookup<Ware>().Initialise("Wares"));
        Assert.All(["one", "two", "apple"], word => Assert.Contains(word, error.Message));
    }

    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "1d")]
    public void Debug_builds_meet_under_a_version_of_their_own(bool isDebugBuild, string version)
    {
        // The same settings give 1 or, with the debug option, 1d, which keeps the two kinds of
        // build apart.
        App.Start(App.Options with { IsDebugBuild = isDebugBuild });
        App.Definitions.Add(new GameSettingsData());
        Assert.Equal(version, GameSettingsData.NetworkVersion);
    }

    [Theory]
    [InlineData(RevisionOption.Live, null)]
    [InlineData(RevisionOption.Latest, null)]
    [InlineData(RevisionOption.Specific, 7)]
    public void A_revision_is_named_only_when_a_specific_one_is_wanted(RevisionOption option, int? revision)
    {
        // The target is 7 in each case, but it comes through only for Specific; otherwise the
        // answer is null.
        App.Definitions.Add(new GameSettingsData { cloudScriptOption = option, targetCloudScriptRevision = 7 });
        Assert.Equal(revision, GameSettingsData.TargetCloudScriptRevision);
    }
}
