using Corvane.UI;

/// <summary>
/// A volume that tells when the local hero comes and when it leaves: a place of the tutorial, or the way to one. Switched off, it tells nothing.
/// </summary>
public sealed class TutorialBounds : Component
{
    /// <summary>Shows how far the hero may go.</summary>
    public SceneObject? boundsParticles;

    public Signal PlayerEnteredTutorialBounds { get; } = new();
    public Signal PlayerExceededTutorialBounds { get; } = new();

    public void ShowBounds() => boundsParticles?.IsActive = true;

    protected override void OnContactEnter(Collider other)
    {
        if (IsOn && other.IsLocalHero()) PlayerEnteredTutorialBounds.Raise();
    }

    protected override void OnContactExit(Collider other)
    {
        if (IsOn && other.IsLocalHero()) PlayerExceededTutorialBounds.Raise();
    }

    /// <summary>A round place.</summary>
    internal static TutorialBounds Build(Vector3 middle, float radius)
    {
        var ring = new SceneObject("Edge", new Marker { Shape = MarkerShape.Ring, Radius = radius, Color = Style.Accent.WithAlpha(0.5f) }) { IsActive = false };
        return Build(middle, new CapsuleCollider { Radius = radius, Height = 2 * radius + 20, IsTrigger = true },
            new TutorialBounds { boundsParticles = ring }, ring);
    }

    /// <summary>All around a way, which runs from left to right as one sees the base.</summary>
    internal static TutorialBounds Build(Vector3 middle, Vector3 size) =>
        Build(middle, new BoxCollider { Size = size, IsTrigger = true }, new TutorialBounds());

    static TutorialBounds Build(Vector3 middle, Collider volume, TutorialBounds bounds, params ReadOnlySpan<SceneObject> content)
    {
        new SceneObject("Tutorial Bounds", volume, bounds) { Layer = WorldLayers.Thresholds, IsActive = false }.With(content).At(middle, Hub.Yaw);
        return bounds;
    }
}
