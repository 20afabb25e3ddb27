namespace Corvane.UI;

/// <summary>Marks a part of the display over play that is read or pressed: signs of the world keep clear of it, see <see cref="ReadableSign"/>.</summary>
sealed class CoversSigns : Component
{
    static readonly List<CoversSigns> parts = [];

    /// <summary>Adds where those lie on the canvas that can be seen now.</summary>
    public static void Collect(List<Rect> areas)
    {
        foreach (var part in parts)
            if (part.Get<Element>() is { IsShown: true } element && IsSeen(element)) areas.Add(element.CanvasArea);
    }

    static bool IsSeen(Element? part) => part is null || part.Opacity > 0 && IsSeen(part.Parent);

    protected override void OnEnabled() => parts.Add(this);
    protected override void OnDisabled() => parts.Remove(this);
}
