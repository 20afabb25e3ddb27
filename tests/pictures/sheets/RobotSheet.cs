using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The robots of the base side by side, each at three moments of what it does all day.</summary>
sealed class RobotSheet : Sheet
{
    const float Gap = 8, Depth = 13;
    const int Columns = 6;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        Template[] templates = [.. Hub.Vendors.Select(vendor => vendor.Robot), IdleRobot.Template, DailyRewardLootbox.Template, DailyRewardEnergy.Template,
            ShipyardPad.Template];
        var shown = templates.Select((template, i) => template.Create(new Vector3(i % Columns * Gap, 0, -i / Columns * Depth), Turn.Yaw(190))).ToArray();
        foreach (var seconds in (float[])[0.3f, 0.7f, 1.3f])
        {
            App.RunFor(seconds);
            yield return FigureStage.Draw((Columns - 1) * Gap, Depth, shown.Select(robot => (robot.Template!.Name, robot.Place.Position)), margin: 2);
        }
    }
}
