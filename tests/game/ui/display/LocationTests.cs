namespace Corvane.Tests;

public class LocationTests : DisplayTest
{
    [Fact]
    public void The_name_of_an_area_is_shown_for_two_seconds_also_in_a_world_that_came_later()
    {
        var banner = Find<LocationNotification>();
        for (var world = 0; world < 2; world++)
        {
            var areas = new SceneObject("areas", new AreaManager());
            App.Scenes.Add(areas);
            App.RunFrame(1 / 60f);
            AreaManager.Instance.LoadArea(App.Definitions.Find<AreaData>("landing_site")!);
            while (banner.messageLabel.Text == "") App.RunFrame(1 / 60f);
            App.RunFor(1.8f);
            Assert.Equal(("Landing Site", default), (banner.messageLabel.Text, banner.messageLabel.Position));
            App.RunFor(0.3f);
            Assert.Equal("", banner.messageLabel.Text);
            areas.Destroy();
            App.RunFrame(1 / 60f);
        }
    }
}
