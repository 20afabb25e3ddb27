/*
 * Draws the scenery behind a reward track: sky, slow hills, ground, roadside pictures and the line
 * of progress. The constructor makes a near and a far picture for each step, and the two builders
 * hang them into the scene. BuildSky must run before Scroll, because it creates the hills that
 * Scroll adjusts. Scroll recolours the sky and hides pictures outside the visible window, while
 * TravelTo changes only the lit line.
 */
using Corvane.UI;

namespace Corvane;

/// <summary>The road that a reward track runs along, through the three worlds outside of the base.</summary>
sealed class TrackRoad
{
    /// <summary>
    /// Edge lies 66 above the middle line and the way, 88 high, reaches 44 above it, which leaves
    /// 22 of ground behind the way.
    /// </summary>
    const float Edge = -66, Height = 88, PieceSize = 330, PieceDepth = 0.2f, Slowness = 0.5f;

    /// <summary>All pieces are seen from the same distance, so that they keep their sizes.</summary>
    static readonly View view = new View { FieldOfView = 20 }.Towards(new(0, 4.6f, 0), 34, 158, 8);

    /// <summary>
    /// Must stay below view: static fields are set in written order, and each World makes its
    /// images with view while it is constructed. A world needs its gate and at least one more
    /// piece, because Piece takes a remainder by the number of the others.
    /// </summary>
    static readonly World[] worlds =
    [
        new("#1B1745", "#6A4FC0", "#4B4496", "#25205A", Landmarks.StarfallGate, StarfallPieces.BulbTree, StarfallPieces.Crystals, StarfallPieces.MoonRocks,
            StarfallPieces.BulbTree, StarfallPieces.Adrift),
        new("#24406E", "#8FC4E8", "#B7D6EA", "#6C9CC4", Landmarks.FrostreachGate, FrostreachPieces.SnowFir, FrostreachPieces.IceSpikes,
            FrostreachPieces.SnowFir, FrostreachPieces.Drift, FrostreachPieces.Probe),
        new("#2A1320", "#C2502A", "#54424C", "#241A22", Landmarks.CinderGate, CinderPieces.Basalt, CinderPieces.CharredTree, CinderPieces.LavaRocks,
            CinderPieces.CharredTree, CinderPieces.Fumarole),
    ];

    readonly Panel sky = new() { Spot = Spot.All, TakesTouch = false };
    readonly Panel travelled = new() { Spot = Spot.Left, Size = new(0, 10), Corner = 5, Color = Style.Accent, Shadow = Style.Accent.WithAlpha(0.5f),
        ShadowSize = 18, TakesTouch = false };
    ParalaxBackground hills = null!;
    readonly List<ImageBox> near = [], far = [];
    readonly int steps;

    public TrackRoad(int steps)
    {
        this.steps = steps;
        for (var i = 0; i < steps; i++)
        {
            near.Add(Piece(i, i, Edge + 14, 1, 1));
            // The hills move at half speed, so places are halved too: the piece of step 4 sits at
            // 2.25 widths and meets the left edge once the road has moved 4.5.
            far.Add(Piece(i, (i + 0.5f) * Slowness, Edge + 10, 0.6f, 0.35f));
        }
    }

    static float Distance => TimelineMarkerBase.Width;

    /// <summary>What passes more slowly than the road, in the light of the world that one looks at.</summary>
    public SceneObject BuildSky(Element content)
    {
        hills = new ParalaxBackground { content = content, speedMultiplier = Slowness, imageList = far, area1Color = worlds[0].Haze,
            area2Color = worlds[1].Haze, area3Color = worlds[2].Haze, area3Length = float.MaxValue };
        return new SceneObject("sky", sky)
            .With(new SceneObject("hills", new Element { Spot = Spot.LeftEdge, Size = new(steps * Distance, 0), IsTouchable = false }, hills)
            .With([.. far.Select(piece => new SceneObject("hill", piece))]));
    }

