using static Corvane.Engine.Shapes;

/// <summary>
/// A line on the ground that shows where a shot will go. It follows its target for a while, then stands still, and then it is too late to change one's mind.
/// </summary>
public sealed class WarningLine : Component
{
    const float HideTime = 0.2f;

    /// <summary>What stops shots and beams, and so what one can hide behind.</summary>
    public const int Cover = 1 << WorldLayers.Default | 1 << WorldLayers.Terrain;

    /// <summary>In which shots fly.</summary>
    static readonly Vector3 height = new(0, 2, 0);

    static readonly Surface red = new(Color.Hex("#FF4D5E").WithAlpha(0.5f)) { Glow = Color.Hex("#FF4D5E").Times(0.6f), Rim = Color.Clear };
    static readonly Model strip = new("Strip") { Box(1, 0.02f, 1, 0).At(0, 0, 0.5f).In(red) };

    public static readonly Template Template = new("Warning Line", () =>
    {
        var shown = new SceneObject("Strip", new Figure(strip) { CastsShadow = false });
        return new SceneObject("Warning Line", new WarningLine { transformToScale = shown.Place }).With(shown);
    });

    public Place? targetTransform;

    /// <summary>Where it points since it stands still.</summary>
    public Vector3 targetVector;

    public Place transformToScale = null!;

    /// <summary>Its width, height and length.</summary>
    public Vector3 finalScale = new(1.1f, 1, 34);

    public float scaleTime = 0.4f, hideDelay = 1, trackingTime = 1;
    public bool isTracking = true;

    /// <summary>The shot is still to come.</summary>
    public bool IsAiming { get; private set; }

    public IEnumerator<Wait> Show(Place target)
    {
        transformToScale.StopTweens();
        transformToScale.LocalScale = default;
        (targetTransform, targetVector, isTracking, IsAiming) = (target, target.Position, true, true);
        transformToScale.ScaleTo(finalScale, scaleTime);
        yield return Wait.Seconds(trackingTime);
        (targetVector, isTracking) = (target.Position, false);
        yield return Wait.Seconds(hideDelay);
        IsAiming = false;
        transformToScale.ScaleTo(finalScale with { X = 0 }, HideTime);
        this.PerformActionAfterDelay(Object.Destroy, 1);
    }

    protected override void OnFrame()
    {
        if (targetTransform is null) return;
        var way = (isTracking && targetTransform.Exists() ? targetTransform.Position : targetVector) - Place.Position;
        if (way.X * way.X + way.Z * way.Z > 0.01f) Place.Rotation = Turn.Yaw(Turn.YawOf(way));
        EndAtCover();
    }

    void EndAtCover()
    {
        var length = finalScale.Z * Place.Scale.X;
        Place.LocalScale = new(1, 1, App.Physics.Ray(Place.Position + height, Place.Forward, out var hit, length, Cover) ? hit.Distance / length : 1);
    }
}
