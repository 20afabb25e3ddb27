/*
 * Kills the hero in different game modes and checks what the death screen offers and where each
 * way out leads. Tests set up mode, loadout and inventory first, then call Die, which waits for
 * the screen, and Press, which touches a button by its object name. RiftManager.PaidSecondChance
 * runs through them as shared state: it is true while the revive is unspent and false once it has
 * been used.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

public class DeathScreenTests : DisplayTest
{
    static DeathScreen Screen => Find<DeathScreen>();

    public DeathScreenTests() => App.Scenes.Add(new SceneObject("operations", new RiftManager()));

    static void Die()
    {
        Hero.Die();
        App.RunFor(4);
        // Checks the blocker as well, because the presses that follow have to reach the screen.
        Assert.Equal((viewName.deathOptionsView, false), (Shown, Views.viewBlocker!.IsActive));
    }

    static void Press(string term)
    {
        App.Touches.Press(Screen.Object.Find(term)!.Get<Element>()!.MiddlePixel).Lift();
        App.RunFor(0.1f);
    }

    [Theory]
    [InlineData(GameMode.Operation, true, true)]
    [InlineData(GameMode.Operation, false, false)]
    [InlineData(GameMode.Arena, true, false)]
    [InlineData(GameMode.FreeRoam, true, false)]
    public void A_revive_is_offered_once_and_in_operations_only(GameMode mode, bool isUnspent, bool isOffered)
    {
        Game.SetCurrentGameMode(mode);
        RiftManager.Instance.PaidSecondChance = isUnspent;
        Die();
        Assert.Equal((isOffered, "Watch ad"), (Screen.reviveButtonObject.IsActive, Screen.reviveText.Text));
    }

    [Fact]
    public void The_checkpoint_of_the_open_world_is_home_and_no_way_leads_back_to_death()
    {
        Die();
        Press("Checkpoint");
        App.RunFor(2);
        Assert.Equal((viewName.mainView, false), (Shown, Hero.IsDead));
        // Height is left out on both sides, and home is first moved to the nearest ground, so only
        // the distance across the map counts.
        Assert.InRange(Vector3.Distance(Hero.Place.Position with { Y = 0 }, Nearest(HeroManager.HOME_TELEPORT_LOCATION)), 0, 3);

        // The death screen must not be left on the stack, or this step would lead back to it.
        Views.GoToPreviousView();
        App.RunFor(1);
        Assert.Equal(viewName.mainView, Shown);
    }

    [Theory]
    [InlineData(false, viewName.riftView)]
    [InlineData(true, viewName.buffSelectView)]
    public void Who_holds_the_season_pass_gets_up_at_once_or_with_an_upgrade(bool hasArtifacts, viewName leadsTo)
    {
        var loadout = ArtifactManager.serverData.loadoutDictionary;
        foreach (var slot in loadout.Keys)
            if (!hasArtifacts) loadout[slot] = "";
        PlayfabManager.InventoryItems = [new ItemInstance { ItemId = PlayfabManager.PremiumPassID }];
        Game.SetCurrentGameMode(GameMode.Operation);
        Views.ChangeView(viewName.riftView);
        App.RunFor(1);
        Die();
        Assert.Equal("Free", Screen.reviveText.Text);
        Press("button");
        App.RunFor(1);
        Assert.Equal((leadsTo, hasArtifacts, false), (Shown, Hero.IsDead, RiftManager.Instance.PaidSecondChance));
    }

    [Fact]
    public void A_video_revives_whoever_has_watched_all_of_it()
    {
        PhotonManager.USE_PHOTON = false;
        foreach (var slot in ArtifactManager.serverData.loadoutDictionary.Keys) ArtifactManager.serverData.loadoutDictionary[slot] = "";
        Game.SetCurrentGameMode(GameMode.Operation);
        Views.ChangeView(viewName.riftView);
        App.RunFor(1);
        Die();
        Press("button");
        // Closing the video early revives nobody and leaves the chance unspent, so the same button
        // works again below.
        App.Scenes.FindAll<Trailer>()[0].Close(isWatched: false);
        App.RunFor(1);
        Assert.Equal((viewName.deathOptionsView, true, true), (Shown, Hero.IsDead, RiftManager.Instance.PaidSecondChance));

        Press("button");
        // Long enough for the second video to play to its end by itself, which revives the hero
        // and uses up the chance.
        App.RunFor(17);
        Assert.Equal((viewName.riftView, false, false), (Shown, Hero.IsDead, RiftManager.Instance.PaidSecondChance));
    }

    static Vector3 Nearest(Vector3 point)
    {
        App.Ground.TryNearest(point, out var ground);
        return ground with { Y = 0 };
    }
}
