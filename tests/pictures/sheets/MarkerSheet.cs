/*
 * Shows ground warnings, beams and a moving trail together, once on light and once on dark ground.
 * Each pass starts the app with the same seed and builds the same scene, then moves the shot by
 * hand for forty frames before the picture, so that the trail has a path to show.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Warnings on the ground as they fill up, and beams and trails above it.</summary>
sealed class MarkerSheet : Sheet
{
    static readonly Color cyan = Color.Hex("#00FFFD");

    public override IEnumerable<Picture> Draw()
    {
        foreach (var ground in new[] { "#C3CFE2", "#2A2440" })
        {
            App.Start(new AppOptions { Seed = 1 });
            AddMarkers();
            AddCrowd();
            AddBeams();
            var shot = AddShot();
            for (var i = 0; i < 40; i++)
            {
                // Each frame moves the shot 0.7 along its way while the sine swings it up to 4 in
                // z. Forty frames last about 0.67 seconds, longer than the trail's 0.5, so the
                // trail has its full length by the end.
                shot.Place.Position = new Vector3(-20, 3, 24) + Turn.Direction(135) * i * 0.7f + new Vector3(0, 0, MathF.Sin(i * 0.2f) * 4);
                App.RunFrame(1 / 60f);
            }
            yield return FigureStage.Look(Color.Hex(ground), 72);
        }
    }

    static void AddMarkers()
    {
        var shapes = Enum.GetValues<MarkerShape>();
        for (var i = 0; i < shapes.Length; i++)
            for (var row = 0; row < 2; row++)
            {
                // Every shape appears twice: empty with radius 5, and filled to 0.6 with radius 7.
                // Shapes stand 17 apart along one direction, the pair 16 apart at right angles to
                // it.
                var marker = new Marker { Shape = shapes[i], Radius = row == 0 ? 5 : 7, Fill = row == 0 ? 0 : 0.6f };
                App.Scenes.Add(new SceneObject("marker", marker).At(Turn.Direction(135) * (i * 17 - 25) + Turn.Direction(225) * (row * 16 - 14), 100));
            }
    }

    /// <summary>Several blows at once: together they must read as one area, and tell which falls first.</summary>
    static void AddCrowd()
    {
        var middle = Turn.Direction(45) * 22 + Turn.Direction(135) * 20;
        void Add(Vector3 place, float yaw, Marker marker) => App.Scenes.Add(new SceneObject("blow", marker).At(middle + place, yaw));
        Add(default, 0, new Marker { Radius = 8, Fill = 0.3f });
        // This centre lies about 7.6 from the first one, less than the radii 8 and 6 together, so
        // the circles overlap with nearly equal fills.
        Add(new(7, 0, 3), 0, new Marker { Radius = 6, Fill = 0.32f });
        Add(new(-9, 0, 5), 140, new Marker { Shape = MarkerShape.Sector, Radius = 12, Angle = 80, Fill = 0.9f });
        Add(new(-14, 0, -6), 80, new Marker { Shape = MarkerShape.Line, Radius = 26, Width = 4, Fill = 0.6f });
    }

    static void AddBeams()
    {
        var laser = new Beam { Color = Color.Hex("#FF4D5E").Times(1.5f), Core = Color.White.Times(1.5f), Width = 1.2f };
        laser.SetPoints(new Vector3(-18, 3, -18), new Vector3(14, 3, -26));
        var lightning = new Beam { Color = cyan.Times(1.3f), Core = Color.White.Times(1.5f), Width = 0.9f, Jitter = 0.9f };
        lightning.Span(new Vector3(18, 3, 2), new Vector3(34, 3, -18), 12);
        App.Scenes.Add(new SceneObject("beams", laser, lightning));
    }

    /// <summary>
    /// Hands the object back because Draw has to move it; a trail that stays put has no path to
    /// draw.
    /// </summary>
    static SceneObject AddShot()
    {
        var shot = new SceneObject("shot", new Trail { Color = cyan.Times(1.4f), Width = 1.2f, Seconds = 0.5f });
        App.Scenes.Add(shot);
        return shot;
    }
}
