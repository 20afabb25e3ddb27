using Corvane.UI;

/// <summary>A line on the ground along the way on foot to something. What makes it come and go is <see cref="NavMeshGuideManager"/>.</summary>
public sealed class GuideLine : Visual
{
    const float Width = 1.1f, Height = 0.14f, Farthest = 300;

    /// <summary>Its strength runs up and down between these parts of the whole, so many seconds from nothing to all.</summary>
    const float alphacap = 5, Strongest = 0.85f, Weakest = 0.35f;

    public Color tintColor = Style.Accent;

    readonly List<Vector3> currentPath = [];
    RibbonPoint[] corners = new RibbonPoint[16];
    float timer;
    bool fadeUp = true;

    /// <summary>Where it leads.</summary>
    public Place? Source { get; set; }

    public override (Vector3 Centre, float Radius) Reach => (HeroManager.localHero.OrNone()?.Place.Position ?? default, Farthest);

    public override void Draw(DrawList list)
    {
        if (corners.Length < currentPath.Count) Array.Resize(ref corners, currentPath.Count * 2);
        for (var i = 0; i < currentPath.Count; i++)
        {
            var way = currentPath[Math.Min(i + 1, currentPath.Count - 1)] - currentPath[Math.Max(i - 1, 0)];
            var side = way.LengthSquared() > 1e-6f ? Vector3.Normalize(new Vector3(way.Z, 0, -way.X)) * Width / 2 : default;
            corners[i] = new RibbonPoint(currentPath[i], Width, tintColor.WithAlpha(timer / alphacap)) { Across = side };
        }
        list.AddRibbon(corners.AsSpan(0, currentPath.Count));
    }

    protected override void OnFrame()
    {
        currentPath.Clear();
        if (Source.OrNone() is not { } target || HeroManager.localHero.OrNone() is not { } hero) return;
        App.Ground.FindPath(hero.Place.Position, target.Position, currentPath);
        currentPath.Insert(0, hero.Place.Position);
        for (var i = 0; i < currentPath.Count; i++) currentPath[i] = currentPath[i] with { Y = Height };
        timer += fadeUp ? App.Time.Delta : -App.Time.Delta;
        if (timer > Strongest * alphacap) fadeUp = false;
        else if (timer < Weakest * alphacap) fadeUp = true;
    }
}
