/*
 * Checks the banner that names areas, once for a loaded area and once for the way out of the base.
 * Both tests add an AreaManager of their own to the scene and run a frame before they use its
 * static instance.
 */
namespace Corvane.Tests;

public class LocationTests : DisplayTest
{
    [Fact]
    public void The_name_of_an_area_is_shown_for_two_seconds_also_in_a_world_that_came_later()
    {
        var banner = Find<LocationNotification>();
        // The second round brings a new AreaManager, which the same banner must follow after the
        // first is destroyed.
        for (var world = 0; world < 2; world++)
        {
            var areas = new SceneObject("areas", new AreaManager());
            App.Scenes.Add(areas);
            App.RunFrame(1 / 60f);
            AreaManager.Instance.LoadArea(App.Definitions.Find<AreaData>("landing_site")!);
            while (banner.messageLabel.Text == "") App.RunFrame(1 / 60f);
            // Still there after 1.8 seconds, and gone after 2.1.
            App.RunFor(1.8f);
            Assert.Equal(("Landing Site", default), (banner.messageLabel.Text, banner.messageLabel.Position));
            App.RunFor(0.3f);
            Assert.Equal("", banner.messageLabel.Text);
            areas.Destroy();
            App.RunFrame(1 / 60f);
        }
    }

    /// <summary>Both ways lead out of the base while the coast still stands.</summary>
    [Theory]
    [InlineData(0, -60, "Cinder Coast")]
    [InlineData(-150, 0, "")]
    public void Who_leaves_the_base_reads_of_what_lies_ahead(float x, float z, string name)
    {
        App.Scenes.Add(new SceneObject("areas", new AreaManager()));
        App.RunFrame(1 / 60f);
        AreaManager.SetLocation(AreaManager.PlayerLocation.Base);
        var coast = Outskirts.All.Single(outskirt => outskirt.Id == "cinder").Area;
        var hasLoaded = false;
        // Listens before the load begins, so that the event cannot be missed.
        AreaManager.Instance.E_AreaLoaded += _ => hasLoaded = true;
        AreaManager.Instance.LoadArea(coast);
        Patience.Until(() => hasLoaded, () => App.RunFrame(1 / 60f));
        // The hero must stand here before the location changes, because the label is read right
        // after that without a frame between.
        PhotonManager.localPlayer!.Place.Position = HeroManager.HOME_TELEPORT_LOCATION + new Vector3(x, 0, z);
        AreaManager.SetLocation(AreaManager.PlayerLocation.Outskirts);
        Assert.Equal(name, Find<LocationNotification>().messageLabel.Text);
    }
}
