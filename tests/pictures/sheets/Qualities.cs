/*
 * Draws the same place once per picture quality, in rising order of the enum values. The quality
 * is set on the shared App.Display before the draw and stays set afterwards.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>One place at each quality, from the lowest.</summary>
sealed class Qualities : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        foreach (var quality in Enum.GetValues<PictureQuality>())
        {
            App.Display.Quality = quality;
            if (Next($"{quality}"))
                yield return Places.Draw(new Surface(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") },
                    Color.Hex("#8E9BBB"), new Atmosphere());
        }
    }
}
