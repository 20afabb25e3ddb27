namespace Corvane.Engine.Tests;

public sealed class DisplayTests : HeadlessTest
{
    /// <summary>Settings are stored as numbers, and an older or newer version may have other levels.</summary>
    [Theory]
    [InlineData(-1, PictureQuality.Low)]
    [InlineData(1, PictureQuality.Medium)]
    [InlineData(9, PictureQuality.High)]
    public void A_quality_that_does_not_exist_means_the_nearest(int stored, PictureQuality expected)
    {
        App.Display.Quality = (PictureQuality)stored;
        Assert.Equal(expected, App.Display.Quality);
    }
}
