/*
 * Checks the plate over a player: whether it shows a name or vitals, and how it treats text that
 * came from another player. Put builds a plate for a made-up player, hangs it on the local
 * player's object and ties it to the hero; the tests then read its labels.
 */
using Corvane.Server.Contract;
using Location = AreaManager.PlayerLocation;

namespace Corvane.Tests;

public class PlayerUITests : DisplayTest
{
    static PlayerUI Put(bool isLocal, string nickname = "Juniper", Dictionary<string, object?>? properties = null)
    {
        var player = new RealtimePlayer(isLocal);
        player.Take(new PlayerState(7, "someone", nickname, properties ?? []));
        var plate = PlayerUI.Build();
        PhotonManager.localPlayer!.With(plate);
        var ui = plate.Get<PlayerUI>()!;
        ui.SetDisplay(player, Hero);
        return ui;
    }

    [Theory]
    [InlineData(false, GameMode.FreeRoam, Location.Base, "name")]
    [InlineData(false, GameMode.Operation, Location.Operation, "name")]
    [InlineData(false, GameMode.Pvp, Location.PVP, "vitals")]
    [InlineData(true, GameMode.FreeRoam, Location.Base, "name")]
    [InlineData(true, GameMode.FreeRoam, Location.Outskirts, "vitals")]
    [InlineData(true, GameMode.Operation, Location.Base, "vitals")]
    [InlineData(true, GameMode.Pvp, Location.PVP, "vitals")]
    public void Others_show_their_names_and_the_own_hero_its_health_away_from_home(bool isLocal, GameMode mode, Location location, string expected)
    {
        var ui = Put(isLocal);
        AreaManager.SetLocation(location);
        // Location and mode change after the plate was set up and no frame follows, so the plate
        // has to react to the changes themselves.
        Game.SetCurrentGameMode(mode);
        Assert.Equal((expected == "name", expected == "vitals"), (ui.displayName.IsActive, ui.vitals.IsActive));
    }

    [Fact]
    public void What_another_player_calls_itself_is_only_text()
    {
        var ui = Put(isLocal: false, "<size=900>Juniper the Great", new() { ["l"] = "high", ["p"] = 1 });
        // The nickname has 27 characters including the size tag, and the label keeps 14. The text
        // among the properties must not upset the level, which reads 1.
        Assert.Equal((true, 14), (ui.displayNameLabel.IsPlain, ui.displayNameLabel.Text.Length));
        Assert.Equal(("1", Color.White), (ui.playerLevelLabel.Text, ui.displayNameLabel.Color));
    }
}
