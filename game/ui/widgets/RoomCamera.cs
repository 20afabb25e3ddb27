namespace Corvane.UI;

/// <summary>Looks into a place that fills the stage of a screen. On a narrow one it looks from elsewhere, or what stands at the side would be cut.</summary>
/// <param name="pitch">So many degrees from above.</param>
sealed class RoomCamera(View view, float pitch, (Vector3 Middle, float Distance) usual, (Vector3 Middle, float Distance) narrow) : Component
{
    protected override void OnEnabled() => Look();
    protected override void OnFrame() => Look();

    void Look()
    {
        var (middle, distance) = ViewManager.belowFourByThree ? narrow : usual;
        view.Towards(middle, distance, 180, pitch);
    }
}
