/*
 * Follows the saved class records from login through play to the server's save slot and back. Play
 * writes a text into the slot, logs in again so that the game reads it, and spawns a hero; the
 * tests then change the hero or its XP, call Save and compare Stored with what they expect.
 * TakeSent shows which requests went out, and names in Failing make those requests fail.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>The records of the hero classes, against the real server.</summary>
public class ClassRecordTests : BackendTest
{
    /// <summary>
    /// Compared as a whole with SerializeData, so the order of the fields and the form of the
    /// numbers count too.
    /// </summary>
    const string Fresh = """{"id":"ship_1","currentAbilities":{"slots":["C1A1","C1A4","C1A8",""]},"currentParagonPointsServerData":{"paragonStats":[]},"levelServerData":{"normalLevel":1,"ProgressPercent":0},"Operations":{"CompletedOperations":[],"TotalAttempts":0}}""";
    /// <summary>
    /// A class that is not being played, with every field filled, so that any loss or change in a
    /// save of the other class shows up.
    /// </summary>
    const string Other = """{"id":"ship_2","currentAbilities":{"slots":["C1A1","","",""]},"currentParagonPointsServerData":{"paragonStats":[{"slotIndex":2,"points":7}]},"levelServerData":{"normalLevel":31,"ProgressPercent":12.5},"Operations":{"CompletedOperations":[{"OperationName":2,"Attempts":4}],"TotalAttempts":9}}""";
    /// <summary>
    /// Leaves out abilities, points and operations, which the game must fill in itself. It stands
    /// halfway through level 7.
    /// </summary>
    const string Seventh = """{"id":"ship_1","levelServerData":{"normalLevel":7,"ProgressPercent":50}}""";

    static HeroManager Heroes => HeroManager.Instance;

    public ClassRecordTests() => WorldLayers.Define();

    /// <summary>Plays on an account whose save slot holds a text; nothing for an account that has none.</summary>
    HeroUnit Play(string? records, bool hasDoneTutorial = true)
    {
        StartGame();
        if (hasDoneTutorial) Gateway.SetTutorialCompleted();
        if (records is not null) Gateway.UpdateUserData(new Dictionary<string, string> { [UserDataKeys.ShipData] = records });
        App.RunFrame(0.01f);
        // StartGame has already logged in, so the connection is dropped and the login repeated to
        // make the game load the records just written.
        Gateway.ResetConnection();
        FinishLogin();
        // Throws away the requests made by the setup, so that a test sees only its own.
        TakeSent();
        return Spawn();
    }

    static HeroUnit Spawn() => PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default).heroUnit;

    string Stored(string key)
    {
        var text = "";
        // The answer comes through the callback, so a frame must run before the text is returned.
        // A missing key gives an empty text.
        Gateway.GetUserData([key], slots => text = slots.GetValueOrDefault(key)?.Value ?? "");
        App.RunFrame(0.01f);
        // This empties the request log as well, so a test must call TakeSent before it calls
        // Stored.
        TakeSent();
        return text;
    }

    void Save()
    {
        Heroes.Push();
        App.RunFrame(0.01f);
    }

    [Fact]
    public void A_new_account_begins_with_a_fresh_record_and_writes_only_what_has_changed()
    {
        var hero = Play(records: null);
        Assert.Equal($"[{Fresh}]", Heroes.SerializeData());
        Save();
        Assert.Empty(TakeSent());

        hero.heroAbilities.currentAblities.SetAbilitySlot(3, "C1A2");
        Save();
        // The second save finds nothing changed, which is why a single write is expected.
        Save();
        Assert.Equal(["WriteUserData"], TakeSent());
        Assert.Contains("""["C1A1","C1A4","C1A8","C1A2"]""", Stored(UserDataKeys.ShipData));
        Assert.Equal("ship_1", Stored(UserDataKeys.CurrentShip));
    }

    [Fact]
    public void What_could_not_be_written_is_written_by_the_next_save()
    {
        Play($"[{Seventh}]");
        Heroes.AddXP(Heroes.GetNextLevelXp());
        // The failed write must leave the change marked as unsaved; otherwise the second save
        // would send nothing and level 8 would be lost.
        Failing.Add("WriteUserData");
        Save();
        Failing.Clear();
        Save();
        Assert.Equal(["WriteUserData", "WriteUserData"], TakeSent());
        Assert.Contains("\"normalLevel\":8", Stored(UserDataKeys.ShipData));
    }

    [Fact]
    public void What_was_won_without_a_connection_outlives_the_next_login()
    {
        Play($"[{Seventh}]");
        Heroes.AddXP(24500);
        Failing.Add("WriteUserData");
        Save();
        // The server still holds level 7 at this login, so loading its record must not replace the
        // level 8 reached locally.
        Gateway.ResetConnection();
        FinishLogin();
        Failing.Clear();
        Save();
        Assert.Equal(8, Heroes.GetClassLevel());
        Assert.Contains("\"normalLevel\":8", Stored(UserDataKeys.ShipData));
    }

    [Fact]
    public void Saving_one_class_touches_no_other()
    {
        var hero = Play($"[{Other},{Seventh}]");
        // 50 percent of level 7 reads as 24500 XP, so another 24500 completes the level and gives
        // level 8 at 0 percent.
        Assert.Equal((7, 24500), (Heroes.GetClassLevel(), hero.Get<ClassInfo>()!.PlayerXpData.xP));
        Heroes.AddXP(24500);
        Save();
        var stored = Stored(UserDataKeys.ShipData);
        Assert.Contains(Other, stored);
        Assert.Contains("""{"id":"ship_1","currentAbilities":{"slots":["C1A1","C1A4","C1A8",""]}""", stored);
        Assert.Contains("""{"normalLevel":8,"ProgressPercent":0}""", stored);
    }

    [Fact]
    public void The_next_hero_goes_on_where_the_last_one_was()
    {
        var hero = Play($"[{Seventh}]");
        Heroes.AddXP(24500);
        // The hero is destroyed before any save, so its level has to pass to the next hero through
        // the manager and not through the server.
        hero.GetAbove<PhotonPlayerManager>()!.Object.Destroy();
        Spawn();
        Assert.Equal(8, Heroes.GetClassLevel());
        Save();
        Assert.Contains("\"normalLevel\":8", Stored(UserDataKeys.ShipData));
    }

    /// <summary>
    /// The cases are a value of the wrong type, a text cut off midway and a bare null. XP is won in
    /// each, yet no write may go out, since it would destroy the stored text.
    /// </summary>
    [Theory]
    [InlineData("""[{"id":"ship_1","levelServerData":{"normalLevel":"seven"}}]""")]
    [InlineData("""[{"id":"ship_1","levelSer""")]
    [InlineData("null")]
    public void What_cannot_be_read_is_never_written_over(string text)
    {
        Play(text);
        Heroes.AddXP(5000);
        Save();
        Assert.Empty(TakeSent());
        Assert.Equal(text, Stored(UserDataKeys.ShipData));
    }

    [Fact]
    public void Until_the_tutorial_is_done_every_login_begins_anew()
    {
        Play($"[{Seventh}]", hasDoneTutorial: false);
        Assert.Equal(1, Heroes.GetClassLevel());
    }

    [Fact]
    public void Points_that_the_server_takes_back_are_free_at_once_and_no_level_is_lost_by_it()
    {
        // The pair of closing braces occurs only at the end of Seventh, so the Replace adds 3
        // points in slot 5 as one more member of the record.
        var hero = Play($"""[{Other},{Seventh.Replace("}}", "},\"currentParagonPointsServerData\":{\"paragonStats\":[{\"slotIndex\":5,\"points\":3}]}}")}]""");
        Assert.Equal(3, hero.currentParagonPoints.paragonStats[5].points);
        // The hero has risen since the game asked.
        while (Heroes.GetClassLevel() < 9) Heroes.AddXP(Heroes.GetNextLevelXp());
        // The server's record has level 7 and no points. The points must drop to 0 while level 9
        // stays, and the record replaces its class's entry, so the list keeps two.
        Heroes.ReplaceRecord(new ClassInfo.ServerData("ship_1") { levelServerData = new XPLevelServerData { normalLevel = 7 } });
        Assert.Equal((0, 9, 2), (hero.currentParagonPoints.paragonStats[5].points, Heroes.GetClassLevel(), Heroes.savedClassInfoList.Count));
    }
}
