namespace Corvane.UI;

/// <summary>
/// Keeps the headline of what is offered clear of toasts: as a rule it lies below them, and on a low screen above, where the cards would run out of room.
/// </summary>
sealed class ClearOfToasts : Component
{
    const float LowScreen = 1100, Below = 76, Above = -8;

    protected override void OnEnabled() => Keep();
    protected override void OnFrame() => Keep();

    void Keep() => Get<Element>()!.Position = new(0, App.Canvas.Size.Y < LowScreen ? Above : Below);
}
