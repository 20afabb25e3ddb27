/*
 * Drives the camera manager through shakes, framing changes, duels and layer visibility in a
 * headless game, then reads the outcome from the rig or the main camera. The constructor creates a
 * fresh manager for each test, since xUnit builds a new instance of the class every time. The
 * timed tests send a request, let the game run, and only then compare, so the run lengths belong
 * to what is being checked.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class CameraTests : HeadlessTest
{
    readonly MainCameraManager camera;

    public CameraTests() => camera = MainCameraManager.Template.Create().Get<MainCameraManager>()!;

    CameraRig Rig => camera.VirtualCamera!;

    [Fact]
    public void A_shake_lasts_its_time_of_the_game_and_a_new_one_takes_its_place()
    {
        camera.ShakeCamera(0.3f, 1.2f, 2);
        App.RunFor(0.2f);
        Assert.Equal((1.2f, 2f), (Rig.ShakeAmplitude, Rig.ShakeFrequency));
        camera.ShakeCamera(0.3f, 3, 4);
        // By now 0.45 s have passed since the first shake, which was to last 0.3 s. Its end must
        // not cut off the shake that replaced it.
        App.RunFor(0.25f);
        Assert.Equal((3f, 4f), (Rig.ShakeAmplitude, Rig.ShakeFrequency));

        // The second shake has 0.05 s left. A whole second at scale 0 must not use that up, while
        // 0.1 s after the pause does.
        var pause = App.Time.Request(0);
        App.RunFor(1);
        Assert.Equal(3, Rig.ShakeAmplitude);
        pause.End();
        App.RunFor(0.1f);
        Assert.Equal(0, Rig.ShakeAmplitude);
    }

    [Fact]
    public void Shakers_that_rest_leave_the_others_alone()
    {
        var other = new CameraShake();
        App.Scenes.Add(new SceneObject("shaker", other));
        App.RunFrame(0.01f);
        other.LootBoxLandShake();
        App.RunFor(0.5f);
        Assert.Equal(3, Rig.ShakeAmplitude);
        App.RunFor(0.6f);
        Assert.Equal(0, Rig.ShakeAmplitude);
    }

    [Fact]
    public void The_framing_goes_from_where_it_is_to_where_it_was_sent_last()
    {
        var framing = MainFollowCamera.Instance;
        var start = Rig.Distance;
        framing.SetCamDistance(2, 1);
        App.RunFor(0.5f);
        // Halfway from 1 to 2 times the start lies near 1.5; the wide range leaves the easing
        // curve free.
        Assert.InRange(Rig.Distance, start * 1.2f, start * 1.8f);
        // Sent while the first move is still under way. Had that move gone on, the distance would
        // end at 2 times the start instead of 1.5.
        framing.SetCamDistance(1.5f, 0.2f);
        App.RunFor(1);
        Assert.Equal(start * 1.5f, Rig.Distance, 2);
    }

    [Fact]
    public void A_large_opponent_shares_the_picture_until_the_fight_is_over()
    {
        var (framing, hero, start) = (MainFollowCamera.Instance, Rig.Target.OrNone() ?? Rig.Object, Rig.Distance);
        var boss = new SceneObject("boss").At(hero.Place.Position + Turn.Direction(Rig.Yaw) * 30);
        App.Scenes.Add(boss);
        var alone = HeightOf(hero);
        framing.ShowDuel(boss);
        framing.SetCamDistance(1, 0.2f);
        App.RunFor(3);
        // The factor asked for is 1, so the extra quarter comes from the duel alone.
        Assert.Equal(start * 1.25f, Rig.Distance, 2);
        Assert.InRange(HeightOf(boss), 0, App.Cameras.Main.ScreenSize.Y);
        Assert.InRange(HeightOf(hero), alone, App.Cameras.Main.ScreenSize.Y);

        framing.ShowDuel(null);
        App.RunFor(4);
        Assert.Equal((start, alone), (Rig.Distance, HeightOf(hero)), (expected, found) => MathF.Abs(expected.Item1 - found.Item1) < 0.1f
            && MathF.Abs(expected.Item2 - found.Item2) < 2);
    }

    static float HeightOf(SceneObject thing) => App.Cameras.Main.ToScreen(thing.Place.Position).Y;

    [Fact]
    public void Other_players_stay_hidden_until_they_are_shown_again()
    {
        camera.SetOtherPlayerVisibility(false);
        // Hidden twice but shown once below: the calls are not counted, so one call to show is
        // enough.
        camera.SetOtherPlayerVisibility(false);
        Assert.False(App.Cameras.Main.Shows(WorldLayers.OtherPlayers));
        Assert.True(App.Cameras.Main.Shows(WorldLayers.Enemy));
        camera.SetOtherPlayerVisibility(true);
        Assert.True(App.Cameras.Main.Shows(WorldLayers.OtherPlayers));
    }
}
