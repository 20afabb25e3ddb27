namespace Corvane;

/// <summary>Turns evenly, and with it whatever it holds.</summary>
sealed class Turntable : Component
{
    const float TurnTime = 3.2f;

    protected override void OnEnabled() => Place.TurnBy(new(0, 360, 0), TurnTime).Ease(Ease.Linear).Repeat();
}
