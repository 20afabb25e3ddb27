/*
 * Draws the sky as soft sprites, back to front: three bands of glow, then the stars, then the
 * clouds. The places are drawn by lot once per instance, and Draw only adds twinkle and drift from
 * the real time, so it keeps no state between frames.
 */
namespace Corvane;

/// <summary>The morning sky behind the login screen: the glow of the horizon, the last stars, and a sea of clouds that drifts below.</summary>
sealed class LoginSky : Visual
{
    const float Depth = 270;
    const int Stars = 70, Clouds = 26;

    static readonly Color dawn = Color.Hex("#FFD2B0"), rose = Color.Hex("#F2A9C4"), high = Color.Hex("#5B6FD0");

    readonly (Vector3 At, float Size)[] stars =
        Scatter(Stars, 5, random => (new Vector3(random.Between(-190, 190), random.Between(45, 130), Depth - 5), random.Between(0.7f, 2)));
    readonly (Vector3 At, float Size)[] clouds =
        Scatter(Clouds, 9, random => (new Vector3(random.Between(-170, 170), random.Between(-44, -26), random.Between(60, 230)), random.Between(40, 90)));

    public override (Vector3 Centre, float Radius) Reach => (new Vector3(0, 0, Depth / 2), 2 * Depth);

    public override void Draw(DrawList list)
    {
        list.Add(new Sprite(new(0, 150, Depth), new(900, 260), high.WithAlpha(0.75f), SpriteShape.Soft));
        list.Add(new Sprite(new(0, 10, Depth), new(900, 170), rose.WithAlpha(0.8f), SpriteShape.Soft));
        list.Add(new Sprite(new(-70, 4, Depth - 2), new(420, 120), dawn.Times(1.1f), SpriteShape.Soft));
        foreach (var (at, size) in stars)
            list.Add(new Sprite(at, new(size * (0.8f + 0.2f * MathF.Sin((float)App.Time.RealNow * 2 + at.X))), Color.White.WithAlpha(0.85f), SpriteShape.Spark)
                { IsLight = true });
        // Clouds move 0.8 a second and wrap within -170 to 170: one at 160 that has drifted 20
        // gives 350, which leaves 10 and so stands at -160.
        var drift = (float)App.Time.RealNow * 0.8f;
        foreach (var (at, size) in clouds)
            list.Add(new Sprite(at with { X = (at.X + drift + 170) % 340 - 170 }, new(size * 2, size * 0.8f),
                Color.Lerp(Color.White, rose, at.Z / 300).WithAlpha(0.75f), SpriteShape.Smoke));
    }

    /// <summary>
    /// The fixed seed gives the same sky each time. Sorting by falling Z puts the far sprites
    /// first, so that nearer ones are drawn over them.
    /// </summary>
    static (Vector3, float)[] Scatter(int count, int seed, Func<Chance, (Vector3, float)> make)
    {
        var random = new Chance(seed);
        return [.. Enumerable.Range(0, count).Select(_ => make(random)).OrderByDescending(thing => thing.Item1.Z)];
    }
}
