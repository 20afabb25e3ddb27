namespace Corvane;

/// <summary>
/// Looks into the merchant's stall. He keeps to the left edge of the screen: on a wide one the camera moves, so that his shelves stay behind him.
/// </summary>
sealed class StallCamera(View view) : Component
{
    const float FieldOfView = 30, Distance = 29, Middle = 6.9f, Pitch = 2;

    /// <summary>From the middle of the stall to what lies at the left edge.</summary>
    const float Left = 13.8f;

    static readonly float halfHeight = Distance * MathF.Tan(FieldOfView / 2 * MathF.PI / 180);

    protected override void OnEnabled() => Look();
    protected override void OnFrame() => Look();

    void Look()
    {
        view.FieldOfView = FieldOfView;
        view.Towards(new(MathF.Min(0, Left - halfHeight * ViewManager.CurrentRatio), Middle, 0), Distance, 180, Pitch);
    }
}
