/*
 * Draws a night sky with sixty stars, a telescope in one corner and the planet of the season, and
 * animates the change from one planet to the next. Build puts the scene together around two
 * fields, orbit and sky. Show works on the same two: it clears the old planet out of orbit, adds
 * the new one and tints the sky in its colour. Only during a change does orbit hold the old planet
 * beside the new one.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>The planet of a season over a big old telescope. One planet goes down and the next one rises.</summary>
sealed class SeasonSky : Component
{
    /// <summary>
    /// Below is the height to which the old planet sinks and from which the new one starts. Overlap
    /// is the share of the sinking time that passes before the rise begins: 0.9 * 0.7 = 0.63
    /// seconds, so both move together for the last 0.27, and the whole change takes 1.93.
    /// </summary>
    const float SecondsToSet = 0.9f, SecondsToRise = 1.3f, SecondsRound = 60, Below = -11, Overlap = 0.7f, TelescopeSize = 440;

    /// <summary>Until the new planet stands where it belongs.</summary>
    public const float SecondsToChange = SecondsToSet * Overlap + SecondsToRise;

    static readonly Surface brass = Paint.Lined("#C98322"), oldBrass = Paint.Lined("#8A5A1C");

    static readonly Model telescope = new Model("Telescope")
    {
        Enumerable.Range(0, 3).Select(Leg),
        Sphere(0.4f, 10).At(0, 3.1f, 0).In(oldBrass),
        new Model("Tube", 0, 3.3f, 0)
        {
            Cylinder(0.34f, 1.6f).At(0, 0, -1.7f).Turned(90, 0, 0).In(oldBrass), Cylinder(0.46f, 2.2f).At(0, 0, -0.1f).Turned(90, 0, 0).In(brass),
            Cylinder(0.62f, 2).At(0, 0, 1.8f).Turned(90, 0, 0).In(Paint.Lined("#6B2F3F")),
            Ring(0.5f, 0.2f, 0.8f).At(0, 0, -0.9f).Turned(90, 0, 0).In(Paint.FineGold), Ring(0.7f, 0.24f, 0.8f).At(0, 0, 0.84f).Turned(90, 0, 0)
                .In(Paint.FineGold), Ring(0.74f, 0.3f, 0.8f).At(0, 0, 2.7f).Turned(90, 0, 0).In(Paint.FineGold),
            Cylinder(0.56f, 0.1f).At(0, 0, 2.74f).Turned(90, 0, 0).In(Paint.CyanLight), Cylinder(0.16f, 1).At(0.5f, 0.44f, -0.6f).Turned(90, 0, 0).In(brass),
        },
    }.Merge();

    readonly SceneObject orbit = new("orbit");
    readonly Panel sky = new() { Spot = Spot.All, Color = Style.Ground, ClipsChildren = true, TakesTouch = false };
    int shown;

    public float Corner { init => sky.Corner = value; }

    /// <summary>Where the planet stands, before a camera that looks at the middle.</summary>
    public required Vector3 PlanetAt { get; init; }

    /// <summary>The corner in which the telescope stands, on every shape of screen.</summary>
    public required Spot TelescopeAt { get; init; }

    public SceneObject Build(Element frame)
    {
        // Up to the planet, from either side.
        var tube = new SceneObject("tube", new Figure(telescope)).At(default, TelescopeAt == Spot.BottomLeft ? -110 : 125);
        // "Tube" must match the name of the inner model in telescope, since the part to tilt is
        // looked up by it.
        tube.Get<Figure>()!.Pose.Turn("Tube", -34, 0, 0);
        tube.Get<Figure>()!.Settle();
        return new SceneObject("sky", frame, this).With(new SceneObject("night", sky).With([.. Enumerable.Range(1, 60).Select(Star),
            new SceneObject("view", new ModelBox { Spot = Spot.All, View = new View { FieldOfView = 24 }.Towards(default, 27, 180, 4) }).With(orbit),
            new SceneObject("telescope", new ModelBox { Spot = TelescopeAt, Size = new(TelescopeSize) }).With(tube)]));
    }

    /// <summary>Scattered, and the same ones every night.</summary>
    static SceneObject Star(int number)
    {
        // The fraction of a large multiple of a sine looks random but depends on the number alone,
        // so no seed is kept. Abs comes first because % keeps the sign, and a place must lie
        // between 0 and 1.
        var (x, y) = (MathF.Abs(MathF.Sin(number * 12.9898f) * 43758.5f) % 1, MathF.Abs(MathF.Sin(number * 78.233f) * 24634.6f) % 1);
        return new SceneObject("star",
            new ImageBox { Spot = new(x, y), Size = new(4 + number % 4 * 3), Image = Icons.Marker,
            Color = Color.White.WithAlpha(0.2f + 0.12f * (number % 5)) });
    }

    static Part Leg(int number)
    {
        // The three legs point to 30, 150 and 270 degrees. Each leans by 25 degrees, split over
        // the X and Z axes according to its direction.
        var way = Turn.Direction(number * 120 + 30);
        return Capsule(0.1f, 3.4f, 6).Turned(-25 * way.Z, 0, 25 * way.X).In(Paint.Lined("#7A4A2C")) with { Position = way * 0.75f + new Vector3(0, 1.5f, 0) };
    }

    /// <summary>Shows the planet of a season, at once or by letting it rise.</summary>
    public void Show(int season, bool rises = false)
    {
        // The season on show is left alone, so its planet keeps turning without a jump. With rises
        // set, even the same season goes through the whole change again.
        if (season == shown && !rises) return;
        shown = season;
        // Goes through a copy, because destroying a planet changes the children of orbit.
        foreach (var old in orbit.Children.ToArray())
        {
            if (rises) old.Place.LocalMoveTo(new(6, Below, 0), SecondsToSet).Ease(Ease.InCubic).RealTime().Then(old.Destroy);
            else old.Destroy();
        }
        var planet = new SceneObject("planet", new Figure(SeasonPlanet.ModelOf(season)) { CastsShadow = false })
            .At(rises ? PlanetAt with { X = -6, Y = Below } : PlanetAt);
        orbit.With(planet);
        planet.Place.TurnBy(new(0, -360, 0), SecondsRound).Ease(Ease.Linear).Repeat().RealTime();
        // The planet already waits out of sight at Below, and OutBack carries it slightly past its
        // place before it settles.
        if (rises) planet.Place.LocalMoveTo(PlanetAt, SecondsToRise).Delay(SecondsToSet * Overlap).Ease(Ease.OutBack).RealTime();
        var color = SeasonPlanet.ColorOf(season);
        sky.LowerColor = Color.Lerp(Style.Ground, color, 0.3f);
        sky.ColorTo(Color.Lerp(Style.Ground, color, 0.06f), rises ? SecondsToRise : 0).RealTime();
    }
}