    public SceneObject Build()
    {
        var road = new SceneObject("road", new Element { Spot = Spot.All, IsTouchable = false });
        // Start and width come from the same whole-number division, so the grounds meet without a
        // gap: 10 steps give starts 0, 3, 6 and widths 3, 3, 4.
        foreach (var (i, world) in worlds.Index())
            road.With(new SceneObject("ground",
                world.Ground(steps * i / worlds.Length * Distance, (steps * (i + 1) / worlds.Length - steps * i / worlds.Length) * Distance, Edge)));
        return road.With([.. near.Select(piece => new SceneObject("piece", piece))]).With(
            new SceneObject("way", new Panel { Spot = new(new(0, 0.5f), new(1, 0.5f), new(0.5f)), Size = new(0, Height), Color = Color.Hex("#2B3358"),
                LowerColor = Color.Hex("#1C2242"), Border = Style.Line, BorderWidth = 4 }),
            new SceneObject("travelled", travelled));
    }

    /// <summary>Lights the road up to a place on it.</summary>
    public void TravelTo(float x, float seconds) => travelled.SizeTo(new(x, travelled.Size.Y), seconds).Ease(Ease.InOutCubic).RealTime();

    /// <summary>The air is that of the world that one looks at. What cannot be seen is not drawn.</summary>
    public void Scroll(float offset, float width)
    {
        (hills.area1Length, hills.area2Length) = (EndOf(1) - width / 2, EndOf(2) - width / 2);
        // Counts from one world's middle to the next: 0 is the middle of the first, 0.5 its border
        // with the second. The clamp keeps both indices below in range.
        var at = Math.Clamp((offset + width / 2) / (steps * Distance) * worlds.Length - 0.5f, 0, worlds.Length - 1);
        // Only the stretch from 0.35 to 0.65 blends: at 0.5, (0.5 - 0.35) / 0.3 gives half of
        // each. At a whole number both worlds are the same one.
        var (from, to, part) = (worlds[(int)at], worlds[(int)MathF.Ceiling(at)], Math.Clamp((at % 1 - 0.35f) / 0.3f, 0, 1));
        (sky.Color, sky.LowerColor) = (Color.Lerp(from.High, to.High, part), Color.Lerp(from.Low, to.Low, part));
        foreach (var piece in near) piece.IsHidden = IsAway(piece, offset, width);
        foreach (var piece in far) piece.IsHidden = IsAway(piece, offset * Slowness, width);
    }

    /// <summary>
    /// The margin of one PieceSize keeps things from vanishing at the rim: with offset 1000 and
    /// width 800, only what lies below 670 or above 2130 is away.
    /// </summary>
    public static bool IsAway(Element thing, float offset, float width) =>
        thing.Position.X + PieceSize < offset || thing.Position.X - PieceSize > offset + width;

    float EndOf(int world) => steps * Distance * world / worlds.Length;

    ImageBox Piece(int index, float place, float y, float scale, float strength)
    {
        // With 30 steps, step 12 gives 36 / 30 = world 1, and the loop finds step 10 as its first,
        // which gets the gate. Later steps go round the other pieces by index.
        var (number, first) = (index * worlds.Length / steps, 0);
        while (first * worlds.Length / steps < number) first++;
        var world = worlds[number];
        return new ImageBox
        {
            Spot = new Spot(0, 0.5f) with { Pivot = new(0.5f, 1 - PieceDepth) }, Position = new(place * Distance, y), Size = new(PieceSize * scale),
            Image = index == first ? world.Pieces[0] : world.Pieces[1 + index % (world.Pieces.Length - 1)],
            Color = Color.Lerp(world.Low, Color.White, strength),
        };
    }

    /// <summary>The air above and at the ground, the ground, the gate where it begins, and what stands there.</summary>
    sealed class World(string high, string low, string ground, string lowerGround, params Template[] pieces)
    {
        public readonly Color High = Color.Hex(high), Low = Color.Hex(low);

        /// <summary>In which colour one sees what is far away.</summary>
        public Color Haze => Color.Lerp(Low, Color.White, 0.35f);

        public readonly Image[] Pieces = Array.ConvertAll(pieces, piece => (Image)ModelImage.Of(piece, view));

        /// <summary>
        /// As edge is negative, the panel starts above the middle and grows by the same amount, so
        /// its lower end stays at the bottom.
        /// </summary>
        public Panel Ground(float from, float width, float edge) => new()
        {
            Spot = new(new(0, 0.5f), new(0, 1), default), Position = new(from, edge), Size = new(width, -edge), Color = Color.Hex(ground),
            LowerColor = Color.Hex(lowerGround), TakesTouch = false,
        };
    }
}
