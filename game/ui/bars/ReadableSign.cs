using Corvane.UI;

/// <summary>
/// Takes a sign of the world away while nobody could read it: where it lies under the display over play, or under another sign that is nearer to the hero.
/// At the edge of the screen it stays whole.
/// </summary>
sealed class ReadableSign : Component
{
    const float FadeTime = 0.15f, FromEdge = 16;

    static readonly List<ReadableSign> signs = [];
    static readonly List<Rect> taken = [];
    static long arranged;

    WorldAnchor anchor = null!;
    bool isAway;
    float distance;

    protected override void OnCreated()
    {
        anchor = Get<WorldAnchor>()!;
        anchor.Margin = FromEdge;
    }

    protected override void OnEnabled() => signs.Add(this);
    protected override void OnDisabled() => signs.Remove(this);

    /// <summary>The first to come in a frame arranges them all.</summary>
    protected override void OnLateFrame()
    {
        if (arranged == App.Time.Frame) return;
        arranged = App.Time.Frame;
        taken.Clear();
        CoversSigns.Collect(taken);
        var hero = HeroManager.localHero.OrNone()?.Place.Position ?? default;
        foreach (var sign in signs) sign.distance = Vector3.DistanceSquared(sign.anchor.Target?.Place.Position ?? default, hero);
        signs.Sort(static (one, other) => one.distance.CompareTo(other.distance));
        foreach (var sign in signs) sign.FindRoom();
    }

    void FindRoom()
    {
        if (Get<Element>() is not { IsShown: true, IsOutOfView: false } sign) return;
        var (area, screen) = (sign.CanvasArea, new Rect(default, App.Canvas.Size));
        // Only a sign whose thing has left the screen is cut.
        var isCovered = !screen.Contains(area.Start) || !screen.Contains(area.End);
        foreach (var other in taken) isCovered |= other.Overlaps(area);
        if (!isCovered) taken.Add(area);
        if (isAway == isCovered) return;
        isAway = isCovered;
        sign.StopTweens();
        sign.FadeTo(isAway ? 0 : 1, FadeTime);
    }
}
