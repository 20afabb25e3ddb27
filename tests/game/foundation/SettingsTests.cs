/*
 * Presses the three settings buttons, restarts the game on the same data folder and expects the
 * choices to be there again.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public class SettingsTests : HeadlessTest
{
    /// <summary>
    /// Needed again after each App.Start; the frame lets the manager start and apply what was
    /// stored.
    /// </summary>
    static SettingsManager Begin()
    {
        var settings = new SettingsManager();
        App.Scenes.Add(new SceneObject("settings", settings));
        App.RunFrame(0.02f);
        return settings;
    }

    [Fact]
    public void Three_buttons_go_round_and_what_they_chose_outlives_the_program()
    {
        var settings = Begin();
        Assert.Equal((60, PictureQuality.High, 1f, "100%"),
            (App.Display.FrameRate, App.Display.Quality, App.Display.RenderScale, settings.GetResolutionString()));
        // One press takes the rate from 60 to 30 and the quality from High round to Low; two
        // presses take the scale from 1 to 0.75.
        settings.ChangeFrameRate();
        settings.ChangeQualitySetting();
        settings.ChangeResolutionSetting();
        settings.ChangeResolutionSetting();

        App.Start(new AppOptions { DataFolder = DataFolder });
        settings = Begin();
        Assert.Equal((30, PictureQuality.Low, 0.75f, "75%"),
            (App.Display.FrameRate, App.Display.Quality, App.Display.RenderScale, settings.GetResolutionString()));
        // From 30 the next press leads back to 60, which closes the circle.
        settings.ChangeFrameRate();
        Assert.Equal(60, App.Display.FrameRate);
    }
}
